import { hasReferrerCode } from './hasReferrerCode';

test.each([
  ['use 4F9A 22C1\nplease', true],
  ['ABCDEFGHABCDEFG1', true],
  ['ABCDEFGH12', false], // its first eight are letters, and two are left
  ['ABCDEFGH', false],
  ['20251224', false],
  ['4f9a22c1 4F9A-22C1', false],
  [' \n ', false],
])('%j: %s', (text, isRefused) => expect(hasReferrerCode(text)).toBe(isRefused));
