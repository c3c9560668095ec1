/*
 * Draws the like button and, if there is a handler for it, the menu button in a card's upper end
 * corner. It keeps no state: the caller says whether the heart is filled and handles both presses.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { Touchable } from '@/design/controls/Touchable';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';

/**
 * Widens the touch area below and to the left of a button, without changing the layout.
 */
const REACH = { bottom: 10, left: 10 };

interface CardCornerProps {
  isFavorite: boolean;
  onPressLike: () => void;
  onPressMore?: () => void;
}

/** The controls over a card's picture. They lie beside the card's own button, not in it. */
export function CardCorner({ isFavorite, onPressLike, onPressMore }: CardCornerProps) {
  const { t } = useTranslation();

  // With "box-none" the row itself takes no touches, so only its buttons do.
  return (
    <View style={styles.corner} pointerEvents="box-none">
      <Touchable
        aria-label={t('character.detail.like')}
        aria-pressed={isFavorite}
        onPress={onPressLike}
        hitSlop={REACH}
        style={styles.button}
      >
        {isFavorite ? <IcHeartFill24 /> : <IcHeartOutline24 />}
      </Touchable>
      {onPressMore && (
        <Touchable
          aria-label={t('more.title')}
          onPress={onPressMore}
          hitSlop={REACH}
          style={styles.button}
        >
          <IcDotsVerticalOutline24 />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, end: 0, flexDirection: 'row' },
  button: { padding: 10 },
});
