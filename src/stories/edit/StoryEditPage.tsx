/*
 * Loads a story with its messages and saves a new title and highlight for it. What the user
 * changes is kept apart from what was loaded: `typed` and `chosenId` stay undefined until they are
 * used, and the story's own values show through. An effect loads further pages until the present
 * highlight is found, and the list stays empty until that search ends. `save` leaves the page only
 * after the update has succeeded.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';
import { StoryForm } from '@/stories/StoryForm';
import { useStoryDetail, useStoryMessages, useUpdateStory } from '@/stories/storyQueries';

const PAGE_SIZE = 50;

/** Changes a story's title and the message that stands for it; the others stay as they are. */
export function StoryEditPage() {
  const { t } = useTranslation();
  const { storyId = '' } = useLocalSearchParams<{ storyId?: string }>();
  const story = useStoryDetail(storyId).data?.item;
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = useStoryMessages(
    storyId,
    PAGE_SIZE,
  );
  const { mutate: updateStory, isPending } = useUpdateStory();
  // Undefined means untouched. A cleared field is an empty string, which `??` keeps; with `||` the
  // old title would come back as soon as the last letter was deleted.
  const [typed, setTyped] = useState<string>();
  const [chosenId, setChosenId] = useState<string>();

  const messages = data?.pages.flatMap(({ items }) => items) ?? [];
  // The story's highlight is matched by its text; its id then comes from the loaded message.
  const before = messages.find(({ content }) => content === story?.highlight_message?.content);
  const highlight = messages.find(({ id }) => id === (chosenId ?? before?.id));
  const title = typed ?? story?.title ?? '';

  // Whoever changes only the title need not look for the old highlight.
  const isSearching = !!story && !!data && !highlight && hasNextPage && !isFetchNextPageError;
  // Runs again whenever a page has finished. If the highlight is on the third page, the query
  // loads the first and this effect the other two. The search ends at the highlight, at the last
  // page or at a page that failed, which would otherwise be requested over and over.
  useEffect(() => {
    if (isSearching && !isFetching) void fetchNextPage();
  }, [isSearching, isFetching, fetchNextPage]);

  function save() {
    if (!highlight) return;
    // Taken before the request, so that going back refers to the place where the button was
    // pressed.
    const here = markHere();
    updateStory(
      {
        storyId,
        body: {
          title: title.trim(),
          description: highlight.content,
          highlight_message_id: highlight.id,
        },
      },
      {
        onSuccess: () => here.whenBack(() => router.back()),
        // The page stays open with the edits in it, so saving can be tried again.
        onError: (error) => logFailure('Saving a story failed', error),
      },
    );
  }

  return (
    <DefaultTemplate>
      <KeyboardView>
        <BackButtonHeader isClose title={t('story.edit.title')} />
        <StoryForm
          title={title}
          onChangeTitle={setTyped}
          messages={story && !isSearching ? messages : []}
          highlightId={highlight?.id}
          onHighlightChange={({ id }) => setChosenId(id)}
          onEndReached={() => {
            // Paging by scrolling goes on after the search has ended; the check keeps a second
            // request from starting while one is under way.
            if (hasNextPage && !isFetching) void fetchNextPage();
          }}
        />
        <View style={styles.bar}>
          <Radius20Button
            disabled={title.trim() === '' || !highlight}
            isBusy={isPending}
            backgroundColor={colors.primary.pink}
            onPress={save}
            style={styles.button}
          >
            {t('story.edit.finishEditing')}
          </Radius20Button>
        </View>
      </KeyboardView>
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ bar: { padding: 16 }, button: { minHeight: 46 } });
