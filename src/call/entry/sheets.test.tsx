/*
 * Tests two sheets shown before a call by rendering them and pressing their buttons. The first
 * reads its balance from the shared query client, which the test fills beforehand, and must choose
 * between the call and the shop. The second is given callbacks and needs no client around it.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import type { Conversation } from '@/chat/conversationRecords';
import { queryClient } from '@/core/network/queryClient';
import { pointKeys } from '@/wallet/pointQueries';

import { DeductBottomSheet } from './DeductBottomSheet';
import { EnoughKepBottomSheet } from './EnoughKepBottomSheet';

const conversation = {
  id: 'c1',
  chat: { id: 'maren-voss', name: 'Maren Voss', media: { profiles: [] } },
} as unknown as Conversation;

// An infinite staleTime keeps the seeded balance from being refetched, and an infinite gcTime
// keeps it from being dropped on a timer.
beforeEach(() =>
  queryClient.setDefaultOptions({ queries: { gcTime: Infinity, staleTime: Infinity } }),
);
afterEach(() => queryClient.clear());

// The two balances sit on either side of the entry limit. The times show two keps to a second,
// rounded down: 20 / 2 is 10, and 19 / 2 = 9.5 becomes 09.
test.each([
  [20, 'Start your midnight call with Maren Voss', '00m 10s', 'Call now', 'midnight-calling'],
  [19, 'Not enough keps to start your midnight call', '00m 09s', 'Get more keps', 'shop'],
])('with %i keps: %s', (current_amount, title, time, action, target) => {
  queryClient.setQueryData(pointKeys.point('kep', false), { item: { current_amount } });
  const push = jest.spyOn(router, 'push').mockReturnValue();
  const onClose = jest.fn();
  render(
    <QueryClientProvider client={queryClient}>
      <EnoughKepBottomSheet conversation={conversation} onClose={onClose} />
    </QueryClientProvider>,
  );
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.getByText(time)).toBeVisible();
  fireEvent.press(screen.getByText(action));
  // A route may be a string or an object with params; as JSON either can be searched for the
  // target.
  expect(JSON.stringify(push.mock.lastCall)).toContain(target);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the price of a call in pieces leaves both answers to whoever shows it', () => {
  const answers = { onPressCall: jest.fn(), onPressNotNow: jest.fn() };
  render(<DeductBottomSheet characterName="Maren Voss" {...answers} />);
  expect(screen.getByText('20 keps')).toBeVisible();
  fireEvent.press(screen.getByText('Call now'));
  expect(answers.onPressCall).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Not now'));
  expect(answers.onPressNotNow).toHaveBeenCalledTimes(1);
});
