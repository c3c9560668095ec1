/*
 * Reads the user's referral status and posts a referral code.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';

import { ReferrerApi } from './ReferrerApi';

const referralKeys = { code: ['referrer', 'code'] as const };

/**
 * The hook and the plain function share this key and fetcher, and so one cache entry: what one has
 * loaded, the other finds there.
 */
const referralStatus = {
  queryKey: referralKeys.code,
  queryFn: () => ReferrerApi.getReferrerCode(),
};

export function useReferrerCode() {
  return useQuery(referralStatus);
}

/** The same, outside a component. */
export const getReferralStatus = () => queryClient.ensureQueryData(referralStatus);

export function useReferrer() {
  return useMutation({
    mutationFn: ({ body }: { body: { referral_code: string } }) =>
      ReferrerApi.postReferrerCode(body),
  });
}
