/*
 * Shows one comment as the header of a list of its replies, under a title bar that leads back. The
 * parent comment comes in as a prop, so it can show before the replies have been read; its chat id
 * and its own id select them. Reporting and going back are left to the sheet around it.
 */
import { type Ref, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { useChatCommentReplies } from '@/comments/commentQueries';
import { CommentItem } from '@/comments/list/CommentItem';
import { CommentList, type CommentListHandle } from '@/comments/list/CommentList';
import { openCreator } from '@/profiles/creators/openCreator';
import { useCommentActions } from '@/comments/useCommentActions';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { backButton } from '@/platform/backButton';

import { insetSeparator, PaneHeader } from './PaneHeader';

interface ExploreCommentReplyProps {
  /**
   * Handed to the inner list, which lets the sheet scroll the replies after a post.
   */
  ref: Ref<CommentListHandle>;
  parentComment: ChatComment;
  onBack: () => void;
  isMyCharacter: boolean;
  onPressReport: (commentId: string) => void;
  sortBy?: string;
}

/** A comment and the replies to it. */
export function ExploreCommentReply({
  ref,
  parentComment,
  onBack,
  isMyCharacter,
  onPressReport,
  sortBy,
}: ExploreCommentReplyProps) {
  const { t } = useTranslation();
  const {
    comments: replies,
    isLoading,
    loadMore,
  } = useChatCommentReplies(parentComment.chat_id, parentComment.id);
  // For the parent comment alone, which sits in the header and is not one of the list's
  // `comments`.
  const { toggleLike } = useCommentActions();

  // The phone's button leads to the comments, and only from there out of the sheet.
  const goBack = useEffectEvent(onBack);
  // Registers once per mount, and `goBack` still reaches the newest `onBack`. The sheet passes a
  // new arrow function on each render, so depending on `onBack` would register again each time.
  // What `onPress` returns becomes the effect's cleanup.
  useEffect(() => backButton.onPress(() => goBack()), []);

  return (
    <>
      <PaneHeader title={t('character.comments.reply')} onBack={onBack} />
      <CommentList
        ref={ref}
        comments={replies}
        isLoading={isLoading}
        isMyCharacter={isMyCharacter}
        onPressReport={onPressReport}
        onEndReached={loadMore}
        sortBy={sortBy}
        bottomPadding={0}
        headerComponent={
          <>
            <CommentItem
              comment={parentComment}
              onPressLike={() => toggleLike(parentComment)}
              onPressCreator={openCreator}
            />
            <View style={styles.line} />
          </>
        }
        commentStyle={styles.reply}
        separatorStyle={styles.separator}
        notContentStyle={styles.empty}
      />
    </>
  );
}

/**
 * `separator` repeats the insets of `reply`, 44 and 16, so the lines are as wide as the replies'
 * content. Change them together.
 */
const styles = StyleSheet.create({
  line: { ...insetSeparator, marginVertical: 8, backgroundColor: colors.white[5] },
  reply: { paddingStart: 44, paddingEnd: 16, paddingVertical: 16 },
  separator: { height: 1, marginStart: 44, marginEnd: 16 },
  empty: { marginVertical: 50 },
});
