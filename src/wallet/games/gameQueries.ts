/*
 * Caches the list of games and their leaderboards. The seasonal game is picked out of the list
 * filtered by type, and its id then selects the leaderboard.
 */
import { skipToken, useQuery } from '@tanstack/react-query';

import { GameApi } from './GameApi';
import { GameCode, GameType } from './gameRecords';

export const GAME_QUERY_KEYS = {
  games: (type?: GameType) => ['games', type] as const,
  leaderboard: (gameId: string) => ['leaderboard', gameId] as const,
};

export function useGameList({ type }: { type?: GameType } = {}) {
  return useQuery({
    queryKey: GAME_QUERY_KEYS.games(type),
    queryFn: () => GameApi.getGames({ type }),
  });
}

/** The game of the season, if the server runs one. */
export function useSeasonalGame() {
  const { data } = useGameList({ type: GameType.GACHA });
  return data?.items.find(({ game_code }) => game_code === GameCode.CHRISTMAS_ROULETTE_2025);
}

/**
 * An empty id means the game is not known yet: `skipToken` then holds the request back until a
 * real id changes the key.
 */
export function useGameLeaderboard(gameId: string) {
  return useQuery({
    queryKey: GAME_QUERY_KEYS.leaderboard(gameId),
    queryFn: gameId === '' ? skipToken : () => GameApi.getLeaderboard(gameId),
  });
}
