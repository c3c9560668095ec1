/*
 * Shows how far an update has come: a logo in the middle of the screen, and below it a label, a
 * bar and a percentage. The caller passes a fraction, which is clamped once and then feeds both
 * the counted number and the animated position of the bar. Both use the same duration, so the
 * digits and the bar move together.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import splashLogo from '@/assets/splash-logo.png';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';
import { useCountedNumber } from '@/design/useCountedNumber';
import { direction } from '@/platform/direction';

const DURATION = 300;
/**
 * Serves as the width of the track and as the distance the fill travels, so the two can't drift
 * apart. At 0.25, left to right, the fill stands at -150 and 50 of its 200 units show; the track
 * cuts off the rest.
 */
const TRACK_WIDTH = 200;

/**
 * 1.2 becomes 1 and -0.1 becomes 0, so the fill never leaves its track at either end.
 */
const clamp = (value: number) => Math.min(1, Math.max(0, value));

export function Updating({ progress }: { progress: number }) {
  const value = clamp(progress);
  const percent = useCountedNumber(Math.round(value * 100), DURATION);
  // Made once and kept across renders. It starts at the first progress, so a screen that opens at
  // 0.4 doesn't run up from zero.
  const [position] = useState(() => new Animated.Value(value));

  useEffect(() => {
    // A new timing on the same value replaces the running one and sets out from where the bar is,
    // so quick updates don't make it jump.
    Animated.timing(position, {
      toValue: value,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [value, position]);

  // Moved into its track: the width of a view can't be animated off the event loop.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [direction.isRtl ? TRACK_WIDTH : -TRACK_WIDTH, 0],
  });

  return (
    <View style={styles.screen}>
      <Image source={splashLogo} style={styles.logo} resizeMode="contain" />
      <View style={styles.status}>
        <Typography variant="body1" align="center" lineHeight={23} style={styles.label}>
          Updating...
        </Typography>
        <View style={styles.track}>
          <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
        </View>
        <Typography variant="smallCaption" align="center" lineHeight={16} style={styles.percent}>
          {percent}%
        </Typography>
      </View>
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
  logo: { width: 182, height: 30 },
  status: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    paddingBottom: (initialWindowMetrics?.insets.bottom ?? 0) + 40,
  },
  label: { marginBottom: 16 },
  track: {
    width: TRACK_WIDTH,
    height: 6,
    marginBottom: 6,
    borderRadius: 3,
    backgroundColor: colors.gray[90],
    overflow: 'hidden',
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: colors.primary.pink },
  percent: font('PlusJakartaSans-SemiBold'),
});
