/*
 * Watches how far a list has been scrolled and offers two floating buttons once it is far from its
 * resting end. The caller must attach `onScroll` to the list, render what `renderScrollButtons`
 * returns, and pass a ref through which the buttons scroll. Scrolling sets `showUpButton`; an
 * effect follows it, running the fade and starting the timer that hides the buttons again. Passing
 * `atEnd` overrides both the distance and the timer.
 */
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTranslation } from '@/core/i18n/useTranslation';

import { colors } from '../colors';
import { IcArrowDownOutline16, IcArrowUpOutline16 } from '../icons/arrow';
import { Touchable } from './Touchable';

interface ScrollableList {
  scrollToEnd(options: { animated: boolean }): unknown;
  scrollToIndex(options: { index: number; animated: boolean }): unknown;
}

interface UpDownButtonOptions {
  /** How far from its resting end a list must be scrolled for the buttons to come. */
  scrollThreshold?: number;
  listRef: RefObject<ScrollableList | null>;
  /** For a list whose first item is at the top. */
  inverted?: boolean;
  /** For a list that rests at the end of its content. */
  isBottomAnchored?: boolean;
  /** Takes the place of the lower button, and keeps both in sight. */
  atEnd?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const HIDE_DELAY = 3000;
/**
 * Hidden buttons also sit this many points lower, so they rise while fading in: at half visibility
 * they are 50 points down and half opaque.
 */
const HIDDEN_OFFSET = 100;
const motion = { duration: 100, easing: Easing.in(Easing.ease) };

/** Two floating buttons that jump to either end of a long list. */
export function useUpDownButton({
  scrollThreshold = 500,
  listRef,
  inverted = false,
  isBottomAnchored = false,
  atEnd,
  style,
}: UpDownButtonOptions) {
  const { t } = useTranslation();
  const [showUpButton, setShowUpButton] = useState(false);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The previous scroll event, kept in a ref because it is needed only for comparing with the next
  // and must not cause a render.
  const lastScroll = useRef({ height: 0, y: 0, isNear: false });
  const visibility = useSharedValue(0);
  const isPinned = Boolean(atEnd);
  const isVisible = showUpButton || isPinned;

  const animatedUpButtonStyle = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: HIDDEN_OFFSET * (1 - visibility.get()) }],
  }));

  function clearHideTimer() {
    clearTimeout(hideTimer.current);
  }

  function startHideTimer() {
    clearHideTimer();
    hideTimer.current = setTimeout(() => setShowUpButton(false), HIDE_DELAY);
  }

  // As an effect event it stays out of the dependency list; the plain function is new on each
  // render, and listing it would restart the timer every time.
  const hideLater = useEffectEvent(startHideTimer);

  // Runs when visibility or pinning changes, not on each scroll, so the three seconds count from
  // when the buttons appear. The cleanup stops a running timer when they hide, become pinned or
  // unmount.
  useEffect(() => {
    visibility.set(withTiming(isVisible ? 1 : 0, motion));
    if (isVisible && !isPinned) hideLater();
    return () => clearTimeout(hideTimer.current);
  }, [isVisible, isPinned, visibility]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The distance from the resting end: for content 3000 high, a view of 1000 and an offset of
    // 1600, an anchored list is 400 away, and any other is 1600 away.
    const distance = isBottomAnchored
      ? contentSize.height - layoutMeasurement.height - contentOffset.y
      : contentOffset.y;
    const last = lastScroll.current;
    const { height } = contentSize;
    const { y } = contentOffset;
    // A list that rests at its end scrolls by itself to what is added there.
    const isFollowing = isBottomAnchored && last.isNear && height >= last.height && y >= last.y;
    const isNear = distance <= scrollThreshold || isFollowing;
    // Must come after `isFollowing` is worked out, which compares with the event before this one.
    lastScroll.current = { height, y, isNear };
    // Coming near the resting end hides the buttons at once, without waiting for the timer.
    setShowUpButton(!isNear);
  }

  const scrollToEnd = () => void listRef.current?.scrollToEnd({ animated: true });
  const scrollToFirst = () => void listRef.current?.scrollToIndex({ index: 0, animated: true });

  // The buttons stay mounted so that they can fade out. While hidden they must therefore be kept
  // from touches, screen readers and keyboard focus, each by its own prop. `inverted` swaps their
  // targets: by default the first item lies at the bottom, so the upper button scrolls to the end
  // of the list.
  function renderScrollButtons() {
    return (
      <Animated.View
        aria-hidden={!isVisible}
        style={[
          styles.buttons,
          style,
          { pointerEvents: isVisible ? 'auto' : 'none' },
          animatedUpButtonStyle,
        ]}
      >
        <Touchable
          accessibilityLabel={t('search.top')}
          focusable={isVisible}
          style={styles.button}
          onPress={inverted ? scrollToFirst : scrollToEnd}
        >
          <IcArrowUpOutline16 />
        </Touchable>
        {atEnd || (
          <Touchable
            accessibilityLabel={t('search.newest')}
            focusable={isVisible}
            style={styles.button}
            onPress={inverted ? scrollToEnd : scrollToFirst}
          >
            <IcArrowDownOutline16 />
          </Touchable>
        )}
      </Animated.View>
    );
  }

  // The setter lets a caller show the buttons without a scroll; the effect then starts the hiding
  // timer by itself.
  return {
    onScroll,
    renderScrollButtons,
    showUpButton,
    setShowUpButton,
    animatedUpButtonStyle,
    startHideTimer,
    clearHideTimer,
  };
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', bottom: 16, end: 8, alignItems: 'flex-end', gap: 16 },
  button: { padding: 8, borderRadius: 50, backgroundColor: colors.gray[10] },
});
