/*
 * Shows two panes side by side, each as wide as the window: the chat's comments, and the thread of
 * the comment that was opened. Opening one sets `opened`, which slides the panes by one width,
 * mounts the thread and makes that comment the parent of the draft; going back clears it. The
 * input bar and the report sheet serve both panes and sit outside the sliding row, so they don't
 * move with it. A finished post scrolls the list in front and updates the chat's statistics.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import type { ChatComment } from '@/chat/chatRecords';
import { useUpdateChatStatistics } from '@/chat/useUpdateChatStatistics';
import { useChatComments } from '@/comments/commentQueries';
import { CommentList, type CommentListHandle } from '@/comments/list/CommentList';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { useCommentDraft } from '@/comments/useCommentDraft';
import { useRtl } from '@/core/i18n/direction';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { ReachableView } from '@/design/frames/ReachableView';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { ExploreCommentInput } from './ExploreCommentInput';
import { ExploreCommentReply } from './ExploreCommentReply';
import { insetSeparator, PaneHeader } from './PaneHeader';

interface CommentBottomSheetProps {
  chatId: string;
  isMyCharacter: boolean;
  tags?: string[];
  /** The explore tab whose card counts these comments. */
  sortBy?: string;
}

const SLIDE = { duration: 300, easing: Easing.out(Easing.exp) };

/** A chat's comments in a sheet. The replies to one slide in from the side. */
export function CommentBottomSheet({
  chatId,
  isMyCharacter,
  tags = [],
  sortBy,
}: CommentBottomSheetProps) {
  const { t } = useTranslation();
  const { isRtl } = useRtl();
  // The panes take 70% of the window's height, or 35% while the keyboard shows: of 800, that is
  // 560 or 280.
  const { width, height } = useWindowDimensions();
  const { osKeyboardStatus } = useKeyboard('commentSheet');
  const { comments, isLoading, loadMore } = useChatComments(chatId);
  // The comment as it was when pressed, or undefined while the list of comments is in front.
  const [opened, setOpened] = useState<ChatComment>();
  const [isEditing, setEditing] = useState(false);
  const [reportedId, setReportedId] = useState<string>();
  const commentList = useRef<CommentListHandle>(null);
  const replyList = useRef<CommentListHandle>(null);
  const report = useBottomSheetV2({ isHandle: true });
  const updateStatistics = useUpdateChatStatistics();

  // Prefers the entry in the current list, so that changes to the comment reach the thread. If the
  // list doesn't hold it, the copy from the press keeps the thread open.
  const parent = opened && (comments?.find(({ id }) => id === opened.id) ?? opened);
  const isThreadOpen = parent !== undefined;
  const draft = useCommentDraft({
    chatId,
    parentId: parent?.id,
    // Each list has a ref of its own, because the comments stay mounted while a thread covers
    // them.
    onPosted() {
      (isThreadOpen ? replyList : commentList).current?.scrollToTop();
      updateStatistics({ chatId, sortBy, action: 'comment' });
    },
  });

  const offset = useSharedValue(0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  useEffect(() => {
    // In a window 390 wide, opening a thread moves the row from 0 to -390, which brings the second
    // pane into view. Right to left, the second pane lies on the other side, so the sign flips. If
    // the width changes while a thread is open, the effect runs again and moves the row to the new
    // offset.
    offset.set(withTiming(isThreadOpen ? (isRtl ? width : -width) : 0, SLIDE));
  }, [isThreadOpen, isRtl, width, offset]);

  // Comments and replies both report through here, so one id and one sheet are enough.
  function openReport(commentId: string) {
    setReportedId(commentId);
    report.openSheet();
  }

  return (
    <View style={styles.sheet}>
      <Animated.View
        style={[
          styles.panes,
          { width: 2 * width, height: height * (osKeyboardStatus === 'show' ? 0.35 : 0.7) },
          slide,
        ]}
      >
        <ReachableView isReachable={!isThreadOpen} style={{ width }}>
          <PaneHeader title={t('character.comments.comments')} />
          <CommentList
            ref={commentList}
            comments={comments}
            isLoading={isLoading}
            isMyCharacter={isMyCharacter}
            onPressReport={openReport}
            onPressComment={setOpened}
            onEditingChange={setEditing}
            onEndReached={loadMore}
            sortBy={sortBy}
            bottomPadding={0}
            separatorStyle={insetSeparator}
          />
        </ReachableView>
        <View style={{ width }}>
          {parent && (
            <ExploreCommentReply
              ref={replyList}
              parentComment={parent}
              onBack={() => setOpened(undefined)}
              isMyCharacter={isMyCharacter}
              onPressReport={openReport}
              sortBy={sortBy}
            />
          )}
        </View>
      </Animated.View>
      {!isEditing && (
        <ExploreCommentInput
          draft={draft}
          placeholder={t(
            isThreadOpen
              ? 'character.comments.leaveYourReply'
              : 'character.comments.leaveYourComment',
          )}
        />
      )}
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            commentId={reportedId}
            chatId={chatId}
            tags={tags}
            screen={SCREENS.EXPLORE}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </View>
  );
}

/**
 * The row of panes is twice as wide as the window, and `overflow` cuts off the pane that is out of
 * view.
 */
const styles = StyleSheet.create({
  sheet: { overflow: 'hidden' },
  panes: { flexDirection: 'row' },
});
