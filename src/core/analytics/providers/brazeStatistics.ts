import { quietly } from '@/core/quietly';
import { marketing } from '@/platform/marketing';

import { STATISTICS_EVENTS } from '../statisticsEvents';
import { nothing, type Provider, StatisticsProvider } from './provider';

let isStarted = false;

/** Whether the service runs; it is started by whoever needs it first. */
function isRunning(): boolean {
  if (!isStarted && marketing.isConfigured) {
    try {
      marketing.start();
      isStarted = true;
    } catch (error) {
      console.error('Failed to initialize Braze:', error);
    }
  }
  return isStarted;
}

export const brazeStatistics: Provider = {
  name: StatisticsProvider.BRAZE,
  init: async () => void isRunning(),
  logEvent: (event, properties) =>
    quietly('Failed to log Braze event:', () => {
      if (event === STATISTICS_EVENTS.SIGNUP && isRunning()) marketing.logEvent(event, properties);
    }),
  reset: () =>
    quietly('Failed to reset Braze:', () => {
      if (!isStarted) return;
      marketing.wipe();
      isStarted = false;
      isRunning();
    }),
  setUserId: (userId) =>
    quietly('Failed to set Braze user ID:', () => {
      if (isRunning()) marketing.changeUser(userId);
    }),
  flush: () =>
    quietly('Failed to flush Braze:', () => {
      if (isStarted) marketing.flush();
    }),
  logPurchase: nothing,
};
