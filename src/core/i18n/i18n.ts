import {
  catalogueLoaders,
  translationEn,
  withSupportEmail,
  type TranslationCatalogue,
  type TranslationKey,
} from './catalogues';
import { fillPlaceholders, findText, type TranslationValues } from './findText';
import { DEFAULT_UI_LANGUAGE } from './languages';
import { detectLanguage, storeAppLanguage } from './storedLanguage';

/** `lng` looks the text up in that language instead of the current one. */
type TranslationOptions = TranslationValues & { count?: number; lng?: string };

const catalogues = new Map<string, TranslationCatalogue>([[DEFAULT_UI_LANGUAGE, translationEn]]);

function translate(language: string, key: string, options: TranslationOptions = {}): string {
  const code = options.lng ?? language;
  const catalogue = catalogues.get(code);
  const text =
    (catalogue && findText(catalogue, code, key, options.count)) ??
    findText(translationEn, DEFAULT_UI_LANGUAGE, key, options.count);
  return text === undefined ? key : fillPlaceholders(text, options);
}

async function load(language: string): Promise<void> {
  const loader = catalogueLoaders[language];
  if (!loader || catalogues.has(language)) return;
  catalogues.set(language, withSupportEmail((await loader()).default));
}
