import type { Random } from '../random';
import { factOf, type Speaker, together, voiced } from './cast';
import { common } from './common';
import { denying } from './denial';
import { pick, type Said } from './said';
import { fill, fitting, type Slots } from './slots';
import type { Subject } from './subjects';

type Lines = readonly string[] | undefined;

/** Finds words for one reply: who speaks, what can be put into a line, and what is still new. */
export class Telling {
  constructor(
    public speaker: Speaker,
    readonly said: Said,
    readonly slots: Omit<Slots, 'who'>,
    readonly random: Random,
  ) {}

  /** A line of the first of these pools that has one to say; `more` fills gaps of its own. */
  say(pools: Lines[], more: Partial<Slots> = {}): string | undefined {
    const slots: Slots = { ...this.slots, ...more, who: this.speaker.name };
    for (const lines of pools) {
      const sayable = (lines ?? [])
        .filter((line) => this.speaker.mind.isOpen?.(line) ?? true)
        .filter((line) => this.said.isNewLine(voiced(line, this.speaker)))
        .map((line) => ({ line, text: voiced(fill(line, slots), this.speaker) }))
        .filter(({ text }) => !/\{\w+\}/.test(text) && this.said.isNew(text));
      const chosen = pick(fitting(sayable, this.random), this.random)?.text;
      if (chosen) return this.keep(chosen);
    }
    return undefined;
  }

  /** What was written for one person alone, as it stands. */
  sayOwn(text: string, speaker = this.speaker): string | undefined {
    if (!this.isUntold(text, speaker)) return undefined;
    this.speaker = speaker;
    return this.keep(voiced(text, speaker, true));
  }

  /** The first of somebody's own lines that they have not said yet. */
  sayFirst(lines: string[], speaker: Speaker): string | undefined {
    const line = lines.find((each) => this.isUntold(each, speaker));
    return line === undefined ? undefined : this.sayOwn(line, speaker);
  }

  /** The first of some answers that is new, or else the best one again: others might contradict it. */
  tellOrRepeat(answers: string[]): string | undefined {
    const fresh = answers.find((each) => this.isUntold(each));
    return fresh ? this.sayOwn(fresh) : this.say([common.mentioned], { it: answers[0] });
  }

  /** Some bend their own lines too, and it is the bent ones that one remembers. */
  isUntold(text: string, speaker = this.speaker): boolean {
    return this.said.isNew(voiced(text, speaker, true));
  }

  /** What the speaker knows on a subject, with a short word before it where it comes unasked. */
  tell(subject: Subject, leads: Lines = undefined, question = ''): string | undefined {
    const facts = [factOf(this.speaker, subject), this.speaker.mind.spare?.[subject]];
    const fact = facts
      .map((each) => (each && subject === 'ai' ? denying(question, each) : each))
      .find((each) => each && this.isUntold(each));
    const told = fact && this.sayOwn(fact);
    if (!told || this.speaker.mind.manner === 'own') return told;
    const lead = this.say([leads]);
    return lead ? together(lead, told, this.speaker) : told;
  }

  /** Something on one of these subjects that nobody has asked for yet, the first ones sooner. */
  volunteer(subjects: readonly Subject[], leads: Lines, among = 6): string | undefined {
    const { facts } = this.speaker.mind;
    const untold = subjects.filter((each) => facts[each] && this.isUntold(facts[each]));
    const subject = pick(untold.slice(0, among), this.random);
    return subject && this.tell(subject, leads);
  }

  private keep(text: string): string {
    this.said.add(text);
    return text;
  }
}
