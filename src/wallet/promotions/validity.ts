/*
 * Writes a length of time as translated text with at most two units, dropping the rest.
 */
import type { Translate } from '@/core/i18n/i18n';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

/** "2d", "1h 30m", "45s". A day counts as 24 hours. */
export function getValidityPeriodText(seconds: number, t: Translate): string {
  // Exactly 86,400 seconds read as 24 hours; 90,000 read as 1 day.
  if (seconds > DAY) return t('time.days', { count: Math.floor(seconds / DAY) });
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  if (hours > 0 && minutes > 0) return t('time.hoursMinutes', { hours, minutes });
  if (hours > 0) return t('time.hours', { count: hours });
  if (minutes > 0) return t('time.minutes', { count: minutes });
  return t('time.seconds', { count: seconds });
}
