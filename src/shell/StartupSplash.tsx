/*
 * Plays the opening animation once: the logo rises while the tagline fades in below it, then
 * `onFinish` is called. One animated value running from 0 to 1 drives all the movement, while a
 * separate timer reports the end.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Image, Platform, StyleSheet, View } from 'react-native';

import splashLogo from '@/assets/splash-logo.png';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/**
 * In milliseconds: 500 of rest, 700 of movement and 500 to read add up to 1700 before `onFinish`.
 */
const START_DELAY = 500;
const DURATION = 700;
const HOLD = 500;
const LOGO_PUSH_OFFSET = 16;
const TAGLINE_START_OFFSET = 12;

export function StartupSplash({ onFinish }: { onFinish: () => void }) {
  const [progress] = useState(() => new Animated.Value(0));
  // The parent passes a new function in each render; this calls the latest one without restarting
  // the effect and its timer.
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      delay: START_DELAY,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
    const timer = setTimeout(() => finish(), START_DELAY + DURATION + HOLD);
    return () => clearTimeout(timer);
  }, [progress]);

  // Halfway, at 0.5, the logo's group stands at -8 and the tagline at 6 within it. As the tagline
  // moves with the group, it travels 12 + 16 = 28 in all.
  const riseBy = (from: number, to: number) => [
    { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) },
  ];

  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.group, { transform: riseBy(0, -LOGO_PUSH_OFFSET) }]}>
        <Image source={splashLogo} style={styles.logo} resizeMode="contain" />
        <Animated.View
          style={[
            styles.tagline,
            { opacity: progress, transform: riseBy(TAGLINE_START_OFFSET, 0) },
          ]}
        >
          <Typography variant="heading3" color={colors.white[60]} align="center" lineHeight={22}>
            Find your romance
          </Typography>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The tagline is positioned absolutely and takes no room, so the logo alone is centred before it
 * rises.
 */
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
