/*
 * Adds two things to the shared scroll buttons: a row for unlocking more messages at the end of
 * the list, and a signal when the reader is halfway through. The caller passes the list's scroll
 * events to onScroll, which hands them to the shared buttons and then works out the position. That
 * position decides whether the unlock row is given to the buttons as atEnd. Without the events
 * neither the row nor the signal appears.
 */
import { type ComponentProps, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { useUpDownButton } from '@/design/controls/useUpDownButton';
import { IcArrowDownOutline16 } from '@/design/icons/arrow';
import { Typography } from '@/design/Typography';

/**
 * How near to the end, in layout points, counts as being there.
 */
const AT_BOTTOM = 50;

interface StoryUpDownButtonOptions {
  /**
   * Taken from the hook that gets it, so the two types can't drift apart.
   */
  listRef: Parameters<typeof useUpDownButton>[0]['listRef'];
  /** Called once, when half of what is there has been scrolled by. */
  onHalfwayScroll: () => void;
  /** There is more to be bought. */
  showUnlockButton: boolean;
  messageCount: number;
  onUnlockPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The scroll buttons of a story; at its end the lower one gives way to what can be unlocked. */
export function useStoryUpDownButton({
  listRef,
  onHalfwayScroll,
  showUnlockButton,
  messageCount,
  onUnlockPress,
  style,
}: StoryUpDownButtonOptions) {
  // State, because the unlock row appears and goes with it; isHalfRead below is a ref, as nothing
  // drawn depends on it.
  const [isAtBottom, setAtBottom] = useState(false);
  const isHalfRead = useRef(false);
  const buttons = useUpDownButton({
    listRef,
    inverted: true,
    style,
    atEnd: showUnlockButton && isAtBottom && (
      <UnlockRow messageCount={messageCount} onPress={onUnlockPress} />
    ),
  });

  return {
    renderScrollButtons: buttons.renderScrollButtons,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      buttons.onScroll(event);
      const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
      // The distance that can be scrolled. Content of 2000 in a window of 800 gives 1200: halfway
      // is reached at an offset of 600, and the end counts from just above 1150.
      const range = contentSize.height - layoutMeasurement.height;
      // Runs ahead of the return below, so it goes on following the position after halfway has
      // been told. React skips the render when the value stays the same.
      setAtBottom(range - contentOffset.y < AT_BOTTOM);
      // Content that fits the window has a range of 0 or less. It counts as being at the end but
      // not as half read, and the division by zero is avoided.
      if (isHalfRead.current || range <= 0 || contentOffset.y / range < 0.5) return;
      // Set before the callback, so that later events return early whatever the callback does.
      isHalfRead.current = true;
      onHalfwayScroll();
    },
  };
}

interface UnlockRowProps extends Pick<ComponentProps<typeof Touchable>, 'onPress'> {
  messageCount: number;
}

function UnlockRow({ messageCount, onPress }: UnlockRowProps) {
  const { t } = useTranslation();
  return (
    <Touchable testID="story-unlock-button" onPress={onPress} style={styles.row}>
      <Typography variant="button2">
        {t('story.unlockMoreChats', { count: messageCount })}
      </Typography>
      <View style={styles.arrow}>
        <IcArrowDownOutline16 />
      </View>
    </Touchable>
  );
}

/**
 * The row sets no height: the arrow's 36 gives it, and a radius of 18, half of that, makes the
 * ends round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingStart: 16,
    borderRadius: 18,
    backgroundColor: colors.gray[10],
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colors.primary.pink,
  },
});
