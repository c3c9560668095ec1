import type { TranslationKey } from '@/core/i18n/catalogues';

/** Both kinds of Spanish, and of Portuguese, share a text. */
export const LANGUAGE_CHANGED_TOAST_KEYS: Readonly<Record<string, TranslationKey>> = {
  en: 'more.languageChangedEn',
  es: 'more.languageChangedEs',
  'es-419': 'more.languageChangedEs',
  ko: 'more.languageChangedKo',
  de: 'more.languageChangedDe',
  'pt-BR': 'more.languageChangedPt',
  pt: 'more.languageChangedPt',
  fr: 'more.languageChangedFr',
  nl: 'more.languageChangedNl',
  pl: 'more.languageChangedPl',
  sv: 'more.languageChangedSv',
  it: 'more.languageChangedIt',
  uk: 'more.languageChangedUk',
  el: 'more.languageChangedEl',
  hu: 'more.languageChangedHu',
  lv: 'more.languageChangedLv',
  ru: 'more.languageChangedRu',
  ro: 'more.languageChangedRo',
  ja: 'more.languageChangedJa',
  nb: 'more.languageChangedNb',
  cs: 'more.languageChangedCs',
  da: 'more.languageChangedDa',
  ar: 'more.languageChangedAr',
};
