export const CurrencyCode = {
  KEP: 'kep',
  EVENT_TICKET: 'event_ticket',
  MESSAGE: 'message',
  /** A second name that the server uses for free messages. */
  BUBBLE: 'bubble',
} as const;
export type CurrencyCode = (typeof CurrencyCode)[keyof typeof CurrencyCode];

export interface PointBalance {
  item: { current_amount: number };
}

export interface CurrencyBalance {
  currency_code: string;
  available_amount: number;
}

export interface PointHistoryEntry {
  id: string;
  name: string;
  /** Positive is credited, negative is spent. */
  total_amount: number;
  created_at: string;
  expired_at?: string | null;
  /** Absent: keps. */
  currency_code?: string;
}

export interface CurrencyGrant {
  id: string;
  name: string;
  amount: number;
  currency_code: string;
  expired_at?: string | null;
}
