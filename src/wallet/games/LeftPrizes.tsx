import { useFocusEffect } from 'expo-router';

import { tellCollected } from './prizes';
import { completeLeftGames } from './unfinishedGames';

function payLeftPrizes(): void {
  void completeLeftGames(({ final_reward }) => {
    if (final_reward) tellCollected(final_reward.amount);
  });
}

/** Whoever left a game before its end gets the prize when this is in front. */
export function LeftPrizes() {
  useFocusEffect(payLeftPrizes);
  return null;
}
