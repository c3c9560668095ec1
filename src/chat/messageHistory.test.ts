/*
 * Tests how fetched pages are merged into a loaded history, with `withNewest` for the newest page
 * and `withOlder` for older ones. `range` builds messages newest first, and `ids` reduces a
 * history to its sequence numbers for comparing. The first three tests share `loaded`, which holds
 * 30 to 1.
 */
import { type ConversationMessage } from './conversationRecords';
import { type MessageHistory, withNewest, withOlder } from './messageHistory';

/**
 * `more` comes last and so overrides the defaults. The cast allows leaving out fields that the
 * merge does not look at.
 */
const message = (id: number, more: Partial<ConversationMessage> = {}) =>
  ({ id: `m${id}`, seq: id, content: `text ${id}`, ...more }) as ConversationMessage;

/**
 * Both ends are included: `range(3, 1)` gives m3, m2, m1.
 */
const range = (newest: number, oldest: number) =>
  Array.from({ length: newest - oldest + 1 }, (_, index) => message(newest - index));

const ids = ({ items }: MessageHistory) => items.map(({ seq }) => seq);

const loaded: MessageHistory = { items: range(30, 1), cursor: { before: 1 } };

test('the newest page goes on top of the older ones, which keep their objects and their cursor', () => {
  const fresh = { items: range(32, 13), cursor: { url: 'x', before: 13 } };
  const merged = withNewest(loaded, loaded, fresh);
  expect(ids(merged)).toEqual(ids({ items: range(32, 1), cursor: undefined }));
  expect(merged.cursor).toEqual({ before: 1 });
  // Two new messages shift the rest: position 5 of 32 to 1 and position 3 of 30 to 1 are both
  // message 27.
  expect(merged.items[5]).toBe(loaded.items[3]);
  expect(merged.items.at(-1)).toBe(loaded.items.at(-1));
});

test('a changed message is replaced, and what the server erased is gone', () => {
  // Messages 30 to 21 were loaded when the page was asked for and are missing from it, so they
  // count as erased.
  const fresh = { items: [message(20, { score: 3 }), ...range(19, 1)], cursor: null };
  const merged = withNewest(loaded, loaded, fresh);
  expect(ids(merged)[0]).toBe(20);
  expect(merged.items[0]?.score).toBe(3);
});

test('a page that no longer touches what was loaded starts the history anew', () => {
  // Messages 31 to 70 are unknown, so keeping the old ones would leave a gap; the page's own
  // cursor leads back through them.
  const merged = withNewest(loaded, loaded, {
    items: range(90, 71),
    cursor: { url: 'x', before: 71 },
  });
  expect(ids(merged)).toEqual(ids({ items: range(90, 71), cursor: undefined }));
  expect(merged.cursor).toEqual({ before: 71 });
});

test('what was changed here while the page was on its way stays', () => {
  const [reply, question, greeting] = range(3, 1);
  const asked = { items: [reply, question, greeting], cursor: undefined } as MessageHistory;
  const sent = message(4);
  const rated = message(1, { score: 4 });
  const next = message(3, { id: 'next', status: 'pending' });
  // Since `asked`, message 4 was sent, 3 got another id and 1 was rated.
  const now = { ...asked, items: [sent, next, question, rated] } as MessageHistory;

  const late = withNewest(asked, now, { items: range(3, 1), cursor: null });
  expect(late.items).toEqual(now.items);

  // Here `now` is also what was loaded at the time of asking, so differences in the page are news
  // and win.
  const listed = {
    items: [message(5), ...range(4, 4), { ...next, content: 'All' }, ...range(2, 1)],
  };
  const merged = withNewest(now, now, listed);
  expect(merged.items.map(({ id }) => id)).toEqual(['m5', 'm4', 'next', 'm2', 'm1']);
  expect(merged.items[2]?.content).toBe('All');
});

test('a reply that was read whole is not taken back by a list that lags behind', () => {
  const pending = message(2, { status: 'pending', content: '' });
  const whole = message(2, { status: 'active' });
  const read = { items: [whole], cursor: undefined };
  expect(withNewest(read, read, { items: [pending] }).items).toEqual([whole]);
});

test('an older page that arrives twice is added once', () => {
  const older = { items: range(12, 3), cursor: { before: 3 } };
  // The pages share 12 and 11, so even the first call has duplicates to leave out.
  const once = withOlder({ items: range(30, 11), cursor: { before: 11 } }, older);
  expect(ids(once)).toEqual(ids({ items: range(30, 3), cursor: undefined }));
  expect(ids(withOlder(once, older))).toEqual(ids(once));
});
