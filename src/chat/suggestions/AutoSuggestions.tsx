import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { MessageRole } from '@/chat/conversationRecords';
import { useFreshMessages } from '@/chat/messageQueries';
import { useRoomEvent } from '@/chat/roomEvents';
import { reveals } from '@/chat/stream/reveal';
import { checkAbtCondition } from '@/core/sync/AppApi';
import { useAppSyncStatus } from '@/core/sync/syncQueries';

import { forgetSuggestions, suggestReplies } from './suggestReplies';

/** After a reply, the user has a moment to write something first. */
const DELAY = 1000;

/**
 * Reply suggestions go with the next message, and with the room. One test group also gets them
 * without asking: at the start, and after each reply.
 */
export function AutoSuggestions({ conversationId }: { conversationId: string }) {
  const { data: sync } = useAppSyncStatus();
  const isInTest = checkAbtCondition(sync?.abts, 'mena_guide_message_abt', 'b');
  const messages = useFreshMessages(conversationId);
  const newestId = messages?.[0]?.id ?? '';
  const isRevealed = useSyncExternalStore(
    (listener) => reveals.subscribe(newestId, listener),
    () => reveals.get(newestId)?.isOver ?? false,
  );

  useRoomEvent(conversationId, 'sent', () => forgetSuggestions(conversationId));
  useEffect(() => () => forgetSuggestions(conversationId), [conversationId]);

  const isLoaded = messages !== undefined;
  const greet = useEffectEvent(() => {
    if (messages?.some(({ role }) => role === MessageRole.user))
      void suggestReplies(conversationId);
  });
  useEffect(() => {
    if (isInTest && isLoaded) greet();
  }, [isInTest, isLoaded]);

  useEffect(() => {
    if (!isInTest || !isRevealed) return;
    const timer = setTimeout(() => void suggestReplies(conversationId), DELAY);
    return () => clearTimeout(timer);
  }, [conversationId, isInTest, isRevealed]);

  return null;
}
