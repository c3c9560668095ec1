import { useStoryFavorites } from '@/stories/storyQueries';

import { EmptyStories } from './EmptyStories';
import { StoryList } from './StoryList';

/** The stories that the user likes. `disable` loads them without showing them. */
export function FavoriteStoryTab({ disable }: { disable: boolean }) {
  const stories = useStoryFavorites();
  return disable ? null : <StoryList stories={stories} empty={<EmptyStories />} />;
}
