export const FreeKepCode = {
  /** Seven days in a row, each with a reward of its own. */
  DAILY_CHECK_IN: 'daily_check_in',
  /** The same reward every day. */
  DAILY_CHECK_IN_FLAT: 'daily_check_in_flat',
  AD_REWARED: 'ad_rewarded',
  DISCORD: 'join_discord',
  FRIEND_INVITE: 'friend_invite',
} as const;
export type FreeKepCode = (typeof FreeKepCode)[keyof typeof FreeKepCode];

export const EligibilityStatus = {
  ELIGIBLE: 'eligible',
  ALREADY_PARTICIPATED: 'already_participated',
  NOT_ELIGIBLE: 'not_eligible',
} as const;
export type EligibilityStatus = (typeof EligibilityStatus)[keyof typeof EligibilityStatus];

export interface DailyCheckInReward {
  label: string;
  point_amount: number;
  today: boolean;
  is_granted: boolean;
}

/** A free offer. */
export interface Promotion {
  id: string;
  /** A `FreeKepCode`; any other belongs to a survey. */
  code: string;
  name: string;
  description: string;
  amount?: number;
  /** Absent: keps. */
  currency_code?: string;
  /** How long the reward can be used. */
  expire_in_seconds: number;
  /** An `EligibilityStatus`; one that the app does not know can't be claimed. */
  eligibility_status: string;
  /** When it can be claimed again. */
  next_renewal_at?: string | null;
  /** Set for surveys. */
  end_at?: string | null;
  survey_url?: string | null;
  group_label?: string | null;
  daily_check_in_reward_details?: DailyCheckInReward[] | null;
}
