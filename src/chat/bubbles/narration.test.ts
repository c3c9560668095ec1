/*
 * Pins down how each splitter cuts a text, as tables of an input and the pieces expected from it.
 * The segments pass through one helper first, so a row checks text and type in a single string.
 */
import {
  splitActions,
  splitReply,
  splitTextByAsterisk,
  splitTextIntoParagraphs,
  type TextSegment,
} from './narration';

/** "*" marks narration, so that the cases read easily. */
const show = (segments: TextSegment[]) =>
  segments.map(({ text, type }) => (type === 'star' ? `*${text}` : text));

test.each([
  ['plain words', ['plain words']],
  ['', []],
  ['***', []],
  ['* *', []],
  ['one*two', ['one', 'two']],
  ['**word**', ['*word']],
  ['*He waits.* "Well?"', ['*He waits.', '"Well?"']],
  ['*over\ntwo lines* then', ['*over\ntwo lines', 'then']],
  ['said *never closed', ['said', 'never closed']],
])('%j is cut into narration and speech', (text, expected) => {
  expect(show(splitTextByAsterisk(text))).toEqual(expected);
});

// Lines are cut before asterisks here, and the trim takes off the "\r" of a Windows line end.
test.each([
  ['*She nods.* "Yes."\n\n  \n"Now."', ['*She nods.', '"Yes."', '"Now."']],
  ['"First"\r\n*second*', ['"First"', '*second']],
])('%j is revealed in paragraphs', (text, expected) => {
  expect(show(splitTextIntoParagraphs(text))).toEqual(expected);
});

// The first text has two asterisks and is cut whole; the second has three, so it goes line by line
// and its narration survives.
test.each([
  ['*over\ntwo lines* then', ['*over\ntwo lines', 'then']],
  ['5 * 3\n*He nods.*\n"Yes."', ['5', '3', '*He nods.', '"Yes."']],
])('%j takes its final look in segments', (text, expected) => {
  expect(show(splitReply(text))).toEqual(expected);
});

test.each([
  ['*waves* Hi  there', ['*waves', ' Hi  there']],
  ['5 * 3', ['5 * 3']],
  ['**', []],
  ['**loud**', ['loud']],
  ['*not\na pair*', ['*not\na pair*']],
])('%j keeps its own spaces and lone asterisks', (text, expected) => {
  expect(show(splitActions(text))).toEqual(expected);
});
