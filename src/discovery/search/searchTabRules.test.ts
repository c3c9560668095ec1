/*
 * Checks which tabs a language and a search yield, and which tab is then shown. The first table
 * joins the tab values with spaces, so their order counts as well. The second asks for a tab that
 * may be absent and expects the fallback.
 */
import { chooseTab, tabValues } from './searchTabRules';

test.each([
  ['en', {}, 'trending top newest story following creator'],
  ['es-419', { query: 'sea' }, 'top newest creator'],
  ['en', { query: 'sea', tag: 'Romance' }, 'top newest'],
  ['ar', {}, 'arabic_top arabic_trending newest story following creator'],
  ['ar', { query: 'sea' }, 'top newest creator'],
  ['ja', {}, 'japan_pick japan_trending japan_anime story'],
  ['ja', { query: 'sea' }, 'top newest'],
])('%s, looking for %j: %s', (language, search, tabs) => {
  expect(tabValues(language, search).join(' ')).toBe(tabs);
});

// Typing "sea" on trending gives top, because a search in English has only top, newest and
// creator. Once the search ends, Japanese has no top, so its own first tab, japan_pick, is chosen.
test.each([
  ['a first visit asks for creators', 'creator', 'en', {}, 'creator'],
  ['nothing is asked for', undefined, 'ar', {}, 'arabic_top'],
  ['a word is typed among the trending', 'trending', 'en', { query: 'sea' }, 'top'],
  ['a word is typed among the creators', 'creator', 'en', { query: 'sea' }, 'creator'],
  ['a tag is chosen among the newest', 'newest', 'en', { tag: 'Romance' }, 'newest'],
  ['a tag is chosen among the creators', 'creator', 'en', { tag: 'Romance' }, 'top'],
  ['a search ends', 'top', 'en', {}, 'top'],
  ['a search ends where no such tab is', 'top', 'ja', {}, 'japan_pick'],
])('%s', (_, asked, language, search, tab) => {
  expect(chooseTab(asked, language, search)).toBe(tab);
});
