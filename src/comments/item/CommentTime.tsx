/*
 * Draws one line with the age of a comment and, if the chat's author liked it, a dot, a heart and
 * a note. Everything comes from the comment record and the current language.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { formatRelativeTime } from '@/design/format/formatRelativeTime';
import { IcHeartFill24 } from '@/design/icons/heart';
import { Typography } from '@/design/Typography';

/** When a comment was written, and whether the chat's author liked it. */
export function CommentTime({ comment }: { comment: ChatComment }) {
  const { t, currentLanguage } = useTranslation();
  // Worked out at each render and not by a timer, so the text grows old until something renders it
  // again.
  const time = formatRelativeTime(comment.created_at, currentLanguage);

  return (
    <View style={styles.row}>
      <Typography variant="smallCaption" color={colors.white[40]}>
        {time}
      </Typography>
      {comment.is_liked_by_author && (
        <>
          <View style={styles.dot} />
          <IcHeartFill24 size={12} />
          <Typography variant="smallCaption" color={colors.white[40]} style={styles.note}>
            {t('character.comments.likedByAuthor')}
          </Typography>
        </>
      )}
    </View>
  );
}

/**
 * The radius is half of the dot's 3, which makes it round. With 7 on either side it takes up 17
 * between the time and the heart.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Drawn, since our fonts lack the middle dot that belongs here.
  dot: {
    width: 3,
    height: 3,
    marginHorizontal: 7,
    borderRadius: 1.5,
    backgroundColor: colors.white[40],
  },
  note: { marginStart: 4 },
});
