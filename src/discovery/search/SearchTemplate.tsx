/*
 * Lays out the search and holds what is searched for: a query from `SearchInput` and a tag from
 * `SearchTags`. Together with the route's `tab` and the language they decide which tabs exist and
 * which is in front, and effects write that choice back to the route. While the user is typing and
 * nothing is searched yet, `SearchDiscovery` covers the tabs. Both halves stay mounted and only
 * one is displayed, so going back and forth keeps their state.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useIsFocused, useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Touchable } from '@/design/controls/Touchable';
import { HeldWhileHidden } from '@/design/frames/HeldWhileHidden';
import { KeyboardAvoidingView } from '@/design/frames/KeyboardAvoidingView';
import { ReachableView } from '@/design/frames/ReachableView';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { SearchTabSwiper } from '@/design/tabs/SearchTabSwiper';
import { SortKeyBtns } from '@/design/tabs/SortKeyBtns';
import { useCenteredTab } from '@/design/tabs/useCenteredTab';
import { Typography } from '@/design/Typography';
import { prefetchDiscoveryCreators } from '@/discovery/creators/discoveryCreators';
import { TAG_PREFIX } from '@/discovery/hashtags';
import { prefetchTopHashtags, useGetRecommendTags } from '@/discovery/tags/tagQueries';
import { backButton } from '@/platform/backButton';
import { keyboard } from '@/platform/keyboard';

import { InViewContext } from './InViewContext';
import { SearchDiscovery } from './SearchDiscovery';
import { SearchInput, type SearchInputHandle } from './SearchInput';
import { chooseTab, firstTab, isSearching } from './searchTabRules';
import { getSearchTabs } from './searchTabs';
import { SearchTags } from './SearchTags';

type SearchParams = {
  tab?: string;
  /** Put into the field as if it had been typed. */
  query?: string;
  /** Changes with each request for a query, so that the same one counts again. */
  t?: string;
};

