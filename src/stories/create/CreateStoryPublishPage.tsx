/*
 * Rebuilds the chosen run from the two ids in the route and publishes it with a title and a
 * highlight. A press leads to `publishOnce`, which builds the request, sends it, keeps the new
 * story's id and opens the closing sheet; from there `viewStory` goes to the room and on to the
 * story. `storyId` marks that publishing is done: it disables the button and keeps the focus
 * effect from sending the user back.
 */
import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGetConversation } from '@/chat/conversationQueries';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isInFront, markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { StoryForm } from '@/stories/StoryForm';
import { usePublishStory } from '@/stories/storyQueries';

import { StoryStepHeader } from './CreateStoryHeader';
import { chosenRun } from './range';
import { StoryPublishedBottomSheet } from './StoryPublishedBottomSheet';
import { storyRequest } from './storyRequest';
import { useStoryIntro } from './useStoryIntro';

/** The room has to be in front before the story opens over it. */
const RETURN_TIME = 100;

/**
 * `dismissTo` pops back to a room that is already in the stack, so the steps of creating a story
 * do not remain above it.
 */
const backToRoom = (conversationId: string) =>
  router.dismissTo({ pathname: SCREENS.CHAT_ROOM, params: { conversationId } });

/**
 * The two ends may come in either order; `chosenRun` takes the lower and the higher index itself.
 */
type PublishParams = { conversationId?: string; startMsgId?: string; endMsgId?: string };

/** The second step towards a story: its title and its best line. */
export function CreateStoryPublishPage() {
  const { t } = useTranslation();
  const {
    conversationId = '',
    startMsgId = '',
    endMsgId = '',
  } = useLocalSearchParams<PublishParams>();
  const chat = useGetConversation(conversationId).data?.chat;
  const { messages } = useGetConversationMessages(conversationId);
  // Undefined both while the messages load and when the run no longer holds; `isBroken` tells the
  // two apart.
  const run = messages && chosenRun(messages, startMsgId, endMsgId);
  const [title, setTitle] = useState('');
  const [highlight, setHighlight] = useState<ConversationMessage>();
  const [storyId, setStoryId] = useState<string>();
  const { mutateAsync: publishStory } = usePublishStory();
  const published = useBottomSheetV2({
    isBgDisabled: true,
    // Navigates only while `isInFront` still reports this page, so a close that comes after the
    // user has moved on does not pull them back.
    onClose() {
      // By the phone's back button: what is published is not published again.
      if (isInFront(SCREENS.CREATE_STORY_PUBLISH, { conversationId })) backToRoom(conversationId);
    },
  });
  const { openIntro, introSheet } = useStoryIntro(conversationId);

  // Kept stable because the focus effect depends on it: a new function on each render would run
  // that effect again each time.
  const chooseAgain = useCallback(
    () => router.dismissTo({ pathname: SCREENS.CREATE_STORY, params: { conversationId } }),
    [conversationId],
  );
  // Messages still loading are not a broken choice, and neither is a run that changes after its
  // story was published, when the closing sheet has to stay.
  const isBroken = messages !== undefined && !run && storyId === undefined;
  // Tied to focus rather than to rendering, so a page covered by another screen does not navigate
  // from behind it.
  useFocusEffect(
    useCallback(() => {
      if (isBroken) chooseAgain();
    }, [isBroken, chooseAgain]),
  );

  async function publishOnce() {
    // Taken before the first `await`, so that `ifStill` refers to the place where the button was
    // pressed.
    const here = markHere();
    const choice = { conversationId, startMsgId, endMsgId, highlightId: highlight?.id, title };
    const body = await storyRequest(choice);
    // The run or its highlight no longer fits the conversation: nothing is sent, and the title and
    // highlight stay in the form.
    if (!body) return;
    const { item } = await publishStory({ conversationId, body });
    // Set before the sheet is asked to open, so the button is disabled even if the sheet does not
    // appear.
    setStoryId(item.id);
    here.ifStill(published.openSheet);
  }
  // A refused request is logged and leaves `storyId` undefined, so the same title and highlight
  // can be sent again.
  const { run: publish, isRunning } = useOneAtATime(() =>
    publishOnce().catch((error: unknown) => logFailure('Publishing a story failed', error)),
  );

  // The order matters: the room comes to the front first and the story is pushed over it
  // afterwards, so going back from the story leads to the room and not to this form.
  function viewStory() {
    void published.closeSheet();
    backToRoom(conversationId);
    setTimeout(
      () => router.push({ pathname: SCREENS.STORY_VIEW, params: { storyId, title: title.trim() } }),
      RETURN_TIME,
    );
  }

  return (
    <DefaultTemplate>
      <KeyboardView>
        <StoryStepHeader title={t('story.publish.title')} onPressInfo={openIntro} />
        <StoryForm
          title={title}
          onChangeTitle={setTitle}
          messages={run?.toReversed() ?? []}
          highlightId={highlight?.id}
          onHighlightChange={setHighlight}
          isNewestFirst
        />
        <View style={styles.bar}>
          <Radius20Button
            testID="story-publish-submit-button"
            disabled={title.trim() === '' || !highlight || storyId !== undefined}
            isBusy={isRunning}
            backgroundColor={colors.primary.pink}
            onPress={publish}
            style={styles.button}
          >
            {t('story.publish.button')}
          </Radius20Button>
        </View>
      </KeyboardView>
      {introSheet}
      {published.renderBottomSheet({
        children: (
          <StoryPublishedBottomSheet
            characterName={chat?.name}
            characterImage={chat?.media.profiles[0]?.url}
            onViewNow={viewStory}
          />
        ),
      })}
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ bar: { padding: 16 }, button: { minHeight: 46 } });
