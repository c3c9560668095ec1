import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import { clock } from '@/platform/clock';

import { loadedLocale } from './loadedLocale';

dayjs.extend(relativeTime);

/** "5 minutes ago" in the words of a language, which load together with its texts. */
export function formatRelativeTime(
  date: Date | string | null | undefined,
  language = 'en',
): string | undefined {
  if (!date) return undefined;
  return dayjs(date).locale(loadedLocale(language)).from(clock.now());
}
