import { commentSubjects } from '@/comments/commentQueries';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { CharacterCommentApi } from './CharacterCommentApi';

export const MY_COMMENTS = ['my-comments'];

/** The user's own comments. No change elsewhere refreshes them: whoever shows them asks anew. */
export function useMyComments(limit = 50) {
  return useInfiniteCursorV2({
    queryKey: MY_COMMENTS,
    queryFn: (params) => CharacterCommentApi.getMyComments(params),
    params: { limit },
    meta: { subjects: { chat: commentSubjects.chat } },
  });
}
