import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { crashReports } from '@/platform/crashReports';
import { deviceStore } from '@/platform/deviceStore';
import { push } from '@/platform/push';

const FIRST_APP_OPENED = 'first_app_opened';

async function logFirstAppOpen(): Promise<void> {
  try {
    if ((await deviceStore.getItem(FIRST_APP_OPENED)) === 'true') return;
    StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.FIRST_APP_OPEN });
    await deviceStore.setItem(FIRST_APP_OPENED, 'true');
  } catch (error) {
    console.error('Failed to log first app open:', error);
  }
}

/** Once a process, before anything is drawn; none waits for the one before it. */
export function startServices(): void {
  crashReports.start();
  StatisticsFactory.getInstance().initializeAll();
  void logFirstAppOpen();
  push.start();
}
