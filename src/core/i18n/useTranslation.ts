import { useSyncExternalStore } from 'react';

import { i18n } from './i18n';

/** For texts looked up outside a component. */
export const { t } = i18n;

export function useTranslation() {
  const { language, t: translate } = useSyncExternalStore(i18n.subscribe, i18n.getState);
  return {
    t: translate,
    i18n,
    changeLanguage: i18n.changeLanguage,
    currentLanguage: language,
    isJapanese: language.includes('ja'),
    isArabic: language.includes('ar'),
  };
}
