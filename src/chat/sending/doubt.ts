import type { ConversationMessage } from '@/chat/conversationRecords';
import { cachedMessages, refreshMessages } from '@/chat/messageQueries';
import { currentSession } from '@/core/auth/session';
import { failureOf, isFinal } from '@/core/network/failure';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

const FIRST_WAIT = 500;
const LONGEST_WAIT = 4000;
/** A request that has outlived its connection is done by then, or never. */
const PATIENCE = 20_000;

/** True when the server may have done what it was asked, although it did not say so. */
function isInDoubt(error: unknown): boolean {
  const { status } = failureOf(error);
  return status === undefined || status < 400 || status === 408 || status >= 500;
}

/** Reads the messages until they show what was asked for, or until they would have to. */
async function isSeen(
  conversationId: string,
  isDone: (messages: readonly ConversationMessage[]) => boolean,
  session: number,
): Promise<boolean> {
  const end = clock.now() + PATIENCE;
  for (
    let wait = FIRST_WAIT;
    session === currentSession();
    wait = Math.min(wait * 1.5, LONGEST_WAIT)
  ) {
    const isLast = clock.now() >= end;
    const answer = await refreshMessages(conversationId).then(() => 'read', isFinal);
    if (isDone(cachedMessages(conversationId))) return true;
    if (answer === true || (answer === 'read' && isLast)) return false;
    const left = end - clock.now();
    await new Promise((resolve) => setTimeout(resolve, left > 0 ? Math.min(wait, left) : wait));
  }
  return false;
}

/**
 * Asks the server for something that shows in the messages. A request that broke off may have
 * worked all the same: it fails only once the messages prove that it has not. Never ask a second
 * time instead: it might be done, and paid for, twice.
 */
export async function askOnce<T>(
  conversationId: string,
  ask: () => Promise<T>,
  isDone: (messages: readonly ConversationMessage[]) => boolean,
): Promise<T | undefined> {
  const session = currentSession();
  const hasNetwork = network.isConnected();
  try {
    return await ask();
  } catch (error) {
    const isDoubtful = hasNetwork && isInDoubt(error);
    if (isDoubtful && (await isSeen(conversationId, isDone, session))) return undefined;
    throw error;
  }
}
