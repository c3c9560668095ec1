import type { Random } from '../random';

/** Readers notice when a sentence of so many words comes back. */
const NOTICED = 6;
/** A piece of a line that says little by itself. */
const LITTLE = 14;
/** By then it has been forgotten. */
const REPLIES_REMEMBERED = 60;

/** The sentences, in words only: how they are set does not matter. */
const sentencesOf = (text: string) =>
  text
    .replace(/[*"]/g, ' ')
    .toLowerCase()
    .split(/[.!?…]+(?:\s+|$)|\n+/)
    .map((sentence) => sentence.replace(/[^\p{L}\p{N}’]+/gu, ' ').trim())
    .filter(Boolean);

/** What was said lately in a chat, so that nobody says it again. */
export class Said {
  private readonly sentences = new Set<string>();
  private readonly last: string;
  private readonly all: string;

  /** The newest reply first. */
  constructor(replies: string[]) {
    const remembered = replies.slice(0, REPLIES_REMEMBERED);
    this.all = remembered.join('\n');
    this.last = remembered.slice(0, 8).join('\n');
    remembered.forEach((reply) => this.add(reply));
  }

  add(text: string): void {
    for (const sentence of sentencesOf(text)) this.sentences.add(sentence);
  }

  /** Short sentences may come up again, though not at once. */
  isNew(text: string): boolean {
    const sentences = sentencesOf(text);
    const long = sentences.filter((sentence) => sentence.split(' ').length >= NOTICED);
    return long.length > 0
      ? !long.some((sentence) => this.sentences.has(sentence))
      : !this.last.includes(text);
  }

  /** Whether a line was not said with other words in its gaps either. */
  isNewLine(line: string): boolean {
    if (!line.includes('{')) return true;
    const fixed = line
      .split(/\{\w+\}/)
      .reduce((longest, part) => (part.length > longest.length ? part : longest));
    return fixed.length < LITTLE || !this.all.includes(fixed);
  }
}

export function pick<Each>(choices: readonly Each[], random: Random): Each | undefined {
  return choices[Math.floor(random() * choices.length)];
}
