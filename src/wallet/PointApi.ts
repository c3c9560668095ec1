/*
 * Reads the user's balances, point history and grants from the server. Each method makes one GET
 * request and returns the body of the answer; failures reach the caller as rejections.
 */
import { apiClient } from '@/core/network/apiClient';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type { CursorPage, ItemsAnswer } from '@/core/records';

import {
  type CurrencyBalance,
  CurrencyCode,
  type CurrencyGrant,
  type PointBalance,
  type PointHistoryEntry,
} from './currencyRecords';

interface PointListParams {
  page_size: number;
  currency_code?: string;
  has_expired_at?: boolean;
  cursor?: Cursor;
}

export const PointApi = {
  // Without arguments this asks for keps. The false of has_expired_at is sent too, since axios
  // leaves out only null and undefined.
  async getPoints(currency_code: CurrencyCode = CurrencyCode.KEP, has_expired_at = false) {
    const { data } = await apiClient.get<PointBalance>('/user/point', {
      params: { currency_code, has_expired_at },
    });
    return data;
  },

  // The codes travel as one parameter joined by commas, so a and b become 'a,b'.
  async getPointBalances({ currency_codes }: { currency_codes: readonly CurrencyCode[] }) {
    const { data } = await apiClient.get<ItemsAnswer<CurrencyBalance>>('/user/point-balances', {
      params: { currency_codes: currency_codes.join(',') },
    });
    return data;
  },

  async getPointHistory(params: PointListParams) {
    const { data } = await apiClient.get<CursorPage<PointHistoryEntry>>('/user/point/history', {
      params: cursorParams(params),
    });
    return data;
  },

  // Takes the same parameters as the history but returns pages of grants, not of history entries.
  async getPointsList(params: PointListParams) {
    const { data } = await apiClient.get<CursorPage<CurrencyGrant>>('/user/points', {
      params: cursorParams(params),
    });
    return data;
  },
};
