import type { SlotBannerItem } from '@/discovery/banners/BannerApi';

/** By the place of the app. */
export const seedBanners: Record<string, SlotBannerItem[]> = {};
