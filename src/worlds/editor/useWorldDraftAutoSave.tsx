import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useUpdateChatTemporary } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { currentSession } from '@/core/auth/session';
import { markHere } from '@/core/navigation/here';
import type { MediaProfile } from '@/core/records';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { leaving } from '@/platform/leaving';

import { DraftBottomSheet } from './DraftBottomSheet';
import { unsavedWorlds } from './unsavedWorlds';
import { toDraftBody, type WorldForm } from './worldForm';

interface DraftOptions {
  chat: Chat;
  form: WorldForm;
  images: MediaProfile[] | null;
  /** Not yet published. */
  isNew: boolean;
}

/**
 * An unpublished world is saved however its editor is left, unless its author discards the changes.
 * Those to a published one count only when it is published again.
 */
export function useWorldDraftAutoSave({ chat, form, images, isNew }: DraftOptions) {
  const chatType = chat.type;
  const { mutateAsync: save } = useUpdateChatTemporary();
  /** What "Discard changes" goes back to. */
  const [before] = useState(() => toDraftBody(form, chat.chat_media.profiles));
  const isSavedUnasked = useRef(false);
  /** Saved or discarded by the author. */
  const isDecided = useRef(false);
  const prompt = useBottomSheetV2({ isHandle: true });

  async function executeSave(isLast = false) {
    const confirm = unsavedWorlds.keep(chat, { form, images });
    await save({ chatId: chat.id, body: toDraftBody(form, images), isLast });
    confirm();
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_CREATE_DRAFT_SAVE,
      properties: { chatType },
    });
  }

  const saveOnLeaving = useEffectEvent((isLast: boolean) => {
    if (!isNew) {
      // The author may come back to it; whoever closes the editor has given it up.
      if (isLast) unsavedWorlds.keep(chat, { form, images });
      else unsavedWorlds.forget(chat.id);
    } else if (!isDecided.current) {
      isSavedUnasked.current = true;
      executeSave(isLast).catch(() => undefined);
    }
  });
  useEffect(() => {
    const session = currentSession();
    const stop = leaving.onLeave(() => saveOnLeaving(true));
    return () => {
      stop();
      if (session === currentSession()) saveOnLeaving(false);
    };
  }, []);

  const saving = useOneAtATime(async () => {
    const here = markHere();
    try {
      await executeSave();
    } catch {
      return; // the question stays, and so does the editor
    }
    isDecided.current = true;
    await prompt.closeSheet();
    here.whenBack(() => router.back());
  });

  async function discard() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_CREATE_DRAFT_DISCARD,
      properties: { chatType },
    });
    isDecided.current = true;
    unsavedWorlds.forget(chat.id);
    // The app was left in between, and came back.
    if (isSavedUnasked.current) save({ chatId: chat.id, body: before }).catch(() => undefined);
    await prompt.closeSheet();
    router.back();
  }

  return {
    close: isNew ? prompt.openSheet : () => router.back(),
    prompt: prompt.renderBottomSheet({
      children: (
        <DraftBottomSheet
          onSave={saving.run}
          onDiscard={() => void discard()}
          isSaving={saving.isRunning}
        />
      ),
    }),
  };
}
