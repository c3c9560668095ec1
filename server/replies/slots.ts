import { capitalised } from '../capitalised';
import type { Random } from '../random';

/** What can be put into a line. */
export interface Slots {
  /** What the user is called. */
  name: string;
  /** Who speaks. */
  who: string;
  /** What the user spoke of: "your sister", "the door". */
  topic?: string;
  /** The user's own words, said back: "you found a key". */
  echo?: string;
  /** The user's short answer. */
  answer?: string;
  /** What a question was about. */
  thing?: string;
  /** Something the user has told: "you’re a nurse", and how it is taken up: "A nurse". */
  fact?: string;
  it?: string;
  /** Whom that is about: "sister". */
  noun?: string;
}

/** What nothing is known for stays as it is. */
export function fill(line: string, slots: Slots): string {
  return line.replace(/\{(\w+)\}/g, (slot, name: string) => {
    const value = slots[name.toLowerCase() as keyof Slots];
    if (!value) return slot;
    return name === name.toLowerCase() ? value : capitalised(value);
  });
}

const TAKES_UP = /\{(topic|echo)\}/i;

/** Those that take up the user's words come first, most of the time. */
export function fitting<Each extends { line: string }>(lines: Each[], random: Random): Each[] {
  const takingUp = lines.filter(({ line }) => TAKES_UP.test(line));
  const others = lines.filter(({ line }) => !TAKES_UP.test(line));
  return takingUp.length > 0 && (others.length === 0 || random() < 0.7) ? takingUp : others;
}
