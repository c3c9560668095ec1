/*
 * Turns the alarm status and the latest error events into the one step this client should take; it
 * only decides and carries nothing out.
 */
import { FailureAlertStatus } from '@/core/sync/AppApi';

import type { OutageEvents } from './outageApi';

const THRESHOLD = 10;
const COUNTED_TITLE = 'Chat Server Error: 500';

export type OutageStep = 'tell the user' | 'declare' | 'end' | 'nothing';

function countEvents({ data }: OutageEvents): number {
  // Rows with other titles add nothing: 9 events of a 500 and 50 of a 503 make 9.
  return data
    .filter(({ title }) => title.includes(COUNTED_TITLE))
    .reduce((sum, event) => sum + event['count()'], 0);
}

/** What this client does about the chat server's health. Without a count it decides nothing. */
export function nextOutageStep(
  status: FailureAlertStatus | undefined,
  events: OutageEvents | undefined,
): OutageStep {
  // Stands before the check for events, so a forced alarm shows even without an answer.
  if (status === FailureAlertStatus.forced_on) return 'tell the user';
  if (!events) return 'nothing';
  const isOutage = countEvents(events) >= THRESHOLD;
  if (status === FailureAlertStatus.standby) return isOutage ? 'declare' : 'nothing';
  if (status === FailureAlertStatus.on) return isOutage ? 'tell the user' : 'end';
  // Reached with `off` and with a status not known yet, however high the count.
  return 'nothing';
}
