/*
 * Keeps the signed-in user in one query cache entry, which components read through useAuthMe and
 * other code through getUser. A change is written into that entry once the server has accepted it.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';

import { AuthApi } from './AuthApi';
import type { AuthMeUser } from './authRecords';

export const authKeys = { userInfo: ['auth', 'userInfo'] as const };

/**
 * Shared by both readers, so they use the same key and the same request.
 */
const userInfo = { queryKey: authKeys.userInfo, queryFn: () => AuthApi.getAuthMe() };

/** The signed-in user. */
export function useAuthMe() {
  return useQuery(userInfo);
}

/** The same, outside a component. */
export const getUser = () => queryClient.ensureQueryData(userInfo);

export function usePatchAuthMe() {
  const queryClient = useQueryClient();
  return useMutation({
    scope: { id: 'authMe' }, // in order, so that the last change stays
    mutationFn: (body: Parameters<typeof AuthApi.patchAuthMe>[0]) => AuthApi.patchAuthMe(body),
    onSuccess: (_answer, changes) => {
      queryClient.setQueryData<AuthMeUser>(
        authKeys.userInfo,
        (user) => user && { ...user, ...changes },
      );
      // Marks every query as stale, not just the user's, so those in use are fetched again.
      void queryClient.invalidateQueries();
    },
  });
}
