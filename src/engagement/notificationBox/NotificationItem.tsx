/*
 * Draws one notification as a row: the avatar of whoever caused it, the message with its relative
 * time, and a picture if there is one. It keeps no state; the caller decides whether it is read
 * and what a press does. The time text is worked out at render and does not advance by itself.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatRelativeTime } from '@/design/format/formatRelativeTime';
import { IcHeartFill24 } from '@/design/icons/heart';
import { ImageLoading } from '@/design/images/ImageLoading';
import { Typography } from '@/design/Typography';

import { NotificationAvatar } from './NotificationAvatar';
import { notificationPicture } from './notificationPicture';
import { type Notification, NotificationType } from './notificationRecords';

/**
 * Shared with `SpecialOfferItem`, so that the list can pick either component and pass the same
 * props. Without `onPress` the row cannot be pressed, and without `isRead` it counts as read.
 */
export interface NotificationItemProps {
  notification: Notification;
  onPress?: () => void;
  isRead?: boolean;
}

/**
 * The sizes serve twice: for the layout and as the size asked of the media server.
 */
const AVATAR = 44;
const PICTURE = 48;

/** Something that somebody did. */
export function NotificationItem({ notification, onPress, isRead = true }: NotificationItemProps) {
  const { currentLanguage } = useTranslation();
  const { type, message, created_at, images, source_creator } = notification;
  // Only the first image is shown; with no images this is undefined and the texts take the whole
  // remaining width.
  const picture = images?.[0]?.image_url;

  // The unread style comes later in the array, so its background replaces that of the row.
  return (
    <Touchable
      disabled={!onPress}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, !isRead && styles.unread]}
    >
      <NotificationAvatar
        size={AVATAR}
        sourceCreator={source_creator}
        badgeIcon={type === NotificationType.CHAT_FAVORITE && <IcHeartFill24 size={16} />}
      />
      <View style={styles.texts}>
        <Typography variant="caption" lineHeight={20}>
          {message}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {formatRelativeTime(created_at, currentLanguage)}
        </Typography>
      </View>
      {picture && (
        <ImageLoading size={PICTURE} borderRadius={8} url={notificationPicture(picture, PICTURE)} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.black[100],
  },
  unread: { backgroundColor: colors.white[10] },
  texts: { flex: 1, gap: 4 },
});
