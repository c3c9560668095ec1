/*
 * Tests the follow button's hook against the real query client and follow store, with the request
 * itself replaced by a spy. Two hooks for one creator stand for buttons on different screens,
 * which shows that state and the guard against double taps are shared. Client, store and spy
 * outlive a single test, so they are reset after each.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { endSession } from '@/core/auth/session';
import { queryClient } from '@/core/network/queryClient';

import { CreatorApi } from './CreatorApi';
import { seedCreatorFollowStore } from './creatorFollowStore';
import type { CreatorProfileItem } from './creatorRecords';
import { useCreatorFollow } from './useCreatorFollow';

// A mutation tells its hooks a moment later, which may be after the test's own last step.
notifyManager.setNotifyFunction((notify) => act(notify));

/**
 * The queries call the method through the CreatorApi object, which is why replacing it there takes
 * effect.
 */
const post = jest.spyOn(CreatorApi, 'postCreatorFollow');
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Without data the hook behaves as on a page whose profile is still loading.
 */
const showButton = (data?: CreatorProfileItem) =>
  renderHook(() => useCreatorFollow({ data }), { wrapper }).result;
const creator = { handle: 'mira', is_following: true } as CreatorProfileItem;

afterEach(async () => {
  post.mockReset();
  queryClient.clear();
  await endSession();
});

test('someone beyond the first hundred followed creators is unfollowed, everywhere', async () => {
  // The store knows somebody else but has no entry for mira, so her button has to rely on
  // is_following of her record.
  seedCreatorFollowStore(['someone-else']);
  const [button, other] = [showButton(creator), showButton(creator)];
  expect(button.current.isFollowing).toBe(true);

  post.mockResolvedValue({ is_following: false });
  act(() => button.current.onPressFollow());
  // The second button was never tapped; it turns because both read the same entry of the store.
  await waitFor(() => expect(other.current.isFollowing).toBe(false));
  expect(post).toHaveBeenCalledWith('mira', { follow: false });

  act(() => seedCreatorFollowStore(['mira'])); // an answer that was on its way before the tap
  // Her entry is false by now, not undefined, so seeding passes it over.
  expect(button.current.isFollowing).toBe(false);
});

test('taps are ignored while a follow of the creator is on its way', async () => {
  // Keeps the promise's resolve function, so that the request stays open until the test answers
  // it.
  let answer: (state: { is_following: boolean }) => void = () => undefined;
  post.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const [button, other] = [showButton(creator), showButton(creator)];
  act(() => button.current.onPressFollow());
  act(() => other.current.onPressFollow());
  act(() => button.current.onPressFollow());
  await act(async () => answer({ is_following: false }));
  // The second tap came from another button and the third from the first one again; both returned
  // early because a request for mira was pending.
  expect(post).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(button.current.isFollowing).toBe(false));
});

test('a refused follow changes nothing', async () => {
  post.mockRejectedValue(new Error('refused'));
  const button = showButton({ ...creator, is_following: false });
  // The store is written on success alone, so a rejected request leaves no entry behind.
  await act(async () => button.current.onPressFollow());
  expect(button.current.isFollowing).toBe(false);
  // Without a profile the button reads as following, so it does not offer a follow too early.
  expect(showButton().current.isFollowing).toBe(true);
});
