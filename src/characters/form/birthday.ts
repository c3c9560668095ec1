/** Has a 29 February, which is a birthday in every year. */
const LEAP_YEAR = 2000;

export const padZero = (value: string | number, width = 2): string =>
  String(value).padStart(width, '0');

/** Whether the text is a day of the year, month before day. A birthday may be left out. */
export function isValidMMDD(text?: string | null): boolean {
  if (!text) return true;
  if (!/^\d{4}$/.test(text)) return false;
  const month = Number(text.slice(0, 2));
  const day = Number(text.slice(2));
  const date = new Date(Date.UTC(LEAP_YEAR, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

/** 526 is 26 May, as the server writes it: "0526". */
export const numberToMMDD = (date: number): string =>
  padZero(Math.trunc(date / 100)) + padZero(date % 100);
