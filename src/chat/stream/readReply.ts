import { ConversationApi } from '@/chat/ConversationApi';
import { conversationKeys, updateConversation } from '@/chat/conversationQueries';
import { type ConversationMessage, MessageRole, MessageType } from '@/chat/conversationRecords';
import { editMessages } from '@/chat/messageQueries';
import { tellRoom } from '@/chat/roomEvents';
import { newMessage } from '@/chat/sending/newMessage';
import { queryClient } from '@/core/network/queryClient';
import { listenForSilence } from '@/core/network/silence';
import { updateKepBalance } from '@/wallet/pointQueries';

import { chatStreamingParseData } from './chatStreamingParseData';
import { revealReply } from './reveal';

/** So long a pause is unusual: the connection may be dead. */
const QUIET = 5000;
/** How long a server that has said all may take to close the stream. */
const CLOSING_TIME = 1000;

/** The relationship has reached a new stage: the next message follows this one. */
function addCard(conversationId: string, card: Partial<ConversationMessage>): void {
  editMessages(conversationId, (messages) => {
    if (messages.some(({ id }) => id === card.id)) return messages;
    const message = newMessage(conversationId, messages[0], {
      ...card,
      role: MessageRole.system,
      type: MessageType.NOTIFICATION,
    });
    tellRoom(conversationId, 'levelUp', message.id);
    return [message, ...messages];
  });
}

interface ReadOptions {
  signal: AbortSignal;
  /** Called at each long pause. */
  onQuiet: () => void;
}

/**
 * Reads a reply once, from its start, and shows it as it arrives. It is whole when the server has
 * said so: something on the way may have closed a stream that was not at its end.
 */
export async function readReply(
  conversationId: string,
  messageId: string,
  { signal, onQuiet }: ReadOptions,
): Promise<{ text: string; isWhole: boolean }> {
  const connection = new AbortController();
  const end = () => connection.abort();
  signal.addEventListener('abort', end);
  const silence = listenForSilence(end);
  const quiet = listenForSilence(onQuiet, QUIET);
  let closing: ReturnType<typeof setTimeout> | undefined;
  let text = '';
  const refreshStages = () =>
    void queryClient.invalidateQueries({
      queryKey: conversationKeys.affectionHistories(conversationId),
    });

  try {
    await chatStreamingParseData({
      res: await ConversationApi.getConversationMessageStreaming(
        conversationId,
        messageId,
        connection.signal,
      ),
      onLife() {
        silence.heard();
        quiet.heard();
      },
      onDone: () => (closing = setTimeout(end, CLOSING_TIME)),
      contentHandler(more) {
        text += more;
        revealReply(messageId, text, false);
      },
      handleNotificationMessage(card) {
        refreshStages();
        addCard(conversationId, card);
      },
      handleAffectionInfo(affection_info) {
        updateConversation(conversationId, { affection_info });
        refreshStages();
      },
      handleAffectionRate: (affection_rate) =>
        updateConversation(conversationId, { affection_rate }),
      handleTotalPointAmount: updateKepBalance,
    });
  } catch (error) {
    if (closing === undefined || signal.aborted) throw error;
  } finally {
    clearTimeout(closing);
    silence.stop();
    quiet.stop();
    signal.removeEventListener('abort', end);
  }
  const isWhole = closing !== undefined;
  if (isWhole && text !== '') revealReply(messageId, text, true);
  return { text, isWhole };
}
