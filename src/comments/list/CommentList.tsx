/*
 * Shows comments in a virtualised list and joins each row to the actions its menu offers. The data
 * belongs to the owner; the list itself remembers only which comment is being edited and which one
 * the block sheet is about. Both are kept as ids and looked up in the current comments, so a
 * refetch cannot leave a stale record behind. Deleting also lowers the chat's comment count.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { useUpdateChatStatistics } from '@/chat/useUpdateChatStatistics';
import { openCreator } from '@/profiles/creators/openCreator';
import { useCommentActions } from '@/comments/useCommentActions';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';

import { BlockCommentBottomSheet } from './BlockCommentBottomSheet';
import { CommentItem } from './CommentItem';
import { CommentSkeletons } from './CommentSkeletons';
import { getCommentMenuItems } from './getCommentMenuItems';
import { NotComment } from './NotComment';

export interface CommentListHandle {
  /** At once. */
  scrollToTop: () => void;
}

export interface CommentListProps {
  ref?: Ref<CommentListHandle>;
  /** In the server's order. Nothing as long as they are unknown, so that nobody reads "No Comments". */
  comments: ChatComment[] | undefined;
  /**
   * Matters only while there are no rows: it chooses the skeletons over the empty notice.
   */
  isLoading: boolean;
  /** The signed-in user made the chat, and may pin and block. */
  isMyCharacter: boolean;
  onPressReport: (commentId: string) => void;
  onEndReached: () => void;
  /** In place of opening the thread. */
  onPressComment?: (comment: ChatComment) => void;
  /** In place of editing a comment in the list. */
  onPressEdit?: (comment: ChatComment) => void;
  /**
   * Called once after mounting with the state at that time, then each time the state flips.
   */
  onEditingChange?: (isEditing: boolean) => void;
  /** Whose text is open for changes from the start. */
  firstEditedId?: string;
  /** The explore tab whose card counts these comments. */
  sortBy?: string;
  headerComponent?: ReactElement;
  /** Space below the last comment. */
  bottomPadding?: number;
  commentStyle?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
  notContentStyle?: StyleProp<ViewStyle>;
}

/** Comments, or the replies to one, with all that their menus offer. */
export function CommentList({
  ref,
  comments,
  isLoading,
  isMyCharacter,
  onPressReport,
  onEndReached,
  onPressComment,
  onPressEdit,
  onEditingChange,
  firstEditedId,
  sortBy,
  headerComponent,
  bottomPadding = 100,
  commentStyle,
  separatorStyle,
  notContentStyle,
}: CommentListProps) {
  const { t } = useTranslation();
  const list = useRef<LegendListRef>(null);
  // firstEditedId counts on the first render only; changing the prop later does not move the
  // editor.
  const [editingId, setEditingId] = useState(firstEditedId);
  const [blockedId, setBlockedId] = useState<string>();
  const blocking = useBottomSheet({ isHandle: true, isKeyboardAvoidingView: false });
  const actions = useCommentActions();
  const updateStatistics = useUpdateChatStatistics();
  const [area, measure] = useMeasuredSize();

  useImperativeHandle(ref, () => ({
    scrollToTop: () => void list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));

  // An effect event sees the latest onEditingChange without being a dependency, so a new callback
  // from the owner does not trigger another report.
  const tellOwner = useEffectEvent((isEditing: boolean) => onEditingChange?.(isEditing));
  // -1 when nothing is edited, and also while the edited comment is not among the loaded ones. A
  // firstEditedId from a later page thus counts as editing only once that page is in.
  const editedAt = comments?.findIndex(({ id }) => id === editingId) ?? -1;
  const isEditing = editedAt >= 0;
  useEffect(() => tellOwner(isEditing), [isEditing]);

  // Also when the keyboard takes half of the list away.
  const height = area?.height;
  // Brings the edited row to the middle, and does so again when the comments or the height change,
  // as either can move it. Each change clears the pending timer, so several within 100 ms end in
  // one scroll.
  useEffect(() => {
    if (editedAt < 0) return;
    const timer = setTimeout(
      () =>
        void list.current?.scrollToIndex({ index: editedAt, viewPosition: 0.5, animated: true }),
      100,
    );
    return () => clearTimeout(timer);
  }, [editedAt, comments, height]);

  // The count drops by one only after the removal reports success; otherwise the statistics stay
  // as they were.
  async function remove(comment: ChatComment) {
    if (!(await actions.remove(comment))) return;
    updateStatistics({ chatId: comment.chat_id, sortBy, action: 'comment', delta: -1 });
  }

  // The sheet waits on this promise, so its red button stays off until the block has settled and
  // the sheet is closed.
  async function block() {
    const comment = comments?.find(({ id }) => id === blockedId);
    if (!comment) return;
    await actions.block(comment);
    await blocking.closeSheet();
  }

  const renderComment = (comment: ChatComment) => (
    <CommentItem
      comment={comment}
      menuItems={getCommentMenuItems(
        comment,
        isMyCharacter,
        {
          onPressPin: () => actions.togglePin(comment),
          onPressBlock: () => {
            setBlockedId(comment.id);
            blocking.openSheet();
          },
          // With onPressEdit the owner takes over and editingId stays untouched, so no editor
          // opens in the row.
          onPressEdit: () => (onPressEdit ? onPressEdit(comment) : setEditingId(comment.id)),
          onPressDelete: () => void remove(comment),
          onPressReport: () => onPressReport(comment.id),
        },
        t,
      )}
      onPressLike={() => actions.toggleLike(comment)}
      onPressCreator={openCreator}
      onPressComment={onPressComment && (() => onPressComment(comment))}
      isEditing={comment.id === editingId}
      onSaveEdit={async (body) => {
        // The editor closes only on a successful save; after a failed one it stays open for
        // another try.
        if (await actions.save(comment, body)) setEditingId(undefined);
      }}
      onCancelEdit={() => setEditingId(undefined)}
      style={commentStyle}
    />
  );

  // Rows are drawn anew when extraData changes, so it joins the two values that renderComment uses
  // besides the item. The edited row is kept rendered even when scrolled far away, or its editor
  // would be unmounted. An empty list has three faces: skeletons while loading, nothing while
  // comments is undefined, and the notice for a known empty array.
  return (
    <View style={styles.area} onLayout={measure}>
      <LegendList
        ref={list}
        data={comments ?? []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }: { item: ChatComment }) => renderComment(item)}
        extraData={`${editingId} ${isMyCharacter}`}
        alwaysRender={editingId === undefined ? undefined : { keys: [editingId] }}
        ItemSeparatorComponent={() => <View style={[styles.separator, separatorStyle]} />}
        ListHeaderComponent={headerComponent}
        ListEmptyComponent={
          isLoading ? <CommentSkeletons /> : comments && <NotComment style={notContentStyle} />
        }
        estimatedItemSize={130}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottomPadding }}
        style={styles.list}
      />
      {blocking.renderBottomSheet({
        children: (
          <BlockCommentBottomSheet onConfirm={block} onCancel={() => void blocking.closeSheet()} />
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  list: { flex: 1 },
  separator: { height: 2, marginTop: 8, backgroundColor: colors.white[5] },
});
