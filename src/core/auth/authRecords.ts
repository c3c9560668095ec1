/*
 * Describes the signed-in user as AuthApi.getAuthMe returns it, along with the account's possible
 * states.
 */
import type { Gender, MediaProfile } from '@/core/records';

export const UserStatus = {
  ACTIVE: 'active',
  BLOCKED: 'blocked',
  DELETED: 'deleted',
  INACTIVE: 'inactive',
} as const;
/**
 * Derived from the values above, so a new status is added in one place.
 */
export type UserStatus = (typeof UserStatus)[keyof typeof UserStatus];

/** The signed-in user. */
export interface AuthMeUser {
  id: string;
  name: string;
  nickname: string;
  handle: string;
  gender: Gender;
  language_code: string;
  created_at: string;
  /** "device" for an account without a sign-in provider. */
  account_provider: 'device' | 'google' | 'apple';
  status: UserStatus;
  /** Exempt from paying. */
  is_free: boolean;
  /**
   * Can be missing or null at both levels, so readers have to check each step.
   */
  media?: { profile?: MediaProfile | null } | null;
  user_media?: { profile?: { url: string } | null } | null;
  activity_status: {
    has_unread_conversation_message: boolean;
    has_unread_notification: boolean;
    /** In cents. */
    net_purchase_amount: number;
  };
  /**
   * The one field that patchAuthMe can change.
   */
  nsfw_opt_in: boolean;
}
