import { now, timestamp } from './clock';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

/** The made-up account that has used the app for months when it first signs in. */
export const WITH_A_PAST = 'user-kit';

export interface Past {
  state: State;
  user: UserRow;
  /** The time so many hours ago, as records carry it. */
  ago: (hours: number) => string;
}

declare module './state' {
  interface State {
    /** When each part of the past was written. */
    past: Record<string, string>;
  }
}
declareSlice('past', () => ({}));

const parts = new Map<string, (past: Past) => void>();

/** What a resource adds to that past, under a name of its own. */
export function addToPast(name: string, write: (past: Past) => void): void {
  parts.set(name, write);
}

/**
 * At each sign-in, so that an old state gets the parts that are new since. Says whether this user
 * has a past.
 */
export function writePast(state: State, user: UserRow): boolean {
  if (user.id !== WITH_A_PAST) return false;
  const ago = (hours: number) => new Date(now(state) - hours * 3_600_000).toISOString();
  for (const [name, write] of parts) {
    if (Object.hasOwn(state.past, name)) continue;
    write({ state, user, ago });
    state.past[name] = timestamp(state);
  }
  return true;
}
