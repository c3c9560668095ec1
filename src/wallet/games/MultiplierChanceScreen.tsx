/*
 * Turns route params, which arrive as text, into numbers for the wheel. An unreadable prize
 * becomes 0; a missing, unreadable or zero multiplier becomes 1, leaving the prize unchanged.
 */
import { useLocalSearchParams } from 'expo-router';

import { MultiplierChanceTemplate } from './MultiplierChanceTemplate';

export function MultiplierChanceScreen() {
  const { rewardAmount, multiplierValue, sessionId, gameId } = useLocalSearchParams<{
    rewardAmount?: string;
    multiplierValue?: string;
    sessionId?: string;
    gameId?: string;
  }>();
  return (
    <MultiplierChanceTemplate
      prize={Number.parseInt(rewardAmount ?? '', 10) || 0}
      multiplier={Number.parseFloat(multiplierValue ?? '') || 1}
      sessionId={sessionId}
      gameId={gameId}
    />
  );
}
