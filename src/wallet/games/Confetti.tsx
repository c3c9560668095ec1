/*
 * Rains 56 small pieces over whatever holds it, as endless CSS animations with no timer or state
 * per piece. The shapes are worked out once, at load; the fall paths need the measured height, so
 * nothing falls until onLayout has brought a size, and nothing at all for a user who has asked for
 * reduced motion.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';

const COUNT = 56;
const COLOURS = [
  '#FFCF5A',
  colors.primary.pink,
  '#63E0D2',
  '#B37BFF',
  colors.white[100],
  '#FF9DB0',
];

/** Spreads whole numbers evenly over 0 to 1: each piece falls in a way of its own, always the same. */
const spread = (index: number, step: number) => (index * step) % 1;

interface Piece {
  start: `${number}%`;
  width: number;
  height: number;
  backgroundColor: string;
  borderRadius: number;
}

const PIECES = Array.from({ length: COUNT }, (_, index) => {
  const size = 6 + spread(index, 0.382) * 7;
  // Every fifth piece is a circle; of the rest, those divisible by three are tall and the others
  // flat. Piece 3 is about 7 wide and 14 tall.
  const isRound = index % 5 === 0;
  const shape: Piece = {
    start: `${Math.round(spread(index, 0.618) * 100)}%`,
    width: size,
    height: isRound ? size : size * (index % 3 === 0 ? 2 : 0.6),
    backgroundColor: COLOURS[index % COLOURS.length] ?? colors.primary.pink,
    borderRadius: isRound ? size : 1.5,
  };
  return { shape, index };
});

/** Tumbles down while it sways, again and again; it is on its way already when it is first seen. */
function fall(index: number, height: number): CSSAnimationProperties {
  const duration = 2800 + spread(index, 0.755) * 2600;
  const sway = (spread(index, 0.271) - 0.5) * 120;
  const spin = index % 2 === 0 ? 1 : -1;
  // The path runs from 30 above the top edge to 30 below the bottom one, so that even the tallest
  // piece, under 26, enters and leaves unseen.
  const at = (part: number) => ({
    transform: [
      { translateY: -30 + (height + 60) * part },
      { translateX: Math.sin(part * Math.PI * 2) * sway },
      { rotateZ: `${Math.round(part * 400 * spin)}deg` },
      { rotateX: `${Math.round(part * 900)}deg` },
    ],
  });
  // A negative delay starts a piece part-way through its fall: piece 1 takes 4763 ms and begins
  // about 2543 ms in.
  return {
    animationName: { '0%': at(0), '25%': at(0.25), '50%': at(0.5), '75%': at(0.75), '100%': at(1) },
    animationDuration: duration,
    animationDelay: -duration * spread(index, 0.534),
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  };
}

/** Fills its parent and takes no touches. */
export function Confetti() {
  const [size, measure] = useMeasuredSize();
  const isStill = useReducedMotion();
  return (
    <View style={styles.area} onLayout={measure} pointerEvents="none" aria-hidden testID="confetti">
      {size &&
        !isStill &&
        PIECES.map(({ shape, index }) => (
          <Animated.View key={index} style={[styles.piece, shape, fall(index, size.height)]} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  piece: { position: 'absolute', top: 0 },
});
