import { type ConversationMessage, MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { loadedMessages, useGetConversationMessages } from '@/chat/messageQueries';
import { isStreaming, useStreamingState } from '@/chat/stream/streamingState';

/** What the next message has to wait for: the list, the reply to the last one, or its retry. */
export type Obstacle = 'loading' | 'reply' | 'failure';

export function findFailed(messages: readonly ConversationMessage[] | undefined) {
  return messages?.find(({ status }) => status === MessageStatus.FAILED);
}

function obstacleIn(
  messages: readonly ConversationMessage[] | undefined,
  isBusy: boolean,
): Obstacle | undefined {
  if (isBusy || messages?.some(isPending)) return 'reply';
  if (!messages) return 'loading';
  return findFailed(messages) && 'failure';
}

/** Nothing when the user may send. */
export function findObstacle(conversationId: string): Obstacle | undefined {
  return obstacleIn(loadedMessages(conversationId), isStreaming(conversationId));
}

export function useObstacle(conversationId: string): Obstacle | undefined {
  const { messages } = useGetConversationMessages(conversationId);
  const { isLoading } = useStreamingState(conversationId);
  return obstacleIn(messages, isLoading);
}
