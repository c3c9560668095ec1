/*
 * Draws the two buttons that end a confirmation sheet and guards the confirming one against
 * repeated presses. While `confirm` runs, that button is disabled and dimmed; the go-back button
 * stays usable.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';

interface ConfirmOrGoBackProps {
  label: string;
  /** When it fails, the sheet stays as it is for another try. */
  confirm: () => Promise<void>;
  goBack: () => void;
}

export function ConfirmOrGoBack({ label, confirm, goBack }: ConfirmOrGoBackProps) {
  const { t } = useTranslation();
  // The rejection is swallowed so that a failure simply ends the run and enables the button again.
  // Nothing is shown to the user here, so a `confirm` that wants to explain its failure must do so
  // itself.
  const confirmation = useOneAtATime(() => confirm().catch(() => undefined));

  return (
    <View style={styles.buttons}>
      <Radius100Button
        onPress={confirmation.run}
        disabled={confirmation.isRunning}
        backgroundColor={confirmation.isRunning ? colors.white[60] : colors.white[100]}
        textColor={colors.black[100]}
      >
        {label}
      </Radius100Button>
      <Radius100Button onPress={goBack} backgroundColor="transparent" textColor={colors.white[60]}>
        {t('account.goBack')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { alignSelf: 'stretch', gap: 4, marginTop: 16 } });
