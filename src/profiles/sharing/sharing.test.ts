/*
 * Runs the three share functions against stubbed requests and a stubbed share sheet, and checks
 * the whole message and the logged event. The later tests cover a dismissed sheet, failures on
 * either side of the sheet, and a share overtaken by another.
 */
import type { Chat } from '@/chat/chatRecords';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { MainCharacterApi } from '@/discovery/MainCharacterApi';
import { shareSheet } from '@/platform/share';
import { ReferrerApi } from '@/wallet/referral/ReferrerApi';

import { shareCharacter, shareCreator, shareStory } from './sharing';

// Fixes the link settings so that whole addresses can be compared. The story code is empty on
// purpose, which sends stories down the path to the plain app address.
jest.mock('@/settings', () => {
  const { settings } = jest.requireActual('@/settings');
  const linkCodes = { 'world-detail': 'chat', creator: 'person', story: '' };
  const singular = {
    ...settings.singular,
    linkHost: 'go.example.com',
    accountCode: 'A1',
    linkCodes,
  };
  return { settings: { ...settings, singular, appAddress: 'https://app.example' } };
});

const getChat = jest.spyOn(MainCharacterApi, 'getRankedChatDetail');
const getCode = jest.spyOn(ReferrerApi, 'getReferrerCode');
const openSheet = jest.spyOn(shareSheet, 'open');
const logEvent = jest.spyOn(StatisticsFactory.getInstance(), 'logEvent').mockReturnValue();
const complaint = jest.spyOn(console, 'error');

const chat = (fields: Partial<Chat>) => ({ item: { name: 'Maren', ...fields } as Chat });
/**
 * A share resolves before its outcome is dealt with. setImmediate fires after the promise
 * callbacks that are already waiting, so the logging is done by then.
 */
const outcomeHandled = () => new Promise(setImmediate);

beforeEach(() => {
  // Clears the recorded calls but not the stubbed answers, so the usual answers are set again
  // below in case a test replaced them.
  jest.clearAllMocks();
  complaint.mockReturnValue();
  getChat.mockResolvedValue(chat({ messages: [{ role: 'assistant', content: 'Hello.' }] }));
  getCode.mockResolvedValue({ referral_code: 'CODE1234', is_eligible: false });
  openSheet.mockResolvedValue({ action: 'shared', target: 'mail' });
});

const invitation =
  'Please enter the code within 10 hours after signing up (Tab 4) to claim your reward!\nMy code: CODE1234';

// The character's case passes a name that differs from the fetched one: the message uses the
// fetched 'Maren', while the event keeps the name from the list. The creator's link goes without
// the _smtype part and shows the encoded handle.
test.each([
  {
    share: () => shareCharacter('42', 'Maren from the list', 'explore'),
    message: [
      'Maren just messaged you.',
      invitation,
      '"Hello."',
      'https://go.example.com/A1/chat?_dl=vantrelapp%3A%2F%2Fworld-detail&_smtype=3&_p=42,CODE1234',
    ],
    event: 'tap_share_chat',
    properties: { from: 'explore', sharedChatId: '42', sharedChatName: 'Maren from the list' },
  },
  {
    share: () => shareCreator('a&b', 'creator-profile'),
    message: [
      'Unlock your AI boyfriend — join now & get 200 FREE keps.',
      invitation,
      'https://go.example.com/A1/person?_dl=vantrelapp%3A%2F%2Fcreator&_p=a%26b,CODE1234',
    ],
    event: 'tap_share_creator',
    properties: { handle: 'a&b', from: 'creator-profile' },
  },
  {
    share: () => shareStory('7', 'The lamp', 'Maren', 'story-view-header'),
    message: [
      "Check out my story, The lamp.\nIt's a story with Maren.",
      invitation,
      'https://app.example', // there is no link code for stories
    ],
    event: 'tap_share_story',
    properties: {
      from: 'story-view-header',
      sharedStoryId: '7',
      sharedStoryTitle: 'The lamp',
      sharedChatName: 'Maren',
    },
  },
])('$event', async ({ share, message, event, properties }) => {
  await share();
  // Comparing the full list of calls also proves that the sheet opened once and got nothing but
  // the text.
  expect(openSheet.mock.calls).toEqual([[message.join('\n\n')]]);
  await outcomeHandled();
  // The 'to' comes from the target that the sheet reported, here 'mail'.
  expect(logEvent).toHaveBeenCalledWith({ event, properties: { to: 'mail', ...properties } });
});

test('a chat without a message is shared with empty quotes; a dismissed sheet counts nothing', async () => {
  getChat.mockResolvedValue(chat({}));
  openSheet.mockResolvedValue({ action: 'dismissed' });
  await shareCharacter('42', 'Maren', 'explore');
  expect(openSheet).toHaveBeenCalledWith(expect.stringContaining('\n\n""\n\n'));
  // Needed before a check that nothing was logged, which would otherwise pass simply for coming
  // too early.
  await outcomeHandled();
  expect(logEvent).not.toHaveBeenCalled();
});

test('a share that fails ends quietly, and the next one works', async () => {
  // Fails before the sheet opens, and just this once, so the second share gets its code and
  // reaches the sheet.
  getCode.mockRejectedValueOnce(new Error('offline'));
  await shareCharacter('42', 'Maren', 'explore');
  expect(openSheet).not.toHaveBeenCalled();
  openSheet.mockRejectedValueOnce(new Error('no clipboard'));
  await shareCreator('mira', 'creator-profile');
  await outcomeHandled();
  // One complaint for the missing code and one for the sheet: both calls resolved, and the errors
  // went to the console.
  expect(complaint).toHaveBeenCalledTimes(2);
  expect(logEvent).not.toHaveBeenCalled();
});

test('a share that hangs holds up no other, and does not come after it', async () => {
  // Takes over the promise's resolve, so the first share hangs until the second has opened its
  // sheet.
  let answer = (_: ReturnType<typeof chat>) => {};
  getChat.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const hanging = shareCharacter('42', 'Maren', 'explore');
  await shareCreator('mira', 'creator-profile');
  answer(chat({}));
  await hanging;
  // The single call is the creator's; the character's answer came too late to open another sheet.
  expect(openSheet.mock.calls).toEqual([[expect.stringContaining('_p=mira,')]]);
});
