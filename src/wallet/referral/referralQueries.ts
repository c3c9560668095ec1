import { useMutation, useQuery } from '@tanstack/react-query';

import { ReferrerApi } from './ReferrerApi';

export const referralKeys = { code: ['referrer', 'code'] as const };

export function useReferrerCode() {
  return useQuery({
    queryKey: referralKeys.code,
    queryFn: () => ReferrerApi.getReferrerCode(),
  });
}

export function useReferrer() {
  return useMutation({
    mutationFn: ({ body }: { body: { referral_code: string } }) =>
      ReferrerApi.postReferrerCode(body),
  });
}
