/*
 * Plays an endless demonstration of a long press, hidden from screen readers. Four keyframe sets
 * run over the same cycle, and only their matching percentages keep them in step, so moving a
 * moment in one means moving it in the others. The touch of the hand dims the bubble; after a
 * pause the shade and the menu arrive together. Each set ends in the state it started from, so the
 * cycle restarts without a jump.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcRewindOutline24 } from '@/design/icons/rewind';
import { IcStarOutline24 } from '@/design/icons/star';

import { PressingHand } from './PressingHand';

/** All parts share these four seconds: the hand comes, presses, and the menu slides up. */
const loop = { animationDuration: '4s', animationIterationCount: 'infinite' } as const;

/**
 * The three poses list the same transforms in the same order, so one can blend into the next:
 * scale 1.1 is the raised hand, 1 the touch.
 */
const away = { transform: [{ translateX: 150 }, { scale: 1.1 }] };
const above = { transform: [{ translateX: 0 }, { scale: 1.1 }] };
const down = { transform: [{ translateX: 0 }, { scale: 1 }] };

/**
 * In seconds: over the bubble at 0.5, waiting until 0.8, down at 0.96, held until 3.84, then gone
 * by 4.
 */
const hand: CSSAnimationProperties = {
  ...loop,
  animationName: {
    '0%': away,
    '12.5%': above,
    '20%': above,
    '24%': down,
    '96%': down,
    '100%': away,
  },
};
const bubble: CSSAnimationProperties = {
  ...loop,
  animationName: {
    '0%': { opacity: 1 },
    '20%': { opacity: 1 },
    '24%': { opacity: 0.4 },
    '96%': { opacity: 0.4 },
    '100%': { opacity: 1 },
  },
};
/**
 * Begins at 1.64 s, 0.68 s after the hand is down; that gap is what shows the press as a long one.
 */
const shade: CSSAnimationProperties = {
  ...loop,
  animationName: {
    '0%': { opacity: 0 },
    '41%': { opacity: 0 },
    '45%': { opacity: 1 },
    '96%': { opacity: 1 },
    '100%': { opacity: 0 },
  },
};
/**
 * Three rows of 18, two gaps of 14 and 32 of padding make about 114, so the centred menu starts
 * near 43 in the stage of 200. Moved down by 200 it starts near 243, where the stage clips it.
 */
const menu: CSSAnimationProperties = {
  ...loop,
  animationName: {
    '0%': { transform: [{ translateY: 200 }] },
    '41%': { transform: [{ translateY: 200 }] },
    '45%': { transform: [{ translateY: 0 }] },
    '96%': { transform: [{ translateY: 0 }] },
    '100%': { transform: [{ translateY: 200 }] },
  },
};

/** A finger that holds a message down until its menu comes. */
export function LongPressAnimation() {
  // Later siblings are drawn on top: the shade has to follow the bubble and the hand to cover
  // them, and the menu has to follow the shade.
  return (
    <View style={styles.stage} aria-hidden>
      <Animated.View style={[styles.bubble, bubble]}>
        <View style={[styles.words, { width: 150 }]} />
        <View style={[styles.words, { width: 110 }]} />
      </Animated.View>
      <Animated.View style={[styles.hand, hand]}>
        <PressingHand />
      </Animated.View>
      <Animated.View style={[styles.shade, shade]} />
      <Animated.View style={[styles.menu, menu]}>
        {[IcRewindOutline24, IcEditOutline24, IcStarOutline24].map((Icon, index) => (
          <View key={index} style={styles.row}>
            <Icon size={18} />
            <View style={[styles.label, { width: 90 - index * 16 }]} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    height: 200,
    marginVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.gray[8],
  },
  bubble: {
    gap: 10,
    padding: 16,
    borderRadius: 16,
    borderTopStartRadius: 4,
    backgroundColor: colors.white[20],
  },
  words: { height: 10, borderRadius: 5, backgroundColor: colors.white[60] },
  hand: { position: 'absolute', top: 104, start: '54%' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.black[60] },
  menu: {
    position: 'absolute',
    gap: 14,
    width: 180,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.gray[6],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { height: 8, borderRadius: 4, backgroundColor: colors.white[60] },
});
