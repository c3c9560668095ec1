/** The words for "5 minutes ago", from the date library's files. They load with a language's texts. */
const loaders: Readonly<Record<string, () => Promise<unknown>>> = {
  // Each path is a literal, because the bundler has to find the files at build time.
  ar: () => import('dayjs/locale/ar'),
  cs: () => import('dayjs/locale/cs'),
  da: () => import('dayjs/locale/da'),
  de: () => import('dayjs/locale/de'),
  el: () => import('dayjs/locale/el'),
  // The same file serves 'es-419' below.
  es: () => import('dayjs/locale/es'),
  'es-419': () => import('dayjs/locale/es'),
  fr: () => import('dayjs/locale/fr'),
  hu: () => import('dayjs/locale/hu'),
  it: () => import('dayjs/locale/it'),
  ja: () => import('dayjs/locale/ja'),
  ko: () => import('dayjs/locale/ko'),
  lv: () => import('dayjs/locale/lv'),
  nb: () => import('dayjs/locale/nb'),
  nl: () => import('dayjs/locale/nl'),
  pl: () => import('dayjs/locale/pl'),
  pt: () => import('dayjs/locale/pt'),
  'pt-BR': () => import('dayjs/locale/pt-br'),
  ro: () => import('dayjs/locale/ro'),
  ru: () => import('dayjs/locale/ru'),
  sv: () => import('dayjs/locale/sv'),
  uk: () => import('dayjs/locale/uk'),
};

export async function loadDateWords(language: string): Promise<void> {
  // Importing a locale file registers its words with dayjs without making them current. A language
  // that has no entry, such as 'en', loads nothing, as dayjs has English built in; a failed import
  // rejects to the caller.
  await loaders[language]?.();
}
