/*
 * Wraps the comment mutations in actions that take a whole comment. Each runs through `once`,
 * which refuses a repeat while the same action on the same comment is under way. Failures come
 * back as false and not as a rejection, with a toast for all but the like.
 */
import { useRef } from 'react';

import type { ChatComment, ChatCommentUpdateBody } from '@/chat/chatRecords';

import {
  useBlockChatComment,
  useDeleteChatComment,
  useLikeChatComment,
  usePinChatComment,
  useUpdateChatComment,
} from './commentQueries';
import { hasReferrerCode } from './hasReferrerCode';
import { tell, tellOutcome } from './tellOutcome';

const idsOf = ({ chat_id, id }: ChatComment) => ({ chatId: chat_id, commentId: id });

/** What can be done with a comment. Each says how it ended; most also answer whether it went well. */
export function useCommentActions() {
  const { mutateAsync: like } = useLikeChatComment();
  const { mutateAsync: pin } = usePinChatComment();
  const { mutateAsync: remove } = useDeleteChatComment();
  const { mutateAsync: block } = useBlockChatComment();
  const { mutateAsync: update } = useUpdateChatComment();
  // A ref changes at once, so it stops a second press that comes before the next render.
  const underWay = useRef(new Set<string>());

  /** A second press on the same thing asks for nothing new. */
  async function once(name: string, { id }: ChatComment, act: () => Promise<boolean>) {
    // Liking and pinning one comment may overlap, but two likes of it may not.
    const key = `${name} ${id}`;
    if (underWay.current.has(key)) return false;
    underWay.current.add(key);
    // Frees the key after a failure too, or the action would stay refused.
    return act().finally(() => underWay.current.delete(key));
  }

  return {
    // Asks for the opposite of what the passed comment says, so callers should pass its current
    // state.
    toggleLike: (comment: ChatComment) =>
      void once('like', comment, () =>
        like({ ...idsOf(comment), like: !comment.is_liked }).then(
          () => true,
          () => false,
        ),
      ),
    togglePin: (comment: ChatComment) =>
      void once('pin', comment, () =>
        comment.pinned
          ? tellOutcome(pin({ ...idsOf(comment), pin: false }), 'commentUnpinned', 'failedToUnpin')
          : tellOutcome(pin({ ...idsOf(comment), pin: true }), 'commentPinned', 'failedToPin'),
      ),
    remove: (comment: ChatComment) =>
      once('remove', comment, () =>
        tellOutcome(remove(idsOf(comment)), 'commentDeleted', 'failedToDelete'),
      ),
    block: (comment: ChatComment) =>
      once('block', comment, () =>
        tellOutcome(block({ ...idsOf(comment), block: true }), 'userBlocked', 'failedToBlock'),
      ),
    save: (comment: ChatComment, body: ChatCommentUpdateBody) =>
      once('save', comment, async () => {
        // Checked before the update, so a refused text is not sent.
        if (hasReferrerCode(body.content)) {
          tell('customErrorToast', 'referrerCodeNotAllowed');
          return false;
        }
        return tellOutcome(update({ ...idsOf(comment), body }), 'commentUpdated', 'failedToUpdate');
      }),
  };
}
