/*
 * Joins the stored consent for one topic and channel with a change still on its way, and gives a
 * switch its position and handler.
 */
import type { ConsentChannel } from '@/profiles/consentRecords';
import { usePostUserConsent, useUserConsent } from '@/profiles/userQueries';

import { logNotificationAction } from './logNotificationAction';

export type NewsTopic = 'notice' | 'promotion';

/** One switch: it moves at once, and back when the server did not take the change. */
export function useNewsConsent(topic: NewsTopic, channel: ConsentChannel) {
  // With nothing stored the switch is off, unlike the activity rows, which start on.
  const stored = useUserConsent().data?.item[topic]?.[channel]?.consent ?? false;
  const { mutate, isPending, variables } = usePostUserConsent();
  // With false stored and true just sent, this is true while the request is pending. If it fails,
  // isPending ends and the stored false shows again.
  const isEnabled = (isPending ? variables[topic]?.[channel] : undefined) ?? stored;

  return {
    isEnabled,
    onToggle() {
      logNotificationAction({
        type: topic,
        subType: channel === 'email' ? 'email' : 'push',
        action: isEnabled ? 'off' : 'on',
      });
      mutate({ [topic]: { [channel]: !isEnabled } });
    },
  };
}
