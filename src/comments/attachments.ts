import type { CommentMedia } from '@/chat/chatRecords';
import type { MediaProfile } from '@/core/records';

/** How requests name the pictures of a comment. */
export function attachmentsOf(pictures: readonly MediaProfile[]): CommentMedia {
  return { attachments: pictures.map(({ id }) => ({ id, source: 'chat_comment_media' })) };
}
