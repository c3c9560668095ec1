/*
 * Checks a consent record against a fixed list of topics; a topic outside the list has no
 * influence on the result.
 */
import type { ConsentTopic, UserConsent } from '@/profiles/consentRecords';

const TOPICS: ConsentTopic[] = [
  'notice',
  'promotion',
  'activity_message',
  'activity_like',
  'activity_comment',
  'activity_follow',
  'activity_following_content',
];

/** True when the user has agreed to hear of everything. */
export function notificationAllCheck(consent: UserConsent): boolean {
  // A topic missing from the record fails the check, and so does a single channel without consent.
  return TOPICS.every((topic) => {
    const channels = consent[topic];
    return channels !== undefined && Object.values(channels).every(({ consent }) => consent);
  });
}
