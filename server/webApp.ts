import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { ApiEnv } from './answers';

const YEAR = 31_536_000;

/** The built web app; an address that names no file is a screen of the app. */
export function webAppRoutes(root: string) {
  return new Hono<ApiEnv>()
    .get(
      '/*',
      serveStatic({
        root,
        onFound: (path, c) => {
          const isNamedByContent = path.includes('_expo/static/');
          c.header('Cache-Control', isNamedByContent ? `max-age=${YEAR}, immutable` : 'no-cache');
        },
      }),
    )
    .get('/*', async (c, next) => {
      const isFile = /\.\w+$/.test(c.req.path);
      if (isFile) return c.notFound();
      c.header('Cache-Control', 'no-cache');
      return serveStatic({ root, path: 'index.html' })(c, next);
    });
}
