import { type Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { CursorPage, CursorPageV2 } from '@/core/records';

import { isRecord, type JsonRecord } from './json';
import type { ReplyRule, UserRow } from './records';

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

export function notFound(what: string): never {
  refuse(404, 'NOT_FOUND', `There is no such ${what}.`);
}

export function forbidden(): never {
  refuse(403, 'FORBIDDEN', 'You have no right to do this.');
}

export function requireUser(c: ApiContext): UserRow {
  return c.get('user') ?? refuse(401, 'UNAUTHORIZED', 'Sign in first.');
}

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
  refuse(400, 'BAD_REQUEST', 'The body is no JSON record.');
}

export function textField(body: JsonRecord, name: string, maxLength = 10_000): string {
  const value = body[name];
  if (typeof value !== 'string' || value.length > maxLength) {
    refuse(400, 'BAD_REQUEST', `"${name}" must be a text of at most ${maxLength} characters.`);
  }
  return value;
}

export function flagField(body: JsonRecord, name: string): boolean {
  const value = body[name];
  if (typeof value !== 'boolean') refuse(400, 'BAD_REQUEST', `"${name}" must be true or false.`);
  return value;
}

function pageSize(text: string | undefined, whenAbsent: number): number {
  const size = Number(text ?? whenAbsent);
  return Number.isInteger(size) && size > 0 ? Math.min(size, 100) : whenAbsent;
}

/**
 * The rows after the one where the last page ended. Its position stands in for it when it has left
 * the list meanwhile.
 */
function pageAfter<T>(
  rows: T[],
  idOf: (row: T) => string,
  after: string | undefined,
  size: number,
) {
  const [position = '0', ...id] = (after ?? '').split(':');
  const found = rows.findIndex((row) => idOf(row) === id.join(':'));
  const start = found >= 0 ? found + 1 : Math.max(0, Number.parseInt(position, 10) || 0);
  const end = start + size;
  const last = rows[end - 1];
  const next = end < rows.length && last !== undefined ? `${end}:${idOf(last)}` : null;
  return { items: rows.slice(start, end), next };
}

/** A page of a first-generation list: asked for with `page_size` and `cursor`, a JSON text. */
export function cursorPage<T extends { id: string }>(
  c: ApiContext,
  rows: T[],
  size = 20,
): CursorPage<T> {
  const text = c.req.query('cursor');
  let cursor: unknown;
  try {
    cursor = text === undefined ? undefined : JSON.parse(text);
  } catch {
    refuse(400, 'BAD_REQUEST', '"cursor" is no JSON text.');
  }
  const after = isRecord(cursor) && typeof cursor.after === 'string' ? cursor.after : undefined;
  const { items, next } = pageAfter(
    rows,
    (row) => row.id,
    after,
    pageSize(c.req.query('page_size'), size),
  );
  return { items, cursor: next === null ? null : { url: c.req.path, after: next } };
}

/** A page of a second-generation list: asked for with `limit` and `after`. */
export function cursorPageV2<T>(
  c: ApiContext,
  rows: T[],
  idOf: (row: T) => string,
  size = 20,
): CursorPageV2<T> {
  const { items, next } = pageAfter(
    rows,
    idOf,
    c.req.query('after'),
    pageSize(c.req.query('limit'), size),
  );
  return { items, cursor: { next, has_next: next !== null } };
}
