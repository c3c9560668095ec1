/*
 * Fills the slots of a stock text in two steps: tellOf fixes the name and gender once, and the
 * function it returns can then be used on many texts.
 */
import { capitalised } from '../capitalised';
import type { Gender } from '@/core/records';

type Spoken = Record<'he' | 'him' | 'his' | 'himself', string>;
const THEY: Spoken = { he: 'they', him: 'them', his: 'their', himself: 'themself' };
/**
 * Partial, because a gender without a row here falls back to THEY.
 */
const SPOKEN_OF: Partial<Record<Gender, Spoken>> = {
  male: { he: 'he', him: 'him', his: 'his', himself: 'himself' },
  female: { he: 'she', him: 'her', his: 'her', himself: 'herself' },
};

/** Puts somebody into a text that was written for anybody. */
export const tellOf = (name: string, gender: Gender) => (text: string) =>
  text.replace(/\{(\w+)\}/g, (_, slot: string) => {
    // Comes before the lookup, since the pronoun tables have no entry for a name.
    if (slot === 'Name') return name;
    // The tables have lowercase keys, so {He} and {he} find the same word. Texts can use just
    // these four slots and {Name}; another would print "undefined".
    const word = (SPOKEN_OF[gender] ?? THEY)[slot.toLowerCase() as keyof Spoken];
    // A capital in the slot carries over: for a female character {His} becomes "Her".
    return slot === slot.toLowerCase() ? word : capitalised(word);
  });
