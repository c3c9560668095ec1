/*
 * Plays a looping, purely decorative demonstration of choosing the deep mode. The hand, the list
 * of modes, the pink mark and the longer reply are separate animations tied together only by a
 * common duration and matching percentages. Moving one moment therefore means moving the others
 * with it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { PressingHand } from '@/chat/prompts/PressingHand';
import { colors } from '@/design/colors';

type Keyframes = NonNullable<CSSAnimationProperties['animationName']>;

/** All parts share these four seconds: the hand opens the modes, takes the deep one, and goes. */
const within = (animationName: Keyframes): CSSAnimationProperties => ({
  animationName,
  animationDuration: '4s',
  animationIterationCount: 'infinite',
});

/**
 * A press is a dip in scale from 1.1 to 1 and back. The translation comes before the scale, so the
 * offsets are not scaled.
 */
const handAt = (x: number, y: number, scale = 1.1) => ({
  transform: [{ translateX: x }, { translateY: y }, { scale }],
});

/**
 * The hand dips at 24%, just under a second in, on the mode button, then moves up to y -34 and
 * dips again at 51%. It is faded out by 88% and travels back unseen, so the loop restarts where it
 * began.
 */
const hand = within({
  '0%': { opacity: 1, ...handAt(130, 70) },
  '12%': { opacity: 1, ...handAt(0, 20) },
  '20%': { opacity: 1, ...handAt(0, 20) },
  '24%': { opacity: 1, ...handAt(0, 20, 1) },
  '31%': { opacity: 1, ...handAt(0, 20) },
  '46%': { opacity: 1, ...handAt(0, -34) },
  '51%': { opacity: 1, ...handAt(0, -34, 1) },
  '76%': { opacity: 1, ...handAt(0, -34) },
  '88%': { opacity: 0, ...handAt(40, 70) },
  '100%': { opacity: 0, ...handAt(130, 70) },
});

/**
 * Fades take 3% of the loop: for 28 and 52, opacity is 0 until 28%, full from 31% to 52%, and back
 * to 0 at 55%. The end must lie at least 3 above the start to keep the keyframes in order, and the
 * cap stops the last one from passing 100%.
 */
const shownFrom = (start: number, end: number) =>
  within({
    '0%': { opacity: 0 },
    [`${start}%`]: { opacity: 0 },
    [`${start + 3}%`]: { opacity: 1 },
    [`${end}%`]: { opacity: 1 },
    [`${Math.min(end + 3, 100)}%`]: { opacity: 0 },
  });
/**
 * Opens after the first dip at 24% and stays full until just past the second at 51%.
 */
const modes = shownFrom(28, 52);
/**
 * Reaches full strength at 51%, the moment of the second dip.
 */
const deepMark = shownFrom(48, 96);
const reply = shownFrom(58, 96);

/**
 * The widths also serve as React keys, so no two may be equal.
 */
const LINES = [210, 190, 220, 150] as const;

export function DeepResponseAnimation() {
  return (
    <View style={styles.stage} aria-hidden>
      <View style={styles.bubble}>
        <View style={[styles.line, { width: 120 }]} />
        <Animated.View style={[styles.longer, reply]}>
          {LINES.map((width) => (
            <View key={width} style={[styles.line, { width }]} />
          ))}
        </Animated.View>
      </View>
      <View style={styles.mode}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.deep, deepMark]} />
      </View>
      <Animated.View style={[styles.modes, modes]}>
        <View style={[styles.choice, styles.deep]} />
        <View style={styles.choice} />
      </Animated.View>
      <Animated.View style={[styles.hand, hand]}>
        <PressingHand />
      </Animated.View>
    </View>
  );
}

/**
 * The clipping on the stage matters: the hand starts 70 below its resting place at the bottom edge
 * and would otherwise be drawn outside the picture.
 */
const styles = StyleSheet.create({
  stage: {
    aspectRatio: 343 / 175,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.gray[8],
  },
  bubble: { position: 'absolute', top: 18, start: 18, gap: 9 },
  longer: { gap: 9 },
  line: { height: 9, borderRadius: 5, backgroundColor: colors.white[60] },
  mode: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    width: 96,
    height: 26,
    borderRadius: 13,
    overflow: 'hidden',
    backgroundColor: colors.white[20],
  },
  modes: {
    position: 'absolute',
    bottom: 48,
    alignSelf: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 12,
    backgroundColor: colors.gray[6],
  },
  choice: { width: 110, height: 20, borderRadius: 10, backgroundColor: colors.white[20] },
  deep: { backgroundColor: colors.primary.pink },
  hand: { position: 'absolute', bottom: 0, alignSelf: 'center' },
});
