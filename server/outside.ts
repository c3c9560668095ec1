/*
 * Stands in for two services beside the main API: one tells the user's place in response headers,
 * taken from the configuration, the other accepts batches of events.
 */
import { Hono } from 'hono';

import { type ApiEnv, badRequest, bodyOf, sendSuccess } from './answers';
import type { LocalServer } from './server';

/** What the app asks of other servers than its own API. */
export function outsideRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/geo', (c) => {
      const { country, region, city } = state.config.geo;
      // A place that is not configured sends no header at all.
      if (country) c.header('x-user-country', country);
      if (region) c.header('x-user-country-region', region);
      if (city) c.header('x-user-city', city);
      return c.body('');
    })
    .post('/ingest/v2/ingest', async (c) => {
      const { session_id, events } = await bodyOf(c);
      // Only the outer shape is checked; the events are neither read nor stored.
      if (typeof session_id !== 'string' || !Array.isArray(events)) {
        badRequest('A batch needs a session and its events.');
      }
      return sendSuccess(c);
    });
}
