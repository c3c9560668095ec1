import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryClient } from '@/core/network/queryClient';
import { useQueryState } from '@/core/network/useQueryState';

import { StoryApi } from './StoryApi';
import { storyKeys } from './storyQueries';

interface StoryLikes {
  isFavorite: boolean;
  count: number;
}

interface Toggle {
  storyId: string;
  isFavorite: boolean;
}

const likesKey = (storyId: string) => ['story-favorites-store', storyId];
const readLikes = (storyId: string) => queryClient.getQueryData<StoryLikes>(likesKey(storyId));
const writeLikes = (storyId: string, likes?: StoryLikes) =>
  queryClient.setQueryData(likesKey(storyId), likes);

const toggling = (storyId: string) => ['storyFavorite', storyId];

interface StoryFavoriteOptions {
  /** Without it nothing is known yet. */
  storyId?: string;
  /** What the record says; it counts only for a story that nothing is known of. */
  initialFavorite?: boolean;
  initialCount?: number;
}

/**
 * The heart of one story, the same in every card and in the viewer. It changes at once, and goes
 * back when the server refuses.
 */
export function useStoryFavoritesManager({
  storyId = '',
  initialFavorite = false,
  initialCount = 0,
}: StoryFavoriteOptions) {
  const initial: StoryLikes = { isFavorite: initialFavorite, count: initialCount };
  const [likes = initial] = useQueryState<StoryLikes>({ key: likesKey(storyId) });

  useEffect(() => {
    if (storyId === '' || readLikes(storyId)) return;
    writeLikes(storyId, { isFavorite: initialFavorite, count: initialCount });
  }, [storyId, initialFavorite, initialCount]);

  const { mutate, isPending } = useMutation({
    mutationKey: toggling(storyId),
    mutationFn: (toggle: Toggle) =>
      toggle.isFavorite
        ? StoryApi.addStoryFavorite({ conversation_story_id: toggle.storyId })
        : StoryApi.removeStoryFavorite(toggle.storyId),
    onMutate(toggle) {
      const before = readLikes(toggle.storyId);
      const count = before?.count ?? 0;
      writeLikes(toggle.storyId, {
        isFavorite: toggle.isFavorite,
        count: toggle.isFavorite ? count + 1 : Math.max(0, count - 1),
      });
      return before;
    },
    onError: (_, toggle, before) => writeLikes(toggle.storyId, before),
    onSuccess(_, toggle) {
      void queryClient.invalidateQueries({ queryKey: storyKeys.favorites });
      void queryClient.invalidateQueries({ queryKey: storyKeys.detail(toggle.storyId) });
    },
  });

  return {
    isFavorite: likes.isFavorite,
    favoriteCount: likes.count,
    isToggling: isPending,
    toggleStoryFavorite: (toggle: Toggle) => {
      // A card and the viewer above it may both have been tapped.
      if (queryClient.isMutating({ mutationKey: toggling(toggle.storyId) }) === 0) mutate(toggle);
    },
  };
}
