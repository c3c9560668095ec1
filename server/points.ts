import { Hono } from 'hono';

import { normalizeCurrencyCode } from '@/wallet/currency';

import { type ApiEnv, requireUser, sendItem, sendItems, sendPage } from './answers';
import { balanceOf } from './ledger';
import type { LocalServer } from './server';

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
      const items = (c.req.query('currency_codes') ?? 'kep').split(',').map((currency_code) => ({
        currency_code,
        available_amount: balanceOf(state, user.id, normalizeCurrencyCode(currency_code)),
      }));
      return sendItems(c, items);
    })
    .get('/user/point/history', (c) => {
      const user = requireUser(c);
      const code = c.req.query('currency_code');
      const currency = code === undefined ? undefined : normalizeCurrencyCode(code);
      const rows = Object.values(state.points)
        .filter((row) => row.user_id === user.id)
        .filter((row) => currency === undefined || row.currency_code === currency)
        .map(({ user_id: _user, left: _left, ...entry }) => entry)
        .reverse();
      return sendPage(c, rows, { size: 10 });
    });
}
