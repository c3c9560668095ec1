/*
 * Checks how typed text becomes what is sent, and which edits count as a change.
 */
import type { Persona } from '../personaRecords';
import { formOf, isChanged, updateOf } from './personaForm';

const nurse = {
  name: 'Nurse',
  description: 'Night shifts.',
  gender: 'female',
  age: 25,
  job: 'Nurse',
} as Persona;
const start = formOf(nurse);

// The age may have leading zeros or text after the number, but not before it. A rejected age is
// left out rather than sent as 0.
test.each([
  ['025', 25],
  ['25 years', 25],
  ['about 25', undefined],
  ['-3', undefined],
  ['', undefined],
])('an age typed as "%s" is sent as %s', (age, sent) => {
  expect(updateOf({ ...start, age }).age).toBe(sent);
});

test('texts are sent without blanks around them, an empty job not at all', () => {
  expect(updateOf({ ...start, name: ' Robin ', age: '', job: ' ' })).toEqual({
    name: 'Robin',
    description: 'Night shifts.',
    gender: 'female',
  });
});

// Blanks around the name are ignored, but the age is compared as typed: "025" differs from "25"
// although both are sent as 25.
test.each([
  [{ name: 'Nurse ' }, false],
  [{ age: '025' }, true],
  [{ gender: 'none' as const }, true],
])('%j is a change: %s', (edit, expected) => {
  expect(isChanged({ ...start, ...edit }, start)).toBe(expected);
});
