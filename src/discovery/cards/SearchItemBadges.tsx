/*
 * Draws up to two badges in the upper start corner of a card's picture, a lock and a labelled pill
 * for the midnight call. The caller decides on each of them separately.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcCallFill24 } from '@/design/icons/call';
import { IcLockFill24 } from '@/design/icons/lock';
import { Typography } from '@/design/Typography';

interface SearchItemBadgesProps {
  showPrivate: boolean;
  showMidnightCall: boolean;
}

/** What the corner of a card's picture says of the chat. */
export function SearchItemBadges({ showPrivate, showMidnightCall }: SearchItemBadgesProps) {
  const { t } = useTranslation();
  // Without a badge there is no empty box over the picture. The check follows the hook, which has
  // to run on each render.
  if (!showPrivate && !showMidnightCall) return null;

  // The badges take no touches, so a press on them reaches the card.
  return (
    <View style={styles.badges} pointerEvents="none">
      {showPrivate && (
        <View testID="private-badge" style={styles.lock}>
          <IcLockFill24 size={14} />
        </View>
      )}
      {showMidnightCall && (
        <View style={styles.call}>
          <IcCallFill24 size={12} />
          <Typography variant="smallCaption">{t('midnightCall.call')}</Typography>
        </View>
      )}
    </View>
  );
}

/**
 * A radius of 12 is half the height of 24, which makes the lock a circle.
 */
const styles = StyleSheet.create({
  badges: { position: 'absolute', top: 8, start: 8, flexDirection: 'row', gap: 4 },
  lock: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.black[60],
  },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: colors.black[60],
  },
});
