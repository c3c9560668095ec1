import { Hono } from 'hono';

import { type ApiEnv, bodyOf, sendSuccess } from './answers';
import { type JsonRecord, mergePatch } from './json';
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
      Object.assign(server.state, { ...createSeedState(), ...server.state });
      server.touch();
      return sendSuccess(c);
    })
    .post('/reset', (c) => {
      server.reset();
      return sendSuccess(c);
    });
}
