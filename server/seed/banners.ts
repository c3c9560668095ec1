/*
 * Seeds the banners for two places of the app, expanding short pairs of id and action into full
 * items of one fixed size.
 */
import type { SlotBannerItem } from '@/discovery/banners/BannerApi';

interface Banner {
  id: string;
  action: SlotBannerItem['action'];
}

const none = { type: 'no_action', value: '' };
/** A path stands for a page of this server. */
const open = (value: string) => ({ type: 'open_link', value });

/**
 * The id alone yields the other names: "help" gives banner-help, asset-help and
 * /banners/help.webp, so each id needs an image of that name.
 */
const toItem = ({ id, action }: Banner): SlotBannerItem => ({
  banner_id: `banner-${id}`,
  asset_id: `asset-${id}`,
  action,
  asset: { width: 1236, height: 360, media: { main: { url: `/banners/${id}.webp` } } },
});

/** By the place of the app. */
export const seedBanners: Record<string, SlotBannerItem[]> = {
  search_top: [
    { id: 'vampires', action: none },
    { id: 'help', action: open('/site/{currentLanguage}/faq') },
    { id: 'welcome', action: none },
  ].map(toItem),
  store_top: [{ id: 'keps', action: none }].map(toItem),
};
