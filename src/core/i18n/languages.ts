/**
 * Holds the table of interface languages and answers questions about it. The lookups for flags and
 * for device languages are built from its rows once, when the module loads, so editing a row
 * updates both; the right-to-left languages stand in a list of their own. A code outside the table
 * falls back to English, as start language and as display name alike.
 */
interface UILanguage {
  code: string;
  /** The language's name in itself. */
  label: string;
  flag: string;
  /** Device languages that start in this one. */
  deviceLanguageMap?: readonly string[];
}

function language(code: string, label: string, flag: string, deviceLanguageMap?: string[]) {
  return { code, label, flag, deviceLanguageMap };
}

export const DEFAULT_UI_LANGUAGE = 'en';

export const UI_LANGUAGES: readonly UILanguage[] = [
  language('en', 'English', '🇺🇸'),
  language('es', 'Español (España)', '🇪🇸'),
  language('es-419', 'Español', '🇲🇽', ['es']),
  language('fr', 'Français', '🇫🇷'),
  language('de', 'Deutsch', '🇩🇪'),
  language('pt-BR', 'Português', '🇧🇷', ['pt']),
  language('pt', 'Português (Portugal)', '🇵🇹'),
  language('nl', 'Nederlands', '🇳🇱', ['nl']),
  language('pl', 'Polski', '🇵🇱', ['pl']),
  language('sv', 'Svenska', '🇸🇪', ['sv']),
  language('it', 'Italiano', '🇮🇹', ['it']),
  language('uk', 'Українська', '🇺🇦', ['uk']),
  language('el', 'Ελληνικά', '🇬🇷', ['el']),
  language('hu', 'Magyar', '🇭🇺', ['hu']),
  language('lv', 'Latviešu', '🇱🇻', ['lv']),
  language('ru', 'Русский', '🇷🇺', ['ru']),
  language('ro', 'Română', '🇷🇴', ['ro']),
  language('ja', '日本語', '🇯🇵', ['ja']),
  language('nb', 'Norsk', '🇳🇴', ['nb', 'no']),
  language('cs', 'Čeština', '🇨🇿', ['cs']),
  language('da', 'Dansk', '🇩🇰', ['da']),
  language('ar', 'العربية', '🌐', ['ar']),
  language('ko', '한국어', '🇰🇷', ['ko']),
];

const RTL_LANGUAGES = ['ar'];

export const LANGUAGE_FLAGS: Readonly<Record<string, string>> = Object.fromEntries(
  UI_LANGUAGES.map(({ code, flag }) => [code, flag]),
);

/**
 * Should two rows claim the same device language, the later row wins, because a Map keeps the last
 * value given for a key.
 */
const DEVICE_LANGUAGE_MAP = new Map(
  UI_LANGUAGES.flatMap(({ code, deviceLanguageMap = [] }) =>
    deviceLanguageMap.map((deviceCode) => [deviceCode, code] as const),
  ),
);

export function getUILanguageCodes(): string[] {
  return UI_LANGUAGES.map(({ code }) => code);
}

/** The interface language for a device language without its region ("es", "no"). */
export function resolveUILanguageCode(deviceLanguage: string): string {
  // The map goes first because "es" and "pt" are also codes of their own: "es" becomes "es-419"
  // here, not the row for Spain. "fr" has no entry and stays "fr"; "zh" stays "zh", is not in the
  // table and ends as "en".
  const code = DEVICE_LANGUAGE_MAP.get(deviceLanguage) ?? deviceLanguage;
  return getUILanguageCodes().includes(code) ? code : DEFAULT_UI_LANGUAGE;
}

export function getLanguageDisplayName(code: string): string {
  return UI_LANGUAGES.find((row) => row.code === code)?.label ?? 'English';
}

export function isRtlLanguage(code: string): boolean {
  return RTL_LANGUAGES.includes(code);
}
