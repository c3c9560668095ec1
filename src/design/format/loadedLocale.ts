import dayjs from 'dayjs';

/** Asked for a name that it lacks, the library would change the language of all later texts. */
export function loadedLocale(language: string): string {
  const code = language.toLowerCase();
  return [code, code.replace(/-.*/, '')].find((name) => name in dayjs.Ls) ?? 'en';
}
