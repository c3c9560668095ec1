import dayjs from 'dayjs';

import { i18n } from '@/core/i18n/i18n';

import { loadedLocale } from './loadedLocale';

/** A date in the words of a language: "MMMM" is its month. */
export function formatDate(
  date: Date | string | number,
  pattern: string,
  language = i18n.language,
): string {
  return dayjs(date).locale(loadedLocale(language)).format(pattern);
}
