/*
 * Runs the counter update against the real query cache, with the same two-page feed stored under
 * two tabs. Four updates follow, of which only the first two may change anything, and only in the
 * 'hot' feed.
 */
import { queryClient } from '@/core/network/queryClient';

import { chatKeys } from './chatQueries';
import { useUpdateChatStatistics } from './useUpdateChatStatistics';

afterEach(() => queryClient.clear());

test('a new comment is counted on the card of its explore tab, and nowhere else', () => {
  const update = useUpdateChatStatistics();
  const counted = { id: 'b', statistics: { comment_count: 4, favorite_count: 2 } };
  const feed = { pageParams: [], pages: [{ items: [{ id: 'a' }] }, { items: [counted] }] };
  const hot = chatKeys.publicChats({ sort_by: 'hot' });
  const fresh = chatKeys.publicChats({ sort_by: 'new' });
  queryClient.setQueryData(hot, feed);
  queryClient.setQueryData(fresh, feed);

  // This chat has no statistics yet, so counting starts from zero: 0 - 1 = -1, and the other
  // counters appear as 0.
  update({ chatId: 'a', sortBy: 'hot', action: 'comment', delta: -1 });
  update({ chatId: 'b', sortBy: 'hot', action: 'comment' });
  // Neither a tab without a cached feed nor a missing tab may create an entry or touch another
  // feed.
  update({ chatId: 'b', sortBy: 'not shown yet', action: 'comment' });
  update({ chatId: 'b', action: 'comment' });

  expect(queryClient.getQueryData(hot)).toMatchObject({
    pages: [
      { items: [{ id: 'a', statistics: { comment_count: -1, favorite_count: 0 } }] },
      { items: [{ id: 'b', statistics: { comment_count: 5, favorite_count: 2 } }] },
    ],
  });
  expect(queryClient.getQueryData(fresh)).toEqual(feed);
  expect(
    queryClient.getQueryData(chatKeys.publicChats({ sort_by: 'not shown yet' })),
  ).toBeUndefined();
});
