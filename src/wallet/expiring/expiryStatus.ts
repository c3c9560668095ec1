/*
 * Turns the seconds left into a label whose unit grows with the time: seconds, minutes, hours,
 * then a date. An empty expiry means the grant doesn't lapse.
 */
import type { Translate } from '@/core/i18n/i18n';
import { formatDate } from '@/design/format/formatDate';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

/** How a grant that lapses is labelled; `seconds` are left of it. */
export function describeExpiry(expiredAt: string, seconds: number, t: Translate) {
  const label = () => {
    if (expiredAt === '') return '';
    if (seconds <= 0) return t('kepPromotionExpired.expired');
    if (seconds < MINUTE) return t('kepPromotionExpired.expiresInSeconds', { count: seconds });
    if (seconds < HOUR) {
      // Rounded down: 125 seconds read as 2 minutes, and 3599 as 59, so "60 minutes" never
      // appears.
      const count = Math.floor(seconds / MINUTE);
      return t('kepPromotionExpired.expiresInMinutes', { count });
    }
    if (seconds < DAY) {
      return t('kepPromotionExpired.expiresInHours', { count: Math.floor(seconds / HOUR) });
    }
    return t('kepPromotionExpired.validUntil', { date: formatDate(expiredAt, 'MMM DD, YYYY') });
  };
  return {
    label: label(),
    isExpiring: expiredAt !== '' && seconds < DAY,
    isExpired: expiredAt !== '' && seconds <= 0,
  };
}
