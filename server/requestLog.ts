import type { MiddlewareHandler } from 'hono';

import type { ApiEnv } from './answers';
import { timestamp } from './clock';
import type { LocalServer } from './server';

const KEPT_REQUESTS = 5000;

export interface LoggedRequest {
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** 0 until the answer stands, and for good when the connection was cut. */
  status: number;
}

async function readBody(request: {
  header(name: string): string | undefined;
  text(): Promise<string>;
}) {
  const type = request.header('content-type') ?? '';
  if (type.startsWith('multipart/')) return undefined; // reading it as text would spoil the file
  const text = await request.text();
  if (text === '') return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return text;
  }
}

/** Remembers every request, for tests and for whoever wants to see what the app asks. */
export function logRequests({ state, requests }: LocalServer): MiddlewareHandler<ApiEnv> {
  return async (c, next) => {
    const entry: LoggedRequest = {
      time: timestamp(state),
      method: c.req.method,
      path: c.req.path,
      query: c.req.query(),
      headers: c.req.header(),
      body: await readBody(c.req),
      status: 0,
    };
    requests.push(entry);
    if (requests.length > KEPT_REQUESTS) requests.shift();
    await next();
    const wasCut = c.res.headers.has('x-hono-already-sent');
    if (!wasCut) entry.status = c.res.status;
  };
}
