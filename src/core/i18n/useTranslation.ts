/*
 * Redraws a component at a language change: getState returns the same object until a language is
 * applied, as useSyncExternalStore requires.
 */
import { useSyncExternalStore } from 'react';

import { i18n } from './i18n';

export function useTranslation() {
  const { language, t } = useSyncExternalStore(i18n.subscribe, i18n.getState);
  return {
    t,
    i18n,
    changeLanguage: i18n.changeLanguage,
    currentLanguage: language,
    isJapanese: language.includes('ja'),
    isArabic: language.includes('ar'),
  };
}
