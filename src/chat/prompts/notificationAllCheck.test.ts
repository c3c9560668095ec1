/*
 * Starts from a consent that passes, then takes away one channel or one whole topic, so each
 * refusal has a single cause.
 */
import type { UserConsent } from '@/profiles/consentRecords';

import { notificationAllCheck } from './notificationAllCheck';

const yes = { app_push: { consent: true } };
const everything: UserConsent = {
  notice: { email: { consent: true }, ...yes },
  promotion: yes,
  activity_message: yes,
  activity_like: yes,
  activity_comment: yes,
  activity_follow: yes,
  activity_following_content: yes,
};

test('only a consent to every topic over every channel is complete', () => {
  expect(notificationAllCheck(everything)).toBe(true);
  const oneChannelLess = { ...everything, notice: { ...yes, email: { consent: false } } };
  expect(notificationAllCheck(oneChannelLess)).toBe(false);
  // Here the topic is absent, not refused; absence has to count as a no.
  const { activity_message: _, ...oneTopicLess } = everything;
  expect(notificationAllCheck(oneTopicLess)).toBe(false);
});
