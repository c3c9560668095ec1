/*
 * Joins the seasonal game, the ticket balance and the leaderboard into what the shop draws, and
 * starts a spin. A spin waits for pending payouts, creates a session, reads the result from it and
 * has the session remembered for a later payout. A failure is logged and ends in `undefined`.
 */
import { i18n } from '@/core/i18n/i18n';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { showToast } from '@/design/toasts/toast';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { usePoint } from '@/wallet/pointQueries';

import { GameApi } from './GameApi';
import { useGameLeaderboard, useSeasonalGame } from './gameQueries';
import { GameResultTier, type GameSession } from './gameRecords';
import { costOf, getBaseAction, getBaseStep } from './gameRules';
import { rememberGame, settled } from './unfinishedGames';

export interface Spin {
  resultTier: GameResultTier;
  rewardAmount: number;
  session: GameSession;
}

/** The server has drawn already; the reels only show it. */
function readSpin(session: GameSession): Spin {
  // Falls back to the lowest tier and 0 keps when the session lacks a first action or a preview.
  return {
    resultTier: getBaseAction(session.actions)?.result_tier ?? GameResultTier.TIER_1,
    rewardAmount: session.reward_preview?.current ?? 0,
    session,
  };
}

/** The game of the season as the shop shows it. */
export function useChristmasEvent() {
  const christmasGame = useSeasonalGame();
  // An empty id keeps the leaderboard from being requested until the game is known.
  const gameId = christmasGame?.id ?? '';
  const tickets = usePoint(CurrencyCode.EVENT_TICKET);
  const { data: leaderboard } = useGameLeaderboard(gameId);

  async function handleRouletteSpin(): Promise<Spin | undefined> {
    if (!christmasGame) return undefined;
    // Taken before the first wait, so a late failure can be matched against the user who began the
    // spin.
    const here = markHere();
    try {
      await settled();
      const { item } = await GameApi.createSession(gameId);
      const spin = readSpin(item);
      // Not awaited, so the reels need not wait for storage; `rememberGame` logs its own failures.
      void rememberGame(gameId, item.id);
      return spin;
    } catch (error) {
      logFailure('Failed to create game session', error);
      here.ifSameUser(() =>
        showToast({ type: 'customErrorToast', text1: i18n.t('christmasRoulette.failedToSpin') }),
      );
      void tickets.refetch();
      return undefined;
    }
  }

  return {
    christmasGame,
    ticketCount: tickets.data?.item.current_amount ?? 0,
    ticketCost: costOf(christmasGame?.steps && getBaseStep(christmasGame.steps)),
    bannerItems: leaderboard?.items.map(({ nickname, final_reward }) => ({
      userName: nickname,
      keps: final_reward,
    })),
    handleRouletteSpin,
  };
}
