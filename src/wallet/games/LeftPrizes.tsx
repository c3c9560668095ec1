import { useFocusEffect } from 'expo-router';
import { AppState } from 'react-native';

import { network } from '@/platform/network';

import { tellCollected } from './prizes';
import { completeLeftGames } from './unfinishedGames';

function payLeftPrizes(): void {
  void completeLeftGames(({ final_reward }) => {
    if (final_reward) tellCollected(final_reward.amount);
  });
}

/** Now, and once more when the network or the user comes back: the first try may have failed. */
function seeToLeftPrizes() {
  payLeftPrizes();
  const stop = network.onReturn(payLeftPrizes);
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active') payLeftPrizes();
  });
  return () => {
    stop();
    returns.remove();
  };
}

/** Whoever left a game before its end gets the prize when this is in front. */
export function LeftPrizes() {
  useFocusEffect(seeToLeftPrizes);
  return null;
}
