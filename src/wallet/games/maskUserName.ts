const SHOWN = 3;

/** What people see as one letter, an emoji of several characters included. */
function lettersOf(name: string): string[] {
  // Some Android engines have no segmenter.
  const { Segmenter } = Intl as Partial<typeof Intl>;
  if (!Segmenter) return [...name];
  const segments = new Segmenter('en', { granularity: 'grapheme' }).segment(name);
  return Array.from(segments, ({ segment }) => segment);
}

/** "Matilda" becomes "Mat****". */
export function maskUserName(name: string): string {
  const letters = lettersOf(name);
  return letters.map((letter, index) => (index < SHOWN ? letter : '*')).join('');
}
