/*
 * Lays out one row: a picture and texts that may react to a press, and beside them an optional
 * button for more. The handlers that a caller passes decide what the row offers, so the same
 * component serves as a plain label, a link or an item with a menu. The press area and the button
 * are siblings, which keeps a press on one from being a press on the other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import { haptics } from '@/platform/haptics';

interface CharacterItemProps {
  /** A path of the media server. */
  profileImg?: string;
  /**
   * Also goes to the picture and into the label of the button for more, so that a screen reader
   * can tell the rows' buttons apart.
   */
  name: string;
  /** A second line. */
  detail?: string;
  /**
   * Without it the row is a plain view, and onLongPressItem has no effect either.
   */
  onPressItem?: () => void;
  onLongPressItem?: () => void;
  /**
   * The button is drawn only when this is given.
   */
  onPressMore?: () => void;
}

/** A character or a person as a row: the picture, the name, and what can be done. */
export function CharacterItem({
  profileImg,
  name,
  detail,
  onPressItem,
  onLongPressItem,
  onPressMore,
}: CharacterItemProps) {
  const { t } = useTranslation();
  const about = (
    <>
      <CreatorPicture url={profileImg} name={name} size={40} />
      <View style={styles.texts}>
        <Typography variant="body1" numberOfLines={2}>
          {name}
        </Typography>
        {!!detail && (
          <Typography variant="smallCaption" color={colors.white[40]} numberOfLines={2}>
            {detail}
          </Typography>
        )}
      </View>
    </>
  );

  // Gives the haptic tap before the caller's handler runs. It is attached only when there is such
  // a handler, so a row without one doesn't vibrate on a long press.
  function longPress() {
    haptics.impact();
    onLongPressItem?.();
  }

  return (
    <View style={styles.row}>
      <Pressed onPress={onPressItem} onLongPress={onLongPressItem && longPress}>
        {about}
      </Pressed>
      {onPressMore && (
        <Touchable
          accessibilityLabel={`${name}: ${t('more.title')}`}
          onPress={onPressMore}
          hitSlop={20}
        >
          <IcDotsVerticalOutline24 />
        </Touchable>
      )}
    </View>
  );
}

interface PressedProps {
  onPress?: () => void;
  onLongPress?: () => void;
  children: ReactNode;
}

/** A plain view where there is nothing to press. */
function Pressed({ onPress, onLongPress, children }: PressedProps) {
  // Uses the same style as the touchable below, so a row looks alike whether or not it can be
  // pressed.
  if (!onPress) return <View style={styles.about}>{children}</View>;
  return (
    <Touchable
      activeOpacity={0.5}
      delayLongPress={500}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.about}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  about: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
});
