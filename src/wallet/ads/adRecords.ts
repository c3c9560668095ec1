/**
 * Names the states of a rewarded ad in the app and those of its attempt and transaction on the
 * server. Each status object shares its name with the union of its values, so one import serves as
 * both value and type.
 */
export const RewardedAdState = {
  IDLE: 'idle',
  LOADING: 'loading',
  SHOWING: 'showing',
  CHECKING: 'checking',
  REWARDED: 'rewarded',
  PENDING: 'pending',
  CANCELLED: 'cancelled',
} as const;
export type RewardedAdState = (typeof RewardedAdState)[keyof typeof RewardedAdState];

export const AttemptStatus = {
  PENDING: 'pending',
  COMPLETED: 'completed',
  FAILED: 'failed',
} as const;
export type AttemptStatus = (typeof AttemptStatus)[keyof typeof AttemptStatus];

export const TransactionStatus = {
  VERIFIED: 'verified',
  REWARDED: 'rewarded',
  FAILED: 'failed',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];

export const AdErrorCode = {
  /** No further ad for now. */
  UNPROCESSABLE_ENTITY: 'UNPROCESSABLE_ENTITY',
  NOT_FOUND: 'NOT_FOUND',
} as const;

/** One view of an ad, as the server knows it. */
export interface AdAttempt {
  status: AttemptStatus;
  /**
   * May be absent or null, as in an attempt that is still pending, so check it before reading the
   * reward.
   */
  transaction?: {
    status: TransactionStatus;
    reward_amount?: number;
    currency_code?: string;
  } | null;
}
