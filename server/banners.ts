/*
 * Serves the seeded banners of a slot to signed-in users and records who taps one. The banners
 * themselves stay in the seed data; the state holds the clicks.
 */
import { Hono } from 'hono';

import type { SlotDelivery } from '@/discovery/banners/BannerApi';

import { type ApiEnv, bodyOf, notFound, requireUser, sendSuccess, textField } from './answers';
import { timestamp } from './clock';
import { rowOf } from './json';
import { seedBanners } from './seed/banners';
import type { LocalServer } from './server';
import { declareSlice } from './state';

declare module './state' {
  interface State {
    banner_clicks: Record<string, { asset_id: string; user_id: string; created_at: string }>;
  }
}
declareSlice('banner_clicks', () => ({}));

/** Banners for the places of the app that have some, and who taps them. */
export function bannerRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/slot-deliveries/:slot', (c) => {
      const slot = c.req.param('slot');
      requireUser(c);
      const { origin } = new URL(c.req.url);
      const items = rowOf(seedBanners, slot)?.map(({ action, ...banner }) => ({
        ...banner,
        action: { ...action, value: action.value.replace(/^\//, `${origin}/`) },
      }));
      const item: SlotDelivery | undefined = items && { delivery_id: `delivery-${slot}`, items };
      return c.json({ item });
    })
    .post('/banner-events', async (c) => {
      const user = requireUser(c);
      const asset_id = textField(await bodyOf(c), 'asset_id', 100);
      const banners = Object.values(seedBanners).flat();
      if (!banners.some((banner) => banner.asset_id === asset_id)) notFound('banner');
      // Ids count up from "1", so rows must not be removed: the next id could then overwrite a
      // click.
      const id = String(Object.keys(state.banner_clicks).length + 1);
      state.banner_clicks[id] = { asset_id, user_id: user.id, created_at: timestamp(state) };
      return sendSuccess(c);
    });
}
