/*
 * Joins the comments of one chat, the draft for a new one and a report sheet, and hands them to
 * the layout that draws them. Reaching the end of the list loads more, and a finished post scrolls
 * it back to the top. A press on report stores the comment's id and opens the sheet, which reads
 * the id from that state.
 */
import { type ReactElement, useRef, useState } from 'react';

import { useChatComments } from '@/comments/commentQueries';
import type { CommentListHandle } from '@/comments/list/CommentList';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { useCommentDraft } from '@/comments/useCommentDraft';
import { SCREENS } from '@/core/navigation/screens';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { CharacterCommentsLayout } from './CharacterCommentsLayout';

interface CharacterCommentsTabProps {
  chatId: string;
  characterTags: string[];
  isMyCharacter: boolean;
  headerComponent?: ReactElement;
  /** The comment that the page was opened to change. */
  editedId?: string;
}

/** A chat's comments, to read and to write. */
export function CharacterCommentsTab({
  chatId,
  characterTags,
  isMyCharacter,
  headerComponent,
  editedId,
}: CharacterCommentsTabProps) {
  const { comments, isLoading, loadMore } = useChatComments(chatId);
  const list = useRef<CommentListHandle>(null);
  // The ref is read inside the callback and not during the render, when it may still be null.
  const draft = useCommentDraft({ chatId, onPosted: () => list.current?.scrollToTop() });
  // One sheet serves all the comments. The id stays set after the sheet closes, until another
  // comment is reported.
  const [reportedId, setReportedId] = useState<string>();
  const report = useBottomSheetV2({ isHandle: true });

  return (
    <>
      <CharacterCommentsLayout
        ref={list}
        comments={comments}
        isLoading={isLoading}
        isMyCharacter={isMyCharacter}
        onPressReport={(commentId) => {
          setReportedId(commentId);
          report.openSheet();
        }}
        onEndReached={loadMore}
        headerComponent={headerComponent}
        firstEditedId={editedId}
        draft={draft}
      />
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            commentId={reportedId}
            screen={SCREENS.WORLD_DETAIL}
            tags={characterTags}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </>
  );
}
