/*
 * Plays the wheel for a multiplier that is already known, then lets the user collect the
 * multiplied prize. Two timers lead the way: the first ends the spin and may set off confetti and
 * haptics, the second opens the result sheet. The sheet's button, a tap on its overlay and the
 * area behind it all lead to collect, through one shared run. Collecting completes the session on
 * the server and then returns to the shop; a failure that can be tried again brings the sheet
 * back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { Typography } from '@/design/Typography';
import { haptics } from '@/platform/haptics';

import { Confetti } from './Confetti';
import { KepPrize } from './KepPrize';
import { MultiplierWheel } from './MultiplierWheel';
import { tellCollected, tellNotCollected } from './prizes';
import { completeGame, isOver } from './unfinishedGames';
import { useReturnToShop } from './useReturnToShop';

/**
 * The wheel and the first timer share this length, so the confetti can't come before the wheel has
 * stopped. The sheet follows at 3500 ms.
 */
const ANIMATION_DURATION = 3000;
const RESULT_DELAY = 500;
const LEAST_WIN = 2;

const COLORS = ['#333333', '#4C3235', '#653138', '#982E3D'] as const;
/**
 * One stop for each of the four colours; the two lists must stay equally long.
 */
const LOCATIONS = [0, 0.25, 0.5, 1] as const;

interface MultiplierChanceTemplateProps {
  /** Of the reels, in keps. */
  prize: number;
  multiplier: number;
  sessionId?: string;
  gameId?: string;
}

/** The second chance: a wheel that shows by how much the server has multiplied the prize. */
export function MultiplierChanceTemplate({
  prize,
  multiplier,
  sessionId,
  gameId,
}: MultiplierChanceTemplateProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const returnToShop = useReturnToShop();
  const [isFinished, setIsFinished] = useState(false);
  const [isTold, setIsTold] = useState(false);
  // Rounded down to whole keps: 25 at 1.5 gives 37.5 and shows 37.
  const reward = Math.floor(prize * multiplier);
  // A multiplier below 2 gets no confetti or haptics and the "unfortunately" heading, though its
  // reward is still collected.
  const isWin = multiplier >= LEAST_WIN;

  const { run, isRunning } = useOneAtATime((action: () => Promise<void>) => action());
  const sheet = useBottomSheet({
    isHandle: true,
    style: styles.sheet,
    onPressOverlay: () => run(collect),
  });

  // Without both ids there is no session to complete, so it only goes back to the shop. Otherwise
  // the mark is taken before the request, because the user may have moved on by the time the
  // answer comes. The amount told is the server's own; the locally computed reward stands in when
  // the answer carries none.
  async function collect() {
    if (!sessionId || !gameId) return returnToShop();
    const here = markHere();
    try {
      const { final_reward } = await completeGame(gameId, sessionId);
      here.whenBack(returnToShop);
      here.ifSameUser(() => tellCollected(final_reward?.amount ?? reward));
    } catch (error) {
      logFailure('Failed to complete session', error);
      // A session that is already over can't be completed by another try, so this leaves for the
      // shop without the failure message and without reopening the sheet.
      if (isOver(error)) return here.whenBack(returnToShop);
      here.ifSameUser(tellNotCollected);
      here.ifStill(sheet.openSheet); // a tap beside it has closed it
    }
  }

  // As effect events, finish and showResult see the values of the latest render, while the effect
  // that calls them can keep an empty dependency list.
  const finish = useEffectEvent(() => {
    setIsFinished(true);
    if (isWin) haptics.success();
  });
  const showResult = useEffectEvent(() => {
    setIsTold(true);
    sheet.openSheet();
  });
  // Runs once per mount: a rerun would start the timers afresh while the wheel has already turned.
  // The cleanup keeps them from firing after the screen is gone.
  useEffect(() => {
    const timers = [
      setTimeout(() => finish(), ANIMATION_DURATION),
      setTimeout(() => showResult(), ANIMATION_DURATION + RESULT_DELAY),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);

  // The large spinner shows only while the sheet is closed; with the sheet open, its own button
  // shows that work is going on.
  return (
    <View style={styles.screen}>
      <View style={[styles.game, { marginTop: top + 60 }]}>
        <Typography variant="heading1" align="center" role="heading">
          {t('christmasRoulette.multiplyYourReward')}
        </Typography>
        <KepPrize amount={prize} />
        <MultiplierWheel multiplier={multiplier} duration={ANIMATION_DURATION} />
      </View>
      {isFinished && isWin && <Confetti />}
      {/* Whoever has dragged the sheet away finds no button. */}
      {isTold && (
        <Pressable
          role="button"
          aria-label={t('christmasRoulette.collect')}
          disabled={isRunning}
          onPress={() => run(collect)}
          style={styles.around}
        >
          {isRunning && !sheet.isOpen && (
            <ActivityIndicator size="large" color={colors.white[100]} />
          )}
        </Pressable>
      )}
      {sheet.renderBottomSheet({
        children: (
          <LinearGradient
            colors={COLORS}
            locations={LOCATIONS}
            style={[styles.result, { paddingBottom: bottom + 16 }]}
          >
            <KepPrize amount={reward} />
            <Typography variant="heading2" align="center" role="heading">
              {t(isWin ? 'christmasRoulette.congratulations' : 'christmasRoulette.unfortunately')}
            </Typography>
            <Typography variant="body2" align="center" color={colors.white[80]}>
              {t('christmasRoulette.youWonMultiplier', { multiplier })}
            </Typography>
            <Radius100Button
              testID="multiplier-chance-collect-button"
              isBusy={isRunning}
              onPress={() => run(collect)}
              style={styles.collect}
            >
              {t('christmasRoulette.collect')}
            </Radius100Button>
          </LinearGradient>
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[90] },
  game: { alignItems: 'center', gap: 16 },
  around: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingBottom: 64 },
  sheet: { backgroundColor: 'transparent' },
  result: {
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 24,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
  },
  collect: { marginTop: 14 },
});
