import { router } from 'expo-router';

import type { ChatComment } from '@/chat/chatRecords';
import { SCREENS } from '@/core/navigation/screens';

/** Shows a comment with the replies to it; a reply shows in the thread that it belongs to. */
export function openThread({ chat_id, id, parent_id, thread_id }: ChatComment): void {
  const commentId = parent_id ?? id;
  router.push({
    pathname: SCREENS.COMMENT_DETAIL,
    params: { chatId: chat_id, commentId, threadId: thread_id ?? commentId },
  });
}
