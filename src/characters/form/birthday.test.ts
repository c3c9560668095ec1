/*
 * Checks which texts pass as a birthday, and that numbers get back the leading zeros they lack.
 */
import { isValidMMDD, numberToMMDD } from './birthday';

test.each([
  ['', true],
  ['1231', true],
  ['0229', true],
  ['526', false],
  ['0000', false],
  ['1301', false],
  ['0431', false],
  ['05 6', false],
])('"%s" is a birthday: %s', (text, isValid) => {
  expect(isValidMMDD(text)).toBe(isValid);
});

test('the server writes a birthday as a number', () => {
  expect([526, 1231, 5].map(numberToMMDD)).toEqual(['0526', '1231', '0005']);
});
