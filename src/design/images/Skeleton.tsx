/*
 * Paints a plain block and, unless the system asks for reduced motion, sweeps a translucent
 * highlight across it without end. Colours and speed are read from `defaultSkeletonSetting` once,
 * when the module loads. The block clips its content, so the highlight shows only while it
 * crosses.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  Platform,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { defaultSkeletonSetting } from './defaultSkeletonSetting';

interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

const { backgroundColor, highlightColor, speed } = defaultSkeletonSetting;
/**
 * Two more hex digits set the alpha of a six-digit colour: `#fcfcfc40` is about 25% opaque, and
 * `00` at both ends fades the band out. `highlightColor` must therefore stay in the six-digit hex
 * form.
 */
const band = [`${highlightColor}00`, `${highlightColor}40`, `${highlightColor}00`] as const;

/**
 * The percentages refer to the band's own width, which is the block's. It starts wholly outside
 * one edge and ends wholly outside the other, so the jump back to the start is clipped and not
 * seen.
 */
const sweep = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: speed,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** A browser would also move what is out of sight. */
const restsOutOfSight = Platform.select({ web: { contentVisibility: 'auto' } as ViewStyle });

/** One block of a loading placeholder. Lay blocks out as what they stand for. */
export function Skeleton({ width, height, borderRadius, style }: SkeletonProps) {
  const isStill = useReducedMotion();
  return (
    <View
      aria-hidden
      style={[styles.block, restsOutOfSight, { width, height, borderRadius }, style]}
    >
      {!isStill && (
        <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
          <LinearGradient
            colors={band}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={styles.band}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden', backgroundColor },
  band: { flex: 1 },
});
