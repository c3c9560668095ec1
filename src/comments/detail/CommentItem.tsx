/*
 * Draws a comment from top to bottom: its author with the time and a pin mark, the text, the
 * pictures, and a row with the likes and the menu. It holds no state and takes its handlers and
 * menu items from the caller. What the caller leaves out makes that part inert or absent: no items
 * means no menu button, and no creator handler means an author who can't be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { CharacterCommentStatus } from '@/chat/chatRecords';
import { CommentCounts } from '@/comments/item/CommentCounts';
import type { CommentItemProps } from '@/comments/item/commentItemProps';
import { CommentMenu } from '@/comments/item/CommentMenu';
import { CommentPictures } from '@/comments/item/CommentPictures';
import { CommentTime } from '@/comments/item/CommentTime';
import { CreatorName } from '@/comments/item/CreatorName';
import { ProfileAvatar } from '@/comments/item/ProfileAvatar';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { IcPinFill24 } from '@/design/icons/pin';
import { Typography } from '@/design/Typography';

/** A comment by itself, as wide as the screen. */
export function CommentItem({
  comment,
  menuItems = [],
  onPressLike,
  onPressCreator,
  style,
}: CommentItemProps) {
  const { t } = useTranslation();
  const { author, status, content, media, pinned } = comment;
  // Decides about the menu alone. A comment with another status is still drawn with its text,
  // pictures and likes, but its menu items are ignored.
  const isActive = status === CharacterCommentStatus.Active;
  // Stays undefined without a handler or when the author's handle is missing or empty, which also
  // disables the touchable below. The avatar and name are shown either way.
  const openAuthor =
    onPressCreator && author.handle ? () => onPressCreator(author.handle) : undefined;

  return (
    <View style={[styles.item, style]}>
      <View style={styles.top}>
        <Touchable onPress={openAuthor} disabled={!openAuthor} hitSlop={8} style={styles.author}>
          <ProfileAvatar author={author} size={28} />
          <View style={styles.names}>
            <CreatorName comment={comment} />
            <CommentTime comment={comment} />
          </View>
        </Touchable>
        {pinned && (
          <View style={styles.pinned}>
            <IcPinFill24 size={14} />
            <Typography variant="caption" style={styles.pinnedText}>
              {t('character.comments.pinned')}
            </Typography>
          </View>
        )}
      </View>
      <Typography variant="caption" lineHeight={20}>
        {content}
      </Typography>
      <CommentPictures media={media} />
      <View style={styles.actions}>
        <CommentCounts comment={comment} onPressLike={onPressLike} isWithoutReplies />
        {isActive && menuItems.length > 0 && (
          <CommentMenu items={menuItems}>
            <IcDotsVerticalOutline24 size={20} color={colors.white[60]} />
          </CommentMenu>
        )}
      </View>
    </View>
  );
}

/**
 * The author takes all the width that the pin mark leaves, so the mark sits at the far end. In the
 * last row the free space goes between the likes and the menu.
 */
const styles = StyleSheet.create({
  item: { gap: 12, padding: 16, backgroundColor: colors.black[100] },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 2 },
  pinned: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pinnedText: { fontWeight: '600' },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
