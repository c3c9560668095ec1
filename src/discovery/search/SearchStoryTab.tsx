/*
 * Feeds published stories into `StoryList`, under a banner that says reading is free. The tab owns
 * the query and the ref for scrolling to the top, and leaves the rows and the empty state to the
 * list and what it is given.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { useScrollToTop } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBookFill24 } from '@/design/icons/book';
import { Typography } from '@/design/Typography';
import { EmptyStories } from '@/stories/lists/EmptyStories';
import { StoryList } from '@/stories/lists/StoryList';
import { useStoryFeed } from '@/stories/storyQueries';

/** What people have published of their conversations, whoever they are with. */
export function SearchStoryTab({ disable }: { disable: boolean }) {
  const list = useRef<LegendListRef>(null);
  useScrollToTop(list);
  // Passes `enabled` as false while another tab is in front, so that a hidden tab doesn't ask for
  // stories.
  const stories = useStoryFeed({ enabled: !disable });
  return (
    <StoryList ref={list} stories={stories} header={<FreeToRead />} empty={<EmptyStories />} />
  );
}

/**
 * The nested `Text` keeps the caption's style and changes only the colour, so the last words stand
 * out. The blank before it is added here to part the two translations.
 */
function FreeToRead() {
  const { t } = useTranslation();
  return (
    <View style={styles.banner}>
      <IcBookFill24 size={15} color={colors.white[60]} />
      <Typography variant="smallCaption" color={colors.white[60]} style={styles.text}>
        {`${t('search.storyTab.readStoriesForFree')} `}
        <Text style={styles.free}>{t('search.storyTab.forFree')}</Text>
      </Typography>
    </View>
  );
}

/**
 * `flexShrink` lets a long translation wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingStart: 16,
    paddingEnd: 25,
    backgroundColor: colors.white[5],
  },
  text: { flexShrink: 1 },
  free: { color: colors.white[100] },
});
