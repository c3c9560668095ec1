import { type GameAction, GameActionRole, GameResultTier, type GameStep } from './gameRecords';

/** In keps. */
export const TIER_TO_REWARD_MAP: Readonly<Record<GameResultTier, number>> = {
  [GameResultTier.TIER_1]: 1,
  [GameResultTier.TIER_2]: 2,
  [GameResultTier.TIER_3]: 12,
  [GameResultTier.TIER_4]: 25,
  [GameResultTier.TIER_5]: 125,
  [GameResultTier.TIER_6]: 1225,
};

/** Clockwise from the top of the wheel at rest, as `scripts/draw-games` draws it. */
export const MULTIPLIER_SECTIONS: readonly number[] = [3, 1, 2, 1, 5, 1, 4, 1];
const SECTION_ANGLE = 360 / MULTIPLIER_SECTIONS.length;

/** In event tickets, where the game does not say. */
const USUAL_COST = 3;

/** "GameActionRole.MULTIPLIER" names the same value as "multiplier". */
export function parseEnumValue(text: string): string {
  const parts = text.split('.');
  return parts.length === 2 && parts[1] !== undefined ? parts[1].toLowerCase() : text;
}

export const getBaseStep = (steps: readonly GameStep[]) =>
  steps.find(({ action_role }) => action_role === GameActionRole.BASE);

export const getMultiplierStep = (steps: readonly GameStep[]) =>
  steps.find(({ action_role }) => action_role === GameActionRole.MULTIPLIER);

export const costOf = (step?: GameStep): number => step?.cost_amount ?? USUAL_COST;

export const getBaseAction = (actions: readonly GameAction[]) =>
  actions.find(({ step }) => step === 1);

export const isJackpot = (tier: string): boolean => tier === GameResultTier.TIER_6;

/** A section that bears the multiplier, by chance where several do; -1 when none does. */
export function getWheelTargetIndex(multiplier: number): number {
  const sections = [...MULTIPLIER_SECTIONS.keys()].filter(
    (index) => MULTIPLIER_SECTIONS[index] === multiplier,
  );
  return sections[Math.floor(Math.random() * sections.length)] ?? -1;
}

/** By how many degrees the wheel turns to bring the middle of a section to the top. */
export function calculateWheelTargetAngle(index: number, turns = 5): number {
  return 360 * turns + (360 - (index + 0.5) * SECTION_ANGLE);
}
