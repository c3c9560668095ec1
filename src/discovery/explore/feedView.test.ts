/*
 * Drives the feed view and the swipe log with fake time and compares the events they send, each
 * written as one short line. Entries come from toEntries, so the copy that closes the loop is
 * covered along with plain cards. Tests that log build their own swipe log, so numbering starts at
 * 1 in each.
 */
import type { Chat } from '@/chat/chatRecords';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';

import { toEntries } from './feed';
import { createFeedView } from './feedView';
import { createSwipeLog } from './swipeLog';

const chat = (id: string) => ({ id, name: id, tags: [] }) as unknown as Chat;
const logEvent = jest.spyOn(StatisticsFactory.getInstance(), 'logEvent').mockReturnValue();

/** Every event in a line: direction, number, chat, place, time and way of leaving. */
const logged = () =>
  logEvent.mock.calls.splice(0).map(([{ properties, suggestEvent }]) => {
    // A change of feed before any card was shown has no suggest event, so `seen` stays undefined
    // and the filter below drops its gaps.
    const { chats: [seen] = [], params } = suggestEvent?.event ?? { chats: [] };
    return [
      properties ? `${String(properties.direction)} ${String(properties.index)}` : 'view',
      seen && `${seen.chat_id}@${seen.position}`,
      seen?.duration_ms !== undefined && `${seen.duration_ms}ms`,
      params?.swipe_direction,
    ]
      .filter(Boolean)
      .join(' ');
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The second 'b' is dropped, so the copy of 'a' stands at index 2 but is told as position 0. Going
// from the copy to 'a' keeps the same id: no event is sent and the time restarts, so the 100 ms on
// the copy are not told, only the 700 after it. The second end finds no running time and sends
// nothing.
test('swipes through a feed and around its end are told with the time of each view', () => {
  const [a, b, copyOfA] = toEntries([chat('a'), chat('b'), chat('b')], false);
  if (!a || !b || !copyOfA) throw new Error('The feed has no copy of its first card');
  const view = createFeedView('hot', createSwipeLog());

  view.show(a, 0);
  jest.advanceTimersByTime(2000);
  view.show(b, 1);
  jest.advanceTimersByTime(500);
  view.show(copyOfA, 2);
  jest.advanceTimersByTime(100);
  view.show(a, 0); // the pager has gone back to the start
  jest.advanceTimersByTime(700);
  view.end();
  view.end('horizontal');

  expect(logged()).toEqual([
    'enter 1 a@0',
    'view a@0 2000ms vertical',
    'down 2 b@1 vertical',
    'view b@1 500ms vertical',
    'up 3 a@0 vertical',
    'view a@0 700ms',
  ]);
});

test('a change of feed names the card that was left, if there was one', () => {
  const log = createSwipeLog();
  log.swipeFeed('left');
  createFeedView('new', log).show(chat('c'), 0);
  log.swipeFeed('right');
  expect(logged()).toEqual(['left 1', 'enter 2 c@0', 'right 3 c@0 horizontal']);
  expect(log.getSwipeIndex()).toBe(3);
});

test.each([
  ['one chat', [chat('a')], false, ['a']],
  ['more to come', [chat('a'), chat('b')], true, ['a', 'b']],
])('a feed with %s does not start over', (_, chats, hasNextPage, ids) => {
  expect(toEntries(chats, hasNextPage).map(({ id }) => id)).toEqual(ids);
});
