/*
 * Exercises the report and block sheets from button press to API call, with the network methods
 * and the toast mocked. `done` takes the place of the callback that follows success, so its call
 * count shows whether a sheet considered itself finished. The tests also cover how `reportTarget`
 * picks among several ids.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import { queryClient } from '@/core/network/queryClient';
import * as toasts from '@/design/toasts/toast';
import { CreatorApi } from '@/profiles/creators/CreatorApi';

import { BlockCreatorBottomSheet } from './BlockCreatorBottomSheet';
import { BlockedBottomSheet } from './BlockedBottomSheet';
import { CharacterReportApi } from './CharacterReportApi';
import { ReportBottomSheet } from './ReportBottomSheet';
import { ReportCreatorBottomSheet } from './ReportCreatorBottomSheet';
import { reportTarget } from './reportTarget';

const sendReport = jest.spyOn(CharacterReportApi, 'postCharacterReport');
const blockCreator = jest.spyOn(CreatorApi, 'postCreatorBlock');
const blockChat = jest.spyOn(ChatApi, 'blockChat');
/**
 * The mock also keeps real toasts from being shown; tests read the outcome from its calls.
 */
const toast = jest.spyOn(toasts, 'showToast').mockReturnValue();
const done = jest.fn();

const show = (sheet: ReactElement) =>
  render(<QueryClientProvider client={queryClient}>{sheet}</QueryClientProvider>);
const press = (label: string) => fireEvent.press(screen.getByText(label));

// Clearing resets the recorded calls but keeps implementations, so the default answer for reports
// is set again for each test.
beforeEach(() => {
  jest.clearAllMocks();
  sendReport.mockResolvedValue({});
});
afterEach(() => queryClient.clear());

// A message wins over its chat, and so does a comment. An empty `commentId` counts as absent,
// which lets the chat win, ahead of the story. When all ids are empty the result is undefined.
test.each([
  [
    { messageId: 'm', conversationId: 'v', chatId: 'c' },
    {
      type: 'conversation_message',
      reported_conversation_message_id: 'm',
      reported_conversation_id: 'v',
    },
  ],
  [
    { commentId: 'k', chatId: 'c' },
    { type: 'character_comment', reported_target_id: 'k' },
  ],
  [
    { commentId: '', chatId: 'c', storyId: 's' },
    { type: 'chat', reported_target_id: 'c' },
  ],
  [{ storyId: 's' }, { type: 'conversation_story', reported_target_id: 's' }],
  [{ characterId: 'r' }, { type: 'character', reported_character_id: 'r' }],
  [{ storyId: '', characterId: '' }, undefined],
])('%j is reported as %j', (ids, target) => expect(reportTarget(ids)).toEqual(target));

// The empty story id yields no target, so `submit` throws before sending. The exact list of calls
// proves that the error toast was not followed by a thank-you.
test('a report about nothing is neither sent nor thanked for', async () => {
  show(<ReportBottomSheet storyId="" screen="story-view" handleClose={done} />);
  // This reason has no sub-reasons, so the free text with its Submit button comes next.
  press('General Feedback');
  press('Submit');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(toast.mock.calls).toEqual([[expect.objectContaining({ type: 'customErrorToast' })]]);
  expect(sendReport).not.toHaveBeenCalled();
  expect(done).not.toHaveBeenCalled();
});

// The second press falls while the first submission is still running and is ignored. The text may
// be empty and is sent as ''.
test('a creator is reported once, without a sub-reason where there is none', async () => {
  show(<ReportCreatorBottomSheet creatorId="7" handleClose={done} />);
  press('Invading Privacy');
  press('Submit');
  press('Submit');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(sendReport.mock.calls).toEqual([
    [
      {
        type: 'creator',
        reported_creator_id: '7',
        report_type: 'Invading Privacy',
        reported_content: '',
      },
    ],
  ]);
  expect(done).toHaveBeenCalledTimes(1);
});

test('a creator is blocked once, however often the button is pressed; a refusal is no success', async () => {
  show(
    <BlockCreatorBottomSheet
      title="Block Mira?"
      btnLabel="Block"
      creatorId="mira"
      onPressBack={done}
      closeSheet={jest.fn()}
    />,
  );
  // The first attempt is refused; the sheet must stay usable, with no toast and no callback.
  blockCreator.mockRejectedValueOnce(new Error('refused'));
  await act(async () => press('Block'));
  expect(toast).not.toHaveBeenCalled();
  expect(done).not.toHaveBeenCalled();

  blockCreator.mockResolvedValue({});
  // Both presses happen before the request can settle, so the second has to be dropped.
  await act(async () => {
    press('Block');
    press('Block');
  });
  // Two calls in all: the refused one and a single one for the double press.
  expect(blockCreator).toHaveBeenCalledTimes(2);
  expect(done).toHaveBeenCalledTimes(1);
});

// With `mutateFn` given, the sheet's own request and its success toast are both skipped, yet
// `onPressRemove` still runs.
test('a sheet that confirms something else blocks nothing', async () => {
  const remove = jest.fn().mockResolvedValue({});
  show(
    <BlockedBottomSheet
      title="Remove?"
      btnLabel="Remove"
      name="Maren"
      job="Keeper"
      chatId="1"
      screen="friends"
      mutateFn={remove}
      onPressRemove={done}
      closeSheet={jest.fn()}
    />,
  );
  // Without an age the details are the job alone, with no comma in front.
  expect(screen.getByText('Keeper')).toBeOnTheScreen();
  await act(async () => press('Remove'));
  expect([remove, done].map((each) => each.mock.calls.length)).toEqual([1, 1]);
  expect(blockChat).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
});
