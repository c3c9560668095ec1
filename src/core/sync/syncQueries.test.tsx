/*
 * Runs the app sync hook against a fake adapter and checks which refresh token is stored
 * afterwards. Client, session and cache are the real ones, while the renewal is mocked to store
 * fixed tokens.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { ReactNode } from 'react';

import { getRefreshToken, storeTokens } from '@/core/auth/session';
import { apiClient } from '@/core/network/apiClient';
import { queryClient } from '@/core/network/queryClient';
import * as renewal from '@/core/network/renewTokens';

import { useAppSyncStatus } from './syncQueries';

/**
 * Serves as the mocked renewal and, in the last case, as one that finishes while the sync is under
 * way.
 */
const renew = () => storeTokens({ access_token: 'new', refresh_token: 'renewed' });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each([
  ['is kept', 'valid', undefined, 'handed over'],
  ['is kept when the access token had to be renewed first', 'expired', undefined, 'handed over'],
  ['gives way to a renewal that was quicker', 'valid', renew, 'renewed'],
])('the refresh token of app sync %s', async (_, access_token, meanwhile, kept) => {
  jest.spyOn(console, 'info').mockReturnValue();
  jest.spyOn(renewal, 'renewTokens').mockImplementation(renew);
  apiClient.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const answer = { status: 200, statusText: '', headers: {}, config };
    if (config.headers.Authorization === 'Bearer expired') {
      // A custom adapter has to throw by itself, because axios checks the status inside its
      // built-in adapters.
      throw new AxiosError('', '', config, null, { ...answer, status: 401, data: {} });
    }
    // Runs before the answer is returned, so the request's `valid` is no longer the stored access
    // token and `handed over` must not replace `renewed`.
    await meanwhile?.();
    return { ...answer, data: { item: { tokens: { refresh_token: 'handed over' } } } };
  };
  await storeTokens({ access_token, refresh_token: 'stored' });

  const { result, unmount } = renderHook(useAppSyncStatus, { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(await getRefreshToken()).toBe(kept);
  unmount();
  // The cache outlives each case; an answer left in it would make `isSuccess` true before the next
  // sync has run.
  queryClient.clear();
});
