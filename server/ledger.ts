import { randomUUID } from 'node:crypto';

import { refuse } from './answers';
import type { PointRow, UserRow } from './records';
import type { State } from './state';

type Currency = PointRow['currency_code'];

const hasLapsed = (row: PointRow) =>
  row.expired_at !== undefined && Date.parse(row.expired_at) <= Date.now();

/** Unspent credits, in the order in which they are to be spent: first what lapses first. */
function openCredits(state: State, userId: string, currency: Currency): PointRow[] {
  const lapsesAt = (row: PointRow) => (row.expired_at ? Date.parse(row.expired_at) : Infinity);
  return Object.values(state.points)
    .filter((row) => row.user_id === userId && row.currency_code === currency)
    .filter((row) => row.left > 0 && !hasLapsed(row))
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

interface Entry {
  currency: Currency;
  name: string;
  amount: number;
}

function addRow(state: State, userId: string, { currency, name, amount }: Entry): void {
  const id = randomUUID();
  state.points[id] = {
    id,
    user_id: userId,
    currency_code: currency,
    name,
    total_amount: amount,
    left: Math.max(0, amount),
    created_at: new Date().toISOString(),
  };
}

export function credit(state: State, userId: string, entry: Entry): void {
  addRow(state, userId, entry);
}

/** Takes the whole amount, or nothing when the balance does not cover it. */
export function charge(state: State, userId: string, entry: Entry): boolean {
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

/** Refuses the request of a user who cannot pay; some never have to. */
export function payKeps(state: State, user: UserRow, name: string, amount: number): void {
  if (user.is_free || charge(state, user.id, { currency: 'kep', name, amount })) return;
  refuse(402, 'INSUFFICIENT_BALANCE', 'You do not have enough keps.');
}
