import { conversationKeys } from '@/chat/conversationQueries';
import { MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { cachedMessages, editMessages, refreshMessages } from '@/chat/messageQueries';
import { currentSession, onSignOut } from '@/core/auth/session';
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
/** By then the server's list knows that a reply is complete; mostly it does so at once. */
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
onSignOut(() => following.clear());

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Asks the server how far the reply is, whoever has read it. */
async function findStanding(reply: Reply): Promise<'writing' | 'finished' | 'unknown'> {
  const { conversationId, messageId } = reply;
  try {
    await refreshMessages(conversationId);
  } catch {
    return 'unknown';
  }
  const message = cachedMessages(conversationId).find(({ id }) => id === messageId);
  if (message && isPending(message)) return 'writing';
  if (message?.content) revealReply(messageId, message.content, true);
  else endReveal(messageId);
  return 'finished';
}

/** The reply was read to its end, but its record cannot be fetched: it is written here. */
function completeHere({ conversationId, messageId }: Reply, content: string): void {
  editMessages(conversationId, (messages) =>
    messages.map((message) =>
      message.id === messageId ? { ...message, content, status: MessageStatus.ACTIVE } : message,
    ),
  );
}

async function read(reply: Reply): Promise<{ text: string; failure?: Failure }> {
  try {
    const text = await readReply(reply.conversationId, reply.messageId);
    refreshBalances();
    return { text };
  } catch (error) {
    const failure = failureOf(error);
    reportRefusal(failure);
    return { text: '', failure };
  }
}

/** Reads a reply until the server has finished it; gives the trouble that ends the attempts. */
async function follow(
  reply: Reply,
  trouble: ReplyTrouble | undefined,
): Promise<ReplyTrouble | undefined> {
  const session = currentSession();
  const findStandingAfter = async (delay: number) => {
    await pause(delay);
    return session === currentSession() ? findStanding(reply) : 'finished';
  };
  if (trouble && (await findStanding(reply)) === 'finished') return undefined;

  for (;;) {
    const { text, failure } = await read(reply);
    const isLost = failure?.kind === 'offline';
    if (isLost && trouble !== 'network-lost') return 'network-lost';

    const isOver = !failure || failure.code === 'LLM_STREAM_ERROR';
    // The next message has to wait for this, so a quick answer is worth a request.
    if (isOver && (await findStandingAfter(0)) === 'finished') return undefined;
    const retryDelay = reply.retriesLeft > 0 ? RETRY_DELAY : 0;
    const standing = await findStandingAfter(isOver ? SETTLE_DELAY : retryDelay);
    if (standing === 'finished') {
      // The end of the stream would have told how close the two are now.
      if (failure)
        void queryClient.invalidateQueries({
          queryKey: conversationKeys.detail(reply.conversationId),
        });
      return undefined;
    }
    if (standing === 'unknown' && text !== '') {
      completeHere(reply, text);
      return undefined;
    }
    if (reply.retriesLeft === 0) return isLost ? 'network-lost' : 'help-center';
    reply.retriesLeft--;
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
    .finally(() => following.get(messageId) === reply && following.delete(messageId));
}
