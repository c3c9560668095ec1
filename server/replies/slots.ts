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
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export function fill(line: string, slots: Slots): string {
  return Object.entries(slots).reduce<string>(
    (text, [name, value = '']: [string, string?]) =>
      text.replaceAll(`{${name}}`, value).replaceAll(`{${capitalised(name)}}`, capitalised(value)),
    line,
  );
}

const TAKES_UP = /\{(topic|echo)\}/i;

/** The lines that can be said; those that take up the user's words come first, most of the time. */
export function fitting(lines: readonly string[], slots: Slots, random: Random): string[] {
  const sayable = lines.filter(
    (line) =>
      (slots.topic !== undefined || !/\{topic\}/i.test(line)) &&
      (slots.echo !== undefined || !/\{echo\}/i.test(line)),
  );
  const takingUp = sayable.filter((line) => TAKES_UP.test(line));
  if (takingUp.length > 0 && random() < 0.75) return takingUp;
  const others = sayable.filter((line) => !TAKES_UP.test(line));
  return others.length > 0 ? others : sayable;
}
