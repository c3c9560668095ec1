/*
 * Wraps the account endpoints and unwraps their answers, so callers get the user or the sign-in
 * result itself. Nothing is caught here: a failed request rejects for the caller.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

import type { AuthMeUser } from './authRecords';
import type { SignInProvider, SnsLoginRequest, SnsLoginResult } from './signInRecords';

export const AuthApi = {
  async getAuthMe(): Promise<AuthMeUser> {
    const { data } = await apiClient.get<ItemAnswer<AuthMeUser>>('/auth/me');
    return data.item;
  },

  async postSnsLogin(provider: SignInProvider, body: SnsLoginRequest): Promise<SnsLoginResult> {
    const { data } = await apiClient.post<ItemAnswer<SnsLoginResult>>(
      path`/auth/signin/${provider}`,
      body,
    );
    return data.item;
  },

  async postWithdraw(): Promise<boolean> {
    const { data } = await apiClient.post<{ success?: boolean }>('/auth/withdraw');
    // Only an explicit false counts as failure; an answer without the field is a success.
    // postSignOut, in contrast, returns the field as it comes.
    return data.success !== false;
  },

  async postSignOut(body: { device_id: string }): Promise<boolean> {
    const { data } = await apiClient.post<{ success: boolean }>('/auth/signout', body);
    return data.success;
  },

  // The type admits nsfw_opt_in alone, though the server's answer is left untyped.
  async patchAuthMe(body: Partial<Pick<AuthMeUser, 'nsfw_opt_in'>>): Promise<unknown> {
    // The next change waits for this one, so it must end.
    const { data } = await apiClient.patch<unknown>('/auth/me', body, { timeout: 30_000 });
    return data;
  },
};
