import { type Speaker, voiced } from './cast';
import type { Exchange } from './exchanges/exchange';

/** What somebody has just told, and what can be asked about it now. */
export interface Further {
  speaker: Speaker;
  exchanges: Exchange[];
}

/** Two replies in one breath have lost the quotes between them. */
const bare = (text: string) => text.replace(/^"|"$/g, '');

export function furtherOn(reply: string, speakers: Speaker[]): Further | undefined {
  for (const speaker of speakers) {
    const { mind, exchanges } = speaker;
    const told = exchanges.find(({ on, answers, further }) => {
      if (further.length === 0) return false;
      const fact = on && mind.facts[on];
      const texts = [fact ?? answers, further.flatMap((each) => each.answers)].flat();
      return texts.some((text) => reply.includes(bare(voiced(text, speaker, true))));
    });
    if (told) return { speaker, exchanges: told.further };
  }
  return undefined;
}
