import { StyleSheet, View } from 'react-native';

import { CharacterCommentStatus, type ChatComment } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcVerifiedFill24 } from '@/design/icons/verified';
import { Typography } from '@/design/Typography';

/** Who wrote a comment, with a badge for whoever made the chat. */
export function CreatorName({ comment: { author, status } }: { comment: ChatComment }) {
  const { t } = useTranslation();
  const isActive = status === CharacterCommentStatus.Active;

  return (
    <View style={styles.row}>
      <Typography variant="profile3" numberOfLines={1} style={styles.name}>
        {isActive ? author.nickname : t('character.comments.deletedUser')}
      </Typography>
      {author.is_creator && (
        <>
          <IcVerifiedFill24 size={14} color={colors.primary.pink} />
          <Typography variant="smallCaption" color={colors.primary.pink}>
            {t('character.comments.creator')}
          </Typography>
        </>
      )}
    </View>
  );
}

/**
 * The name is the part that shrinks, so a long nickname is cut to one line and the badge beside it
 * keeps its full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
