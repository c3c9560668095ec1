/*
 * Writes a bar where the cursor stands, so one string checks both results: "Hi *|*" means cursor
 * 4.
 */
import { toggleActionMarkers } from './actionMarkers';

test.each([
  ['', '*|*'],
  ['Hi', 'Hi *|*'],
  ['Hi ', 'Hi *|*'],
  ['Hi **', 'Hi |'],
])('%j becomes %j', (text, expected) => {
  const marked = toggleActionMarkers(text);
  expect(`${marked.text.slice(0, marked.cursor)}|${marked.text.slice(marked.cursor)}`).toBe(
    expected,
  );
});
