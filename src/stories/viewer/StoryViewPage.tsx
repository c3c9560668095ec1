/*
 * Opens the story that the route names and decides between its messages and an empty state. The
 * detail query feeds both the header and the template, and each focus logs a view.
 */
import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useCallback } from 'react';

import { isFinal } from '@/core/network/failure';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { EmptyStories } from '@/stories/lists/EmptyStories';
import { useStoryDetail } from '@/stories/storyQueries';

import { StoryViewHeader } from './StoryViewHeader';
import { StoryViewTemplate } from './StoryViewTemplate';
import { logStoryView } from './useNextSegment';

export function StoryViewPage() {
  const { storyId = '', title } = useLocalSearchParams<{ storyId?: string; title?: string }>();
  const { data, isLoading, error } = useStoryDetail(storyId);
  const story = data?.item;
  // The route's title comes first, so the header has one before the record arrives. An empty one
  // falls through to the record's.
  const shownTitle = title || story?.title || '';

  useFocusEffect(useCallback(() => logStoryView(storyId, 1), [storyId]));

  // An empty id never fetches, so no error would ever come. Otherwise only a final failure with no
  // record at hand counts; a passing one leaves the template in place.
  const isMissing = storyId === '' || (!story && isFinal(error));
  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <StatusBar style="light" />
      <StoryViewHeader {...{ storyId, story, isLoading }} title={shownTitle} />
      {isMissing ? (
        <EmptyStories hideSecondaryText />
      ) : (
        // A link may name another story while this page is open.
        <StoryViewTemplate key={storyId} {...{ storyId, story }} title={shownTitle} />
      )}
    </DefaultTemplate>
  );
}
