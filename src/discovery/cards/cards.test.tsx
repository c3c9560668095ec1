/*
 * Tests the card with its hooks as a user meets it, and the tag and tap helpers on their own. The
 * card is rendered with the real query client, while the like calls and the analytics are spied
 * on, so a test decides when and how the server answers. The client and the session are shared by
 * all tests and are therefore reset after each one.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import type { Chat } from '@/chat/chatRecords';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { endSession } from '@/core/auth/session';
import { SCREENS } from '@/core/navigation/screens';
import { queryClient } from '@/core/network/queryClient';
import { clock } from '@/platform/clock';

import { getDisplayTags } from './displayTags';
import { SearchItem } from './SearchItem';
import type { SearchItemProps } from './searchItemProps';
import { createTapGuard } from './useTapDebounce';

// A mutation tells its hooks a moment later, which may be after the test's own last step.
notifyManager.setNotifyFunction((notify) => act(notify));

/**
 * The empty implementation keeps events from being sent, yet records the calls.
 */
const log = jest.spyOn(StatisticsFactory.getInstance(), 'logEvent').mockImplementation();
const like = jest.spyOn(ChatApi, 'favoriteChat');
const unlike = jest.spyOn(ChatApi, 'deleteChatFavorite');

/**
 * Holds only part of a chat record, hence the cast. The tags are deliberately out of order, to
 * show the sorting.
 */
const chat = {
  id: 'maren',
  name: 'Maren',
  biography: 'Keeps a lighthouse.',
  tags: ['long tag', 'a', 'bb'],
  is_favorite: false,
  chat_media: { profiles: [] },
  creator: { handle: 'oldharbour' },
  statistics: { conversation_message_count: 1999, favorite_count: 12 },
} as unknown as Chat;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const show = (props: Partial<SearchItemProps> = {}) =>
  render(<SearchItem data={chat} index={0} screen={SCREENS.SEARCH_TAB} {...props} />, { wrapper });
const heart = () => screen.getByRole('button', { name: 'Like' });

// Cached queries would otherwise carry over into the next test. Ending the session runs inside act
// because it may update what is still mounted.
afterEach(async () => {
  queryClient.clear();
  await act(endSession);
});

// The count 1999 must read 1.9K: it is cut, not rounded up to 2K.
test('a card says who it is and who made it, its tags shortest first', () => {
  show();
  for (const text of ['Maren', '#a #bb #long tag ', '1.9K', '12', '@oldharbour']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.queryByTestId('private-badge')).toBeNull();
  screen.unmount();
  show({ screen: SCREENS.MY, data: { ...chat, is_public: false } });
  expect(screen.queryByText('@oldharbour')).toBeNull();
  expect(screen.getByTestId('private-badge')).toBeTruthy();
});

test('heart and count change once the server agrees, and by one at most', async () => {
  // A placeholder until the promise on the next line is made; its executor runs at once and puts
  // the real resolve here.
  let agree = (_?: unknown) => {};
  like.mockReturnValue(new Promise((resolve) => (agree = resolve)));
  show();
  fireEvent.press(heart());
  // The second press comes while the first request is still open and must not send another.
  fireEvent.press(heart());
  expect(screen.getByText('12')).toBeTruthy();
  await act(async () => agree());
  await waitFor(() => expect(screen.getByText('13')).toBeTruthy());
  expect(like).toHaveBeenCalledTimes(1);
  // objectContaining loosens only the outer object: the properties must match as a whole.
  expect(log).toHaveBeenCalledWith(
    expect.objectContaining({
      event: 'tap_favorite',
      properties: { source_screen: 'search-tab', chat_id: 'maren', is_like: true },
    }),
  );

  // The chat is liked by now, so this press asks to take the like back. The server refuses, and
  // the count has to stay at 13.
  unlike.mockRejectedValue(new Error('refused'));
  await act(async () => fireEvent.press(heart()));
  expect(screen.getByText('13')).toBeTruthy();
});

test('whoever shows the card may take its press', () => {
  const propsHandlePress = jest.fn();
  const setIsModal = jest.fn();
  show({ propsHandlePress, setIsModal });
  fireEvent.press(screen.getByRole('button', { name: 'Maren' }));
  fireEvent.press(screen.getByRole('button', { name: 'More' }));
  // Each inner pair of brackets is one call with the chat as its sole argument, so this also
  // checks that each handler ran exactly once.
  expect([propsHandlePress.mock.calls, setIsModal.mock.calls]).toEqual([[[chat]], [[chat]]]);
});

// In the first row sea and fog are equally long and keep their given order, as the sort is stable.
// MidnightCall is not a shown tag and is not counted either, so lighthouse alone remains.
test.each([
  [['lighthouse', 'sea', 'MidnightCall', 'fog', 'radio'], ['sea', 'fog', 'radio'], 1],
  [['MidnightCall', ''], [], 0],
])('of the tags %j a small card names %j', (tags, visibleTags, remainingCount) => {
  expect(getDisplayTags(tags)).toEqual({ visibleTags, remainingCount });
});

test('the guard lets one of two quick taps through', () => {
  const now = jest.spyOn(clock, 'now');
  const isAllowed = createTapGuard(500);
  // Sets the clock, then returns the guard's answer for that moment.
  const at = (time: number) => (now.mockReturnValue(time), isAllowed());
  // A refused tap does not restart the interval: 1499 is 499 after the tap at 1000 and is held
  // back, 1500 is exactly 500 after it and passes.
  expect([at(1000), at(1300), at(1499), at(1500)]).toEqual([true, false, false, true]);
  now.mockRestore();
});
