import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';

import { UserStatus } from '@/core/auth/authRecords';

import { accountRoutes } from './accounts';
import { type ApiEnv, refuse } from './answers';
import { appServiceRoutes } from './appService';
import { chatListRoutes } from './chatLists';
import { chatRoutes } from './chats';
import { controlRoutes } from './control';
import { conversationRoutes } from './conversations';
import { creatorRoutes } from './creators';
import { guideRoutes } from './guides';
import { createMediaRoutes } from './media';
import { messageRoutes } from './messages';
import { moderationRoutes } from './moderations';
import { outsideRoutes } from './outside';
import { personaRoutes } from './personas';
import { pointRoutes } from './points';
import { preferenceRoutes } from './preferences';
import { referralRoutes } from './referrals';
import { replyStreamRoutes } from './replyStream';
import { settleReplies } from './replyWriter';
import { logRequests } from './requestLog';
import { applyRules } from './rules';
import { createServerState, type LocalServer, type LocalServerOptions } from './server';
import { siteRoutes } from './site';
import { userOf } from './tokens';
import { webAppRoutes } from './webApp';

/** Asked before anyone has signed in. */
const OPEN_REQUESTS = new Set([
  'POST /api/auth/refresh',
  'POST /api/auth/signin/google',
  'POST /api/auth/signin/apple',
  'POST /api/devices',
  'POST /api/app/events',
  'POST /api/chats/reco',
  'GET /api/preferences',
]);

const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

function createApi(server: LocalServer) {
  const api = new Hono<ApiEnv>();
  api.use(async (c, next) => {
    settleReplies(server.state);
    const user = userOf(server.state, c.req.header('authorization'));
    if (user?.status === UserStatus.DELETED) {
      refuse(403, 'ACCOUNT_DELETED', 'This account was deleted.');
    }
    if (user) c.set('user', user);
    else if (!OPEN_REQUESTS.has(`${c.req.method} ${c.req.path}`)) {
      refuse(401, 'UNAUTHORIZED', 'Sign in first.');
    }
    await next();
  });
  api.route('/', accountRoutes(server));
  api.route('/', appServiceRoutes(server));
  api.route('/', preferenceRoutes());
  api.route('/', chatRoutes(server));
  api.route('/', chatListRoutes(server));
  api.route('/', creatorRoutes(server));
  api.route('/', moderationRoutes(server));
  api.route('/', referralRoutes(server));
  api.route('/', personaRoutes(server));
  api.route('/', pointRoutes(server));
  api.route('/', conversationRoutes(server));
  api.route('/', messageRoutes(server));
  api.route('/', guideRoutes(server));
  api.route('/', replyStreamRoutes(server));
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
    app.use(path, logRequests(server.requests), applyRules(server.rules));
  }
  app.use('/api/*', async (c, next) => {
    await next();
    if (c.req.method !== 'GET') server.touch();
  });
  app.route('/api', createApi(server));
  app.route('/', outsideRoutes(server));
  app.route('/', createMediaRoutes());
  app.route('/', siteRoutes());
  if (options.webRoot) app.route('/', webAppRoutes(options.webRoot));
  return { app, ...server };
}
