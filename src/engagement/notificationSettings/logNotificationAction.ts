import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';

interface NotificationAction {
  /** The part of the screen ... */
  type?: string;
  /** ... and the switch in it. */
  subType?: string;
  action: 'on' | 'off' | 'go_setting';
}

export function logNotificationAction(action: NotificationAction): void {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_NOTI_ACTION,
    properties: { ...action },
  });
}
