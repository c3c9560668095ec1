/*
 * Shows the sentence about what signing up agrees to, with two links inside the running text. Both
 * push the same terms screen, which tells them apart by the terms parameter.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { Terms } from '@/core/navigation/terms';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { pressOnKey } from '@/design/controls/pressOnKey';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

/**
 * Text nested in the text of TermsLine, so that a link flows and wraps with the sentence. The same
 * function goes to onPress and to pressOnKey, which keeps touch and the Enter key leading to the
 * same place.
 */
function TermsLink({ terms, label }: { terms: Terms; label: string }) {
  const open = () => router.push({ pathname: SCREENS.TERMS, params: { terms } });
  return (
    <Typography
      variant="smallCaption"
      role="link"
      color={colors.white[90]}
      style={styles.link}
      onPress={open}
      {...pressOnKey('Enter', open)}
    >
      {label}
    </Typography>
  );
}

export function TermsLine() {
  const { t } = useTranslation();
  return (
    <Typography variant="smallCaption" align="center" color={colors.white[60]} lineHeight={18}>
      {t('auth.bySigningUp')}{' '}
      <TermsLink terms={Terms.TermsOfService} label={t('terms.termsOfService')} /> {t('common.and')}{' '}
      <TermsLink terms={Terms.PrivacyPolicy} label={t('terms.privacyPolicy')} />
    </Typography>
  );
}

const styles = StyleSheet.create({ link: font('PlusJakartaSans-SemiBold') });
