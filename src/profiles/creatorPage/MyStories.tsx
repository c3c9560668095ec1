/*
 * Lists the stories of one creator, flattened from the fetched pages, and opens a story when its
 * card is pressed. The scroll handle comes from the page, which moves its header along with this
 * list. If there are no stories, a line of text takes their place.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { StoryItem } from '@/stories/card/StoryItem';
import { openStory } from '@/stories/openStory';
import { useCreatorStories } from '@/stories/storyQueries';
import type { ConversationStory } from '@/stories/storyRecords';

import { AnimatedScrollList } from './AnimatedScrollList';
import type { TabScroll } from './useCreatorCollapseHeader';

/** What the creator has published of their own conversations. */
export function MyStories({ handle, scroll }: { handle: string; scroll: TabScroll }) {
  const { t } = useTranslation();
  const stories = useCreatorStories(handle);
  // The query goes along as pages because the array alone cannot tell loading from having no
  // stories: it is empty in both cases.
  return (
    <AnimatedScrollList
      data={stories.data?.pages.flatMap(({ items }) => items) ?? []}
      pages={stories}
      scroll={scroll}
      renderItem={({ item }: { item: ConversationStory }) => (
        <StoryItem story={item} onPress={() => openStory(item.id)} style={styles.card} />
      )}
      empty={
        <Typography variant="body1" align="center" color={colors.white[60]} style={styles.empty}>
          {t('character.stories.noStoriesYet')}
        </Typography>
      }
    />
  );
}

/**
 * The list gets no content style here, so each card brings its own side margins and the space
 * above it.
 */
const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  empty: { paddingTop: 80 },
});
