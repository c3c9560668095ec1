/*
 * Draws a promotion as a stacked block: a coloured label, an optional title, the message and its
 * relative time. It takes the same props as `NotificationItem` and treats presses and unread state
 * alike, so the list can swap one for the other.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatRelativeTime } from '@/design/format/formatRelativeTime';
import { IcAnnouncementOutline24 } from '@/design/icons/announcement';
import { Typography } from '@/design/Typography';

import type { NotificationItemProps } from './NotificationItem';

const { pink } = colors.primary;

/** Something that the makers of the app have to offer. */
export function SpecialOfferItem({ notification, onPress, isRead = true }: NotificationItemProps) {
  const { t, currentLanguage } = useTranslation();
  // The creator and the images of the record are not used here, so a promotion that carries them
  // looks no different.
  const { title, message, created_at } = notification;

  // `!!title` matters for an empty title: the bare string would land directly in a view, and React
  // Native accepts text only inside a text component. As a boolean it draws nothing.
  return (
    <Touchable
      disabled={!onPress}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.block, !isRead && styles.unread]}
    >
      <View style={styles.label}>
        <IcAnnouncementOutline24 size={16} color={pink} />
        <Typography variant="caption" color={pink} style={styles.strong}>
          {t('notificationBox.specialOffer')}
        </Typography>
      </View>
      {!!title && (
        <Typography variant="body1" style={styles.strong}>
          {title}
        </Typography>
      )}
      <Typography variant="caption" color={colors.white[60]} lineHeight={20}>
        {message}
      </Typography>
      <Typography variant="smallCaption" color={colors.white[40]}>
        {formatRelativeTime(created_at, currentLanguage)}
      </Typography>
    </Touchable>
  );
}

/**
 * `unread` only replaces the background of `block`, so a promotion keeps its size and spacing when
 * it turns read.
 */
const styles = StyleSheet.create({
  block: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.black[100],
  },
  unread: { backgroundColor: colors.white[10] },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  strong: { fontWeight: '600' },
});
