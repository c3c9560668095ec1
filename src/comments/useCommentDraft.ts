/*
 * Holds the text and the one picture of a comment until the server accepts them. Picking a picture
 * uploads it straight away, so sending only passes on the record that the upload returned. A post
 * that succeeds removes from the draft just what was sent, while a refused or failed one leaves it
 * as it was.
 */
import { useState } from 'react';

import type { MediaProfile } from '@/core/records';
import { markHere } from '@/core/navigation/here';
import { useOneAtATime } from '@/core/useOneAtATime';
import { keyboard } from '@/platform/keyboard';

import { attachmentsOf } from './attachments';
import { useCreateChatComment } from './commentQueries';
import { hasReferrerCode } from './hasReferrerCode';
import { tell, tellOutcome } from './tellOutcome';
import { useImageUpload } from './useImageUpload';

interface CommentDraftOptions {
  chatId: string;
  /** The thread to answer in; without it a thread is begun. */
  parentId?: string;
  onPosted?: () => void;
}

/** A comment that is being written. It stays until the server has it. */
export function useCommentDraft({ chatId, parentId, onPosted }: CommentDraftOptions) {
  const [text, setText] = useState('');
  const [picture, setPicture] = useState<MediaProfile>();
  const { isUploading, handleImagePick } = useImageUpload();
  const { mutateAsync: post } = useCreateChatComment();

  const posting = useOneAtATime(async () => {
    // Only the sent copy is trimmed. The untrimmed text is what gets cut off afterwards: with "Hi"
    // sent and "Hi there" in the field by then, " there" remains, and a field changed to "Ho" is
    // kept whole.
    const content = text.trim();
    if (content === '') return;
    if (hasReferrerCode(content)) return tell('customErrorToast', 'referrerCodeNotAllowed');
    const here = markHere();
    const body = {
      content,
      ...(parentId && { parent_id: parentId }),
      ...(picture && { media: attachmentsOf([picture]) }),
    };
    if (!(await tellOutcome(post({ chatId, body }), 'commentPosted', 'failedToPost'))) return;
    here.ifStill(() => keyboard.dismiss());
    // What was added meanwhile is the next comment.
    setText((typed) => (typed.startsWith(text) ? typed.slice(text.length) : typed));
    // Compared by identity, so a picture chosen during the post stays for the next comment.
    setPicture((chosen) => (chosen === picture ? undefined : chosen));
    onPosted?.();
  });

  async function pickPicture() {
    const picked = await handleImagePick();
    // A cancelled or failed pick leaves the earlier picture in place.
    if (picked) setPicture(picked);
  }

  return {
    text,
    setText,
    picture,
    pickPicture: () => void pickPicture(),
    removePicture: () => setPicture(undefined),
    isUploading,
    send: posting.run,
    isPosting: posting.isRunning,
  };
}

export type CommentDraft = ReturnType<typeof useCommentDraft>;
