/*
 * Lets the user mark a run of messages and passes its two ends on to the publishing step. Only the
 * chosen ids are state; `range` and `count` are worked out from them and the loaded messages on
 * each render, so they follow when the list grows. A tap goes through `chooseEnd` into `chosen`
 * and comes back through `rangeOf` as the frame in the list and the count in the header.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGetConversation } from '@/chat/conversationQueries';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { quietly } from '@/core/quietly';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { showToast } from '@/design/toasts/toast';
import { deviceStore } from '@/platform/deviceStore';

import { CreateStoryHeader } from './CreateStoryHeader';
import { CreateStoryTemplate } from './CreateStoryTemplate';
import { chooseEnd, countOf, isTooLong, isTooShort, rangeOf, toldMessages } from './range';
import { useStoryIntro } from './useStoryIntro';

const INTRO_SEEN = 'hasSeenCreateStoryIntro';

type CreateStoryParams = {
  conversationId?: string;
  /** Where the message menu was opened; its message is chosen already. */
  startIndex?: string;
  startMsgId?: string;
};

/** The first step towards a story: where it begins and ends. */
export function CreateStoryPage() {
  const { t } = useTranslation();
  const { conversationId = '', startIndex, startMsgId } = useLocalSearchParams<CreateStoryParams>();
  // Runs on the first render only. `startIndex` merely decides whether a message is chosen in
  // advance; its position is found from the id by `rangeOf`.
  const [chosen, setChosen] = useState(() => (startIndex && startMsgId ? [startMsgId] : []));
  const history = useGetConversationMessages(conversationId);
  // The indexes in `range` count these filtered messages, so taps, the frame and `goOn` must all
  // use this list and not `history.messages`.
  const messages = toldMessages(history.messages ?? []);
  const range = rangeOf(messages, chosen);
  const count = countOf(range);
  const { openIntro, introSheet } = useStoryIntro(conversationId);

  // A boolean, so a later refetch of the conversation does not run the effect below again.
  const isLoaded = useGetConversation(conversationId).data !== undefined;
  // Gives the effect the latest `openIntro` without making it a dependency.
  const introduce = useEffectEvent(openIntro);
  useEffect(() => {
    if (!isLoaded) return;
    void quietly('The introduction to stories was not stored as seen', async () => {
      if (await deviceStore.getItem(INTRO_SEEN)) return;
      // Stored before the sheet opens: if writing fails, the next line is not reached and the
      // introduction stays closed.
      await deviceStore.setItem(INTRO_SEEN, 'true');
      introduce();
    });
  }, [isLoaded]);

  const refuse = (text1: string) => showToast({ type: 'customErrorToast', text1 });

  // The button works for a run of any length, so that a press can tell the user which limit was
  // missed. A refused run stays chosen and can be corrected.
  function goOn() {
    const { STORY_PUBLISH_MIN_COUNT: fewest, STORY_PUBLISH_MAX_COUNT: most } = CONSTANTS;
    if (!range) return;
    if (isTooShort(count)) return refuse(t('story.create.minMessagesError', { count: fewest }));
    if (isTooLong(count)) return refuse(t('story.create.maxMessagesError', { count: most }));
    // The next step finds the run again by the two ids, since an index shifts as soon as a new
    // message arrives. The start is the newer end, because index 0 is the newest message.
    router.push({
      pathname: SCREENS.CREATE_STORY_PUBLISH,
      params: {
        conversationId,
        startIndex: range.startIndex,
        endIndex: range.endIndex,
        startMsgId: messages[range.startIndex]?.id,
        endMsgId: messages[range.endIndex]?.id,
      },
    });
  }

  return (
    <DefaultTemplate>
      <CreateStoryHeader
        selectedCount={count}
        onReset={() => setChosen([])}
        onPressInfo={openIntro}
      />
      <CreateStoryTemplate
        messages={messages}
        range={range}
        onPressMessage={(id) => setChosen((ends) => chooseEnd(messages, ends, id))}
        onReachOldest={() => void history.fetchNextPage()}
      />
      <View style={styles.bar}>
        <Radius20Button
          testID="create-story-continue-button"
          disabled={!range}
          backgroundColor={colors.primary.pink}
          onPress={goOn}
          style={styles.button}
        >
          {t('story.create.continue')}
        </Radius20Button>
      </View>
      {introSheet}
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, backgroundColor: colors.gray[100] },
  button: { minHeight: 46 },
});
