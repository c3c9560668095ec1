/*
 * Draws a title row over a rounded box whose content depends on whether a comment was passed in.
 * With a comment, the box shows it above an input that cannot be edited; without one, it shows an
 * invitation to write. The data comes through props, so the parent does the fetching.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { CommentItem } from '@/comments/detail/CommentItem';
import { CommentInput } from '@/comments/page/CommentInput';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

interface CommentPreviewProps {
  /**
   * Undefined both while comments are still loading and when there are none; either way the
   * invitation is shown.
   */
  latestComment?: ChatComment;
  /**
   * Drawn only beside a comment: a count of 12 without latestComment stays hidden, so no number
   * stands above the invitation.
   */
  commentCount: number;
}

/** The latest word of others on a world; it only shows, whoever holds it decides on taps. */
export function CommentPreview({ latestComment, commentCount }: CommentPreviewProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.preview}>
      <View style={styles.title}>
        <Typography variant="listCell">{t('character.comments.comment')}</Typography>
        {latestComment && (
          <Typography variant="body1" color={colors.white[60]}>
            {commentCount}
          </Typography>
        )}
        <Typography variant="caption" style={styles.more}>
          {t('character.comments.seeMore')}
        </Typography>
      </View>
      {latestComment ? (
        <View style={styles.box}>
          <CommentItem comment={latestComment} style={styles.comment} />
          <CommentInput
            editable={false}
            isShowCount={false}
            isShowSendButton={false}
            style={styles.input}
          />
        </View>
      ) : (
        <View style={[styles.box, styles.empty]}>
          <Typography variant="body1" lineHeight={18} color={colors.white[80]}>
            {t('character.comments.leaveYourComment')}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The auto margin pushes the "see more" label to the row's end, and the transparent comment lets
 * the box's tint show through.
 */
const styles = StyleSheet.create({
  preview: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  more: { marginStart: 'auto' },
  box: { overflow: 'hidden', borderRadius: 16, backgroundColor: colors.white[5] },
  empty: { padding: 16 },
  comment: { backgroundColor: 'transparent' },
  input: { paddingTop: 0, paddingHorizontal: 8 },
});
