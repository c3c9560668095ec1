/*
 * Keeps its content mounted in an `Overlay` while visible and for the length of the fade
 * afterwards. `isVisible` drives it all: turned on, it mounts, fades in and claims the back
 * button; turned off, it gives the button up at once, fades out and then unmounts.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Overlay } from '@/design/sheets/Overlays';
import { backButton } from '@/platform/backButton';

const FADE_TIME = 200;

interface ModalWindowProps {
  isVisible: boolean;
  onBack: () => void;
  children: ReactNode;
}

/** Lays its content over the whole app and fades it in and out. */
export function ModalWindow({ isVisible, onBack, children }: ModalWindowProps) {
  const [isMounted, setMounted] = useState(isVisible);
  // Set during the render, so the content mounts without waiting for an effect. The `!isMounted`
  // test keeps this from looping.
  if (isVisible && !isMounted) setMounted(true);

  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Calls the latest `onBack` without making it a dependency; otherwise each new function from the
  // owner would restart the fade and register the back button anew.
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    opacity.set(withTiming(isVisible ? 1 : 0, { duration: FADE_TIME }));
    if (isVisible) return backButton.onPress(() => goBack());
    // Unmounts when the fade is due to end. If the window is shown again after 100 of the 200 ms,
    // the cleanup cancels this and the content stays.
    const timer = setTimeout(() => setMounted(false), FADE_TIME);
    return () => clearTimeout(timer);
  }, [isVisible, opacity]);

  if (!isMounted) return null;
  return (
    <Overlay>
      <Animated.View
        style={[StyleSheet.absoluteFill, fade]}
        pointerEvents={isVisible ? 'auto' : 'box-only'}
      >
        {children}
      </Animated.View>
    </Overlay>
  );
}
