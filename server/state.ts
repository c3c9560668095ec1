import type { AbtRow, Config, PointRow, TokenRow, UserRow } from './records';

/** Everything the server knows: maps by id that hold plain JSON. */
export interface State {
  config: Config;
  users: Record<string, UserRow>;
  tokens: Record<string, TokenRow>;
  devices: Record<string, Record<string, unknown>>;
  points: Record<string, PointRow>;
  /** The groups of GET /app/sync, by the test's name. */
  abts: Record<string, AbtRow>;
  /** The groups of GET /app/abt. */
  chat_abts: Record<string, AbtRow>;
}

export function emptyState(): State {
  return {
    config: {
      daily_point: 30,
      failure_alert_status: 'standby',
      media_generation_image_cost: 30,
      multi_chat_max_character_count: 5,
      geo: { country: 'US', region: 'CA', city: 'San Francisco' },
    },
    users: {},
    tokens: {},
    devices: {},
    points: {},
    abts: {},
    chat_abts: {},
  };
}

/** What a new server starts with. */
export function createSeedState(): State {
  return emptyState();
}
