/*
 * Draws three dots in a row that hop one after the other without end. When the system asks for
 * reduced motion they stand still.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { colors } from '@/design/colors';

interface TypingDotsProps {
  size?: number;
  color?: string;
}

const DURATION = 1200;
/**
 * Dot 0 starts at once, dot 1 after 160 ms and dot 2 after 320 ms, so with the peak at 25% of 1200
 * they are highest at 300, 460 and 620 ms.
 */
const STAGGER = 160;

const hop = {
  animationName: {
    '0%': { transform: [{ translateY: 0 }], opacity: 0.35 },
    '25%': { transform: [{ translateY: -3 }], opacity: 1 },
    '50%': { transform: [{ translateY: 0 }], opacity: 0.35 },
  },
  animationDuration: DURATION,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** The character is writing. */
export function TypingDots({ size = 6, color = colors.white[100] }: TypingDotsProps) {
  const isStill = useReducedMotion();
  return (
    <View style={[styles.row, { height: size * 3, gap: size * 0.7 }]}>
      {[0, 1, 2].map((dot) => (
        <Animated.View
          key={dot}
          style={[
            { width: size, height: size, borderRadius: size, backgroundColor: color },
            !isStill && [hop, { animationDelay: dot * STAGGER }],
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
