import { apiClient } from '@/core/network/apiClient';
import type { ItemAnswer } from '@/core/records';

export interface ReferralStatus {
  /** The user's own invite code. */
  referral_code: string;
  /** Present once the user has entered the code of somebody else. */
  referrer_user?: { referral_code: string } | null;
  /** Whether the user may still enter a code. */
  is_eligible: boolean;
}

export const ReferrerApi = {
  async getReferrerCode(): Promise<ReferralStatus> {
    const { data } = await apiClient.get<ItemAnswer<ReferralStatus>>('/user/referral/code');
    return data.item;
  },

  async postReferrerCode(body: { referral_code: string }): Promise<{ success: boolean }> {
    const { data } = await apiClient.post<{ success: boolean }>('/user/referral', body);
    return data;
  },
};
