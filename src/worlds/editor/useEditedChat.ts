import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { useGetUserChat, useIsSavingChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';

/**
 * The chat to edit, once it has been read anew: what the app knew before, or what is still being
 * saved, would be written back over the author's latest words.
 */
export function useEditedChat(chatId: string): Chat | undefined {
  const isSaving = useIsSavingChat(chatId);
  const { data, dataUpdatedAt, refetch } = useGetUserChat(chatId, !isSaving);
  const [knownAt, setKnownAt] = useState(dataUpdatedAt);
  const [isFresh, setFresh] = useState(false);

  if (!isFresh && dataUpdatedAt !== knownAt) {
    setKnownAt(dataUpdatedAt);
    if (!isSaving) setFresh(true);
  }

  useFocusEffect(
    useCallback(() => {
      if (!isSaving) void refetch({ cancelRefetch: false });
    }, [isSaving, refetch]),
  );
  return isFresh ? data?.item : undefined;
}
