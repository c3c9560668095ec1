import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { useGetUserChat, useIsSavingChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';

import { unsavedWorlds } from './unsavedWorlds';

/**
 * The chat to edit, once it has been read anew: what the app knew before, or what is still being
 * saved, would be written back over the author's latest words.
 */
export function useEditedChat(chatId: string): Chat | undefined {
  const isSaving = useIsSavingChat(chatId);
  const { data, dataUpdatedAt, refetch } = useGetUserChat(chatId, !isSaving);
  const [knownAt, setKnownAt] = useState(dataUpdatedAt);
  const [isFresh, setFresh] = useState(false);
  const [isRecalled, setRecalled] = useState(false);

  useEffect(() => {
    void unsavedWorlds.read().then(() => setRecalled(true));
  }, []);

  if (!isFresh && dataUpdatedAt !== knownAt) {
    setKnownAt(dataUpdatedAt);
    if (!isSaving) setFresh(true);
  }

  useFocusEffect(
    useCallback(() => {
      if (!isSaving) void refetch({ cancelRefetch: false });
    }, [isSaving, refetch]),
  );
  return isFresh && isRecalled ? data?.item : undefined;
}
