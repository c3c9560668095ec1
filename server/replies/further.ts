import { type Speaker, voiced } from './cast';

/** Of what somebody has just told, what they can add to it. */
export interface Further {
  speaker: Speaker;
  /** The reason first, then how it went on. */
  lines: string[];
}

/** Two replies in one breath have lost the quotes between them. */
const bare = (text: string) => text.replace(/^"|"$/g, '');

const isIn = (reply: string, speaker: Speaker) => (text: string) =>
  reply.includes(bare(voiced(text, speaker, true)));

export function furtherOn(reply: string, speakers: Speaker[]): Further | undefined {
  for (const speaker of speakers) {
    const { mind, exchanges } = speaker;
    const told = exchanges.find(({ on, answers, further }) => {
      if (further.length === 0) return false;
      const fact = on && mind.facts[on];
      return [...(fact ? [fact] : answers), ...further].some(isIn(reply, speaker));
    });
    if (told) return { speaker, lines: told.further };
  }
  return undefined;
}
