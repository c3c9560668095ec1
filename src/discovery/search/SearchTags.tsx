/*
 * Offers recommended tags as a strip of toggles that scrolls sideways. It keeps no state: the
 * selected name comes from the parent and goes back through `setSelectedTag`, with a tap on the
 * selected tag clearing it. Names travel without the prefix, which is added only for display.
 */
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCallFill24 } from '@/design/icons/call';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';
import { TAG_PREFIX } from '@/discovery/hashtags';
import type { Hashtag } from '@/discovery/tags/TagApi';
import { keyboard } from '@/platform/keyboard';

import { TAG_HIDDEN_TABS } from './searchTabRules';

interface SearchTagsProps {
  searchQuery?: string;
  tab: string;
  selectedTag?: string;
  tagData: readonly Hashtag[];
  setSelectedTag: (name: string | undefined) => void;
}

/** The tags that we recommend; one of them can narrow the search. */
export function SearchTags(props: SearchTagsProps) {
  const { searchQuery, tab, selectedTag, tagData, setSelectedTag } = props;
  // A typed query takes the tags' place, and some tabs don't offer them. No hook may be added
  // below this return, since it would be skipped on some renders.
  if (searchQuery || TAG_HIDDEN_TABS.has(tab)) return null;

  function press(name: string) {
    keyboard.dismiss();
    // Logged for each tap, also for one that takes the choice back.
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_TAG,
      properties: { search_term: name },
    });
    // Only one tag can be chosen: another name replaces it, and the same name clears it.
    setSelectedTag(name === selectedTag ? undefined : name);
  }

  // The block wraps its tags into lines, and its greatest width grows with their number so that
  // more tags don't just add lines. For 10 tags 55 × 10 = 550 is below the floor, so it is 700;
  // for 20 it is 1100. Handled taps let a tag be pressed while the keyboard is open.
  return (
    <LtrHorizontalScrollView
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.block, { maxWidth: Math.max(700, 55 * tagData.length) }]}>
        {tagData.map(({ id, name }) => (
          <Touchable key={id} aria-pressed={name === selectedTag} onPress={() => press(name)}>
            <AnimationTag value={name} isSelected={name === selectedTag} />
          </Touchable>
        ))}
      </View>
    </LtrHorizontalScrollView>
  );
}

/**
 * The icon depends on the bare name, so it has to be compared before the prefix goes on.
 */
function AnimationTag({ value, isSelected }: { value: string; isSelected: boolean }) {
  const color = isSelected ? colors.black[100] : colors.white[100];
  return (
    <View style={[styles.tag, isSelected && styles.selected]}>
      {value === 'MidnightCall' && <IcCallFill24 size={12} color={color} />}
      <Typography variant="button2" color={color}>
        {TAG_PREFIX + value}
      </Typography>
    </View>
  );
}

/**
 * Without `flexGrow: 0` the strip would take a share of the height that the pages below need.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  block: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.white[10],
  },
  selected: { backgroundColor: colors.white[100] },
});
