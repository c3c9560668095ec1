// These read the address, which the first navigation changes.
import '@/platform/clock';
import '@/platform/links';
import '@/platform/voiceCalls';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { quietly } from '@/core/quietly';
import { hearPushMessages } from '@/engagement/push/pushMessages';
import { setupNotificationChannel } from '@/engagement/push/pushPermission';
import { crashReports } from '@/platform/crashReports';
import { deviceStore } from '@/platform/deviceStore';
import { push } from '@/platform/push';

/**
 * Key of the mark in the device store, which holds the text 'true' once the first open was logged.
 * Under another key, installed apps would count as opened for the first time again.
 */
const FIRST_APP_OPENED = 'first_app_opened';

/**
 * The event goes out before the mark is stored, so if storing fails, the next start logs it once
 * more rather than never. Failures aren't caught here but passed to quietly in startServices.
 */
async function logFirstAppOpen(): Promise<void> {
  if ((await deviceStore.getItem(FIRST_APP_OPENED)) === 'true') return;
  StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.FIRST_APP_OPEN });
  await deviceStore.setItem(FIRST_APP_OPENED, 'true');
}

/** Once a process, before anything is drawn; none waits for the one before it, or stops the next. */
export function startServices(): void {
  void quietly('Failed to start crash reports:', () => crashReports.start());
  // Stands before the first-open event, which is logged through this same instance.
  StatisticsFactory.getInstance().initializeAll();
  void quietly('Failed to log first app open:', logFirstAppOpen);
  void quietly('Failed to start push messages:', () => push.start());
  void quietly('Failed to set notification channel:', setupNotificationChannel);
  void quietly('Failed to hear push messages:', hearPushMessages);
}
