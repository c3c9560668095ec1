/*
 * Draws the wheel as four stacked pictures of which only the second turns: board, spinning disc,
 * border, pointer. The multiplier is turned into a final angle by the game rules, and a single CSS
 * animation goes from 0 to that angle. Nothing reports the end, so a parent has to time it by the
 * duration it passed in.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import board from '@/assets/image/wheel_board.webp';
import border from '@/assets/image/wheel_border.webp';
import pointer from '@/assets/image/wheel_gold_pointer.webp';
import spinBoard from '@/assets/image/wheel_spin_board.webp';

import { calculateWheelTargetAngle, getWheelTargetIndex } from './gameRules';

const SIZE = 320;
const SPIN_BOARD_SIZE = 300;
const BORDER_SIZE = 290;
const CENTER_POINTER_SIZE = 80;
const SPIN_COUNT = 5;

const turnedBy = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

interface MultiplierWheelProps {
  multiplier: number;
  /** How long it turns, in milliseconds. */
  duration: number;
}

/** Turns once and stops where the multiplier stands. */
export function MultiplierWheel({ multiplier, duration }: MultiplierWheelProps) {
  // Worked out on the first render only, so a later change of multiplier doesn't move the wheel.
  // An index below zero is raised to 0, the first place.
  const [angle] = useState(() =>
    calculateWheelTargetAngle(Math.max(0, getWheelTargetIndex(multiplier)), SPIN_COUNT),
  );
  // Forwards holds the last frame; without it the disc would spring back to 0 degrees.
  const turn = {
    animationName: { from: turnedBy(0), to: turnedBy(angle) },
    animationDuration: duration,
    animationTimingFunction: cubicBezier(1 / 3, 1, 2 / 3, 1), // 1 - (1 - t)³
    animationFillMode: 'forwards',
  } as const;

  return (
    <View style={styles.wheel} aria-hidden>
      <Image source={board} style={[styles.layer, sized(SIZE)]} />
      <Animated.View style={[styles.layer, sized(SPIN_BOARD_SIZE), turn]}>
        <Image source={spinBoard} style={sized(SPIN_BOARD_SIZE)} />
      </Animated.View>
      <Image source={border} style={[styles.layer, sized(BORDER_SIZE)]} />
      <Image source={pointer} style={[styles.layer, sized(CENTER_POINTER_SIZE)]} />
    </View>
  );
}

const sized = (size: number) => ({ width: size, height: size });

const styles = StyleSheet.create({
  wheel: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
});
