/*
 * Plays a spin whose result is already known when the reels start to turn. A press asks the parent
 * for a spin, which is stored with the position the reels stood at. Storing it starts timers that
 * stop and light the reels one after another, and the last stop reports the spin to the parent.
 * While the reels turn, the game is held through holdGame, and the button stays disabled from the
 * press until the last stop.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import mistletoe from '@/assets/image/mistletoe.webp';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatAmount } from '@/design/format/formatNumber';
import { IcGiftOutline24 } from '@/design/icons/gift';
import { IcTicketFill24 } from '@/design/icons/ticket';
import { Typography } from '@/design/Typography';
import { haptics } from '@/platform/haptics';

import { positionOf } from './GameSymbol';
import { SlotMachine } from './SlotMachine';
import { TicketButton } from './TicketButton';
import { holdGame } from './unfinishedGames';
import type { Spin } from './useChristmasEvent';

/**
 * In milliseconds, as are the times below.
 */
const VIBRATION_DURATION = 100;
/** When each reel stops, counted from the start. */
const STOPS = [2000, 3500, 5000];
/** How long the frames stay lit after the last stop. */
const AFTERGLOW = 1000;

const velvet = ['#7a1237', '#3b0a24', '#1f0715'] as const;

/**
 * Tickets and prices come from the parent, which also decides in onSpin whether there is a spin at
 * all. The card only compares the two counts to enable its button.
 */
interface ChristmasRouletteCardProps {
  ticketCount: number;
  ticketCost: number;
  /** Resolves to nothing when there is no spin to show. */
  onSpin: () => Promise<Spin | undefined>;
  /** The last reel has stopped. */
  onSpinComplete: (spin: Spin) => void;
  onSeeAllPrizes: () => void;
}

/** A slot machine that shows what the server has drawn. */
export function ChristmasRouletteCard({
  ticketCount,
  ticketCost,
  onSpin,
  onSpinComplete,
  onSeeAllPrizes,
}: ChristmasRouletteCardProps) {
  const { t, currentLanguage } = useTranslation();
  // False on the first render and true in a deferred one right after. The button waits for it, so
  // no spin starts on reels without symbols.
  const hasSymbols = useDeferredValue(true, false); // the screen opens without waiting for them
  // Kept after the reels have stopped, as they go on resting on its result.
  const [spin, setSpin] = useState<Spin & { from: number }>();
  const [isSpinning, setIsSpinning] = useState(false);
  /** How many reels have stopped and are lit. */
  const [lit, setLit] = useState(0);
  // All three reels get this same target, so they end on the same symbol.
  const target = positionOf(spin?.resultTier ?? '');

  const start = useOneAtATime(async () => {
    haptics.vibrate(VIBRATION_DURATION);
    const next = await onSpin();
    // Without a spin nothing has changed yet, and the button is free again once the run ends.
    if (!next) return;
    // At this point target is still the position of the previous result, so the reels set off from
    // where they stand.
    setSpin({ ...next, from: target });
    setIsSpinning(true);
    // A new spin can start during the afterglow, when all three reels are still lit. Without the
    // reset they would count as stopped, since a reel turns only while lit is not above its index.
    setLit(0);
  });

  // As an effect event it sees the latest spin and callback without being a dependency, so a new
  // onSpinComplete from the parent doesn't restart the timers.
  const stopReel = useEffectEvent((count: number) => {
    haptics.impact();
    setLit(count);
    // The first two stops only light their reel. After the first, lit is 1: reel 0 is lit and
    // still, reels 1 and 2 turn on. The third ends the spin and reports it.
    if (count < STOPS.length || !spin) return;
    setIsSpinning(false);
    onSpinComplete(spin);
  });
  // Each spin is stored as a new object, so this runs again even when the same tier is drawn twice
  // in a row.
  useEffect(() => {
    if (!spin) return;
    const timers = STOPS.map((time, index) => setTimeout(() => stopReel(index + 1), time));
    // The lights go out at 5000 + 1000 = 6000 ms, counted from the start like the stops.
    timers.push(setTimeout(() => setLit(0), Math.max(...STOPS) + AFTERGLOW));
    // Clears the old afterglow timer when a new spin begins, and all timers on unmounting. A card
    // that is left early thus doesn't call onSpinComplete.
    return () => timers.forEach(clearTimeout);
  }, [spin]);

  // Defined only while the reels turn, so the game is held from the start until the last stop.
  const heldId = isSpinning ? spin?.session.id : undefined;
  // What holdGame returns becomes the cleanup of the effect, which runs when the reels stop or the
  // card goes away.
  useEffect(() => (heldId === undefined ? undefined : holdGame(heldId)), [heldId]);

  // isRunning covers the wait for the server and isSpinning the turning reels, so together they
  // leave no gap for a second press. The afterglow is not included.
  const isDisabled = !hasSymbols || isSpinning || start.isRunning || ticketCount < ticketCost;

  return (
    <View style={styles.card} testID="shop-roulette-card">
      <LinearGradient colors={velvet} style={StyleSheet.absoluteFill} />
      <Image source={mistletoe} style={styles.mistletoe} aria-hidden />
      <View style={styles.texts}>
        <Typography variant="heading2" align="center" role="heading">
          {t('christmasRoulette.title')}
        </Typography>
        <Typography variant="caption" align="center" color={colors.white[60]}>
          {t('christmasRoulette.description')}
        </Typography>
      </View>
      <Touchable
        testID="shop-roulette-prize-list-button"
        onPress={onSeeAllPrizes}
        style={styles.prizes}
      >
        <IcGiftOutline24 size={16} />
        <Typography variant="smallCaption">{t('christmasRoulette.seeAllPrizes')}</Typography>
      </Touchable>
      <View style={styles.reels}>
        {STOPS.map((duration, reel) => (
          <SlotMachine
            key={reel}
            from={spin?.from ?? 0}
            to={target}
            isTurning={isSpinning && lit <= reel}
            duration={duration}
            isLit={lit > reel}
            hasSymbols={hasSymbols}
          />
        ))}
      </View>
      <View style={styles.bottom}>
        <View style={styles.tickets}>
          <Typography variant="caption" color={colors.white[60]} style={styles.label}>
            {t('christmasRoulette.myTickets')}
          </Typography>
          <IcTicketFill24 size={16} color={colors.gradient.c841f3} />
          <Typography variant="button2" testID="shop-roulette-tickets">
            {formatAmount(ticketCount, currentLanguage)}
          </Typography>
        </View>
        <TicketButton
          testID="shop-roulette-spin-button"
          label={t('christmasRoulette.spin')}
          cost={ticketCost}
          disabled={isDisabled}
          isWaiting={start.isRunning}
          onPress={start.run}
        />
      </View>
    </View>
  );
}

/**
 * The reels are laid out from left to right in every language, so the leftmost one is the first to
 * stop.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 207, 90, 0.35)',
    borderRadius: 20,
    overflow: 'hidden',
  },
  mistletoe: { width: 116, height: 36 },
  texts: { gap: 4 },
  prizes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 100,
    backgroundColor: colors.white[10],
  },
  reels: { flexDirection: 'row', direction: 'ltr', gap: 12, marginVertical: 4 },
  bottom: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12 },
  tickets: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1 },
});
