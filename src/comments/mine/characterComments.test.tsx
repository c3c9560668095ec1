/*
 * Checks which cached queries each comment change marks as stale. Every run seeds the shared
 * `queryClient` with seven entries, performs one change through its hook while the matching
 * `apiClient` method is mocked, and compares the invalidated keys with the expected ones. The
 * entry for `idris` belongs to another character and is expected to stay fresh in all cases.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { apiClient } from '@/core/network/apiClient';
import { queryClient } from '@/core/network/queryClient';

import {
  useCreateCharacterComment,
  useDeleteCharacterComment,
  useLikeCharacterComment,
} from './characterCommentQueries';

// Query notifications reach React outside of any event, so each is wrapped in `act` to have its
// state updates flushed.
notifyManager.setNotifyFunction((notify) => act(notify));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const comment = { characterId: 'maren', commentId: 'c1' };
const loaded = [
  ['character-comments', 'maren'],
  ['character-comment', 'maren', 'c1'],
  ['character-comment-thread', 'maren', 'c1'],
  ['character-comment-thread', 'maren', 'c2'],
  ['mainCharacter', 'maren'],
  ['my-comments'],
  ['character-comments', 'idris'],
];
/**
 * Names follow the order of `loaded`; the seventh key is left unnamed because no case expects it
 * to be stale.
 */
const [list, itself, thread, otherThread, character, mine] = loaded;

beforeEach(() => loaded.forEach((key) => queryClient.setQueryData(key, {})));
afterEach(() => queryClient.clear());

// A reply to `c1` leaves the thread of `c2` fresh, while a deletion or a like of `c1` makes both
// threads stale. Withdrawing a like leaves `my-comments` alone.
test.each([
  [
    'a reply',
    'post',
    '/characters/maren/comments',
    useCreateCharacterComment,
    { characterId: 'maren', body: { content: 'Hello', parent_id: 'c1' } },
    [list, itself, thread, character, mine],
  ],
  [
    'a deletion',
    'delete',
    '/characters/maren/comments/c1',
    useDeleteCharacterComment,
    comment,
    [list, itself, thread, otherThread, character, mine],
  ],
  [
    'a like withdrawn',
    'delete',
    '/user/chat-comments/c1/like',
    useLikeCharacterComment,
    { ...comment, like: false },
    [list, itself, thread, otherThread, character],
  ],
] as const)('%s is shown wherever it belongs', async (_, method, url, useChange, change, stale) => {
  const send = jest.spyOn(apiClient, method).mockResolvedValue({ data: {} });
  const { result } = renderHook(useChange as () => { mutateAsync: (change: object) => unknown }, {
    wrapper,
  });
  await act(async () => result.current.mutateAsync(change));
  expect(send.mock.lastCall?.[0]).toBe(url);
  // `filter` keeps the order of `loaded`, so the expected keys must be listed in that order too.
  expect(loaded.filter((key) => queryClient.getQueryState(key)?.isInvalidated)).toEqual(stale);
});
