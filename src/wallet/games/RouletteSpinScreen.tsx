/*
 * Turns route params into props for the result view. A missing or empty tier becomes the first
 * one, a missing or unreadable prize 0; the ids pass through unchanged and may be undefined.
 */
import { useLocalSearchParams } from 'expo-router';

import { GameResultTier } from './gameRecords';
import { RouletteSpinTemplate } from './RouletteSpinTemplate';

export function RouletteSpinScreen() {
  const { resultTier, rewardAmount, sessionId, gameId } = useLocalSearchParams<{
    resultTier?: string;
    rewardAmount?: string;
    sessionId?: string;
    gameId?: string;
  }>();
  return (
    <RouletteSpinTemplate
      tier={resultTier || GameResultTier.TIER_1}
      prize={Number.parseInt(rewardAmount || '0', 10) || 0}
      sessionId={sessionId}
      gameId={gameId}
    />
  );
}
