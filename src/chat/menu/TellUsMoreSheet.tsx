/*
 * Collects labels and a comment for a rated message and posts them together with its score. The
 * chips toggle labels in local state, while `LeaveComment` holds the text and hands it to
 * `submit`. The sheet closes only after the post has succeeded.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { LeaveComment } from '@/comments/moderation/LeaveComment';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { Typography } from '@/design/Typography';
import { feedbackApi, UserFeedbackTarget } from '@/engagement/feedback/feedbackApi';

/**
 * Translation keys. `as const` keeps them as literals, so that `chips` accepts just these two
 * lists.
 */
const complaints = [
  'feedback.offTopic',
  'feedback.outOfCharacter',
  'feedback.notTrue',
  'feedback.badMemory',
  'feedback.repetitive',
  'feedback.tooLong',
  'feedback.tooShort',
  'feedback.tooFlirty',
  'feedback.endedChatEarly',
] as const;
/**
 * Shown below the complaints whatever the score is; labels from both lists can be chosen together.
 */
const praise = [
  'feedback.feltReal',
  'feedback.interesting',
  'feedback.funny',
  'feedback.greatReaction',
  'feedback.goodMemory',
] as const;

/** The same in every language. */
const THANKS = 'Thanks for your feedback. We’re always improving.';

interface TellUsMoreSheetProps {
  messageId: string;
  score: number;
  handleClose: () => void;
}

/** Labels and a comment for a rated message. */
export function TellUsMoreSheet({ messageId, score, handleClose }: TellUsMoreSheetProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // With the keyboard up, the label list may be 100 high instead of 40 % of the window (320 of
  // 800), which leaves room for the comment.
  const isTyping = useKeyboard().didStatus === 'show';
  // Holds the translated labels, not their keys, so the words the user saw are what gets sent.
  const [tags, setTags] = useState<string[]>([]);

  // Works on the latest state, so quick taps do not overwrite each other. A new label goes to the
  // end, and a second tap takes it out.
  const toggle = (label: string) =>
    setTags((now) => (now.includes(label) ? now.filter((tag) => tag !== label) : [...now, label]));

  // `content` may be blank if a label is chosen: the form is disabled only when the trimmed text
  // is empty and no label is set.
  async function submit(content: string) {
    // When this fails, the error goes on to the caller and the sheet is not closed, so the chosen
    // labels remain.
    await feedbackApi.postUserFeedback({
      content,
      target: UserFeedbackTarget.CONVERSATION_MESSAGE,
      conversation_message_id: messageId,
      tags,
      score,
    });
    handleClose();
  }

  const chips = (keys: typeof complaints | typeof praise) => (
    <View style={styles.chips}>
      {keys.map((key) => {
        const label = t(key);
        const isChosen = tags.includes(label);
        return (
          <Touchable
            key={key}
            aria-pressed={isChosen}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => toggle(label)}
          >
            <Typography variant="caption" color={isChosen ? colors.black[100] : colors.white[80]}>
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );

  return (
    <View style={styles.sheet}>
      <View style={styles.heading}>
        <Typography variant="heading2" role="heading">
          {t('feedback.tellUsMore')}
        </Typography>
        <Typography variant="caption" color={colors.white[60]}>
          {t('feedback.selectAllLabels')}
        </Typography>
      </View>
      <ScrollView style={[styles.labels, { maxHeight: isTyping ? 100 : height * 0.4 }]}>
        {chips(complaints)}
        <View style={styles.divider} />
        {chips(praise)}
      </ScrollView>
      <LeaveComment
        toastComment={THANKS}
        disabled={(text) => text.trim() === '' && tags.length === 0}
        onSubmit={submit}
      />
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the label list as tall as its chips need, up to its `maxHeight`.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  heading: { gap: 4 },
  labels: { flexGrow: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.white[20],
    borderRadius: 18,
  },
  chosen: { borderColor: colors.white[100], backgroundColor: colors.white[100] },
  divider: { height: 1, marginVertical: 16, backgroundColor: colors.white[10] },
});
