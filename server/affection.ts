import type { AffectionHistory, AffectionInfo } from '@/chat/conversationRecords';

/** How two people stand with each other, from the first word on. */
const STAGES = [
  { phase: 'stranger', label: 'Strangers' },
  { phase: 'acquaintance', label: 'Acquaintances' },
  { phase: 'friend', label: 'Friends' },
  { phase: 'confidant', label: 'Confidants' },
  { phase: 'close', label: 'Inseparable' },
  { phase: 'soulmate', label: 'Soulmates' },
] as const;

export interface Affection {
  stage: number;
  /** 0 to 100 within the stage. */
  rate: number;
  /** When each stage before this one was completed. */
  obtained_at: string[];
}

const stageAt = (stage: number) => STAGES[Math.min(stage, STAGES.length - 1)] ?? STAGES[0];

export function affectionInfoOf({ stage, rate }: Affection): AffectionInfo {
  const { label, phase } = stageAt(stage);
  return { label, affection_rate: rate, affection_phase: phase };
}

/** The text of the card that says how two people stand with each other from now on. */
export function stageNews(name: string, stage: number): string {
  return `You and ${name} are now: ${stageAt(stage).label}`;
}

/**
 * Brings the two closer by what a reply was worth; later stages take longer. Says whether
 * that led to the next stage.
 */
export function growAffection(affection: Affection, warmth: number, time: string): boolean {
  const isLast = affection.stage === STAGES.length - 1;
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

export function affectionHistoryOf({ stage, rate, obtained_at }: Affection): AffectionHistory[] {
  return STAGES.map(({ label }, seq) => ({
    seq,
    label,
    status: seq < stage ? 'obtained' : 'locked',
    current_rate: seq === stage ? rate : null,
    obtained_at: obtained_at[seq] ?? null,
  }));
}
