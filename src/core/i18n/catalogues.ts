import en from '@/locales/en.json';
import { settings } from '@/settings';

export type TranslationCatalogue = typeof en;

type LeafPath<Node> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? Name
    : `${Name}.${LeafPath<Node[Name]>}`;
}[keyof Node & string];

type WithoutPluralSuffix<Path> = Path extends `${infer Base}_${'plural' | 'one' | 'other'}`
  ? Base
  : Path;

/** Every path that can be looked up: `kepPromotionExpired.titleCount` stands for its two forms. */
export type TranslationKey = WithoutPluralSuffix<LeafPath<TranslationCatalogue>>;

/** One line for each file of `src/locales`. A catalogue loads when its language is chosen. */
export const catalogueLoaders: Readonly<
  Record<string, () => Promise<{ default: TranslationCatalogue }>>
> = {
  ar: () => import('@/locales/ar.json'),
  cs: () => import('@/locales/cs.json'),
  da: () => import('@/locales/da.json'),
  de: () => import('@/locales/de.json'),
  el: () => import('@/locales/el.json'),
  es: () => import('@/locales/es.json'),
  'es-419': () => import('@/locales/es-419.json'),
  fr: () => import('@/locales/fr.json'),
  hu: () => import('@/locales/hu.json'),
  it: () => import('@/locales/it.json'),
  ja: () => import('@/locales/ja.json'),
  ko: () => import('@/locales/ko.json'),
  lv: () => import('@/locales/lv.json'),
  nb: () => import('@/locales/nb.json'),
  nl: () => import('@/locales/nl.json'),
  pl: () => import('@/locales/pl.json'),
  pt: () => import('@/locales/pt.json'),
  'pt-BR': () => import('@/locales/pt-BR.json'),
  ro: () => import('@/locales/ro.json'),
  ru: () => import('@/locales/ru.json'),
  sv: () => import('@/locales/sv.json'),
  uk: () => import('@/locales/uk.json'),
};

export const translationEn = withSupportEmail(en);

/** The support address is a build setting, so no catalogue holds it. */
export function withSupportEmail(catalogue: TranslationCatalogue): TranslationCatalogue {
  const fill = (text: string) => text.replace('{{supportEmail}}', () => settings.supportEmail);
  const { auth } = catalogue;
  return {
    ...catalogue,
    auth: {
      ...auth,
      contactSupport: fill(auth.contactSupport),
      cantSignUpAgain: fill(auth.cantSignUpAgain),
    },
  };
}
