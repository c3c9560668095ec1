import { skipToken, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { AuthApi } from './AuthApi';
import type { AuthMeUser } from './authRecords';

export const authKeys = {
  userInfo: ['auth', 'userInfo'] as const,
  accessToken: ['auth', 'accessToken'] as const,
};

/** The signed-in user. */
export function useAuthMe() {
  return useQuery({ queryKey: authKeys.userInfo, queryFn: () => AuthApi.getAuthMe() });
}

/**
 * The token of a sign-in made in this run of the app, else null: a token that was already stored
 * at start does not show here.
 */
export function useAccessToken(): string | null {
  const { data } = useQuery<string | null>({
    queryKey: authKeys.accessToken,
    queryFn: skipToken,
    staleTime: Infinity,
    gcTime: Infinity,
  });
  return data ?? null;
}

export function usePatchAuthMe() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (body: Parameters<typeof AuthApi.patchAuthMe>[0]) => AuthApi.patchAuthMe(body),
    onSuccess: (_answer, changes) => {
      queryClient.setQueryData<AuthMeUser>(
        authKeys.userInfo,
        (user) => user && { ...user, ...changes },
      );
      void queryClient.invalidateQueries();
    },
  });
}