/** The search: a field, tags, and a page for each order; before anything is typed, ideas. */
export function SearchTemplate() {
  const { t, currentLanguage } = useTranslation();
  const cache = useQueryClient();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const params = useLocalSearchParams<SearchParams>();
  const input = useRef<SearchInputHandle>(null);
  // Set by focus and ended only by `cancel`, so it stays on through a search, and clearing the
  // field brings the ideas back if no tag is chosen.
  const [isTyping, setTyping] = useState(false);
  const [query, setQuery] = useState<string>();
  const [tag, setTag] = useState<string>();
  const recommended = useGetRecommendTags().data?.items ?? [];

  const search = { query, tag };
  // The route's tab is a wish: language and search may call for another one, so use `tab` and not
  // `params.tab` for what is shown.
  const tab = chooseTab(params.tab, currentLanguage, search);
  const tabs = getSearchTabs(currentLanguage, t, search);
  // The tabs return as soon as there is something to search for, even with the field still
  // focused.
  const isDiscovery = isTyping && !isSearching(search);
  const { place, row } = useCenteredTab(tab);

  // Loaded ahead, so that the lists are likely to be there when the field is first tapped.
  useEffect(() => {
    void prefetchTopHashtags(cache);
    void prefetchDiscoveryCreators(cache);
  }, [cache]);

  const asked = params.query;
  // The field's handle is attached before this effect runs, so a query in the route works on the
  // first render too. It goes through the same pause as typing. `params.t` is a dependency only to
  // make a repeated query count.
  useEffect(() => {
    if (asked) input.current?.setValue(asked);
  }, [asked, params.t]);

  // An effect event sees the latest `navigation` without making the effects below depend on it.
  const setTab = useEffectEvent((next: string) => navigation.setParams({ tab: next } as never));
  // A search that moved the user to another tab leaves them there when it ends.
  useEffect(() => {
    // Also fills in the tab when the route came without one. It settles by itself: once the route
    // holds the chosen tab, the two are equal.
    if (tab !== params.tab) setTab(tab);
  }, [tab, params.tab]);
  // Remembers the language of the last run to compare with. Two languages count as having the same
  // set of tabs if their first tab is the same, and then the user stays where they are; otherwise
  // they go to the first tab of the new set. The first run compares a language with itself and
  // does nothing.
  const language = useRef(currentLanguage);
  useEffect(() => {
    const isSameSet = firstTab(language.current) === firstTab(currentLanguage);
    language.current = currentLanguage;
    if (!isSameSet) setTab(firstTab(currentLanguage));
  }, [currentLanguage]);

  // For tabs that the user picks; the moves made by the effects go through `setTab` and are not
  // logged as taps.
  function changeTab(next: string) {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_FILTER,
      properties: { sort_by: next },
    });
    navigation.setParams({ tab: next } as never);
  }

  // Goes through the field, so that the tag can be seen and edited there. The ideas stay until the
  // field's pause is over and the query arrives.
  function searchTag(name: string) {
    keyboard.dismiss();
    input.current?.setValue(TAG_PREFIX + name);
  }

  function cancel() {
    keyboard.dismiss();
    setTyping(false);
  }
  // Lets the listener below run the current `cancel` without being registered anew on each render.
  const goBack = useEffectEvent(cancel);
  const isCovering = isDiscovery && isFocused;
  // The back button leaves the ideas rather than the screen. The listener is held only while they
  // show and this screen is focused, so it doesn't take the button from a screen on top; what
  // `onPress` returns serves as the effect's clean-up.
  useEffect(() => (isCovering ? backButton.onPress(() => goBack()) : undefined), [isCovering]);

  return (
    <KeyboardAvoidingView style={styles.fill}>
      <View style={styles.header}>
        <SearchInput
          ref={input}
          setQuery={setQuery}
          onFocusChange={(isOn) => {
            // Losing focus is ignored on purpose of the layout: dragging the ideas closes the
            // keyboard, and they must not vanish with it.
            if (isOn) setTyping(true);
          }}
        />
        {isDiscovery && (
          <Touchable hitSlop={12} onPress={cancel}>
            <Typography variant="button2">{t('common.cancel')}</Typography>
          </Touchable>
        )}
      </View>
      <ReachableView isReachable={!isDiscovery} style={[styles.fill, isDiscovery && styles.hidden]}>
        <SearchTags
          searchQuery={query}
          tab={tab}
          selectedTag={tag}
          tagData={recommended}
          setSelectedTag={setTag}
        />
        <InViewContext value={isFocused && !isDiscovery}>
          <HeldWhileHidden isHidden={isDiscovery}>
            <SearchTabSwiper
              sortKey={tab}
              sortKeys={tabs}
              onSortKeyChange={changeTab}
              header={({ handleTabPress }) => (
                <LtrHorizontalScrollView
                  {...row}
                  showsHorizontalScrollIndicator={false}
                  keyboardShouldPersistTaps="handled"
                  style={styles.tabs}
                >
                  <SortKeyBtns
                    selectedKey={tab}
                    keys={tabs}
                    onPress={handleTabPress}
                    onPlace={place}
                    containerStyle={styles.tabRow}
                  />
                </LtrHorizontalScrollView>
              )}
            />
          </HeldWhileHidden>
        </InViewContext>
      </ReachableView>
      <ReachableView isReachable={isDiscovery} style={[styles.fill, !isDiscovery && styles.hidden]}>
        <SearchDiscovery onTagPress={searchTag} />
      </ReachableView>
    </KeyboardAvoidingView>
  );
}

/**
 * `hidden` takes a half out of the layout without unmounting it, so the other one gets the whole
 * height.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 8,
    paddingBottom: 16,
    paddingHorizontal: 16,
    zIndex: 1, // the suggestions hang over what stands below
  },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tabRow: { paddingTop: 0, marginHorizontal: 16 },
});
