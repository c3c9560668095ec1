import { type LogEventParams, StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { showToast } from '@/design/toasts/toast';
import { shareSheet } from '@/platform/share';

/** Only a browser without a share sheet copies, so this text stands outside the catalogues. */
const COPIED = 'Copied. You can paste it anywhere.';

export type SharedEvent = Pick<LogEventParams, 'event' | 'properties'>;

/** Says whether the text went out; only then the event is logged, with where it went. */
export async function openShareSheet(
  message: string,
  { event, properties }: SharedEvent,
): Promise<boolean> {
  const { action, target } = await shareSheet.open(message);
  if (action === 'dismissed') return false;
  if (action === 'copied') showToast({ type: 'customSuccessToast', text1: COPIED });
  StatisticsFactory.getInstance().logEvent({
    event,
    properties: { ...(target && { to: target }), ...properties },
  });
  return true;
}
