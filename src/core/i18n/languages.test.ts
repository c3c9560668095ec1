/*
 * Pins down which interface language a device language starts in, what the table offers, and how
 * versions compare.
 */
import { compareVersions } from './compareVersions';
import { getLanguageDisplayName, getUILanguageCodes, resolveUILanguageCode } from './languages';

test.each([
  ['es', 'es-419'],
  ['pt', 'pt-BR'],
  ['no', 'nb'],
  ['nb', 'nb'],
  ['fr', 'fr'],
  ['zh', 'en'],
])('a device in %s starts in %s', (device, expected) => {
  expect(resolveUILanguageCode(device)).toBe(expected);
});

test('offers 23 languages, and calls an unknown one English', () => {
  expect(getUILanguageCodes()).toHaveLength(23);
  expect(getLanguageDisplayName('ja')).toBe('日本語');
  expect(getLanguageDisplayName('xx')).toBe('English');
});

// The result is 1 for an equal or later version and 0 for an earlier one. Parts count as numbers,
// so 1.10.0 comes after 1.9.9.
test.each([
  ['1.3.17', '1.3.17', 1],
  ['1.3', '1.3.0', 1],
  ['1.3.16', '1.3.17', 0],
  ['1.10.0', '1.9.9', 1],
  ['1.3.x', '1.3.0', 1],
  [undefined, '1.3.17', 0],
])('%s is at least %s: %s', (a, b, expected) => {
  expect(compareVersions(a, b)).toBe(expected);
});
