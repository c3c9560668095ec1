/*
 * Tests the rules by which a story's next segment is bought: once, and not again while it is
 * unclear whether a purchase went through. Each test gets a story whose cached last page is locked
 * at '20', with the purchase call and the refetch of that page both mocked. The tests set what
 * these two answer, call buySegment and count the calls.
 */
import { InfiniteQueryObserver } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';

import { queryClient } from '@/core/network/queryClient';
import { StoryApi } from '@/stories/StoryApi';
import { storyKeys } from '@/stories/storyQueries';

import { boughtSegments, buySegment, lockedPosition } from './segments';

/**
 * Carries no response, so the outcome of the purchase stays unknown; the 402 below is an answer
 * and settles it.
 */
const lost = new AxiosError('Network Error');
const refused = new AxiosError('Too little', undefined, undefined, undefined, {
  status: 402,
  data: {},
  headers: {},
} as AxiosResponse);

let close = () => {};
let storyId = '';
let count = 0;
const buy = jest.spyOn(StoryApi, 'purchaseStorySegment');
/** What the server says of the segment after the loaded ones when it is asked again. */
const reread = jest.fn<Promise<boolean>, []>();

beforeEach(() => {
  jest.clearAllMocks();
  // The entries for bought segments and doubts live in their modules and outlast
  // queryClient.clear(), so each test needs an id of its own.
  storyId = `s${++count}`;
  const page = (next_accessible: boolean) => ({
    items: [],
    cursor: { has_next: true, next: '20', next_accessible },
  });
  // The observer gives the query the function that refetchQueries runs. As the initial page
  // doesn't go stale, subscribing fetches nothing, and calls of reread come from buySegment alone.
  const viewer = new InfiniteQueryObserver(queryClient, {
    queryKey: storyKeys.messages(storyId),
    queryFn: async () => page(await reread()),
    initialPageParam: undefined,
    getNextPageParam: () => undefined,
    initialData: { pages: [page(false)], pageParams: [undefined] },
    staleTime: Infinity,
  });
  close = viewer.subscribe(() => undefined);
});
afterEach(() => {
  close();
  queryClient.clear();
});

test('what has to be bought', () => {
  const locked = { has_next: true, next: '20', next_accessible: false };
  expect(lockedPosition(locked, undefined)).toBe('20');
  expect(lockedPosition(locked, '20')).toBeUndefined();
  // A missing next_accessible does not count as locked; it has to be false.
  expect(lockedPosition({ has_next: true, next: '20' }, undefined)).toBeUndefined();
  expect(lockedPosition({ ...locked, has_next: false }, undefined)).toBeUndefined();
  expect(lockedPosition(undefined, undefined)).toBeUndefined();
});

test('a segment is bought once, also when its page does not load', async () => {
  buy.mockResolvedValue();
  await buySegment(storyId);
  // The cached page still says locked at '20'. What stops a second purchase is the remembered
  // '20', which equals the cursor.
  await buySegment(storyId);
  expect(buy.mock.calls).toEqual([[storyId, { cursor: '20' }]]);
  expect(boughtSegments.get(storyId)).toBe('20');
  expect(reread).not.toHaveBeenCalled();
});

test('a purchase whose answer got lost counts when the story is open now', async () => {
  buy.mockRejectedValue(lost);
  reread.mockResolvedValue(true);
  // The purchase fails, but the page read again is accessible, so the error is swallowed. The
  // second call then finds nothing locked.
  await buySegment(storyId);
  await buySegment(storyId);
  expect(buy).toHaveBeenCalledTimes(1);
});

test('nothing is bought again before the story has been asked', async () => {
  buy.mockRejectedValueOnce(lost).mockResolvedValue();
  reread.mockRejectedValue(lost);
  await expect(buySegment(storyId)).rejects.toBe(lost);
  // This call starts with the doubt left by the first. Its refetch fails too, and that error ends
  // it before the purchase is tried.
  await expect(buySegment(storyId)).rejects.toBe(lost);
  expect(buy).toHaveBeenCalledTimes(1);
  reread.mockResolvedValue(false);
  // Now the story answers that it is still locked: the doubt is cleared and '20' is bought with
  // the second request.
  await buySegment(storyId);
  expect(buy).toHaveBeenCalledTimes(2);
});

test('a refusal is final', async () => {
  buy.mockRejectedValue(refused);
  await expect(buySegment(storyId)).rejects.toBe(refused);
  expect(reread).not.toHaveBeenCalled();
});
