/*
 * Draws one reel as a long strip of repeating symbols that slides behind a fixed window, under
 * shading, lights and a border. The parent holds all the state: it says where the reel rested,
 * where it stops, whether it turns and when it lights up. At rest the strip stands on the same
 * cell on which a turn ends. For a turn to begin without a visible jump, from must be the position
 * at which the reel last stopped.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import lightBottom from '@/assets/image/slot_light_bottom.webp';
import lightTop from '@/assets/image/slot_light_top.webp';
import { colors } from '@/design/colors';

import { GameSymbol, TIERS } from './GameSymbol';

const SLOT_WIDTH = 90;
const SLOT_HEIGHT = 104;
const SLOT_ITEM_HEIGHT = 40;
const SLOT_GAP = 16;
const ICON_SIZE = 58;

/**
 * From the top of one cell to the top of the next: 56.
 */
const STRIDE = SLOT_ITEM_HEIGHT + SLOT_GAP;
/**
 * The offset that centres a cell in the window, 32. Parts of the cells above and below stay
 * visible.
 */
const CENTRE = SLOT_HEIGHT / 2 - SLOT_ITEM_HEIGHT / 2;
/** A spin begins in the second round of symbols and ends in the last. */
const FIRST_ROUND = TIERS.length;
/**
 * Five rounds after the first, so a turn passes at least 25 cells with six tiers, even from the
 * last symbol to the first.
 */
const LAST_ROUND = TIERS.length * 6;
/**
 * The last round in full and one cell more, as the cell below the final symbol shows in the
 * window. Six tiers make 43 cells.
 */
const CELLS = LAST_ROUND + TIERS.length + 1;

const face = ['#0f0f0f', '#4b001e'] as const;
const shade = ['rgba(0, 0, 0, 0.75)', 'rgba(0, 0, 0, 0)'] as const;
const sides = [
  'rgba(0, 0, 0, 0.6)',
  'rgba(0, 0, 0, 0)',
  'rgba(0, 0, 0, 0)',
  'rgba(0, 0, 0, 0.6)',
] as const;
/**
 * With end, runs the side shading from left to right instead of top to bottom.
 */
const start = { x: 0, y: 0.5 };
const end = { x: 1, y: 0.5 };
const slowingDown = cubicBezier(1 / 3, 1, 2 / 3, 1); // 1 - (1 - t)³

/** The strip with one of its cells in the middle of the window. */
const at = (cell: number) => ({ transform: [{ translateY: CENTRE - cell * STRIDE }] });

interface SlotMachineProps {
  /** Positions of the symbols on which the reel rested and on which it stops. */
  from: number;
  to: number;
  isTurning: boolean;
  /** How long it turns, in milliseconds. */
  duration: number;
  /** It has stopped: its frame lights up. */
  isLit: boolean;
  hasSymbols: boolean;
}

/** One reel. */
export function SlotMachine({
  from,
  to,
  isTurning,
  duration,
  isLit,
  hasSymbols,
}: SlotMachineProps) {
  // With six tiers, from 2 to 4 goes from cell 8 to cell 40: the offset moves from -416 to -2208,
  // and the strip slides upwards by 1792.
  const turn = {
    animationName: { from: at(FIRST_ROUND + from), to: at(LAST_ROUND + to) },
    animationDuration: duration,
    animationTimingFunction: slowingDown,
    animationFillMode: 'forwards',
  } as const;

  // The resting transform equals the animation's last frame, so dropping turn when isTurning ends
  // moves nothing. Without symbols, the face, lights and border are still drawn.
  return (
    <View style={styles.frame}>
      <LinearGradient colors={face} style={StyleSheet.absoluteFill} />
      {hasSymbols && (
        <Animated.View style={[styles.strip, at(LAST_ROUND + to), isTurning && turn]}>
          {Array.from({ length: CELLS }, (_, cell) => (
            <View key={cell} style={styles.cell}>
              <GameSymbol tier={TIERS[cell % TIERS.length] ?? ''} size={ICON_SIZE} />
            </View>
          ))}
        </Animated.View>
      )}
      <LinearGradient colors={shade} style={[styles.band, styles.top]} />
      <LinearGradient colors={[shade[1], shade[0]]} style={[styles.band, styles.bottom]} />
      <LinearGradient colors={sides} start={start} end={end} style={StyleSheet.absoluteFill} />
      <Image source={lightTop} style={[styles.light, styles.top, styles.lightTop]} />
      <Image source={lightBottom} style={[styles.light, styles.bottom, styles.lightBottom]} />
      <View style={[styles.border, isLit && styles.lit]} />
    </View>
  );
}

const RADIUS = 12;

/**
 * The border is a layer of its own, transparent until lit, so lighting it changes a colour and no
 * layout.
 */
const styles = StyleSheet.create({
  frame: {
    width: SLOT_WIDTH,
    height: SLOT_HEIGHT,
    borderRadius: RADIUS,
    overflow: 'hidden',
  },
  strip: { position: 'absolute', top: 0, start: 0, end: 0 },
  cell: {
    height: SLOT_ITEM_HEIGHT,
    marginBottom: SLOT_GAP,
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: { position: 'absolute', start: 0, end: 0, height: 32 },
  top: { top: 0 },
  bottom: { bottom: 0 },
  light: { position: 'absolute', start: 0, width: SLOT_WIDTH },
  lightTop: { height: 32 },
  lightBottom: { height: 21 },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: RADIUS,
    borderColor: 'transparent',
  },
  lit: { borderColor: colors.primary.pink },
});
