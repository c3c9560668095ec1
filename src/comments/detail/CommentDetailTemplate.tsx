/*
 * Shows one comment, the replies of its thread and a draft for a new reply. The comment and the
 * replies are separate queries with separate ids, so either can be missing without the other.
 * Reports from the head and from the replies share one sheet, while blocking from here concerns
 * the head alone. Once the head has been deleted or blocked, the page is left.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ChatComment } from '@/chat/chatRecords';
import { useChatComment, useChatCommentReplies } from '@/comments/commentQueries';
import { BlockCommentBottomSheet } from '@/comments/list/BlockCommentBottomSheet';
import type { CommentListHandle } from '@/comments/list/CommentList';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { CharacterCommentsLayout } from '@/comments/page/CharacterCommentsLayout';
import { useCommentActions } from '@/comments/useCommentActions';
import { useCommentDraft } from '@/comments/useCommentDraft';
import { useIsMyChat } from '@/comments/useIsMyChat';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { isFinal } from '@/core/network/failure';
import { NotContent } from '@/design/controls/NotContent';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { useRankedChatDetail } from '@/discovery/rankedChatQueries';

import { ThreadHead } from './ThreadHead';

interface CommentDetailTemplateProps {
  chatId: string;
  /** The comment at the top. */
  commentId: string;
  /** Whose replies follow, and where a new one goes. */
  threadId: string;
}

export function CommentDetailTemplate({ chatId, commentId, threadId }: CommentDetailTemplateProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data: chat } = useRankedChatDetail(chatId);
  const isMyCharacter = useIsMyChat(chat?.item);
  const { data, isLoading, error } = useChatComment(chatId, commentId, true);
  // A query keeps its last data when a refetch fails, so data alone would go on showing a comment
  // that is gone. After other errors the last data stays.
  const comment = isFinal(error) ? undefined : data; // deleted meanwhile
  const replies = useChatCommentReplies(chatId, threadId);
  const list = useRef<CommentListHandle>(null);
  const draft = useCommentDraft({
    chatId,
    parentId: threadId,
    // The list is looked up when the post has succeeded, not at render, and may be unmounted by
    // then.
    onPosted: () => list.current?.scrollToTop(),
  });
  const actions = useCommentActions();
  // The sheet is rendered once for the whole page, so the id tells it which comment was meant.
  const [reportedId, setReportedId] = useState<string>();
  // The sheet keeps clear of the bottom inset, or leaves 16 where that is 0.
  const report = useBottomSheet({
    isHandle: true,
    isKeyboardAvoidingView: false,
    style: { paddingBottom: bottom || 16 },
  });
  const blocking = useBottomSheet({ isHandle: true, isKeyboardAvoidingView: false });

  function openReport(id: string) {
    setReportedId(id);
    report.openSheet();
  }

  /** Once the comment is gone, so is its page. */
  async function leaveAfter(change: (comment: ChatComment) => Promise<boolean>) {
    if (!comment) return;
    // Marked before the request, since the user may move on while it runs. The step back is then
    // left to the mark instead of being done directly.
    const here = markHere();
    // When the change reports false, the page stays.
    if (await change(comment.item)) here.whenBack(() => router.back());
  }

  async function block() {
    // The sheet stays open while the request runs and closes after it, also when the block did not
    // succeed.
    await leaveAfter(actions.block);
    await blocking.closeSheet();
  }

  // The user's own comments and old links also lead to threads that are gone.
  if (isFinal(error) && !replies.isLoading && !replies.comments) {
    // Reached when both the comment and its replies are missing. An empty list of replies is
    // truthy, so such a thread still gets the normal page, only without its head.
    return (
      <>
        <BackButtonHeader />
        <NotContent title={t('character.comments.noResultsFound')} />
      </>
    );
  }
  return (
    <>
      <BackButtonHeader />
      <CharacterCommentsLayout
        ref={list}
        comments={replies.comments}
        isLoading={replies.isLoading}
        isMyCharacter={isMyCharacter}
        onPressReport={openReport}
        onEndReached={replies.loadMore}
        headerComponent={
          <ThreadHead
            comment={comment?.item}
            isLoading={isLoading}
            isMyCharacter={isMyCharacter}
            onPressLike={actions.toggleLike}
            onPressDelete={() => void leaveAfter(actions.remove)}
            onPressReport={openReport}
            onPressBlock={blocking.openSheet}
          />
        }
        draft={draft}
      />
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            commentId={reportedId}
            chatId={chatId}
            screen={SCREENS.COMMENT_DETAIL}
            tags={chat?.item.tags}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
      {blocking.renderBottomSheet({
        children: (
          <BlockCommentBottomSheet onConfirm={block} onCancel={() => void blocking.closeSheet()} />
        ),
      })}
    </>
  );
}
