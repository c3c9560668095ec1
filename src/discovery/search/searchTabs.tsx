/*
 * Builds the tab records of the search screen: value, label and a function that renders the page.
 * The order comes from tabValues; pageOf then picks the component by value, and values without a
 * page of their own share SearchCharacterTab. The search is captured when the records are built,
 * so a new query or tag needs a new call.
 */
import type { ReactNode } from 'react';

import type { TranslationKey } from '@/core/i18n/catalogues';
import { SCREENS } from '@/core/navigation/screens';
import type { TabPage } from '@/design/tabs/tabRecords';
import { CreatorList } from '@/discovery/creators/CreatorList';

import { SearchCharacterTab } from './SearchCharacterTab';
import { SearchFollowingTab } from './SearchFollowingTab';
import { SearchSortKey } from './searchSortKey';
import { SearchStoryTab } from './SearchStoryTab';
import { firstTab, type Search, type SearchTab, tabValues } from './searchTabRules';

/**
 * The Record type makes a tab without a label a compile error. The two Japanese texts are no
 * translation keys, yet they go through translate with the others, hence the cast below.
 */
const labels: Record<SearchTab, TranslationKey | 'おすすめ' | 'アニメ'> = {
  trending: 'search.trending',
  arabic_trending: 'search.trending',
  japan_trending: 'search.trending',
  top: 'search.top',
  arabic_top: 'search.top',
  newest: 'search.new',
  story: 'search.story',
  following: 'search.following',
  creator: 'search.creator',
  japan_pick: 'おすすめ',
  japan_anime: 'アニメ',
};

/** The tabs that a language has for a search, each with its page. */
export function getSearchTabs(
  language: string,
  translate: (label: TranslationKey) => string,
  search: Search,
): TabPage[] {
  const pageOf = (
    value: SearchTab,
    { isActive, onChangeTab }: Parameters<TabPage['render']>[0],
  ): ReactNode => {
    const disable = !isActive;
    if (value === SearchSortKey.creator) {
      return <CreatorList keyword={search.query} disable={disable} />;
    }
    // Story and following get no query or tag, since tabValues offers them only while nothing is
    // searched for.
    if (value === SearchSortKey.story) return <SearchStoryTab disable={disable} />;
    if (value === SearchSortKey.following) {
      return (
        <SearchFollowingTab disable={disable} onChangeTab={onChangeTab} from={SCREENS.SEARCH_TAB} />
      );
    }
    // The value doubles as the order of the list. firstTab ignores the search: for 'en' it is
    // trending, which a search does not offer, so the banner shows only while browsing.
    return (
      <SearchCharacterTab
        query={search.query}
        selectedTag={search.tag}
        sortKey={value}
        disable={disable}
        shouldShowBanner={value === firstTab(language)}
      />
    );
  };
  return tabValues(language, search).map((value) => ({
    value,
    label: translate(labels[value] as TranslationKey),
    render: (page) => pageOf(value, page),
  }));
}
