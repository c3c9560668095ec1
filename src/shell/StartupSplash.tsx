import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import splashLogo from '@/assets/splash-logo.png';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

const START_DELAY = 500;
const DURATION = 700;
const HOLD = 500;
const LOGO_PUSH_OFFSET = 16;
const TAGLINE_START_OFFSET = 12;

export function StartupSplash({ onFinish }: { onFinish: () => void }) {
  const progress = useSharedValue(0);
  const [isSettled, setSettled] = useState(false);
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    const animation = withTiming(
      1,
      { duration: DURATION, easing: Easing.out(Easing.cubic) },
      (isFinished) => {
        if (isFinished) scheduleOnRN(setSettled, true);
      },
    );
    progress.set(withDelay(START_DELAY, animation));
  }, [progress]);

  useEffect(() => {
    if (!isSettled) return;
    const timer = setTimeout(() => finish(), HOLD);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const group = useAnimatedStyle(() => ({
    transform: [{ translateY: -LOGO_PUSH_OFFSET * progress.get() }],
  }));
  const tagline = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: TAGLINE_START_OFFSET * (1 - progress.get()) }],
  }));

  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.group, group]}>
        <Image source={splashLogo} style={styles.logo} resizeMode="contain" />
        <Animated.View style={[styles.tagline, tagline]}>
          <Typography variant="heading3" color={colors.white[60]} align="center" lineHeight={22}>
            Find your romance
          </Typography>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black[100],
  },
  group: { width: '100%', alignItems: 'center' },
  logo: { width: 182, height: 30 },
  tagline: { position: 'absolute', top: 46, width: '100%' },
});
