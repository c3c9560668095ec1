import { Emitter } from '@/emitter';

import {
  catalogueLoaders,
  translationEn,
  withSupportEmail,
  type TranslationCatalogue,
  type TranslationKey,
} from './catalogues';
import { loadDateWords } from './dateWords';
import { fillPlaceholders, findText, type TranslationValues } from './findText';
import { DEFAULT_UI_LANGUAGE } from './languages';
import { detectLanguage, storeAppLanguage } from './storedLanguage';

/** `count` picks the plural form, `lng` looks the text up in another language than the current. */
type TranslationOptions = TranslationValues & { count?: number; lng?: string };

export type Translate = (key: TranslationKey, options?: TranslationOptions) => string;

const catalogues = new Map<string, TranslationCatalogue>([[DEFAULT_UI_LANGUAGE, translationEn]]);
const changes = new Emitter<{ language: [] }>();

/** A new function for each language, so that whatever was drawn with the old one is drawn again. */
function translateInto(currentLanguage: string): Translate {
  return (key, options = {}) => {
    const language = options.lng ?? currentLanguage;
    const catalogue = catalogues.get(language);
    const text =
      (catalogue && findText(catalogue, language, key, options.count)) ??
      findText(translationEn, DEFAULT_UI_LANGUAGE, key, options.count);
    return text === undefined ? key : fillPlaceholders(text, options);
  };
}

function stateIn(language: string, isInitialized: boolean) {
  return { language, isInitialized, t: translateInto(language) };
}

let state = stateIn(DEFAULT_UI_LANGUAGE, false);
let lastChange = 0;

function apply(language: string): void {
  state = stateIn(language, true);
  changes.emit('language');
}

async function loadCatalogue(language: string): Promise<void> {
  const load = catalogueLoaders[language];
  if (!load || catalogues.has(language)) return;
  catalogues.set(language, withSupportEmail((await load()).default));
}

async function changeLanguage(language: string): Promise<void> {
  const change = ++lastChange;
  await Promise.all([loadCatalogue(language), loadDateWords(language)]);
  if (change !== lastChange) return; // another language was chosen meanwhile
  apply(language);
  await storeAppLanguage(language);
}

async function start(): Promise<void> {
  try {
    await changeLanguage(await detectLanguage());
  } catch (error) {
    console.error('Error detecting language:', error);
    apply(DEFAULT_UI_LANGUAGE); // not stored: the next start finds the user's choice again
  }
}

function subscribe(listener: () => void): () => void {
  return changes.on('language', listener);
}

const t: Translate = (key, options) => state.t(key, options);

export const i18n = {
  /** English until the start language is known. */
  get language() {
    return state.language;
  },
  get isInitialized() {
    return state.isInitialized;
  },
  /** Looks a text up in the language current at the moment of the call. */
  t,
  /** Finds the language to start in; called once, before the first screen. */
  start,
  /** Resolves once the language is in effect and kept for the next start. */
  changeLanguage,
  /** Calls back when the start language is known and at every change. */
  subscribe,
  getState: () => state,
};
