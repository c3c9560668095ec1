import { useMutation } from '@tanstack/react-query';

import { UserApi } from './UserApi';

/** Changes go out one after the other, so that the last one stays. */
export function usePatchUserProfile() {
  return useMutation({
    scope: { id: 'userProfile' },
    mutationFn: (body: Parameters<typeof UserApi.patchUserProfile>[0]) =>
      UserApi.patchUserProfile(body),
  });
}
