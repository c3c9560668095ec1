/*
 * Rolls through the winners one line at a time, moving up in a strip of fixed height. A timer
 * raises a turn counter, and each render draws the line of the previous turn sliding out and that
 * of the current turn sliding in. The counter only grows, and the remainder by the number of items
 * picks the winner.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { maskUserName } from './maskUserName';

const INTERVAL = 3000;
/**
 * Both the height of the strip and the distance of the slide, so a line that has left lies exactly
 * outside.
 */
const HEIGHT = 32;

/**
 * With "forwards" a line stays where its slide ended; otherwise the old one would jump back into
 * view after half a second.
 */
const slide = (from: number, to: number): CSSAnimationProperties => ({
  animationName: {
    from: { transform: [{ translateY: from }] },
    to: { transform: [{ translateY: to }] },
  },
  animationDuration: 500,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'forwards',
});
const comeIn = slide(HEIGHT, 0);
const goOut = slide(0, -HEIGHT);

interface BannerItem {
  userName: string;
  keps: number;
}

/** One line at a time tells who has won. */
export function AutoRollingBanner({ items }: { items: readonly BannerItem[] }) {
  const { t } = useTranslation();
  const [turn, setTurn] = useState(0);
  const isRolling = items.length > 1;

  // The effect depends on whether there is more than one item, not on the list, so new items don't
  // restart the interval.
  useEffect(() => {
    if (!isRolling) return;
    const timer = setInterval(() => setTurn((count) => count + 1), INTERVAL);
    return () => clearInterval(timer);
  }, [isRolling]);

  // This has to stay below the hooks, which must run in the same order on each render.
  if (items.length === 0) return null;
  return (
    <View style={styles.strip} testID="shop-roulette-winners">
      {[turn - 1, turn].map((number) => {
        // With three items, turn 3 draws numbers 2 and 3, that is items 2 and 0. On turn 0 the
        // previous number is -1 and has no line.
        const item = number < 0 ? undefined : items[number % items.length];
        if (!item) return null;
        // The first line appears without motion. Since the key is the turn number, a line keeps
        // its view when it becomes the previous one, and only its animation changes.
        const motion = number < turn ? goOut : turn > 0 && comeIn;
        return (
          <Animated.View key={number} style={[styles.line, motion]} aria-hidden={number < turn}>
            <Typography variant="caption" align="center" color={colors.white[60]} numberOfLines={1}>
              {t('pumpkinEvent.bannerMessage', {
                userName: maskUserName(item.userName),
                keps: item.keps,
              })}
            </Typography>
          </Animated.View>
        );
      })}
    </View>
  );
}

/**
 * Lines are placed absolutely so that the two overlap during a slide, and the strip cuts off what
 * is outside.
 */
const styles = StyleSheet.create({
  strip: { height: HEIGHT, overflow: 'hidden', backgroundColor: colors.white[5] },
  line: {
    position: 'absolute',
    top: 0,
    start: 16,
    end: 16,
    height: HEIGHT,
    justifyContent: 'center',
  },
});
