/*
 * Offers a retry while the message list holds a failed message. Closing hides the offer for that
 * message's id only, so a later failure shows again, and a refused message clears the id to bring
 * the offer back.
 */
import { useState } from 'react';

import { StreamingError } from '@/chat/bubbles/StreamingError';
import { ConversationRegenerateReason } from '@/chat/conversationRecords';
import { refreshMessagesLater, useGetConversationMessages } from '@/chat/messageQueries';
import { useRoomEvent } from '@/chat/roomEvents';

import { findFailed } from './obstacle';
import { regenerateReply } from './regenerateReply';

/** The way on after a reply that the server has given up. */
export function FailedReply({ conversationId }: { conversationId: string }) {
  const { messages } = useGetConversationMessages(conversationId);
  // Undefined while the list is not loaded, and then nothing is drawn.
  const failed = findFailed(messages);
  const [closedId, setClosedId] = useState<string>();
  useRoomEvent(conversationId, 'refused', () => setClosedId(undefined)); // it says why

  if (!failed || failed.id === closedId) return null;
  return (
    <StreamingError
      key={failed.id}
      type="retry"
      onPress={() =>
        void regenerateReply(conversationId, ConversationRegenerateReason.system_error)
      }
      onClose={() => {
        setClosedId(failed.id);
        refreshMessagesLater(conversationId);
      }}
    />
  );
}
