import type { TranslationCatalogue } from './catalogues';

export type TranslationValues = Readonly<Record<string, string | number | undefined>>;

const upToOne = (count: number) => count === 0 || count === 1;
const endsInOne = (count: number) => count % 10 === 1 && count % 100 !== 11;
const never = () => false;

/** Where a language's singular is not just 1. The phone's engine has no Intl.PluralRules. */
const SINGULAR_COUNTS: Readonly<Record<string, (count: number) => boolean>> = {
  fr: upToOne,
  'pt-BR': upToOne,
  lv: endsInOne,
  ru: endsInOne,
  uk: endsInOne,
  ja: never,
  ko: never,
};

function isSingular(language: string, count: number): boolean {
  return SINGULAR_COUNTS[language]?.(count) ?? count === 1;
}

function textAt(catalogue: TranslationCatalogue, path: string): string | undefined {
  let node: unknown = catalogue;
  for (const name of path.split('.')) {
    if (typeof node !== 'object' || node === null) return undefined;
    node = (node as Record<string, unknown>)[name];
  }
  return typeof node === 'string' ? node : undefined;
}

/**
 * The text under a key path. A count picks between `key` and `key_plural` (exactly 1, or not) and
 * between `key_one` and `key_other` (as the language's grammar counts).
 */
export function findText(
  catalogue: TranslationCatalogue,
  language: string,
  key: string,
  count?: number,
): string | undefined {
  if (count === undefined) return textAt(catalogue, key);
  return (
    (count === 1 ? undefined : textAt(catalogue, `${key}_plural`)) ??
    textAt(catalogue, key) ??
    textAt(catalogue, `${key}_${isSingular(language, count) ? 'one' : 'other'}`)
  );
}

/** Puts values in as they are and in one pass: a name that holds "{{name}}" or "$&" stays as typed. */
export function fillPlaceholders(text: string, values: TranslationValues): string {
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    String(values[name] ?? placeholder),
  );
}
