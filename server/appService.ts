import { Hono } from 'hono';

import { type ApiEnv, bodyOf, forbidden, refuse, requireUser, textField } from './answers';
import { credit } from './ledger';
import type { LocalServer } from './server';

const ALERT_STATUSES = ['standby', 'on', 'off', 'forced_on'];

/** Today's date in a time zone that the device names; an unknown zone counts as UTC. */
function today(timeZone = 'UTC'): string {
  const dateIn = (zone: string) => new Intl.DateTimeFormat('sv-SE', { timeZone: zone }).format();
  try {
    return dateIn(timeZone);
  } catch {
    return dateIn('UTC');
  }
}

/** What the app asks for its own running: settings, test groups, devices. */
export function appServiceRoutes({ state, touch }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/app/sync', (c) => {
      const user = requireUser(c);
      const { geo: _, daily_point, ...config } = state.config;
      const date = today(c.req.query('time_zone'));
      // A later date only: a change of time zone must not pay twice.
      const reward = date > user.rewarded_on ? daily_point : 0;
      if (reward > 0) {
        user.rewarded_on = date;
        credit(state, user.id, { currency: 'kep', name: 'Daily reward', amount: reward });
        touch();
      }
      const abts = Object.entries(state.abts).map(([name, abt]) => ({ name, ...abt }));
      return c.json({ item: { daily_point: reward, abts, config } });
    })
    .post('/app/config', async (c) => {
      if (!requireUser(c).is_operator) forbidden();
      const status = textField(await bodyOf(c), 'failure_alert_status');
      if (!ALERT_STATUSES.includes(status)) refuse(400, 'BAD_REQUEST', 'There is no such status.');
      state.config.failure_alert_status = status;
      return c.json({ item: { failure_alert_status: status } });
    })
    .get('/app/chat-errors', (c) => {
      const rows = Object.entries(state.chat_errors);
      return c.json({
        data: rows.map(([title, count]) => ({ issue: title, title, 'count()': count })),
      });
    })
    .post('/app/warnings', async (c) => {
      textField(await bodyOf(c), 'content', 1000);
      return c.json({ success: true }); // the operators' chat has nobody here
    })
    .get('/app/abt', (c) => c.json({ item: state.chat_abts }))
    .post('/devices', async (c) => {
      const device = await bodyOf(c);
      state.devices[textField(device, 'device_id', 100)] = device;
      return c.json({ success: true });
    })
    .post('/app/events', async (c) => {
      textField(await bodyOf(c), 'name', 100);
      return c.json({ success: true });
    });
}
