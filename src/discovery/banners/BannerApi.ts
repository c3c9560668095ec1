/*
 * Reads the banners that the server delivers for a slot and reports clicks on them. The
 * delivery_id that comes with the banners goes back in the report, beside the asset_id of the
 * banner.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

export const BANNER_SLOT = { SEARCH_TOP: 'search_top', STORE_TOP: 'store_top' } as const;
export type BannerSlot = (typeof BANNER_SLOT)[keyof typeof BANNER_SLOT];

export interface SlotBannerItem {
  banner_id: string;
  asset_id: string;
  /** Any type but "no_action" opens the value, a link with places for what the app knows. */
  action: { type: string; value: string };
  /** Only the ratio of width and height counts. */
  asset: {
    width: number;
    height: number;
    media: { main: { url: string }; dark_main?: { url: string } | null };
  };
}

export interface SlotDelivery {
  delivery_id: string;
  items: SlotBannerItem[];
}

interface BannerEvent {
  delivery_id: string;
  asset_id: string;
  type: 'click';
  /**
   * Admits nothing but an empty object.
   */
  raw_data: Record<string, never>;
}

export const BannerApi = {
  // The fields of the answer may be missing and the delivery itself may be null, so a caller has
  // to check both before it reads `items`.
  async getSlotDelivery(slot: BannerSlot): Promise<Partial<ItemAnswer<SlotDelivery | null>>> {
    const { data } = await apiClient.get<Partial<ItemAnswer<SlotDelivery | null>>>(
      path`/slot-deliveries/${slot}`,
    );
    return data;
  },

  async createBannerEvent(body: BannerEvent): Promise<unknown> {
    const { data } = await apiClient.post<unknown>('/banner-events', body);
    return data;
  },
};
