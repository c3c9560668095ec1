/*
 * Tests the lookup of texts by path and count, and the filling of their placeholders.
 */
import en from '@/locales/en.json';

import { fillPlaceholders, findText } from './findText';
import { UI_LANGUAGES } from './languages';

/**
 * Uses the English texts for every language, so only the counting rule differs.
 */
const find = (key: string, count?: number, language = 'en') => findText(en, language, key, count);

// The last three paths lead to an object, into a string and into a function, and none of them
// gives a text.
test.each([
  ['shop.expiresInDays', 1, 'Expires in {{count}} day'],
  ['shop.expiresInDays', 2, 'Expires in {{count}} days'],
  ['shop.expiresInDays', 0, 'Expires in {{count}} days'],
  ['kepPromotionExpired.expiringTodayCount', 1, '{{count}} expires today'],
  ['kepPromotionExpired.expiringTodayCount', 3, '{{count}} expire today'],
  ['time.days', 3, '{{count}}d'],
  ['shop.24Hours', undefined, '24 hours'],
  ['media.style.3dAnime', undefined, '3D Anime'],
  ['common', undefined, undefined],
  ['common.cancel.length', undefined, undefined],
  ['constructor.name', undefined, undefined],
])('%s with a count of %s', (key, count, text) => {
  expect(find(key, count)).toBe(text);
});

test('picks the singular as each language counts', () => {
  for (const { code } of UI_LANGUAGES) {
    // Plain 'pt' follows Brazil's rule, where 0 is singular too; 'pt-PT' has only 1.
    const rules = new Intl.PluralRules(code === 'pt' ? 'pt-PT' : code);
    // Going past 121 covers the exceptions of endsInOne: 21, 101 and 121 are singular, 11 and 111
    // are not.
    for (let count = 0; count <= 130; count++) {
      const singular = find('kepPromotionExpired.expiringTodayCount', count, code)?.includes(
        'expires',
      );
      expect([code, count, singular]).toEqual([code, count, rules.select(count) === 'one']);
    }
  }
});

test.each(['{{name}}', '{{other}}', '$&', '$1', '<b>Kim & Lee</b>'])(
  'shows the name %s as typed',
  (name) => {
    // With '{{other}}' as the name, a second pass would wrongly give 'Mia and Mia'.
    expect(fillPlaceholders('{{name}} and {{other}}', { name, other: 'Mia' })).toBe(
      `${name} and Mia`,
    );
  },
);
