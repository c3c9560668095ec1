import { i18n } from '@/core/i18n/i18n';

/** 1999 becomes "1.9K": cut, not rounded, with the decimal mark of the interface language. */
export function formatNumber(value: number, language = i18n.language): string {
  if (value < 1000) return String(value);
  const [tenths, unit] =
    value < 1_000_000 ? [Math.floor(value / 100), 'K'] : [Math.floor(value / 100_000), 'M'];
  return String(tenths / 10).replace('.', decimalMark(language)) + unit;
}

/** 10000 becomes "10,000", as the interface language writes it. */
export function formatAmount(value: number, language = i18n.language): string {
  return value.toLocaleString(`${language}-u-nu-latn`);
}

const decimalMarks = new Map<string, string>();

function decimalMark(language: string): string {
  const known = decimalMarks.get(language);
  if (known !== undefined) return known;
  const mark = new Intl.NumberFormat(`${language}-u-nu-latn`).format(0.5).charAt(1);
  decimalMarks.set(language, mark);
  return mark;
}
