import type { Context, MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { CursorPage, CursorPageV2, ItemAnswer, ItemsAnswer } from '@/core/records';

import { isRecord, type JsonRecord } from './json';
import type { ReplyRule } from './rules';
import type { UserRow } from './users';

export interface ApiEnv {
  Variables: { user?: UserRow; replyRule?: ReplyRule };
}
export type ApiContext = Context<ApiEnv>;

/** Ends the request with the failure answer that the app knows. */
export function refuse(status: ContentfulStatusCode, errCode: string, message: string): never {
  throw new HTTPException(status, {
    res: Response.json({ err_code: errCode, message }, { status }),
  });
}

export function badRequest(message: string): never {
  refuse(400, 'BAD_REQUEST', message);
}

export function notFound(what: string): never {
  refuse(404, 'NOT_FOUND', `There is no such ${what}.`);
}

export function forbidden(): never {
  refuse(403, 'FORBIDDEN', 'You have no right to do this.');
}

export function requireUser(c: ApiContext): UserRow {
  return c.get('user') ?? refuse(401, 'UNAUTHORIZED', 'Sign in first.');
}

export function sendItem<T>(c: ApiContext, item: T): Response {
  return c.json<ItemAnswer<T>>({ item });
}

/** A whole list; one that grows with use is sent in pages. */
export function sendItems<T>(c: ApiContext, items: T[]): Response {
  return c.json<ItemsAnswer<T>>({ items });
}

export function sendSuccess(c: ApiContext): Response {
  return c.json({ success: true });
}

/** Stands before the handlers of requests that come before anyone has signed in. */
export const withoutSignIn: MiddlewareHandler<ApiEnv> = (_, next) => next();

/** The request's JSON body; without one, an empty record. */
export async function bodyOf(c: ApiContext): Promise<JsonRecord> {
  const text = await c.req.text();
  if (text === '') return {};
  try {
    const body: unknown = JSON.parse(text);
    if (isRecord(body)) return body;
  } catch {
    // refused below
  }
  badRequest('The body is no JSON record.');
}

export function textField(body: JsonRecord, name: string, maxLength = 10_000): string {
  const value = body[name];
  if (typeof value !== 'string' || value.length > maxLength) {
    badRequest(`"${name}" must be a text of at most ${maxLength} characters.`);
  }
  return value;
}

export function flagField(body: JsonRecord, name: string): boolean {
  const value = body[name];
  if (typeof value !== 'boolean') badRequest(`"${name}" must be true or false.`);
  return value;
}

export function pageSize(text: string | undefined, whenAbsent: number): number {
  const size = Number(text ?? whenAbsent);
  return Number.isInteger(size) && size > 0 ? Math.min(size, 100) : whenAbsent;
}

/**
 * The rows after the one where the last page ended. Its position stands in for it when it has left
 * the list meanwhile.
 */
function pageAfter<Row extends { id: string }>(
  rows: Row[],
  after: string | undefined,
  size: number,
) {
  const [position = '0', ...id] = (after ?? '').split(':');
  const found = rows.findIndex((row) => row.id === id.join(':'));
  const start = found >= 0 ? found + 1 : Math.max(0, Number.parseInt(position, 10) || 0);
  const end = start + size;
  const last = rows[end - 1];
  const next = end < rows.length && last !== undefined ? `${end}:${last.id}` : null;
  return { items: rows.slice(start, end), next };
}

interface PageOptions<Row, Shown> {
  /** Makes a row what the user sees; called for the rows of this page only. */
  show?: (row: Row) => Shown;
  /** Rows on a page when the request names no number. */
  size?: number;
}

const asItIs = <Row, Shown>(row: Row) => row as unknown as Shown;

/** A page of a first-generation list (V1): asked for with `page_size` and `cursor`, a JSON text. */
export function sendPage<Row extends { id: string }, Shown = Row>(
  c: ApiContext,
  rows: Row[],
  { show = asItIs, size = 20 }: PageOptions<Row, Shown> = {},
): Response {
  const text = c.req.query('cursor');
  let cursor: unknown;
  try {
    cursor = text === undefined ? undefined : JSON.parse(text);
  } catch {
    badRequest('"cursor" is no JSON text.');
  }
  const after = isRecord(cursor) && typeof cursor.after === 'string' ? cursor.after : undefined;
  const { items, next } = pageAfter(rows, after, pageSize(c.req.query('page_size'), size));
  const page: CursorPage<Shown> = {
    items: items.map((row) => show(row)),
    cursor: next === null ? null : { url: c.req.path, after: next },
  };
  return c.json(page);
}

/** The rows that a request with `limit` and `after` asks for. */
export const pageV2 = <Row extends { id: string }>(c: ApiContext, rows: Row[], size = 20) =>
  pageAfter(rows, c.req.query('after'), pageSize(c.req.query('limit'), size));

/** A page of a second-generation list (V2): asked for with `limit` and `after`. */
export function sendPageV2<Row extends { id: string }, Shown = Row>(
  c: ApiContext,
  rows: Row[],
  { show = asItIs, size = 20 }: PageOptions<Row, Shown> = {},
): Response {
  const { items, next } = pageV2(c, rows, size);
  const page: CursorPageV2<Shown> = {
    items: items.map((row) => show(row)),
    cursor: { next, has_next: next !== null },
  };
  return c.json(page);
}
