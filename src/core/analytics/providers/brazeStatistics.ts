/*
 * Tells Braze about sign-ups and about who is signed in. Calls go through runningBraze, which
 * starts the service at first need and gives undefined if it cannot run.
 */
import { syncBrazePushToken } from '@/core/device/messagingToken';
import { quietly } from '@/core/quietly';

import { STATISTICS_EVENTS } from '../statisticsEvents';
import { nothing, type Provider, StatisticsProvider } from './provider';
import { restartBraze, runningBraze } from './runningBraze';

export const brazeStatistics: Provider = {
  name: StatisticsProvider.BRAZE,
  init: async () => void runningBraze(),
  logEvent: (event, properties) =>
    quietly('Failed to log Braze event:', () => {
      // The event is checked first, so other events do not start the service.
      if (event === STATISTICS_EVENTS.SIGNUP) runningBraze()?.logEvent(event, properties);
    }),
  reset: () => quietly('Failed to reset Braze:', restartBraze),
  setUserId: (userId) =>
    quietly('Failed to set Braze user ID:', async () => {
      const braze = runningBraze();
      if (!braze) return;
      // The user has to change before the push token is synced.
      braze.changeUser(userId);
      await syncBrazePushToken(); // it belongs to the user before
    }),
  flush: () => quietly('Failed to flush Braze:', () => runningBraze()?.flush()),
  logPurchase: nothing,
};
