import { useMutation, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';
import { refreshBalances } from '@/wallet/pointQueries';

import { PromotionApi } from './PromotionApi';

const promotionKeys = {
  all: ['promotions'] as const,
  list: (code?: string) => ['promotions', code] as const,
};

export function usePromotion(params?: { code?: string }) {
  return useQuery({
    queryKey: promotionKeys.list(params?.code),
    queryFn: () => PromotionApi.getPromotion(params),
    meta: { isTranslated: true },
  });
}

/** Claims an offer; whoever does refreshes what follows from it. */
export function usePromotionMutation() {
  return useMutation({ mutationFn: (offer: { id: string }) => PromotionApi.postPromotion(offer) });
}

/**
 * After a claim: the offers, the balances and what they are made of. Also after one that has failed,
 * for its answer may have got lost on the way.
 */
export async function refreshOffers(): Promise<void> {
  refreshBalances();
  await queryClient.invalidateQueries({ queryKey: promotionKeys.all });
}
