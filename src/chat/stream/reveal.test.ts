/*
 * Drives `revealReply` on a fake clock and reads back what the stores hold for the one message id
 * `m`.
 */
import { endReveal, reveals, revealReply, shownWords, wordsOf } from './reveal';

beforeEach(() => jest.useFakeTimers());
// The sources live in the module: a reply left complete would make the next test's unfinished text
// be refused.
afterEach(() => endReveal('m'));

/** What the bubble shows: whole paragraphs, then the words of the one being revealed. */
function shown() {
  const { paragraphs = [], next } = reveals.get('m') ?? {};
  return [
    ...paragraphs.map(({ text }) => text),
    ...(next ? [wordsOf(next).slice(0, shownWords.get('m')).join('').trim()] : []),
  ];
}

test('a reply comes a word at a time, and its last line waits until it is whole', () => {
  revealReply('m', '*He looks up', false);
  expect(shown()).toEqual([]);
  revealReply('m', '*He looks up.*\n"So y', false);
  expect(shown()).toEqual(['He']);
  jest.advanceTimersByTime(100);
  expect(shown()).toEqual(['He looks up.']);
  jest.advanceTimersByTime(1000);
  expect(shown()).toEqual(['He looks up.']);

  revealReply('m', '*He looks up.*\n"So you came."', true);
  expect(shown()).toEqual(['He looks up.', 'So']);
  jest.advanceTimersByTime(100);
  // All three words are out after 100 ms, but the paragraph counts as whole only at the tick after
  // its last word.
  expect(reveals.get('m')?.isOver).toBe(false);
  jest.advanceTimersByTime(50);
  expect(reveals.get('m')).toMatchObject({ next: undefined, isOver: true });
});

test('a stream that starts over takes no word back', () => {
  revealReply('m', 'one two\nthree four\n', false);
  jest.advanceTimersByTime(500);
  // Shorter than the text already held, so it is dropped.
  revealReply('m', 'one', false);
  expect(shown()).toEqual(['one two', 'three four']);
  revealReply('m', 'one two\nthree four\nfive\n', false);
  expect(shown()).toEqual(['one two', 'three four', 'five']);
});

test('words that a busy moment held up come at once', () => {
  revealReply('m', 'a b c d e f g h i j k l\n', false);
  // Moves the clock without firing the timer: the next tick finds 350 ms gone, which is seven
  // words on top of the first.
  jest.setSystemTime(Date.now() + 300);
  jest.advanceTimersByTime(50);
  expect(shown()).toEqual(['a b c d e f g h']);
});

test('a paragraph of quotation marks only holds nothing up', () => {
  revealReply('m', '""\nnext\n', false);
  expect(shown()).toEqual(['next']);
});
