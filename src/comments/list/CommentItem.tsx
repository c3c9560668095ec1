/*
 * Lays out one row of a comment list: the avatar on the left, and beside it the pin mark, name,
 * menu, time, text with pictures, and counts. The comment's status decides the name, the menu and
 * whether replies can be opened. The row keeps no state of its own: the owner says whether it is
 * being edited and receives each press through a callback.
 */
import { StyleSheet, View } from 'react-native';

import { CharacterCommentStatus, type ChatCommentUpdateBody } from '@/chat/chatRecords';
import { CommentCounts } from '@/comments/item/CommentCounts';
import { CommentEditor } from '@/comments/item/CommentEditor';
import type { CommentItemProps } from '@/comments/item/commentItemProps';
import { CommentMenu } from '@/comments/item/CommentMenu';
import { CommentPictures } from '@/comments/item/CommentPictures';
import { CommentTime } from '@/comments/item/CommentTime';
import { ProfileAvatar } from '@/comments/item/ProfileAvatar';
import { openThread } from '@/comments/openThread';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { IcPinFill24 } from '@/design/icons/pin';
import { Typography } from '@/design/Typography';

/**
 * Editing needs isEditing together with both onSaveEdit and onCancelEdit. If one of the three is
 * missing, the row goes on showing the plain text.
 */
interface ListCommentItemProps extends CommentItemProps {
  /** In place of opening the thread. */
  onPressComment?: () => void;
  isEditing?: boolean;
  onSaveEdit?: (body: ChatCommentUpdateBody) => Promise<unknown>;
  onCancelEdit?: () => void;
}

/** A comment among others. */
export function CommentItem({
  comment,
  menuItems = [],
  onPressLike,
  onPressCreator,
  onPressComment,
  isEditing = false,
  onSaveEdit,
  onCancelEdit,
  style,
}: ListCommentItemProps) {
  const { t } = useTranslation();
  const { author, status, content, media, pinned } = comment;
  // Gates the nickname, the menu and the way to the replies. Text, pictures and counts are drawn
  // whatever the status is.
  const isActive = status === CharacterCommentStatus.Active;
  // Also read out as the avatar button's label, so a screen reader hears the same name that is on
  // show.
  const name = isActive ? author.nickname : t('character.comments.deletedUser');
  // Undefined without a handler or with an empty handle. Avatar and name both take their disabled
  // state from it, so neither can be pressed when there is no profile to open.
  const openAuthor =
    onPressCreator && author.handle ? () => onPressCreator(author.handle) : undefined;

  // The editor replaces the text and pictures only; name, time and counts stay around it. Pressing
  // the replies calls onPressComment if the owner gave one and otherwise opens the thread; for a
  // comment that is not active it gets no handler at all.
  return (
    <View style={[styles.item, style]}>
      <Touchable
        onPress={openAuthor}
        disabled={!openAuthor}
        aria-label={name}
        hitSlop={12}
        style={styles.avatar}
      >
        <ProfileAvatar author={author} size={20} color={colors.white[60]} />
      </Touchable>
      <View style={styles.column}>
        {pinned && (
          <View style={styles.pinned}>
            <IcPinFill24 size={12} color={colors.white[60]} />
            <Typography variant="smallCaption" color={colors.white[60]}>
              {t('character.comments.pinned')}
            </Typography>
          </View>
        )}
        <View style={styles.names}>
          <Touchable
            onPress={openAuthor}
            disabled={!openAuthor}
            hitSlop={{ top: 12, bottom: 4 }}
            style={styles.author}
          >
            <Typography variant="smallCaption" numberOfLines={1} style={styles.name}>
              {name}
            </Typography>
            {author.is_creator && (
              <Typography variant="smallCaption" fontSize={10} style={styles.badge}>
                {t('character.comments.author')}
              </Typography>
            )}
          </Touchable>
          {isActive && menuItems.length > 0 && (
            <CommentMenu items={menuItems}>
              <IcDotsVerticalOutline24 size={16} color={colors.white[60]} />
            </CommentMenu>
          )}
        </View>
        <CommentTime comment={comment} />
        {isEditing && onSaveEdit && onCancelEdit ? (
          <CommentEditor comment={comment} onSave={onSaveEdit} onCancel={onCancelEdit} />
        ) : (
          <>
            <Typography variant="caption" lineHeight={20}>
              {content}
            </Typography>
            <CommentPictures media={media} />
          </>
        )}
        <CommentCounts
          comment={comment}
          onPressLike={onPressLike}
          onPressReplies={isActive ? (onPressComment ?? (() => openThread(comment))) : undefined}
        />
      </View>
    </View>
  );
}

/**
 * Both the author button and the name in it may shrink, so a long nickname is cut before it pushes
 * the badge or the menu out of the row. The badge needs overflow hidden because iOS does not clip
 * a text's background to its radius otherwise.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 8, padding: 16, paddingBottom: 8 },
  avatar: { alignSelf: 'flex-start' },
  column: { flex: 1, gap: 4 },
  pinned: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  names: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontWeight: '600' },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white[20],
  },
});
