/*
 * Passes events, the user id and resets on to Google Analytics, each wrapped in quietly with its
 * own message. The remaining methods only resolve, so the factory can treat this provider like the
 * others.
 */
import { quietly } from '@/core/quietly';
import { googleAnalytics } from '@/platform/googleAnalytics';

import { nothing, type Provider, StatisticsProvider } from './provider';

export const googleStatistics: Provider = {
  name: StatisticsProvider.GOOGLE,
  init: nothing,
  logEvent: (event, properties) =>
    quietly('Failed to log Google Statistics event:', () =>
      googleAnalytics.logEvent(event, properties),
    ),
  reset: () => quietly('Failed to reset Google Statistics:', () => googleAnalytics.reset()),
  setUserId: (userId) =>
    quietly('Failed to set Google Statistics user ID:', () => googleAnalytics.setUserId(userId)),
  flush: nothing,
  logPurchase: nothing,
};
