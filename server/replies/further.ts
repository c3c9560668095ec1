import { type Speaker, voiced } from './cast';
import { exchanges } from './exchanges';
import type { Exchange } from './exchanges/exchange';

/** What somebody has just told, and what can be said to it now. */
export interface Further {
  speaker: Speaker;
  exchanges: Exchange[];
  /** It ended with a question, and nothing else was said after that. */
  hasAsked: boolean;
}

/** Stands for whatever is answered. */
const ANYTHING = '…';

/** Two replies in one breath have lost the quotes between them. */
const bare = (text: string) => text.replace(/^"|"$/g, '');

export function furtherOn(reply: string, speakers: Speaker[]): Further | undefined {
  for (const speaker of speakers) {
    const tellers = [
      { isOwn: true, from: speaker.exchanges },
      { isOwn: false, from: exchanges },
    ];
    for (const { isOwn, from } of tellers) {
      for (const { on, answers, further } of from.filter((each) => each.further.length > 0)) {
        const told = [(on && speaker.mind.facts[on]) ?? answers].flat();
        const lines = [
          ...told.map((text) => voiced(text, speaker, isOwn)),
          ...further.flatMap((each) => each.answers.map((text) => voiced(text, speaker, true))),
        ].map(bare);
        const line = lines.find((each) => reply.includes(each));
        const hasAsked = line?.endsWith('?') === true && bare(reply).endsWith(line);
        if (line) return { speaker, exchanges: further, hasAsked };
      }
    }
  }
  return undefined;
}

/** Needs no question of its own. */
export const goesOn = ({ said }: Exchange) => said.length === 0;
export const takesAnything = ({ said }: Exchange) => said.includes(ANYTHING);
