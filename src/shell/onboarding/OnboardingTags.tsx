/*
 * Draws one genre's heading and its tags as a grid of cards. The selection belongs to the parent
 * and spans all groups, so a press hands back the whole new list, not just this group's part.
 */
import { StyleSheet, View } from 'react-native';

import { Tag } from '@/design/controls/Tag';
import { snakeToTitleCase } from '@/design/format/snakeToTitleCase';
import { Typography } from '@/design/Typography';

import { ChoiceCard } from './ChoiceCard';
import { toggled } from './toggled';
import type { PreferenceGroup, PreferenceTag } from './useUserPreferences';

interface Props {
  data: PreferenceGroup;
  selected: PreferenceTag[];
  setSelected: (tags: PreferenceTag[]) => void;
}

/**
 * Compares by id, because a refetch may bring the same tag as a new object.
 */
const isSameTag = (a: PreferenceTag, b: PreferenceTag) => a.id === b.id;

export function OnboardingTags({ data, selected, setSelected }: Props) {
  return (
    <View style={styles.group}>
      <Typography variant="heading2" role="heading">
        {snakeToTitleCase(data.genre)}
      </Typography>
      <View style={styles.grid}>
        {data.tag_preferences.map((tag) => (
          <ChoiceCard
            key={tag.id}
            label={tag.title}
            isSelected={selected.some((each) => isSameTag(each, tag))}
            onPress={() => setSelected(toggled(selected, tag, isSameTag))}
            style={styles.card}
          >
            <Tag>{tag.main_tag}</Tag>
            <Typography variant="button1">{tag.title}</Typography>
          </ChoiceCard>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cards take 96.8% of the row, and `space-between` turns the remaining 3.2% into the gap
 * between them. A third card doesn't fit and wraps.
 */
const styles = StyleSheet.create({
  group: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  card: {
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: 6,
    width: '48.4%',
    aspectRatio: 1,
    padding: 12,
  },
});
