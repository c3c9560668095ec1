/*
 * Answers what a user owns and how it came about, from rows in state.points that hold both a
 * booked total and what is left of it. Balances and open credits come from the ledger, while the
 * history reads the rows directly. The part added to the past replaces a new user's rows with
 * months of purchases, gifts and spending.
 */
import { Hono } from 'hono';

import { normalizeCurrencyCode } from '@/wallet/currency';
import type { CurrencyGrant } from '@/wallet/currencyRecords';

import { type ApiEnv, requireUser, sendItem, sendItems, sendPage } from './answers';
import { balanceOf, openCredits } from './ledger';
import { addToPast } from './past';
import type { LocalServer } from './server';

/**
 * In hours, as ago() takes them, not in milliseconds.
 */
const DAY = 24;

/** 10,000 keps are left of what was bought, and 150 more lapse tonight. */
addToPast('points', ({ state, user, ago }) => {
  // The end of the day in the time zone of the server process. setHours returns a number, hence
  // the second Date.
  const tonight = new Date(new Date(ago(0)).setHours(23, 59, 59, 0)).toISOString();
  const kep = { currency_code: 'kep', left: 0 } as const;
  // Two sums have to agree. Left over are 1,800 + 4,100 + 4,100 + 150 = 10,150. Booked are 11,250
  // in gifts and packs, less 110 messages at 10, which is 10,150 as well. Whoever changes an entry
  // has to keep both equal. The negative argument to ago() gives a time five days ahead.
  const entries = [
    { ...kep, name: 'Welcome gift', total_amount: 100, hours: 212 * DAY },
    { ...kep, name: 'Invitation', total_amount: 200, hours: 190 * DAY },
    { ...kep, name: '2,600 keps', total_amount: 2600, left: 1800, hours: 75 * DAY },
    { ...kep, name: '4,100 keps', total_amount: 4100, left: 4100, hours: 30 * DAY },
    { ...kep, name: '4,100 keps', total_amount: 4100, left: 4100, hours: 3 * DAY },
    ...Array.from({ length: 110 }, (_, index) => ({
      ...kep,
      name: 'Message',
      total_amount: -10,
      hours: 20 + index * 1.7 * DAY,
    })),
    {
      currency_code: 'message' as const,
      name: 'Free messages',
      total_amount: 30,
      left: 12,
      hours: 2 * DAY,
      expired_at: ago(-5 * DAY),
    },
    {
      ...kep,
      name: 'Evening gift',
      total_amount: 150,
      left: 150,
      hours: 1,
      expired_at: tonight,
    },
  ];
  // Object.entries is a list made beforehand, so deleting rows does not disturb the loop.
  for (const [id, row] of Object.entries(state.points)) {
    // What every new user gets, except for the tickets.
    if (row.user_id === user.id && row.currency_code !== 'event_ticket') delete state.points[id];
  }
  // Oldest first, because the history route takes the order of insertion and turns it round. The
  // welcome gift, at 212 days, becomes kit-point-0.
  for (const [index, { hours, ...entry }] of entries.sort((a, b) => b.hours - a.hours).entries()) {
    const id = `kit-point-${index}`;
    state.points[id] = { id, user_id: user.id, created_at: ago(hours), ...entry };
  }
});

/** What a user owns, and how it came and went. */
export function pointRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/user/point', (c) => {
      const currency = normalizeCurrencyCode(c.req.query('currency_code'));
      const onlyWhatLapses = c.req.query('has_expired_at') === 'true';
      const current_amount = balanceOf(state, requireUser(c).id, currency, onlyWhatLapses);
      return sendItem(c, { current_amount });
    })
    .get('/user/point-balances', (c) => {
      const user = requireUser(c);
      // Each code is sent back as it was asked for, though the balance is looked up under its
      // normalized form.
      const items = (c.req.query('currency_codes') ?? 'kep').split(',').map((currency_code) => ({
        currency_code,
        available_amount: balanceOf(state, user.id, normalizeCurrencyCode(currency_code)),
      }));
      return sendItems(c, items);
    })
    .get('/user/points', (c) => {
      const user = requireUser(c);
      const currency = normalizeCurrencyCode(c.req.query('currency_code'));
      const onlyWhatLapses = c.req.query('has_expired_at') === 'true';
      const rows = openCredits(state, user.id, currency).filter(
        ({ expired_at }) => !onlyWhatLapses || expired_at !== undefined,
      );
      // The amount shown is what is left: a pack of 2,600 with 1,800 unspent shows 1,800.
      return sendPage(c, rows, {
        show: ({ id, name, left, currency_code, expired_at }): CurrencyGrant => ({
          id,
          name,
          amount: left,
          currency_code,
          expired_at,
        }),
      });
    })
    .get('/user/point/history', (c) => {
      const user = requireUser(c);
      const code = c.req.query('currency_code');
      // Without a code the history covers all currencies, so undefined must not reach
      // normalizeCurrencyCode here.
      const currency = code === undefined ? undefined : normalizeCurrencyCode(code);
      // The newest come first only as long as rows are added to state.points in order of time. The
      // reversal works on the new array from map, not on the state.
      const rows = Object.values(state.points)
        .filter((row) => row.user_id === user.id)
        .filter((row) => currency === undefined || row.currency_code === currency)
        .map(({ user_id: _user, left: _left, ...entry }) => entry)
        .reverse();
      return sendPage(c, rows, { size: 10 });
    });
}
