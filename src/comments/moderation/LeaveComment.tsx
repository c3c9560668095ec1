import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { TextBox } from '@/design/controls/TextBox';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';

export interface LeaveCommentProps {
  /** Sends the text, closes the sheet, and fails when the text did not arrive. */
  onSubmit: (text: string) => Promise<void>;
  title?: string;
  /** Said once the text has arrived, in place of the thanks for a report. */
  toastComment?: string;
  /** Whether this text cannot be sent. */
  disabled?: (text: string) => boolean;
}

/** A free text with a button. What was written stays until it has arrived. */
export function LeaveComment({ onSubmit, title, toastComment, disabled }: LeaveCommentProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');

  const submission = useOneAtATime(async () => {
    try {
      await onSubmit(text);
    } catch {
      showToast({ type: 'customErrorToast', text1: t('character.create.errorMessage') });
      return;
    }
    showToast({
      type: 'customSuccessToast',
      text1: toastComment ?? t('leaveComment.thanksForReport'),
    });
  });
  const isDisabled = submission.isRunning || (disabled?.(text) ?? false);

  return (
    <View style={styles.form}>
      {!!title && (
        <Typography variant="heading2" role="heading">
          {title}
        </Typography>
      )}
      <TextBox
        value={text}
        onChangeText={setText}
        placeholder={t('leaveComment.letMeKnow')}
        aria-label={t('leaveComment.leaveAComment')}
      />
      <Radius100Button
        onPress={submission.run}
        disabled={isDisabled}
        backgroundColor={isDisabled ? colors.white[20] : colors.primary.pink}
      >
        {t('common.submit')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
});
