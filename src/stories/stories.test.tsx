/*
 * Runs the story hooks against mocked requests to check what likes and deletions do to everything
 * that shows the same story. Each test renders several hooks in one component, so a change made
 * through one can be read from the others. They share the app's own query client, which is why it
 * is emptied after each test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/network/queryClient';

import { StoryApi } from './StoryApi';
import { useDeleteStory, useStoryFavorites } from './storyQueries';
import type { ConversationStory } from './storyRecords';
import { useStoryFavoritesManager } from './useStoryFavoritesManager';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const story = (id: string) => ({ id }) as ConversationStory;

afterEach(() => queryClient.clear());

test('a refused like goes back in every view of its story, and in no other', async () => {
  // Does nothing until the mocked request for story `a` replaces it with that promise's `reject`,
  // so it may be called only after the like was sent.
  let refuse = (_: Error) => {};
  jest
    .spyOn(StoryApi, 'addStoryFavorite')
    .mockImplementation(({ conversation_story_id: id }) =>
      id === 'a' ? new Promise((_, reject) => (refuse = reject)) : Promise.resolve(),
    );
  // The two views of story `a` start with different counts, 4 and 9, to show that they end up with
  // one shared state.
  const { result } = renderHook(
    () => ({
      card: useStoryFavoritesManager({ storyId: 'a', initialCount: 4 }),
      viewer: useStoryFavoritesManager({ storyId: 'a', initialCount: 9 }),
      other: useStoryFavoritesManager({ storyId: 'b', initialCount: 1 }),
    }),
    { wrapper },
  );
  const hearts = () =>
    Object.values(result.current).map(({ isFavorite, favoriteCount }) => [
      isFavorite,
      favoriteCount,
    ]);

  // Two likes of the same story in one step count once: both views are expected to show 5, not 6.
  act(() => {
    result.current.card.toggleStoryFavorite({ storyId: 'a', isFavorite: true });
    result.current.viewer.toggleStoryFavorite({ storyId: 'a', isFavorite: true });
  });
  act(() => result.current.other.toggleStoryFavorite({ storyId: 'b', isFavorite: true }));
  await waitFor(() => expect(hearts()).toEqual([[true, 5], [true, 5], [true, 2]])); // prettier-ignore
  act(() => refuse(new Error('refused')));
  // The refusal takes story `a` back to 4 in both views, while `b`, whose request succeeded, keeps
  // its like and its count of 2.
  await waitFor(() => expect(hearts()).toEqual([[false, 4], [false, 4], [true, 2]])); // prettier-ignore
});

test('a deleted story leaves the loaded lists, those too that are not asked for again', async () => {
  const getFavorites = jest
    .spyOn(StoryApi, 'getStoryFavorites')
    .mockResolvedValue({ items: [story('a'), story('b')], cursor: { has_next: false } });
  jest.spyOn(StoryApi, 'deleteStory').mockResolvedValue();
  const { result } = renderHook(
    () => ({ liked: useStoryFavorites().data, deletion: useDeleteStory() }),
    { wrapper },
  );
  const ids = () => result.current.liked?.pages.flatMap(({ items }) => items.map(({ id }) => id));
  await waitFor(() => expect(ids()).toEqual(['a', 'b']));
  // From here on a new request for the favourites fails, so `a` can disappear only by being taken
  // out of the list already loaded.
  getFavorites.mockRejectedValue(new Error('offline'));
  await act(() => result.current.deletion.mutateAsync({ storyId: 'a' }));
  await waitFor(() => expect(ids()).toEqual(['b']));
});
