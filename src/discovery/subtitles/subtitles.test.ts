/*
 * Tests the way from an SRT file to the cue on screen: what the parser keeps, how the search moves
 * its pointer, and when the hook lets go of the cue it showed. The cases use small handmade files
 * and tracks, so nothing is fetched.
 */
import { renderHook } from '@testing-library/react-native';

import { findActiveCue } from './findActiveCue';
import { parseSrt } from './parseSrt';
import { useSubtitleSync } from './useSubtitle';

const time = '00:00:01,500 --> 00:00:02,000';

// Blocks are split before lines are trimmed. A separator that holds a space therefore splits
// nothing, and the second cue's number and times end up in the text of the first.
test.each([
  [
    'a byte-order mark, CR LF and text after the times',
    `\uFEFF7\r\n${time} X1:10\r\nHi\r\n`,
    ['Hi'],
  ],
  ['text lines are trimmed and joined', `1\n${time}\nHello\n  world `, ['Hello\nworld']],
  ['one digit of hours', '1\n0:00:01.500 --> 00:00:02.000\nHi', []],
  ['two digits of milliseconds', '1\n00:00:01.50 --> 00:00:02.000\nHi', []],
  ['no text', `1\n${time}`, []],
  ['an end at the start', '1\n00:00:01,500 --> 00:00:01,500\nHi', []],
  ['no times, between good cues', `1\n${time}\nA\n\n2\nnot a time\nB\n\n3\n${time}\nC`, ['A', 'C']],
  ['a blank line that holds a space', `1\n${time}\nA\n \n2\n${time}\nB`, [`A\n2\n${time}\nB`]],
  ['nothing', undefined, []],
])('an SRT file with %s', (_, file, texts) => {
  expect(parseSrt(file).map(({ text }) => text)).toEqual(texts);
});

test('cues are sorted by start and numbered where the file does not', () => {
  // The first block has no number and gets 0 + 1, the last gets 2 + 1 after two accepted cues. 75
  // seconds are carried over: (60 + 75) * 1000 = 135000.
  const file = `00:01:75.000 --> 00:02:16.000\nlate\n\n9\n${time}\nfirst\n\n${time}\nsecond`;
  expect(parseSrt(file)).toEqual([
    { index: 9, startMs: 1500, endMs: 2000, text: 'first' },
    { index: 3, startMs: 1500, endMs: 2000, text: 'second' },
    { index: 1, startMs: 135_000, endMs: 136_000, text: 'late' },
  ]);
});

test('the active cue is found while a video plays, loops and is moved back', () => {
  const cue = (startMs: number, endMs: number) => ({ index: 0, startMs, endMs, text: '' });
  const cues = [cue(0, 1000), cue(500, 800), cue(2000, 3000), cue(9000, 9500)];
  let pointer = 0;
  // At 9600 nothing is found and the pointer stays at 3. At 900 the search from 3 stops at once,
  // and the second one from 0 finds the first cue.
  const starts = [0, 900, 1500, 2500, 9100, 9600, 900, 8000, 0].map((timeMs) => {
    const found = findActiveCue(cues, timeMs, pointer);
    pointer = found.pointer;
    return found.cue?.startMs;
  });
  expect(starts).toEqual([0, 0, undefined, 2000, 9000, undefined, 0, undefined, 0]);
});

test('another track replaces the text on screen, also where its cue starts at the same time', () => {
  const track = (text: string) => [{ index: 1, startMs: 0, endMs: 1000, text }];
  const { result, rerender } = renderHook(
    (cues: ReturnType<typeof track>) => useSubtitleSync(500, cues),
    { initialProps: track('Hello') },
  );
  rerender(track('Hallo'));
  expect(result.current?.text).toBe('Hallo');
});
