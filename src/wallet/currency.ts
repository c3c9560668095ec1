/*
 * Folds any currency code into one of three known ones and builds labels, amounts and balance
 * lookups on that. Each function normalises its own input, so callers may pass raw codes, null or
 * nothing.
 */
import type { Translate } from '@/core/i18n/i18n';

import { type CurrencyBalance, CurrencyCode } from './currencyRecords';

type KnownCurrency = Exclude<CurrencyCode, 'bubble'>;

/**
 * These are key stems: getCurrencyLabel appends "One" or "Other", so both forms of each must exist
 * in the catalogue.
 */
const labels = {
  kep: 'currency.kep',
  message: 'currency.bubble',
  event_ticket: 'currency.eventTicket',
} as const;

export function normalizeCurrencyCode(code?: string | null): KnownCurrency {
  if (code === CurrencyCode.MESSAGE || code === CurrencyCode.BUBBLE) return CurrencyCode.MESSAGE;
  return code === CurrencyCode.EVENT_TICKET ? CurrencyCode.EVENT_TICKET : CurrencyCode.KEP;
}

export function isBubbleCurrency(code?: string | null): boolean {
  return normalizeCurrencyCode(code) === CurrencyCode.MESSAGE;
}

/**
 * Without a count the label is plural, as in running text that names no amount.
 */
export function getCurrencyLabel(t: Translate, code?: string | null, count = 2): string {
  return t(`${labels[normalizeCurrencyCode(code)]}${count === 1 ? 'One' : 'Other'}`);
}

export function formatCurrencyAmount(t: Translate, amount = 0, code?: string | null): string {
  return `${amount} ${getCurrencyLabel(t, code, amount)}`;
}

export function getCurrencyBalanceAmount(
  items: CurrencyBalance[] | undefined,
  code?: string | null,
): number {
  const currency = normalizeCurrencyCode(code);
  // Both sides are normalised, so a "bubble" entry answers a request for "message".
  const balance = items?.find((item) => normalizeCurrencyCode(item.currency_code) === currency);
  return balance?.available_amount ?? 0;
}

/** The currency in which a promotion or an ad pays. */
export const getRewardCurrencyCode = normalizeCurrencyCode;
