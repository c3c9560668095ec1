/*
 * Turns a typed description into a character draft and moves the user on to where the draft is
 * used. The draft travels through the shared entry of useCharacterDraft, not through route
 * parameters, so it has to be stored before the navigation starts. CreateCharacterScreen picks it
 * up there when it has the focus.
 */
import { router } from 'expo-router';

import { useCreateChatDraft } from '@/chat/chatQueries';
import { ChatType } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { showToast } from '@/design/toasts/toast';

import { useCharacterDraft } from './characterDraft';

interface GenerateOptions {
  prompt: string;
  chatId?: string;
  type?: ChatType;
}

/** Sends the description, and hands the draft to the screen that asked for it. */
export function useGenerateCharacter({ prompt, chatId, type }: GenerateOptions) {
  const { t } = useTranslation();
  const { mutateAsync: createDraft } = useCreateChatDraft();
  const [, setDraft] = useCharacterDraft();
  const complain = (text: TranslationKey) =>
    showToast({ type: 'customErrorToast', text1: t(text) });

  function goOn() {
    // From a world's editor the way leads on, to the form of a new character.
    if (!chatId || type !== ChatType.MULTI) return router.back();
    // Replacing takes the description screen out of the history, so going back from the form does
    // not lead to it again.
    router.replace({ pathname: SCREENS.CREATE_CHARACTER, params: { chatId } });
  }

  const generation = useOneAtATime(async () => {
    if (prompt.trim() === '') return complain('common.fillRequiredFields');
    const here = markHere();
    // The failure handler is the second argument of then, so it answers for the request alone and
    // not for an error thrown in the success handler.
    await createDraft({ body: { content: prompt } }).then(
      ({ item }) => {
        // An answer without an item ends here: nothing is stored, logged or opened.
        if (!item) return;
        StatisticsFactory.getInstance().logEvent({
          event: STATISTICS_EVENTS.TAP_CHARACTER_GENERATE,
        });
        here.whenBack(() => {
          void setDraft(item);
          // The editor below copies its part before a form clears the entry.
          setTimeout(() => here.whenBack(goOn));
        });
      },
      (error: unknown) => {
        logFailure('Writing a character failed', error);
        here.ifSameUser(() => complain('character.create.failedToGenerate'));
      },
    );
  });
  return { generate: generation.run, isGenerating: generation.isRunning };
}
