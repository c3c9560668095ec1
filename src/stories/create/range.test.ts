/*
 * Checks how taps choose a run and how the run is found again in a list that has changed. `tap`
 * sends its taps through `chooseEnd` one after another and reads the outcome with `rangeOf` and
 * `countOf`, so the table tests the three together. The sample messages carry their index in their
 * id: `m0` is the newest.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';

import { chooseEnd, chosenRun, countOf, rangeOf } from './range';

/**
 * `more` is spread last, so a test can replace the type that would otherwise make the message
 * count as told.
 */
const message = (index: number, more: Partial<ConversationMessage> = {}) =>
  ({ id: `m${index}`, type: 'conversation', content: 'x', ...more }) as ConversationMessage;
const messages = Array.from({ length: 60 }, (_, index) => message(index));

/** The run after taps on the messages with these indexes. */
const tap = (...taps: number[]) => {
  // Each tap receives the ends that the one before returned, as the page's state does.
  const chosen = taps.reduce<string[]>((ends, i) => chooseEnd(messages, ends, `m${i}`), []);
  const range = rangeOf(messages, chosen);
  return range && [range.startIndex, range.endIndex, countOf(range)];
};

// Each row holds the taps and the expected start, end and count. With 10 to 40 chosen, a tap on 20
// is 10 from the start and 20 from the end, so the start moves: 20 to 40, 21 messages. At 25 both
// are 15 away, and the tie also moves the start.
test.each([
  ['the first message', [7], [7, 7, 1]],
  ['the newer end first', [10, 40], [10, 40, 31]],
  ['the older end first', [40, 10], [10, 40, 31]],
  ['one message twice', [7, 7], [7, 7, 1]],
  ['a third tap behind a run of one', [7, 7, 20], [7, 20, 14]],
  ['inside, nearer to the start', [10, 40, 20], [20, 40, 21]],
  ['inside, nearer to the end', [10, 40, 30], [10, 30, 21]],
  ['exactly in the middle', [10, 40, 25], [25, 40, 16]],
  ['outside, beyond the end', [10, 40, 50], [10, 50, 41]],
  ['outside, before the start', [10, 40, 2], [2, 40, 39]],
  ['nothing', [], undefined],
])('%s', (_, taps, range) => {
  expect(tap(...taps)).toEqual(range);
});

test('a chosen message that is gone no longer counts', () => {
  expect(rangeOf(messages, ['gone', 'm3'])).toEqual({ startIndex: 3, endIndex: 3 });
  expect(chooseEnd(messages, ['gone'], 'm3')).toEqual(['m3']);
  // A tap on an unknown message leaves the ends as they were.
  expect(chooseEnd(messages, ['m1', 'm2'], 'gone')).toEqual(['m1', 'm2']);
});

test('a run is what stands between its two ends, wherever they are by now', () => {
  const ids = (all: ConversationMessage[], start = 'm5', end = 'm24') =>
    chosenRun(all, start, end)?.map(({ id }) => id);
  const expected = messages.slice(5, 25).map(({ id }) => id);
  expect(ids(messages)).toEqual(expected);
  expect(ids(messages, 'm24', 'm5')).toEqual(expected);
  // One told message and one notification arrive in front. Only the first counts, so `m5` moves
  // from 5 to 6 among the told messages and the run stays the same.
  const later = [message(99), message(98, { type: 'notification' }), ...messages];
  expect(ids(later)).toEqual(expected);
  const card = message(97, { type: 'notification' });
  expect(ids([...messages.slice(0, 10), card, ...messages.slice(10)])).toEqual(expected);

  expect(ids(messages.slice(6))).toBeUndefined();
  expect(ids(messages.slice(0, 24))).toBeUndefined();
  // Without `m9` the run has 19 messages left, one fewer than the 20 accepted above, so it is
  // given up rather than shortened.
  expect(ids(messages.filter(({ id }) => id !== 'm9'))).toBeUndefined();
  // `m0` to `m200` is 201 messages, one too many; from `m1` it is exactly 200.
  const many = Array.from({ length: 202 }, (_, index) => message(index));
  expect(ids(many, 'm0', 'm200')).toBeUndefined();
  expect(ids(many, 'm1', 'm200')).toHaveLength(200);
});
