import { useEffect, useRef, useSyncExternalStore } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { CLOSE_TIME, type SheetLife } from './sheetLife';

/** In a busy browser the first frame can lie before the start, which must not move the sheet up. */
function easeOut(time: number) {
  'worklet';
  return 1 - (1 - Math.max(0, time)) ** 3;
}

const FADE_IN = { duration: 300 };
const FADE_OUT = { duration: CLOSE_TIME };
const SETTLE = { duration: 200, easing: easeOut };
const LEAVE = { duration: CLOSE_TIME, easing: easeOut };
/** A pull that is not longer springs back. */
const CLOSING_PULL = 100;

/** Moves one opening of a sheet: in, with the finger, with the keyboard, out. */
export function useSheetMotion(
  life: SheetLife,
  { height: areaHeight, lift }: { height: number; lift: SharedValue<number> },
  canDrag: boolean,
) {
  const { close } = life;
  const isClosing = useSyncExternalStore(life.subscribe, life.isClosing, life.isClosing);
  const { height: windowHeight } = useWindowDimensions();
  const dim = useSharedValue(0);
  /** How far below its resting place the sheet is. */
  const offset = useSharedValue(windowHeight);
  const hiddenAt = useSharedValue(windowHeight);
  const pulledFrom = useSharedValue(0);
  const layout = useRef({ panel: 0, content: 0, hasEntered: false });
  const isLeaving = useSharedValue(false);

  useEffect(() => dim.set(withTiming(1, FADE_IN)), [dim]);

  useEffect(() => {
    if (!isClosing) return;
    dim.set(withTiming(0, FADE_OUT));
    if (isLeaving.get()) return; // pulled away, and moving already
    isLeaving.set(true);
    offset.set(withTiming(hiddenAt.get() + lift.get(), LEAVE));
  }, [isClosing, isLeaving, dim, offset, hiddenAt, lift]);

  function enterOnceLaidOut(change: { panel?: number; content?: number }) {
    const now = Object.assign(layout.current, change);
    if (now.panel > 0) hiddenAt.set(now.panel);
    if (now.hasEntered || now.panel === 0 || now.content === 0) return;
    now.hasEntered = true;
    offset.set(now.panel + lift.get());
    offset.set(withTiming(0, SETTLE));
  }

  const drag = Gesture.Pan()
    .enabled(canDrag && !isClosing)
    .minDistance(0)
    .hitSlop({ top: 12 })
    .onBegin((event) => {
      pulledFrom.set(event.absoluteY);
    })
    .onUpdate((event) => {
      if (!isLeaving.get()) offset.set(Math.max(0, event.absoluteY - pulledFrom.get()));
    })
    .onFinalize((event) => {
      if (isLeaving.get()) return;
      if (event.absoluteY - pulledFrom.get() > CLOSING_PULL) {
        offset.set(withTiming(hiddenAt.get() + lift.get(), LEAVE));
        isLeaving.set(true);
        scheduleOnRN(close);
      } else {
        offset.set(withTiming(0, SETTLE));
      }
    });

  return {
    isClosing,
    hasFadedIn: () => dim.get() === 1,
    drag,
    dimStyle: useAnimatedStyle(() => ({ opacity: dim.get() })),
    panelStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: offset.get() - lift.get() }],
    })),
    onPanelLayout: (event: LayoutChangeEvent) => {
      // The way down is longer than the panel when its style lifts it off the edge.
      enterOnceLaidOut({ panel: areaHeight - event.nativeEvent.layout.y });
    },
    onContentLayout: (event: LayoutChangeEvent) =>
      enterOnceLaidOut({ content: event.nativeEvent.layout.height }),
  };
}
