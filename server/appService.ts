import { Hono } from 'hono';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  forbidden,
  requireUser,
  sendItem,
  sendSuccess,
  textField,
  withoutSignIn,
} from './answers';
import { now } from './clock';
import { credit } from './ledger';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';

interface AbtRow {
  group: string;
  status: 'active' | 'inactive';
}

declare module './state' {
  interface State {
    config: {
      daily_point: number;
      failure_alert_status: string;
      media_generation_image_cost: number;
      multi_chat_max_character_count: number;
      geo: { country?: string; region?: string; city?: string };
    };
    devices: Record<string, Record<string, unknown>>;
    /** How often the chat server failed in the last ten minutes, by the failure's title. */
    chat_errors: Record<string, number>;
    /** The groups of GET /app/sync, by the test's name. */
    abts: Record<string, AbtRow>;
    /** The groups of GET /app/abt. */
    chat_abts: Record<string, AbtRow>;
  }
}
declareSlice('config', () => ({
  daily_point: 30,
  failure_alert_status: 'standby',
  media_generation_image_cost: 30,
  multi_chat_max_character_count: 5,
  geo: { country: 'US', region: 'CA', city: 'San Francisco' },
}));
declareSlice('devices', () => ({}));
declareSlice('chat_errors', () => ({}));
declareSlice('abts', () => ({
  chat_profile_short_form: { group: 'b', status: 'active' }, // the cards move
}));
declareSlice('chat_abts', () => ({}));

const ALERT_STATUSES = ['standby', 'on', 'off', 'forced_on'];

/** Today's date in a time zone that the device names; an unknown zone counts as UTC. */
function today(state: State, timeZone = 'UTC'): string {
  const dateIn = (zone: string) =>
    new Intl.DateTimeFormat('sv-SE', { timeZone: zone }).format(now(state));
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
      const date = today(state, c.req.query('time_zone'));
      // A later date only: a change of time zone must not pay twice.
      const reward = date > user.rewarded_on ? daily_point : 0;
      if (reward > 0) {
        user.rewarded_on = date;
        credit(state, user.id, { currency: 'kep', name: 'Daily reward', amount: reward });
        touch();
      }
      const abts = Object.entries(state.abts).map(([name, abt]) => ({ name, ...abt }));
      return sendItem(c, { daily_point: reward, abts, config });
    })
    .post('/app/config', async (c) => {
      if (!requireUser(c).is_operator) forbidden();
      const status = textField(await bodyOf(c), 'failure_alert_status');
      if (!ALERT_STATUSES.includes(status)) badRequest('There is no such status.');
      state.config.failure_alert_status = status;
      return sendItem(c, { failure_alert_status: status });
    })
    .get('/app/chat-errors', (c) => {
      const rows = Object.entries(state.chat_errors);
      return c.json({
        data: rows.map(([title, count]) => ({ issue: title, title, 'count()': count })),
      });
    })
    .post('/app/warnings', async (c) => {
      textField(await bodyOf(c), 'content', 1000);
      return sendSuccess(c); // the operators' chat has nobody here
    })
    .get('/app/abt', (c) => sendItem(c, state.chat_abts))
    .post('/devices', withoutSignIn, async (c) => {
      const device = await bodyOf(c);
      state.devices[textField(device, 'device_id', 100)] = device;
      return sendSuccess(c);
    })
    .post('/app/events', withoutSignIn, async (c) => {
      textField(await bodyOf(c), 'name', 100);
      return sendSuccess(c);
    });
}
