/*
 * Shows the result of the reels and sees the prize through to the shop or the wheel. Half a second
 * after mounting, a confirm button appears that opens a sheet with two choices. Collecting
 * completes the session; multiplying adds an action to it, stores the drawn number and pushes the
 * wheel screen with it. This screen stays mounted beneath the wheel, so whoever comes back finds
 * the multiplied prize and a button that now collects directly. Both requests go through one run,
 * which keeps them from overlapping.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { formatAmount } from '@/design/format/formatNumber';
import { ReachableView } from '@/design/frames/ReachableView';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { refreshBalances } from '@/wallet/pointQueries';

import { ChoiceSheetContent } from './ChoiceSheetContent';
import { Confetti } from './Confetti';
import { GameApi } from './GameApi';
import { useSeasonalGame } from './gameQueries';
import type { Game } from './gameRecords';
import { getMultiplierStep, isJackpot } from './gameRules';
import { GameSymbol } from './GameSymbol';
import { KepPrize } from './KepPrize';
import { tellCollected, tellNotCollected } from './prizes';
import { completeGame, isOver } from './unfinishedGames';
import { useReturnToShop } from './useReturnToShop';

/** First the prize, then what to do with it. */
const CONFIRM_DELAY = 500;
/**
 * Unlike plain keys, these numbers also set the delay in popIn, so they have to start at 0.
 */
const REELS = [0, 1, 2];

/**
 * The reels follow each other at 0, 90 and 180 ms, and the last is done at 630 ms. With no end
 * frame given, each grows into its own normal style. Backwards applies the first frame during the
 * delay; without it a waiting reel would show at full size and then vanish. The curve's 1.7
 * carries the scale a little past 1 before it settles.
 */
const popIn = (reel: number) =>
  ({
    animationName: { from: { opacity: 0, transform: [{ scale: 0.5 }] } },
    animationDuration: 450,
    animationDelay: reel * 90,
    animationFillMode: 'backwards',
    animationTimingFunction: cubicBezier(0.3, 1.7, 0.5, 1),
  }) as const;

/**
 * Asks the server to draw. It throws when the game has no multiplier step, which includes a game
 * that hasn't loaded yet, and multiply turns that into the same toast as a failed request. An
 * answer without a value counts as 1, so the prize stays as it was.
 */
async function drawMultiplier(game: Game | undefined, gameId: string, sessionId: string) {
  const step = getMultiplierStep(game?.steps ?? []);
  if (!step) throw new Error('Multiplier step not found');
  const { item } = await GameApi.addAction(gameId, sessionId, step.id);
  return item.computed_value ?? 1;
}

interface RouletteSpinTemplateProps {
  tier: string;
  /** In keps. */
  prize: number;
  sessionId?: string;
  gameId?: string;
}

