import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CharacterCommentStatus, type ChatComment } from '@/chat/chatRecords';
import { Count } from '@/comments/item/CommentCounts';
import { CommentPictures } from '@/comments/item/CommentPictures';
import { CreatorName } from '@/comments/item/CreatorName';
import { ProfileAvatar } from '@/comments/item/ProfileAvatar';
import { openThread } from '@/comments/openThread';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatRelativeTime } from '@/design/format/formatRelativeTime';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { Typography } from '@/design/Typography';

interface MyCommentItemProps {
  comment: ChatComment;
  style?: StyleProp<ViewStyle>;
}

/** A comment of the user's own, which leads to its thread. */
export function MyCommentItem({ comment, style }: MyCommentItemProps) {
  // The language goes into the time as well as the labels, so that "how long ago" is worded in the
  // language of the screen.
  const { t, currentLanguage } = useTranslation();
  const { author, created_at, content, media, total_children_count } = comment;

  // The reply count is compared with undefined and not tested for truth, so a comment with 0
  // replies still shows its count. Only a record that lacks the field goes without.
  return (
    <Touchable
      onPress={() => openThread(comment)}
      disabled={comment.status !== CharacterCommentStatus.Active}
      style={[styles.item, style]}
    >
      <View style={styles.top}>
        <ProfileAvatar author={author} size={28} />
        <View style={styles.names}>
          <CreatorName comment={comment} />
          <Typography variant="smallCaption" color={colors.white[40]}>
            {formatRelativeTime(created_at, currentLanguage)}
          </Typography>
        </View>
      </View>
      <Typography variant="caption" color={colors.white[80]} lineHeight={20}>
        {content}
      </Typography>
      <CommentPictures media={media} />
      {total_children_count !== undefined && (
        <Count
          icon={<IcBubbleOutline24 size={15} color={colors.white[60]} />}
          name={t('character.comments.reply')}
          count={total_children_count}
        />
      )}
    </Touchable>
  );
}

/**
 * The names column takes the width the avatar leaves, which gives a long nickname a limit to be
 * cut at.
 */
const styles = StyleSheet.create({
  item: { gap: 12, padding: 16, backgroundColor: colors.black[100] },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 2 },
});
