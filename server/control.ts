/*
 * Lets a test look into a running server and steer it: read the recorded requests and the state,
 * add rules, patch the state, send notifications, or reset.
 */
import { Hono } from 'hono';

import { type ApiEnv, bodyOf, sendSuccess, textField } from './answers';
import { type JsonRecord, mergePatch } from './json';
import { addNotification } from './notificationStore';
import { parseRule } from './rules';
import type { LocalServer } from './server';
import { createSeedState } from './state';

/** Requests for tests and for trying things out; the app never makes them. */
export function controlRoutes(server: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/requests', (c) => c.json(server.requests))
    .post('/rules', async (c) => {
      server.rules.push(parseRule(await bodyOf(c)));
      return sendSuccess(c);
    })
    .get('/state', (c) => c.json(server.state))
    .patch('/state', async (c) => {
      mergePatch(server.state as unknown as JsonRecord, await bodyOf(c));
      // Slices that the patch took away come back as seeded, while present ones win. Assigning
      // into the same object matters, since routes keep the `state` they got at the start.
      Object.assign(server.state, { ...createSeedState(), ...server.state });
      server.touch();
      return sendSuccess(c);
    })
    .post('/notifications', async (c) => {
      const body = await bodyOf(c);
      // An absent field becomes undefined, so the default type can apply; `message` is read
      // without this and is required.
      const text = (name: string) => (name in body ? textField(body, name) : undefined);
      for (const { id } of Object.values(server.state.users)) {
        addNotification(server.state, {
          user_id: id,
          type: text('type') ?? 'promotion',
          title: text('title'),
          message: textField(body, 'message'),
          link: text('link'),
        });
      }
      server.touch();
      return sendSuccess(c);
    })
    .post('/reset', (c) => {
      server.reset();
      return sendSuccess(c);
    });
}
