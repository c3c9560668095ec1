import { conversationKeys } from '@/chat/conversationQueries';
import { type ConversationMessage, MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import {
  editMessages,
  loadedMessages,
  refreshMessages,
  refreshMessagesLater,
} from '@/chat/messageQueries';
import { onSignOut } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';
import { type Failure, failureOf } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';
import { refreshBalances } from '@/wallet/pointQueries';

import { readReply } from './readReply';
import { reportRefusal } from './replyFailures';
import { endReveal, revealReply } from './reveal';
import { whileStreaming } from './streamingState';

const RETRIES = 3;
const RETRY_DELAY = 1000;
/** By then the server's list has the finished reply, and what else it has brought. */
const SETTLE_DELAY = 500;

export type ReplyTrouble = 'network-lost' | 'help-center';

/** By message id: why the app has stopped reading a reply. */
export const replyTroubles = entryStore<ReplyTrouble>();

interface Reply {
  conversationId: string;
  messageId: string;
  retriesLeft: number;
  isBeingRead: boolean;
  /** Aborted once the reply stands, or is gone: no attempt to read it goes on then. */
  reading: AbortController;
}

/** By message id: the replies whose end has not been seen yet. */
const open = new Map<string, Reply>();

function close(reply: Reply): void {
  if (open.get(reply.messageId) === reply) open.delete(reply.messageId);
  replyTroubles.set(reply.messageId, undefined);
  reply.reading.abort();
}

onSignOut(() => [...open.values()].forEach(close));

/** What the stream has told stands, whether or not the list can be read again. */
function finish(reply: Reply, change: Partial<ConversationMessage>): void {
  const { conversationId, messageId } = reply;
  editMessages(conversationId, (messages) =>
    messages.map((message) => (message.id === messageId ? { ...message, ...change } : message)),
  );
  close(reply);
  setTimeout(() => refreshMessagesLater(conversationId), SETTLE_DELAY);
}

/** The messages as loaded win over whatever the reading of a reply has come to. */
export function heedRecords(conversationId: string): void {
  const messages = loadedMessages(conversationId);
  if (!messages) return;
  for (const reply of open.values()) {
    if (reply.conversationId !== conversationId) continue;
    const record = messages.find(({ id }) => id === reply.messageId);
    if (record && isPending(record)) continue;
    if (record?.content) revealReply(reply.messageId, record.content, true);
    else endReveal(reply.messageId);
    close(reply);
    // The end of the stream would have told how close the two are now.
    void queryClient.invalidateQueries({ queryKey: conversationKeys.detail(conversationId) });
  }
}

/** The server may have finished a reply that does not come through. */
function lookItUp({ conversationId }: Reply): void {
  refreshMessages(conversationId).then(
    () => heedRecords(conversationId),
    () => undefined,
  );
}

async function read(reply: Reply): Promise<{ text: string; isWhole: boolean; failure?: Failure }> {
  const { conversationId, messageId, reading } = reply;
  try {
    const answer = await readReply(conversationId, messageId, {
      signal: reading.signal,
      onQuiet: () => lookItUp(reply),
    });
    refreshBalances();
    return answer;
  } catch (error) {
    const failure = failureOf(error);
    if (!reading.signal.aborted) reportRefusal(failure);
    return { text: '', isWhole: false, failure };
  }
}

/** Reads a reply until the server has finished it; gives the trouble that ends the attempts. */
async function follow(reply: Reply, isReconnect: boolean): Promise<ReplyTrouble | undefined> {
  const { signal } = reply.reading;
  for (;;) {
    const { text, isWhole, failure } = await read(reply);
    if (signal.aborted) return undefined;
    if (text !== '' && (isWhole || reply.retriesLeft === 0)) {
      revealReply(reply.messageId, text, true);
      finish(reply, { status: MessageStatus.ACTIVE, content: text });
      return undefined;
    }
    if (failure?.code === 'LLM_STREAM_ERROR') {
      endReveal(reply.messageId);
      finish(reply, { status: MessageStatus.FAILED });
      return undefined;
    }
    lookItUp(reply);
    const isLost = failure?.kind === 'offline';
    if (isLost && !isReconnect) return 'network-lost';
    if (reply.retriesLeft === 0) return isLost ? 'network-lost' : 'help-center';
    reply.retriesLeft--;
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    if (signal.aborted) return undefined;
  }
}

/**
 * Reads a reply that the server is writing. Each message has one reader: whoever asks again joins
 * it and gives it new attempts.
 */
export function followReply(conversationId: string, messageId: string): void {
  const known = open.get(messageId);
  if (known?.isBeingRead) {
    known.retriesLeft = RETRIES;
    return;
  }
  const reply: Reply = {
    conversationId,
    messageId,
    retriesLeft: RETRIES,
    isBeingRead: true,
    reading: new AbortController(),
  };
  const isReconnect = replyTroubles.get(messageId) !== undefined;
  open.set(messageId, reply);
  replyTroubles.set(messageId, undefined);
  const isClosed = new Promise<undefined>((resolve) => {
    reply.reading.signal.addEventListener('abort', () => resolve(undefined));
  });
  void whileStreaming(conversationId, () =>
    Promise.race([follow(reply, isReconnect), isClosed]),
  ).then((trouble) => {
    reply.isBeingRead = false;
    if (trouble && !reply.reading.signal.aborted) replyTroubles.set(messageId, trouble);
  });
}
