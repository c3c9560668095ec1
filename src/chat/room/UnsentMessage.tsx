import { useEffect, useEffectEvent, useRef } from 'react';

import { returnChatInput } from '@/chat/composer/chatInput';
import { MessageRole } from '@/chat/conversationRecords';
import { takeFirstMessage } from '@/chat/entering/firstMessage';
import { useFreshMessages } from '@/chat/messageQueries';
import { deliver, sendMessage } from '@/chat/sending/sendMessage';

/** Sends what was waiting for the room to open. */
export function UnsentMessage({ conversationId }: { conversationId: string }) {
  const messages = useFreshMessages(conversationId);
  const hasBegun = useRef(false);

  const begin = useEffectEvent(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    const first = takeFirstMessage(conversationId);
    const newest = messages?.[0];
    if (first !== undefined) {
      if (!sendMessage(conversationId, first)) returnChatInput(conversationId, first);
    }
    // The server may have lost a message's reply: then it is asked for once more.
    else if (newest?.role === MessageRole.user) void deliver(newest);
  });
  const isFresh = messages !== undefined;
  useEffect(() => {
    if (isFresh) begin();
  }, [isFresh]);

  return null;
}
