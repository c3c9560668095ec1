/*
 * Checks the three parts of the surveys that work without a screen: who is invited and when, how a
 * form's address is built, and which messages count as sent. The clock is mocked, while the mark
 * goes through the device store and is removed before each invitation case.
 */
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';

import { takeInvitation } from './arabLaunch';
import { formAddress } from './forms';
import { isSubmitted } from './isSubmitted';

// Jest lifts this call above the imports. That is needed, as the survey modules read the settings
// while they load.
jest.mock('@/settings', () => ({
  settings: {
    surveys: {
      baseUrl: 'https://forms.example',
      arabLaunch: { form: 'en', userIds: ['robin', 'both'] },
      arabLaunchInArabic: { form: 'ar', userIds: ['sasha', 'both'] },
    },
  },
}));

const FLAG = 'isArabLanguageSheetOpened';

// The first and third times are the exact opening and closing moments, and both still count. The
// user on both lists gets the English form, and 'Robin' shows that ids are compared with their
// case.
test.each([
  ['robin', '2026-03-10T15:00:00Z', 'en'],
  ['sasha', '2026-03-12T12:00:00Z', 'ar'],
  ['both', '2026-03-15T14:59:00Z', 'en'],
  ['kit', '2026-03-12T12:00:00Z', undefined],
  ['Robin', '2026-03-12T12:00:00Z', undefined],
])('%s at %s is invited to %s, and nobody after that', async (userId, time, form) => {
  await deviceStore.removeItem(FLAG);
  jest.spyOn(clock, 'now').mockReturnValue(Date.parse(time));
  expect((await takeInvitation(userId))?.form).toBe(form);
  // The clock still stands within the period and robin is on a list, so only the mark can refuse.
  // After kit's turn this shows that an uninvited user takes the chance too.
  expect(await takeInvitation('robin')).toBeUndefined();
});

// One second before the opening and 30 seconds after the closing.
test.each(['2026-03-10T14:59:59Z', '2026-03-15T14:59:30Z'])(
  'outside its days, as at %s, the survey leaves the chance untouched',
  async (time) => {
    await deviceStore.removeItem(FLAG);
    jest.spyOn(clock, 'now').mockReturnValue(Date.parse(time));
    expect(await takeInvitation('robin')).toBeUndefined();
    expect(await deviceStore.getItem(FLAG)).toBeNull();
  },
);

test('a form id from a link stays in its place of the address', () => {
  // Dots pass through the encoding, but slash, question mark and hash do not, so the id remains a
  // single path segment. The ampersand in the user id is encoded for the same reason.
  expect(formAddress('embed', '../r/x?user_id=me#', 'a&b')).toBe(
    'https://forms.example/embed/..%2Fr%2Fx%3Fuser_id%3Dme%23?user_id=a%26b',
  );
});

// 'null' is valid JSON without a type, and '{oops' does not parse at all; both have to end as
// false instead of throwing.
test.each([
  ['{"type":"tally.submit","response":{}}', true],
  ['{"type":"tally.close"}', false],
  ['null', false],
  ['{oops', false],
])('%s says that the form was sent: %s', (text, isSent) => {
  expect(isSubmitted(text)).toBe(isSent);
});
