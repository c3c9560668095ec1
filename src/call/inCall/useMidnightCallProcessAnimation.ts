/*
 * Steps through flavourLines on a timer and returns the current text with an animated opacity
 * style. The text is swapped once the fade-out has had its time, so the change isn't seen.
 */
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { flavourLines } from './flavourLines';

const FADE = 800;
const NEXT = 2000;

/** One line after the other while it is active, from the first one each time. */
export function useMidnightCallProcessAnimation({ isActive }: { isActive: boolean }) {
  const [index, setIndex] = useState(0);
  const opacity = useSharedValue(0);
  const fadeAnim = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    const fade = (to: number) => opacity.set(withTiming(to, { duration: FADE }));
    let change: ReturnType<typeof setTimeout>;
    if (!isActive) {
      fade(0);
      change = setTimeout(() => setIndex(0), FADE);
      return () => clearTimeout(change);
    }
    fade(1);
    // Every 2000 ms the line starts to fade out, and 800 ms later the next one fades in. FADE has
    // to stay below NEXT, or a second timeout would overwrite the handle that cleanup needs.
    const timer = setInterval(() => {
      fade(0);
      change = setTimeout(() => {
        setIndex((shown) => (shown + 1) % flavourLines.length);
        fade(1);
      }, FADE);
    }, NEXT);
    return () => {
      clearInterval(timer);
      clearTimeout(change);
    };
  }, [isActive, opacity]);

  return { currentText: flavourLines[index], fadeAnim };
}
