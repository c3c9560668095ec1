/*
 * Issues, checks, renews and ends sign-in tokens, all kept in `state.tokens` under the token text
 * itself. A sign-in opens a session with one access and one refresh token; renewals add pairs to
 * the same session, so ending it can remove them together.
 */
import { randomBytes, randomUUID } from 'node:crypto';

import { now } from './clock';
import { rowOf } from './json';
import { declareSlice, type State } from './state';

interface TokenRow {
  kind: 'access' | 'refresh';
  user_id: string;
  /** Shared by all tokens that came from one sign-in. */
  session_id: string;
  expires_at: number;
  /** The refresh token that this one replaces: good until this one is used, in case the answer got lost. */
  replaces?: string;
}

declare module './state' {
  interface State {
    tokens: Record<string, TokenRow>;
  }
}
declareSlice('tokens', () => ({}));

/**
 * In milliseconds, like the clock that the lifetimes are added to.
 */
const HOUR = 3_600_000;
const LIFETIMES = { access: HOUR, refresh: 90 * 24 * HOUR };

function issue(state: State, row: Omit<TokenRow, 'expires_at'>): string {
  const token = `${row.kind}-${randomBytes(24).toString('base64url')}`;
  state.tokens[token] = { ...row, expires_at: now(state) + LIFETIMES[row.kind] };
  return token;
}

/**
 * Only the refresh token records what it replaces, since only its use proves that the pair
 * arrived.
 */
function issuePair(state: State, userId: string, sessionId: string, replaces?: string) {
  const common = { user_id: userId, session_id: sessionId };
  return {
    access_token: issue(state, { kind: 'access', ...common }),
    refresh_token: issue(state, { kind: 'refresh', ...common, ...(replaces && { replaces }) }),
  };
}

/**
 * A token is already invalid at the very moment it expires, and one kind never passes for the
 * other.
 */
function validRow(state: State, kind: TokenRow['kind'], token: string): TokenRow | undefined {
  const row = rowOf(state.tokens, token);
  return row?.kind === kind && row.expires_at > now(state) ? row : undefined;
}

export function openSession(state: State, userId: string) {
  return issuePair(state, userId, randomUUID());
}

export function renewSession(state: State, refreshToken: string) {
  const row = validRow(state, 'refresh', refreshToken);
  if (!row) return undefined;
  // Say R1 was renewed to R2. R1 still works if that answer got lost, but using R2 deletes R1, and
  // the new R3 then replaces R2.
  if (row.replaces) delete state.tokens[row.replaces];
  for (const [token, { kind, session_id, expires_at }] of Object.entries(state.tokens)) {
    // Access tokens that still hold are kept, as requests under way may carry them.
    const isSpent = kind === 'access' && session_id === row.session_id && expires_at <= now(state);
    if (isSpent) delete state.tokens[token];
  }
  return issuePair(state, row.user_id, row.session_id, refreshToken);
}

const tokenOf = (authorization = '') => authorization.replace(/^Bearer /, '');

export function endSession(state: State, authorization: string | undefined): void {
  // Without a valid access token this is undefined, which matches no row, so nothing is deleted.
  const session = validRow(state, 'access', tokenOf(authorization))?.session_id;
  for (const [token, row] of Object.entries(state.tokens)) {
    if (row.session_id === session) delete state.tokens[token];
  }
}

export function userOf(state: State, authorization: string | undefined) {
  const row = validRow(state, 'access', tokenOf(authorization));
  return row && state.users[row.user_id];
}

/** Every access token has run out; refresh tokens still hold. */
export function expireAccessTokens(state: State): void {
  for (const row of Object.values(state.tokens)) {
    if (row.kind === 'access') row.expires_at = 0;
  }
}
