/*
 * Puts the comment above its replies, with a band to divide them, and chooses which menu items it
 * offers. The actions themselves belong to the page, which passes them in.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import type { CommentMenuItem } from '@/comments/item/CommentMenu';
import { deleteItem, reportItem } from '@/comments/list/getCommentMenuItems';
import { openCreator } from '@/profiles/creators/openCreator';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcResetOutline24 } from '@/design/icons/reset';
import { Skeleton } from '@/design/images/Skeleton';

import { CommentItem } from './CommentItem';

interface ThreadHeadProps {
  comment: ChatComment | undefined;
  isLoading: boolean;
  isMyCharacter: boolean;
  onPressLike: (comment: ChatComment) => void;
  /**
   * Takes no id, like blocking, because the page knows its own comment. Reporting takes one, as
   * the page uses the same handler for replies.
   */
  onPressDelete: () => void;
  onPressReport: (commentId: string) => void;
  onPressBlock: () => void;
}

/** The comment that a page of replies is about. */
export function ThreadHead({
  comment,
  isLoading,
  isMyCharacter,
  onPressLike,
  onPressDelete,
  onPressReport,
  onPressBlock,
}: ThreadHeadProps) {
  const { t } = useTranslation();

  // Comes before the check for a comment, which is also missing while it loads.
  if (isLoading) return <Skeleton height={120} style={styles.loading} />;
  if (!comment) return null;

  const blockItem: CommentMenuItem = {
    icon: <IcResetOutline24 size={20} />,
    label: t('character.comments.blockComment'),
    onPress: onPressBlock,
  };
  // One's own comment can be deleted here. Another's can be reported, and also blocked if the chat
  // is the user's own.
  const menuItems = comment.editable
    ? [deleteItem(onPressDelete, t)]
    : [reportItem(() => onPressReport(comment.id), t), ...(isMyCharacter ? [blockItem] : [])];

  return (
    <>
      <CommentItem
        comment={comment}
        menuItems={menuItems}
        onPressLike={() => onPressLike(comment)}
        onPressCreator={openCreator}
      />
      <View style={styles.band} />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { width: '100%', marginBottom: 8 },
  band: { height: 8, backgroundColor: colors.black[80] },
});
