import { MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { cachedMessages, editMessages, refreshMessages } from '@/chat/messageQueries';
import { currentSession } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';
import { refreshBalances } from '@/wallet/pointQueries';

import { readReply } from './readReply';
import { isOffline, reportRefusal } from './replyFailures';
import { endReveal, revealReply } from './reveal';
import { whileStreaming } from './streamingState';

const RETRIES = 3;
const RETRY_DELAY = 1000;
/** By then the server's list knows that a reply is complete. */
const SETTLE_DELAY = 500;

export type ReplyTrouble = 'network-lost' | 'help-center';

/** By message id: why the app has stopped reading a reply. */
export const replyTroubles = entryStore<ReplyTrouble>();

interface Reply {
  conversationId: string;
  messageId: string;
  retriesLeft: number;
}

const following = new Map<string, Reply>();

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Whether the server still writes the reply; nothing when it cannot be asked. */
async function isUnfinished({ conversationId, messageId }: Reply): Promise<boolean | undefined> {
  try {
    await refreshMessages(conversationId);
  } catch {
    return undefined;
  }
  const message = cachedMessages(conversationId).find(({ id }) => id === messageId);
  if (message && isPending(message)) return true;
  if (message?.content) revealReply(messageId, message.content, true);
  else endReveal(messageId);
  return false;
}

/** The reply was read to its end, but its record cannot be fetched: it is written here. */
function completeHere({ conversationId, messageId }: Reply, content: string): void {
  editMessages(conversationId, (messages) =>
    messages.map((message) =>
      message.id === messageId ? { ...message, content, status: MessageStatus.ACTIVE } : message,
    ),
  );
}

/** Reads a reply until the server has finished it; gives the trouble that ends the attempts. */
async function follow(
  reply: Reply,
  trouble: ReplyTrouble | undefined,
): Promise<ReplyTrouble | undefined> {
  const session = currentSession();
  if (trouble && (await isUnfinished(reply)) === false) return undefined;

  for (; ; reply.retriesLeft--) {
    let text = '';
    let failure: Error | undefined;
    try {
      text = await readReply(reply.conversationId, reply.messageId);
      refreshBalances();
    } catch (error) {
      failure = error as Error;
      reportRefusal(failure);
    }
    const isLost = failure !== undefined && isOffline(failure);
    if (isLost && trouble !== 'network-lost') return 'network-lost';

    const isBroken = failure !== undefined && failure.message !== 'LLM_STREAM_ERROR';
    if (reply.retriesLeft > 0) await pause(isBroken ? RETRY_DELAY : SETTLE_DELAY);
    if (session !== currentSession()) return undefined;

    const isWriting = await isUnfinished(reply);
    if (isWriting === undefined && text !== '') completeHere(reply, text);
    if (isWriting === false || (isWriting === undefined && text !== '')) return undefined;
    if (reply.retriesLeft === 0) return isLost ? 'network-lost' : 'help-center';
  }
}

/**
 * Reads a reply that the server is writing. Each message has one reader: whoever asks again joins
 * it and gives it new attempts.
 */
export function followReply(conversationId: string, messageId: string): void {
  const known = following.get(messageId);
  if (known) {
    known.retriesLeft = RETRIES;
    return;
  }
  const reply = { conversationId, messageId, retriesLeft: RETRIES };
  const trouble = replyTroubles.get(messageId);
  following.set(messageId, reply);
  replyTroubles.set(messageId, undefined);
  void whileStreaming(conversationId, () => follow(reply, trouble))
    .then((newTrouble) => replyTroubles.set(messageId, newTrouble))
    .finally(() => following.delete(messageId));
}
