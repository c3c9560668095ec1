/*
 * Puts a question with two buttons before a block takes effect. The red button runs onConfirm
 * through useOneAtATime, the other calls onCancel. Nothing here closes the sheet, so both
 * callbacks have to see to that themselves.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

interface BlockCommentBottomSheetProps {
  /** Settles once the server has answered. */
  onConfirm: () => Promise<void>;
  /**
   * Stays available while the block is under way, since only the red button looks at isRunning.
   */
  onCancel: () => void;
}

/** Asks before the author of a comment is blocked. */
export function BlockCommentBottomSheet({ onConfirm, onCancel }: BlockCommentBottomSheetProps) {
  const { t } = useTranslation();
  // The button is disabled for as long as isRunning holds, so onConfirm should return the promise
  // of the whole task and not settle early.
  const confirmation = useOneAtATime(onConfirm);

  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('character.comments.blockComment')}
      </Typography>
      <Typography variant="body1" color={colors.white[80]}>
        {t('character.comments.blockCommentConfirmation')}
      </Typography>
      <View style={styles.buttons}>
        <Radius100Button
          onPress={confirmation.run}
          disabled={confirmation.isRunning}
          backgroundColor={colors.additional.negativeNoti}
        >
          {t('character.comments.blockComment')}
        </Radius100Button>
        <Radius100Button onPress={onCancel} backgroundColor={colors.white[10]}>
          {t('common.cancel')}
        </Radius100Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16 },
  buttons: { gap: 8, marginTop: 8 },
});
