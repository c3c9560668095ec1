/*
 * Wraps the server's game endpoints, unwrapping each response to its body. A game is played by
 * creating a session, adding actions to it by step id and completing it; later calls need the
 * session id that creation gave. Failures aren't caught here, so a rejected request reaches the
 * caller.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer, ItemsAnswer } from '@/core/records';

import {
  AutoCompletionCondition,
  type Game,
  type GameAction,
  type GameLeaderboardEntry,
  type GameSession,
  type GameType,
} from './gameRecords';

/**
 * Goes to the server as min_reward; nothing is filtered on this side.
 */
const LEAST_REWARD_SHOWN = 10;

export const GameApi = {
  async getGames(params: { type?: GameType }) {
    const { data } = await apiClient.get<ItemsAnswer<Game>>('/games', { params });
    return data;
  },

  async createSession(
    gameId: string,
    auto_completion: AutoCompletionCondition = AutoCompletionCondition.NONE,
  ) {
    const { data } = await apiClient.post<ItemAnswer<GameSession>>(
      path`/games/${gameId}/sessions`,
      {
        auto_completion,
      },
    );
    return data;
  },

  // The answer's computed_value is what the roulette screen takes as the drawn multiplier.
  async addAction(gameId: string, sessionId: string, step_id: string) {
    const { data } = await apiClient.post<ItemAnswer<GameAction>>(
      path`/games/${gameId}/sessions/${sessionId}/actions`,
      { step_id },
    );
    return data;
  },

  async completeSession(gameId: string, sessionId: string) {
    const { data } = await apiClient.post<ItemAnswer<GameSession>>(
      path`/games/${gameId}/sessions/${sessionId}/completion`,
    );
    return data;
  },

  async getLeaderboard(gameId: string) {
    const { data } = await apiClient.get<ItemsAnswer<GameLeaderboardEntry>>(
      path`/games/${gameId}/leaderboard`,
      { params: { min_reward: LEAST_REWARD_SHOWN } },
    );
    return data;
  },
};
