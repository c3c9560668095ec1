/*
 * Shows one legal document as a web page under a header, in Japanese or, for any other language,
 * in English.
 */
import { StyleSheet, View } from 'react-native';

import { Terms } from '@/core/navigation/terms';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { WebPage } from '@/platform/webPage';
import { settings } from '@/settings';

const { termsOfService, privacyPolicy } = settings.pages;

/**
 * Each entry pairs the addresses by language with a translation key, so a new member of Terms
 * needs an entry here.
 */
const DOCUMENTS = {
  [Terms.TermsOfService]: { pages: termsOfService, title: 'terms.termsOfService' },
  [Terms.PrivacyPolicy]: { pages: privacyPolicy, title: 'terms.privacyPolicy' },
} as const;

export function TermsTemplate({ terms }: { terms: Terms | undefined }) {
  const { t, isJapanese } = useTranslation();
  // Undefined terms give an undefined document, and then only the header is drawn.
  const document = terms && DOCUMENTS[terms];
  return (
    <View style={styles.screen}>
      <BackButtonHeader />
      {document && (
        <WebPage address={document.pages[isJapanese ? 'ja' : 'en']} title={t(document.title)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.black[100] } });
