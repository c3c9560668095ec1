import type { AffectionHistory, AffectionInfo } from '@/chat/conversationRecords';

import { wordsIn } from './words';

/** How two people stand with each other, from the first word on. */
const PHASES = ['stranger', 'acquaintance', 'friend', 'confidant', 'close', 'soulmate'] as const;
const LAST_STAGE = PHASES.length - 1;

export interface Affection {
  stage: number;
  /** 0 to 100 within the stage. */
  rate: number;
  /** When each stage before this one was completed. */
  obtained_at: string[];
}

const labelOf = (stage: number, language?: string) =>
  wordsIn(language).stages[Math.min(stage, LAST_STAGE)] ?? '';

export function affectionInfoOf({ stage, rate }: Affection, language?: string): AffectionInfo {
  return {
    label: labelOf(stage, language),
    affection_rate: rate,
    affection_phase: PHASES[Math.min(stage, LAST_STAGE)] ?? PHASES[0],
  };
}

/** The text of the card that says how two people stand with each other from now on. */
export function stageNews(name: string, stage: number, language?: string): string {
  return wordsIn(language).news(name, labelOf(stage, language));
}

/**
 * Brings the two closer by what a reply was worth; later stages take longer. Says whether
 * that led to the next stage.
 */
export function growAffection(affection: Affection, warmth: number, time: string): boolean {
  const isLast = affection.stage === LAST_STAGE;
  const rate = Math.max(0, affection.rate + warmth / (1 + affection.stage * 0.6));
  if (rate < 100 || isLast) {
    affection.rate = Math.round(Math.min(rate, 100) * 10) / 10;
    return false;
  }
  affection.stage += 1;
  affection.rate = Math.round((rate - 100) * 10) / 10;
  affection.obtained_at.push(time);
  return true;
}

export function affectionHistoryOf(
  { stage, rate, obtained_at }: Affection,
  language?: string,
): AffectionHistory[] {
  return wordsIn(language).stages.map((label, seq) => ({
    seq,
    label,
    status: seq < stage ? 'obtained' : 'locked',
    current_rate: seq === stage ? rate : null,
    obtained_at: obtained_at[seq] ?? null,
  }));
}