/** What the reels have brought: to be collected, or to be multiplied first. */
export function RouletteSpinTemplate({
  tier,
  prize,
  sessionId,
  gameId,
}: RouletteSpinTemplateProps) {
  const { t, currentLanguage } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const returnToShop = useReturnToShop();
  // Decides whether the screen can be reached, whether confetti falls and whether the multiplied
  // number may show.
  const isFocused = useIsFocused();
  const [canConfirm, setCanConfirm] = useState(false);
  // Undefined until a draw has succeeded. A drawn 1 counts as multiplied too, so test for
  // undefined and not for the size of the number.
  const [multiplier, setMultiplier] = useState<number>();
  const game = useSeasonalGame();
  const sheet = useBottomSheet({ isHandle: true, isBgDisabled: true });
  // Nothing tells the number before the wheel does.
  const isMultiplied = isFocused && multiplier !== undefined;
  // Rounded down in the same way as on the wheel screen, so that both show one sum: 15 at 2.5
  // gives 37.5 and shows 37.
  const reward = isMultiplied ? Math.floor(prize * multiplier) : prize;
  /** One thing at a time: a session that is collected can't be multiplied. */
  const { run, isRunning } = useOneAtATime((action: () => Promise<void>) => action());

  useEffect(refreshBalances, []); // the spin has cost tickets
  useEffect(() => {
    const timer = setTimeout(() => setCanConfirm(true), CONFIRM_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // Completes the session and tells the server's amount, or the reward shown here if the answer
  // has none. The mark is taken before the request, since the user may be elsewhere when it ends.
  async function collect() {
    if (!sessionId || !gameId) return;
    const here = markHere();
    try {
      const { final_reward } = await completeGame(gameId, sessionId);
      here.whenBack(returnToShop);
      here.ifSameUser(() => tellCollected(final_reward?.amount ?? reward));
    } catch (error) {
      logFailure('Failed to complete session', error);
      // After a draw, a session that is over may have been completed from the wheel screen, so
      // this goes to the shop without a failure message. Before a draw the same error is told as
      // not collected.
      if (isMultiplied && isOver(error)) return here.whenBack(returnToShop);
      here.ifSameUser(tellNotCollected);
    }
  }

  // Draws first and navigates after, because the wheel needs the number before it starts to turn.
  // The params carry the prize before multiplying; the wheel screen does its own multiplication,
  // so passing reward here could count the multiplier twice.
  async function multiply() {
    if (!sessionId || !gameId) return;
    const here = markHere();
    try {
      const drawn = await drawMultiplier(game, gameId, sessionId);
      // Kept here as well as sent to the wheel, so that the button collects instead of offering a
      // second draw when the user returns.
      setMultiplier(drawn);
      void sheet.closeSheet();
      here.ifStill(() =>
        router.push({
          pathname: SCREENS.MULTIPLIER_CHANCE,
          params: {
            rewardAmount: String(prize),
            multiplierValue: String(drawn),
            sessionId,
            gameId,
          },
        }),
      );
    } catch (error) {
      logFailure('Failed to add multiplier action', error);
      const text1 = t('christmasRoulette.failedToSpinMultiplier');
      here.ifSameUser(() => showToast({ type: 'customErrorToast', text1 }));
    }
    // Reached after success and failure alike, as the catch doesn't rethrow; only missing ids skip
    // it.
    refreshBalances();
  }

  // The jackpot line names no amount, so KepPrize below the reels is where it can be read. The
  // confirm button is disabled during either request but shows itself busy only after a draw;
  // before that, the sheet gets the busy state.
  return (
    <ReachableView isReachable={isFocused} style={styles.screen} testID="roulette-spin-result-root">
      {isFocused && <Confetti />}
      <View style={[styles.result, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.texts}>
          <Typography variant="heading1" align="center" role="heading">
            {t('christmasRoulette.congratulations')}
          </Typography>
          {isJackpot(tier) ? (
            <Typography variant="heading3" align="center" color={colors.primary.pink}>
              {t('christmasRoulette.youWonJackpot')}
            </Typography>
          ) : (
            <Typography variant="heading3" align="center">
              {t('christmasRoulette.youWonKeps', {
                amount: formatAmount(reward, currentLanguage),
              })}
            </Typography>
          )}
        </View>
        <View style={styles.reels}>
          {REELS.map((reel) => (
            <Animated.View key={reel} style={[styles.reel, popIn(reel)]}>
              <GameSymbol tier={tier} size={64} />
            </Animated.View>
          ))}
        </View>
        <KepPrize amount={reward} />
      </View>
      {canConfirm && (
        <Radius100Button
          testID="roulette-spin-confirm-button"
          disabled={isRunning}
          isBusy={isMultiplied && isRunning}
          onPress={isMultiplied ? () => run(collect) : sheet.openSheet}
          style={[styles.confirm, { bottom: bottom + 16 }]}
        >
          {t(isMultiplied ? 'christmasRoulette.collect' : 'christmasRoulette.confirm')}
        </Radius100Button>
      )}
      {sheet.renderBottomSheet({
        children: (
          <ChoiceSheetContent
            game={game}
            isBusy={isRunning}
            onCollect={() => run(collect)}
            onMultiply={() => run(multiply)}
          />
        ),
      })}
    </ReachableView>
  );
}

/**
 * The confirm button is positioned absolutely, so its late arrival doesn't shift the centred
 * result.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[90] },
  result: { flex: 1, justifyContent: 'center', gap: 28, paddingHorizontal: 16 },
  texts: { gap: 8 },
  reels: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  reel: {
    flexShrink: 1,
    width: 109,
    height: 125,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.primary.pink,
    backgroundColor: 'rgba(75, 0, 30, 0.6)',
  },
  confirm: { position: 'absolute', start: 16, end: 16 },
});
