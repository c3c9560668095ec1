import { SearchSortKey } from './searchSortKey';

const { arabic_top, arabic_trending, creator, following, japan_anime, japan_pick } = SearchSortKey;
const { japan_trending, newest, story, top, trending } = SearchSortKey;

/** The values that are tabs; the others only order lists. */
export type SearchTab = Exclude<SearchSortKey, 'hot' | 'relevant' | 'follower'>;

/** Where the recommended tags would change nothing. */
export const TAG_HIDDEN_TABS: ReadonlySet<string> = new Set([
  creator,
  following,
  story,
  japan_anime,
]);

export interface Search {
  query?: string;
  tag?: string;
}

export const isSearching = ({ query, tag }: Search): boolean => !!query || !!tag;

const browsingTabs: Record<string, SearchTab[]> = {
  ja: [japan_pick, japan_trending, japan_anime, story],
  ar: [arabic_top, arabic_trending, newest, story, following, creator],
};
const browsingElsewhere: SearchTab[] = [trending, top, newest, story, following, creator];

/** The tabs in their order. Creators have no tags, and none are looked for in Japanese. */
export function tabValues(language: string, search: Search): SearchTab[] {
  if (!isSearching(search)) return browsingTabs[language] ?? browsingElsewhere;
  return search.tag || language === 'ja' ? [top, newest] : [top, newest, creator];
}

/** The tab that a language opens with. */
export const firstTab = (language: string): SearchTab => tabValues(language, {})[0] ?? trending;

/** The tab to show: the one asked for, unless the search or the language has none such. */
export function chooseTab(asked: string | undefined, language: string, search: Search) {
  const found = tabValues(language, search).find((value) => value === asked);
  return found ?? (isSearching(search) ? top : firstTab(language));
}
