/*
 * Holds the text of the search field and turns it into two delayed effects: a tag lookup after a
 * short pause and the search itself after a longer one. Each change restarts both timers, while
 * submitting and clearing reach the parent at once through `setQuery`. The text, the name being
 * looked up and the panel's switch are separate states, and the panel shows only when all
 * conditions on them agree. A parent can put text in through the ref, which takes the same path as
 * typing.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { IcResetFill20 } from '@/design/icons/reset';
import { AiChatTypographyStyle } from '@/design/typographyStyles';
import { getTagName, isTagSearch, TAG_PREFIX } from '@/discovery/hashtags';
import { RecommendTag } from '@/discovery/tags/RecommendTag';
import { useGetHashtag } from '@/discovery/tags/tagQueries';
import { keyboard } from '@/platform/keyboard';

/**
 * Both are in milliseconds. With keys at 0, 400 and 800 a lookup starts after each of them, at
 * 300, 700 and 1100, but only one search goes out, at 1800.
 */
const LOOKUP_PAUSE = 300;
const SEARCH_PAUSE = 1000;

export interface SearchInputHandle {
  /** Does what typing the text does. */
  setValue: (text: string) => void;
}

interface SearchInputProps {
  /** Hears what to search for, without the "#" of a tag. */
  setQuery: (query: string | undefined) => void;
  onFocusChange: (isFocused: boolean) => void;
  ref?: Ref<SearchInputHandle>;
}

/** Searches when the typing pauses, and offers tags to whoever begins with a "#". */
export function SearchInput({ setQuery, onFocusChange, ref }: SearchInputProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Trails `text` by the lookup pause, so that not every letter asks for tags.
  const [lookupName, setLookupName] = useState('');
  const [isPanelOn, setPanelOn] = useState(false);
  // In a ref, because a new timer needs no redraw and `dropTimers` must find the latest ones.
  const timers = useRef<{ lookup?: NodeJS.Timeout; search?: NodeJS.Timeout }>({});
  const hashtags = useGetHashtag(lookupName);

  const tagName = getTagName(text) ?? '';
  const items = hashtags.data?.items ?? [];
  // `isPanelOn` alone is not enough: the panel also goes when the text no longer begins a tag, or
  // when it already equals a tag on offer and there is nothing left to complete.
  const isPanelShown =
    isPanelOn && isTagSearch(text) && !items.some(({ name }) => name === tagName);

  function dropTimers() {
    clearTimeout(timers.current.lookup);
    clearTimeout(timers.current.search);
  }
  // Without this a pending timer would log and search after the field is gone. The function from
  // the first render will do, as it reads the timers from the ref.
  useEffect(() => dropTimers, []);

  /** A keyboard that completes words leaves a blank behind them. */
  const search = (next: string) => setQuery(getTagName(next)?.trim());

  // The field shows the new text at once; only lookup and search wait. The timers must be dropped
  // before they are replaced, or the old ones could no longer be stopped and would search for
  // outdated text.
  function change(next: string) {
    setText(next);
    dropTimers();
    timers.current = {
      search: setTimeout(() => {
        StatisticsFactory.getInstance().logEvent({
          event: STATISTICS_EVENTS.INPUT_SEARCH_TERM,
          properties: { keyword: next },
        });
        search(next);
      }, SEARCH_PAUSE),
      lookup: setTimeout(() => setLookupName(getTagName(next) ?? ''), LOOKUP_PAUSE),
    };
    // Never switches the panel off: a text that has stopped being a tag already hides it through
    // `isPanelShown`.
    if (isTagSearch(next)) setPanelOn(true);
  }
  // Has no list of dependencies, so the handle is renewed on each render and calls the current
  // `setQuery`.
  useImperativeHandle(ref, () => ({ setValue: change }));

  function submit() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.SUBMIT_SEARCH,
      properties: {},
    });
    // Searches right away, without the pause that typing has.
    search(text);
    setPanelOn(false);
  }

  function focus() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SEARCH_INPUT,
      properties: {},
    });
    // Brings the panel back for a tag that was left half typed.
    if (isTagSearch(text)) setPanelOn(true);
    onFocusChange(true);
  }

  function clear() {
    // Has to drop the timers, or a search still waiting would bring the cleared text back as the
    // query up to a second later.
    dropTimers();
    setText('');
    setLookupName('');
    setPanelOn(false);
    setQuery(undefined);
  }

  // The text stays, and focusing the field or typing on opens the panel again.
  function leavePanel() {
    setPanelOn(false);
    keyboard.dismiss();
  }

  // The order matters: the backdrop comes before the field and the panel, so both stay above it
  // and can be touched, while a touch elsewhere closes the panel.
  return (
    <View style={styles.row}>
      {isPanelShown && (
        <View
          testID="search-panel-backdrop"
          style={styles.backdrop}
          onStartShouldSetResponder={() => true}
          onResponderRelease={leavePanel}
        />
      )}
      <KepTextInput
        value={text}
        onChangeText={change}
        onSubmitEditing={submit}
        onFocus={focus}
        returnKeyType="search"
        inputMode="search"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={t('search.charactersTagsCreators')}
        placeholderTextColor={colors.white[20]}
        selectionColor={colors.primary.pink}
        style={[AiChatTypographyStyle.body2, styles.input]}
      />
      {text !== '' && (
        <Touchable
          aria-label={t('common.delete')}
          hitSlop={{ top: 8, bottom: 8, right: 8 }}
          style={styles.clear}
          onPress={clear}
        >
          <IcResetFill20 color={colors.white[40]} />
        </Touchable>
      )}
      {isPanelShown && (
        <View style={styles.panel}>
          <RecommendTag
            data={items}
            isLoading={hashtags.isLoading}
            value={tagName}
            onAddTag={(name) => {
              // `change` switches the panel on for a text with the tag prefix, so switching it off
              // has to come second to win.
              change(TAG_PREFIX + name);
              setPanelOn(false);
            }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The backdrop reaches 1000 past the small row on each side to catch touches far outside it. The
 * panel begins at 44, which leaves 8 below the row's height of 36.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    borderRadius: 20,
    backgroundColor: colors.white[10],
  },
  backdrop: { position: 'absolute', top: -1000, bottom: -1000, start: -1000, end: -1000 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 16,
    color: colors.white[100],
    lineHeight: 22,
    outlineWidth: 0,
  },
  clear: { padding: 8, marginEnd: 2 },
  panel: { position: 'absolute', top: 44, start: 0, end: 0, maxHeight: 250 },
});
