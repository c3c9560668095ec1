/*
 * Builds the server as one Hono app around a state that is created once and handed to the route
 * groups that need it. Hono runs what matches a request in the order of registration, so the order
 * counts: CORS first, then the log and the rules, then the API and the other routes, with the web
 * app last. Inside the API, one middleware settles the state, answers 404 for unknown paths and
 * checks the sign-in before a handler runs.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { matchedRoutes } from 'hono/route';
import { METHOD_NAME_ALL } from 'hono/router';

import { UserStatus } from '@/core/auth/authRecords';

import { type ApiEnv, refuse, withoutSignIn } from './answers';
import { controlRoutes } from './control';
import { createMediaRoutes, MEDIA_FOLDER } from './media';
import { outsideRoutes } from './outside';
import { settleCalls } from './midnightCallStore';
import { settleOrders } from './purchases';
import { settleReactions } from './reactions';
import { settleReplies } from './replyWriter';
import { logRequests } from './requestLog';
import * as resources from './resources';
import { applyRules } from './rules';
import { createServerState, type LocalServer, type LocalServerOptions } from './server';
import { siteRoutes } from './site';
import { surveyRoutes } from './surveys';
import { userOf } from './tokens';
import { webAppRoutes } from './webApp';

const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

function createApi(server: LocalServer) {
  const api = new Hono<ApiEnv>();
  api.use(async (c, next) => {
    // These run before the handlers, so that a handler reads the state as they leave it.
    settleReplies(server.state);
    settleOrders(server.state);
    settleCalls(server.state);
    settleReactions(server.state);
    // Middleware matches too, under the method name for "all"; without this filter an unknown path
    // would look like a route and get 401 instead of 404.
    const handlers = matchedRoutes(c).filter(
      ({ path, method }) => path.startsWith('/api/') && method !== METHOD_NAME_ALL,
    );
    if (handlers.length === 0) return c.notFound();
    const user = userOf(server.state, c.req.header('authorization'));
    if (user?.status === UserStatus.DELETED) {
      refuse(403, 'ACCOUNT_DELETED', 'This account was deleted.');
    }
    // A route opts out by listing that very function among its handlers; a valid token still sets
    // the user there.
    if (user) c.set('user', user);
    else if (!handlers.some(({ handler }) => handler === withoutSignIn)) {
      refuse(401, 'UNAUTHORIZED', 'Sign in first.');
    }
    await next();
  });
  // Calls every export of the module as a route factory, so helpers cannot be exported from it.
  for (const [, createRoutes] of Object.entries(resources).sort()) {
    api.route('/', createRoutes(server));
  }
  return api;
}

/** The server that stands in for the app's API, its media and the outside services. */
export function createLocalServer(options: LocalServerOptions = {}) {
  const server = createServerState(options);
  const app = new Hono<ApiEnv>();
  app.onError((error, c) => {
    if (error instanceof HTTPException) return error.getResponse();
    console.error(c.req.method, c.req.path, error);
    return c.json({ err_code: 'INTERNAL_ERROR', message: 'The server failed.' }, 500);
  });
  app.notFound((c) => c.json({ err_code: 'NOT_FOUND', message: 'There is nothing here.' }, 404));

  app.use(
    cors({
      origin: (origin) => (LOCAL_ORIGIN.test(origin) ? origin : null),
      exposeHeaders: ['x-user-country', 'x-user-country-region', 'x-user-city'],
      maxAge: 600,
    }),
  );
  app.route('/__local', controlRoutes(server));
  for (const path of ['/api/*', '/media/*', '/geo', '/ingest/*']) {
    app.use(path, logRequests(server), applyRules(server.rules));
  }
  app.use('/api/*', async (c, next) => {
    await next();
    c.header('Cache-Control', 'no-store');
    // A GET that changes the state has to call touch itself, as /app/sync does.
    if (c.req.method !== 'GET') server.touch();
  });
  app.route('/api', createApi(server));
  app.route('/', outsideRoutes(server));
  // The narrower prefix goes first, because its paths also begin with /media/.
  app.route('/', createMediaRoutes('/media/uploads/', server.uploadFolder));
  app.route('/', createMediaRoutes('/media/', MEDIA_FOLDER));
  app.route('/', surveyRoutes(server));
  app.route('/', siteRoutes());
  if (options.webRoot) app.route('/', webAppRoutes(options.webRoot));
  return { app, ...server };
}
