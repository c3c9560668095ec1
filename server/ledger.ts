import { randomUUID } from 'node:crypto';

import { refuse } from './answers';
import { now, timestamp } from './clock';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

/** One entry of a user's ledger. */
interface PointRow {
  id: string;
  user_id: string;
  currency_code: 'kep' | 'message' | 'event_ticket';
  name: string;
  /** Positive is credited, negative is spent. */
  total_amount: number;
  /** What is unspent of a credit. */
  left: number;
  created_at: string;
  expired_at?: string;
}

declare module './state' {
  interface State {
    points: Record<string, PointRow>;
  }
}
declareSlice('points', () => ({}));

export type Currency = PointRow['currency_code'];

/** Unspent credits, in the order in which they are to be spent: first what lapses first. */
export function openCredits(state: State, userId: string, currency: Currency): PointRow[] {
  const time = now(state);
  const lapsesAt = (row: PointRow) => (row.expired_at ? Date.parse(row.expired_at) : Infinity);
  return Object.values(state.points)
    .filter((row) => row.user_id === userId && row.currency_code === currency)
    .filter((row) => row.left > 0 && lapsesAt(row) > time)
    .sort((a, b) => (lapsesAt(a) === lapsesAt(b) ? 0 : lapsesAt(a) - lapsesAt(b)));
}

export function balanceOf(
  state: State,
  userId: string,
  currency: Currency,
  onlyWhatLapses = false,
): number {
  return openCredits(state, userId, currency)
    .filter((row) => !onlyWhatLapses || row.expired_at !== undefined)
    .reduce((sum, row) => sum + row.left, 0);
}

export interface Entry {
  currency: Currency;
  name: string;
  amount: number;
  expired_at?: string;
  /** Names what the entry is for ("story 12"): a user gets or pays for it one time only. */
  once?: string;
}

const idOf = (userId: string, once: string) => `${userId} ${once}`;

/** Whether the user got or paid for a thing already. */
export function isBooked(state: State, userId: string, once: string | undefined): boolean {
  return once !== undefined && Object.hasOwn(state.points, idOf(userId, once));
}

function addRow(state: State, userId: string, entry: Entry): void {
  const { currency, name, amount, expired_at, once } = entry;
  const id = once === undefined ? randomUUID() : idOf(userId, once);
  state.points[id] = {
    id,
    user_id: userId,
    currency_code: currency,
    name,
    total_amount: amount,
    left: Math.max(0, amount),
    created_at: timestamp(state),
    ...(expired_at && { expired_at }),
  };
}

/** Says whether it was credited now; what was credited `once` is not credited again. */
export function credit(state: State, userId: string, entry: Entry): boolean {
  if (isBooked(state, userId, entry.once)) return false;
  addRow(state, userId, entry);
  return true;
}

/**
 * Takes the whole amount, or nothing when the balance does not cover it. Says whether it is paid;
 * what was paid `once` stays paid.
 */
export function charge(state: State, userId: string, entry: Entry): boolean {
  if (isBooked(state, userId, entry.once)) return true;
  if (balanceOf(state, userId, entry.currency) < entry.amount) return false;
  let due = entry.amount;
  for (const row of openCredits(state, userId, entry.currency)) {
    const part = Math.min(row.left, due);
    row.left -= part;
    due -= part;
    if (due === 0) break;
  }
  if (entry.amount > 0) addRow(state, userId, { ...entry, amount: -entry.amount });
  return true;
}

/**
 * Refuses the request of a user who cannot pay; some never have to. With `once`, a request that is
 * sent again costs nothing more.
 */
export function payKeps(
  state: State,
  user: UserRow,
  name: string,
  amount: number,
  once?: string,
): void {
  const entry: Entry = { currency: 'kep', name, amount, ...(once !== undefined && { once }) };
  if (user.is_free || charge(state, user.id, entry)) return;
  refuse(402, 'INSUFFICIENT_BALANCE', 'You do not have enough keps.');
}
