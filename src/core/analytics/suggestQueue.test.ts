/*
 * Checks the queue's timing and page changes with a fake clock that begins at 0, so durations and
 * timestamps can be compared exactly. The queue is new for each test, and onPageChange empties it
 * the way the logger's flush does.
 */
import { SuggestQueue } from './suggestQueue';

const chat = { chat_id: 'c1', tags: [], position: 0 };
const swipe = { event_type: 'explore_character_swiped', chats: [chat] } as const;
const tap = { event_type: 'tap_send_message', chats: [chat] } as const;

let queue: SuggestQueue;
const onPageChange = jest.fn(() => void queue.take());

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  // Forgets the counted calls but keeps the implementation that takes the queue.
  onPageChange.mockClear();
  queue = new SuggestQueue();
});
afterEach(() => jest.useRealTimers());

test.each([
  [1499, true],
  [1500, false],
])('a card swiped away after %i ms is a negative signal: %s', (duration_ms, isNegative) => {
  // The spread makes a mutable array out of the readonly one that `as const` gives, as the event
  // type requires.
  queue.add('explore', { ...swipe, chats: [...swipe.chats] }, onPageChange);
  jest.advanceTimersByTime(duration_ms);
  // The default lets an empty result fail at the expectations instead of at the destructuring.
  const [[page, events] = []] = queue.take();
  expect(page).toBe('explore');
  expect(events).toMatchObject([
    {
      timestamp: '1970-01-01T00:00:00.000Z',
      params: { section: 'explore' },
      chats: [{ duration_ms, is_negative_signal: isNegative }],
    },
  ]);
  expect(queue.isEmpty).toBe(true);
});

test('the next swipe ends the view before it; measured and untimed events do not', () => {
  queue.add('explore', { ...swipe, chats: [...swipe.chats] }, onPageChange);
  jest.advanceTimersByTime(500);
  queue.add('explore', { ...tap, chats: [...tap.chats] }, onPageChange);
  queue.add(
    'explore',
    { event_type: 'view_explore', chats: [{ ...chat, duration_ms: 9000 }] },
    onPageChange,
  );
  jest.advanceTimersByTime(500);
  queue.add('explore', { ...swipe, chats: [{ ...chat, chat_id: 'c2' }] }, onPageChange);
  jest.advanceTimersByTime(2000);
  const [[, events] = []] = queue.take();
  // The first swipe runs from 0 to 1000 and the second from 1000 to 3000. A view is queued when it
  // ends, so the first one comes after the tap and the measured view, which were queued at 500.
  expect(events?.map(({ event_type, chats }) => [event_type, chats[0]?.duration_ms])).toEqual([
    ['tap_send_message', undefined],
    ['view_explore', 9000],
    ['explore_character_swiped', 1000],
    ['explore_character_swiped', 2000],
  ]);
});

test('a view on another page sends what the first page has queued', () => {
  queue.add('explore', { ...swipe, chats: [...swipe.chats] }, onPageChange);
  queue.add('world-detail', { event_type: 'view_chat_detail', chats: [chat] }, onPageChange);
  expect(onPageChange).not.toHaveBeenCalled(); // the open view alone waits for the next flush
  // The second view has closed the first and queued it under 'explore', so now there is something
  // to send.
  queue.add('explore', { ...swipe, chats: [...swipe.chats] }, onPageChange);
  expect(onPageChange).toHaveBeenCalledTimes(1);
});
