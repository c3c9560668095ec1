/*
 * Turns an expiry date into a translated label, counted in the largest unit that fits.
 */
import type { Translate } from '@/core/i18n/i18n';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * Must stay ordered from longest to shortest, as the first match wins: 90 minutes left matches the
 * hour and gives a count of 1.
 */
const units = [
  ['shop.expiresInDays', DAY],
  ['shop.expiresInHours', HOUR],
  ['shop.expiresInMinutes', MINUTE],
] as const;

/** Nothing for an amount that stays, or that has less than a minute. */
export function expiryLabel(expiredAt: string | null | undefined, now: number, t: Translate) {
  if (!expiredAt) return undefined;
  const left = Date.parse(expiredAt) - now;
  if (left <= 0) return { text: t('shop.expired'), isExpired: true };
  const unit = units.find(([, length]) => left >= length);
  if (!unit) return undefined;
  return { text: t(unit[0], { count: Math.floor(left / unit[1]) }), isExpired: false };
}
