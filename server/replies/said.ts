import type { Random } from '../random';

/** Readers notice when a sentence of so many words comes back. */
const NOTICED = 6;
/** A piece of a line that says little by itself. */
const LITTLE = 14;
/** By then it has been forgotten. */
const REPLIES_REMEMBERED = 60;

/** In words only: how they are set does not matter. */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{N}’]+/gu, ' ')
    .trim();

const sentencesOf = (text: string) =>
  text
    .replace(/[*"]/g, ' ')
    .split(/[.!?…]+(?:\s+|$)|\n+/)
    .map(wordsOf)
    .filter(Boolean);

const isNoticed = (words: string) => words.split(' ').length >= NOTICED;

/** What was said lately in a chat, so that nobody says it again. */
export class Said {
  private readonly sentences = new Set<string>();
  /** In words only; the second is what was said a moment ago. */
  private all: string;
  private last: string;

  /** The newest reply first. */
  constructor(replies: string[]) {
    const remembered = replies.slice(0, REPLIES_REMEMBERED);
    this.all = wordsOf(remembered.join(' '));
    this.last = wordsOf(remembered.slice(0, 8).join(' '));
    for (const reply of remembered) this.keep(reply);
  }

  add(text: string): void {
    const words = wordsOf(text);
    this.all += ` ${words}`;
    this.last += ` ${words}`;
    this.keep(text);
  }

  private keep(text: string): void {
    for (const sentence of sentencesOf(text)) this.sentences.add(sentence);
  }

  /** A few short words may come up again, though not at once. */
  isNew(text: string): boolean {
    const long = sentencesOf(text).filter(isNoticed);
    if (long.length > 0) return !long.some((sentence) => this.sentences.has(sentence));
    const words = wordsOf(text);
    return !(isNoticed(words) ? this.all : this.last).includes(words);
  }

  /** Whether a line was not said with other words in its gaps either. */
  isNewLine(line: string): boolean {
    if (!line.includes('{')) return true;
    const fixed = line
      .split(/\{\w+\}/)
      .map(wordsOf)
      .reduce((longest, part) => (part.length > longest.length ? part : longest));
    return fixed.length < LITTLE || !this.all.includes(fixed);
  }
}

export function pick<Each>(choices: readonly Each[], random: Random): Each | undefined {
  return choices[Math.floor(random() * choices.length)];
}
