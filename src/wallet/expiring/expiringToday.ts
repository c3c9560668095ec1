/*
 * Adds up the grants that lapse later today, by the device's time zone.
 */
import dayjs from 'dayjs';

import type { CurrencyGrant } from '@/wallet/currencyRecords';

/** What lapses between now and midnight. */
export function getExpiringToday(grants: readonly CurrencyGrant[], now: number): number {
  const midnight = dayjs(now).endOf('day').valueOf();
  return grants
    .filter(({ expired_at }) => {
      // NaN fails both comparisons, so grants without a readable expiry are left out.
      const time = expired_at ? Date.parse(expired_at) : NaN;
      return time > now && time <= midnight;
    })
    .reduce((sum, { amount }) => sum + amount, 0);
}
