/*
 * Lays out a heading, a smaller text and a button over the full width, as the content of a sheet.
 * It keeps no state, and the only text not taken from the props is the translated fallback for the
 * button.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

export interface ConfirmFormProps {
  title: string;
  description: string;
  /** "OK" when absent. */
  buttonTitle?: string;
  onPress: () => void;
}

/** One message and one button. It leaves closing its sheet to `onPress`. */
export function ConfirmForm({ title, description, buttonTitle, onPress }: ConfirmFormProps) {
  // The label falls back with `||`, so an empty `buttonTitle` also gets the translated text and
  // not a blank button.
  const { t } = useTranslation();

  return (
    <View style={styles.form}>
      <Typography variant="heading2" role="heading" color="white" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.description}>
        {description}
      </Typography>
      <Radius20Button
        onPress={onPress}
        backgroundColor={colors.iap.red}
        textVariant="button2"
        style={styles.button}
      >
        {buttonTitle || t('common.ok')}
      </Radius20Button>
    </View>
  );
}

/**
 * The upper corners repeat the radius of 12 that the panel of `BottomSheet` has. The padding of 16
 * holds on all four sides, unlike in `DefaultBottomSheet`, which has none below.
 */
const styles = StyleSheet.create({
  form: { padding: 16, borderTopStartRadius: 12, borderTopEndRadius: 12 },
  title: { fontWeight: '700' },
  description: { marginTop: 4, marginBottom: 16, fontWeight: '400' },
  button: { width: '100%' },
});
