/*
 * Offers to save or discard the changes in a form and hands either choice straight to its caller.
 * It keeps no state and closes nothing itself, so closing the sheet and leaving the form are up to
 * the callbacks.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

interface DraftBottomSheetProps {
  onSave: () => void;
  onDiscard: () => void;
  isSaving?: boolean;
}

/** Asks whoever leaves a form what is to become of it. */
export function DraftBottomSheet({ onSave, onDiscard, isSaving }: DraftBottomSheetProps) {
  const { t } = useTranslation();
  // While isSaving is set both buttons are disabled, so a save can neither be started twice nor be
  // crossed by a discard, and the save button shows a spinner. Left undefined, it keeps both
  // enabled.
  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading" style={styles.title}>
        {t('common.wouldYouLikeToSaveChanges')}
      </Typography>
      <Radius100Button
        onPress={onSave}
        disabled={isSaving}
        leftIcon={isSaving && <ActivityIndicator color={colors.white[100]} />}
        style={styles.save}
      >
        {t('common.saveChanges')}
      </Radius100Button>
      <Radius100Button
        onPress={onDiscard}
        disabled={isSaving}
        backgroundColor="transparent"
        textColor={colors.white[60]}
      >
        {t('common.discardChanges')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, padding: 16, paddingBottom: 0 },
  save: { gap: 8 },
  title: { marginBottom: 8 },
});
