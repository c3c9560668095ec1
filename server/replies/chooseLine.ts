import type { Random } from '../random';

/** Paragraphs may be broken anew; the words are what counts. */
const flat = (text: string) => text.replace(/\s+/g, ' ');

/** The part of a line that stays the same whatever is put into it. */
function fixedPart(line: string): string {
  return flat(line)
    .split(/\{\w+\}/)
    .reduce((longest, part) => (part.length > longest.length ? part : longest));
}

const openingOf = (text: string) => text.split(/\s+/, 3).join(' ');

/** Takes a line that has not been said for the longest time; `replies` holds the newest first. */
export function chooseLine(lines: readonly string[], replies: string[], random: Random): string {
  const openings = new Set(replies.slice(0, 3).map(openingOf));
  const rested = lines.map((line) => {
    const last = replies.findIndex((reply) => flat(reply).includes(fixedPart(line)));
    const rest = last < 0 ? replies.length + 1 : last;
    return { line, rest: openings.has(openingOf(line)) ? rest - 0.5 : rest };
  });
  const longest = Math.max(...rested.map(({ rest }) => rest));
  const best = rested.filter(({ rest }) => rest === longest);
  return best[Math.floor(random() * best.length)]?.line ?? '';
}

/** The lines that were not said yet. */
export function freshLines(lines: readonly string[], replies: string[]): string[] {
  return lines.filter((line) => !replies.some((reply) => flat(reply).includes(fixedPart(line))));
}
