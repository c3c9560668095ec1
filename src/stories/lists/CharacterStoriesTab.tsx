/*
 * Shows one chat's published stories by handing its query to `StoryList`, which takes care of
 * loading, paging and the empty view.
 */
import { useChatStories } from '@/stories/storyQueries';

import { EmptyStories } from './EmptyStories';
import { StoryList } from './StoryList';

interface CharacterStoriesTabProps {
  chatId: string;
  /**
   * When left out, `undefined` is passed on and the default of `StoryList` applies, 100;
   * `emptyTopPadding` likewise becomes 90 in `EmptyStories`.
   */
  bottomPadding?: number;
  hideEmptySecondaryText?: boolean;
  emptyTopPadding?: number;
}

/** What people have published of their conversations with one chat. */
export function CharacterStoriesTab({
  chatId,
  bottomPadding,
  hideEmptySecondaryText,
  emptyTopPadding,
}: CharacterStoriesTabProps) {
  return (
    <StoryList
      stories={useChatStories(chatId)}
      bottomPadding={bottomPadding}
      empty={
        <EmptyStories hideSecondaryText={hideEmptySecondaryText} topPadding={emptyTopPadding} />
      }
    />
  );
}
