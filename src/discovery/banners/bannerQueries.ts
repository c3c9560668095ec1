/*
 * Wraps the banner calls for React Query: deliveries are cached by slot, so two components that
 * show the same slot share one entry, and clicks are mutations.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { BannerApi, type BannerSlot } from './BannerApi';

export function useSlotDelivery(slot: BannerSlot, enabled = true) {
  return useQuery({
    queryKey: ['slotDelivery', slot],
    queryFn: () => BannerApi.getSlotDelivery(slot),
    enabled,
    meta: { isTranslated: true },
  });
}

export function useBannerClickEvent() {
  return useMutation({
    mutationFn: (body: Parameters<typeof BannerApi.createBannerEvent>[0]) =>
      BannerApi.createBannerEvent(body),
  });
}
