export const GameCode = { CHRISTMAS_ROULETTE_2025: 'christmas_roulette_2025' } as const;
export type GameCode = (typeof GameCode)[keyof typeof GameCode];

export const GameType = { GACHA: 'gacha' } as const;
export type GameType = (typeof GameType)[keyof typeof GameType];

export const GameSessionStatus = {
  ACTIVE: 'active',
  COMPLETED: 'completed',
  EXPIRED: 'expired',
} as const;
export type GameSessionStatus = (typeof GameSessionStatus)[keyof typeof GameSessionStatus];

export const GameActionRole = { BASE: 'base', MULTIPLIER: 'multiplier' } as const;
export type GameActionRole = (typeof GameActionRole)[keyof typeof GameActionRole];

export const GameActionKind = { SPIN: 'spin' } as const;
export type GameActionKind = (typeof GameActionKind)[keyof typeof GameActionKind];

/** When the server ends a session by itself. */
export const AutoCompletionCondition = {
  NONE: 'none',
  DEFAULT: 'default',
  IMMEDIATE: 'immediate',
  ON_MAX_STEP: 'on_max_step',
  ON_NO_OPTIONS: 'on_no_options',
} as const;
export type AutoCompletionCondition =
  (typeof AutoCompletionCondition)[keyof typeof AutoCompletionCondition];

export const GameResultTier = {
  TIER_1: '1',
  TIER_2: '2',
  TIER_3: '3',
  TIER_4: '4',
  TIER_5: '5',
  TIER_6: '6',
} as const;
export type GameResultTier = (typeof GameResultTier)[keyof typeof GameResultTier];

export interface GameStep {
  id: string;
  action_role: GameActionRole;
  /** In event tickets. */
  cost_amount?: number;
}

export interface Game {
  id: string;
  game_code: GameCode;
  steps?: GameStep[];
}

/** One step that was taken. */
export interface GameAction {
  /** 1 is the spin, 2 the multiplier. */
  step: number;
  action_role: string;
  result_tier?: GameResultTier;
  /** The multiplier that was drawn. */
  computed_value?: number;
}

/** One play of a game. */
export interface GameSession {
  id: string;
  actions: GameAction[];
  /** What has been won so far, in keps. */
  reward_preview?: { current: number };
  /** What was paid, in keps. */
  final_reward?: { amount: number };
}

export interface GameLeaderboardEntry {
  nickname: string;
  final_reward: number;
}
