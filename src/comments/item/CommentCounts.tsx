/*
 * Shows the likes of a comment and, if wanted, its replies, each as an icon with a number. Both go
 * through Count, which is a button when it has a handler and plain content when it has none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';
import { Typography } from '@/design/Typography';

interface CommentCountsProps {
  comment: ChatComment;
  onPressLike?: () => void;
  onPressReplies?: () => void;
  /** Leaves out how many replies there are. */
  isWithoutReplies?: boolean;
}

export function CommentCounts(props: CommentCountsProps) {
  const { comment, onPressLike, onPressReplies, isWithoutReplies = false } = props;
  const { t } = useTranslation();
  const { is_liked, like_count, total_children_count } = comment;
  // The capital letter matters: JSX takes a lowercase name for a built-in element, not for this
  // variable.
  const Heart = is_liked ? IcHeartFill24 : IcHeartOutline24;

  // A reply count of 0 is shown. It is left out when the record has no such count or the caller
  // asks for that.
  return (
    <View style={styles.row}>
      <Count
        icon={<Heart size={16} />}
        name={t('character.detail.like')}
        count={like_count}
        isOn={is_liked}
        onPress={onPressLike}
      />
      {!isWithoutReplies && total_children_count !== undefined && (
        <Count
          icon={<IcBubbleOutline24 size={16} />}
          name={t('character.comments.reply')}
          count={total_children_count}
          onPress={onPressReplies}
        />
      )}
    </View>
  );
}

interface CountProps {
  icon: ReactNode;
  name: string;
  count: number;
  isOn?: boolean;
  /** Without it there is nothing to press. */
  onPress?: () => void;
}

/**
 * Formats the number for the current language, both for the eye and for the label.
 */
export function Count({ icon, name, count, isOn, onPress }: CountProps) {
  const { currentLanguage } = useTranslation();
  const content = (
    <>
      {icon}
      <Typography variant="smallCaption" color={colors.white[60]}>
        {formatNumber(count, currentLanguage)}
      </Typography>
    </>
  );
  if (!onPress) return <View style={styles.count}>{content}</View>;
  // The content is just an icon and a number, so the label adds the name, as in "Like: 5". Where
  // isOn is left out, as for replies, no pressed state is given.
  return (
    <Touchable
      aria-label={`${name}: ${formatNumber(count, currentLanguage)}`}
      aria-pressed={isOn}
      onPress={onPress}
      hitSlop={10}
      style={styles.count}
    >
      {content}
    </Touchable>
  );
}

/**
 * With a hitSlop of 10 on both sides, the minimum width of 28 gives at least 48 to press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 28, paddingVertical: 4 },
});
