import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { reveals } from '@/chat/stream/reveal';
import { checkAbtCondition } from '@/core/sync/AppApi';
import { useAppSyncStatus } from '@/core/sync/syncQueries';

/** After a reply, the user has a moment to write something first. */
const DELAY = 1000;

/** One test group gets reply suggestions without asking: at the start, and after each reply. */
export function useAutoSuggestions(
  messages: readonly ConversationMessage[] | undefined,
  ask: () => void,
): void {
  const { data: sync } = useAppSyncStatus();
  const isInTest = checkAbtCondition(sync?.abts, 'mena_guide_message_abt', 'b');
  const newestId = messages?.[0]?.id ?? '';
  const isRevealed = useSyncExternalStore(
    (listener) => reveals.subscribe(newestId, listener),
    () => reveals.get(newestId)?.isOver ?? false,
  );
  const suggest = useEffectEvent(ask);

  const isLoaded = messages !== undefined;
  const greet = useEffectEvent(() => {
    if (messages?.some(({ role }) => role === MessageRole.user)) suggest();
  });
  useEffect(() => {
    if (isInTest && isLoaded) greet();
  }, [isInTest, isLoaded]);

  useEffect(() => {
    if (!isInTest || !isRevealed) return;
    const timer = setTimeout(() => suggest(), DELAY);
    return () => clearTimeout(timer);
  }, [isInTest, isRevealed]);
}
