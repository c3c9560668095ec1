/*
 * Decides whether a user is invited to the survey about the Arabic launch, and with which texts
 * and form. The time is checked first, then the device's mark, and only then the lists of users.
 */
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';
import { settings } from '@/settings';

const WAS_ASKED = 'isArabLanguageSheetOpened';

/**
 * Both ends belong to the period. In UTC it runs from 15:00 on 10 March to 14:59:00 on 15 March.
 */
const OPENS = Date.parse('2026-03-11T00:00:00+09:00');
const CLOSES = Date.parse('2026-03-15T23:59:00+09:00');

const { arabLaunch, arabLaunchInArabic } = settings.surveys;

/**
 * The first match wins, so a user on both lists gets the English invitation.
 */
const INVITATIONS = [
  {
    ...arabLaunch,
    title: 'Arabic Launch Celebration Event',
    description: 'Answer the survey and earn lots of keps!',
    button: 'Participate in the survey',
  },
  {
    ...arabLaunchInArabic,
    title: 'فعالية الاحتفال بإطلاق النسخة العربية',
    description: 'أجب على الاستبيان واحصل على الكثير من النقاط!',
    button: 'شارك في الاستبيان',
  },
];

export type Invitation = (typeof INVITATIONS)[number];

/** A device has one chance, which also a user takes who is not invited. */
export async function takeInvitation(userId: string): Promise<Invitation | undefined> {
  const now = clock.now();
  if (now < OPENS || now > CLOSES || (await deviceStore.getItem(WAS_ASKED))) return undefined;
  // The mark is written before the lookup. If writing fails, the promise rejects and nobody is
  // invited, so an invitation is never given without a mark.
  await deviceStore.setItem(WAS_ASKED, 'true');
  return INVITATIONS.find(({ form, userIds }) => form !== '' && userIds.includes(userId));
}
