import { likeness, type Meaning, meaningOf } from '../meaning';
import { plain } from '../plain';
import type { Subject } from '../subjects';
import { aboutThem } from './aboutThem';
import type { Exchange } from './exchange';
import { exchanges } from './index';

/** What somebody may have meant: an exchange, or something that the speaker knows of themselves. */
export type Meant = { likeness: number } & ({ exchange: Exchange } | { subject: Subject });
type Known = { said: string[] } & ({ exchange: Exchange } | { subject: Subject });

/** Whether it ends like a question says little; many leave the mark out. */
export const phraseOf = (said: string) => plain(said).replace(/[\s?!.,…]+$/, '');

const anybodys: Known[] = [
  ...Object.entries(aboutThem).map(([subject, said]) => ({ said, subject: subject as Subject })),
  ...exchanges.map((exchange) => ({ said: exchange.said, exchange })),
];

/** Several names for one thing make it no likelier. */
const meanings = new WeakMap<string[], Meaning[]>();
function meaningsOf(said: string[]): Meaning[] {
  const found = meanings.get(said) ?? said.map((each) => meaningOf(phraseOf(each)));
  meanings.set(said, found);
  return found;
}

/** What may be said at any time. What only goes on from an answer is little, and soon compared. */
export const phrases = (others: Exchange[]): string[] =>
  [...anybodys, ...others].flatMap(({ said }) => said.map(phraseOf));

const likenessTo = (meaning: Meaning, said: string[]) =>
  Math.max(0, ...meaningsOf(said).map((other) => likeness(meaning, other)));

/** Which of a few exchanges a sentence means, and how surely. */
export function closestOf(
  text: string,
  few: Exchange[],
): { exchange?: Exchange; likeness: number } {
  const meaning = meaningOf(phraseOf(text));
  return few
    .map((exchange) => ({ exchange, likeness: likenessTo(meaning, exchange.said) }))
    .reduce((best, each) => (each.likeness > best.likeness ? each : best), { likeness: 0 });
}

const MOST = 6;
/** Below this, two sentences have only a word in common. */
const ALIKE = 0.5;

const THE_SAME = 0.85;
/** "Will you be here later?" seldom asks whether the app is. */
const WORD_FOR_WORD = 0.93;
const OF_THE_APP =
  /\b(ai|apps?|(chat ?)?bots?|computers?|programs?|real|humans?|machines?|robots?|software|online|models?|made up)\b/;
/** What somebody says of their own life comes before what anybody could say. */
const OWN = 0.04;
/** What anybody could say has to come this much closer. */
const AHEAD = 0.08;

/** What a sentence in plain words may mean, the likeliest first. */
export function meantBy(text: string, own: Exchange[] = []): Meant[] {
  const meaning = meaningOf(phraseOf(text));
  const outside = OF_THE_APP.test(text) ? THE_SAME : WORD_FOR_WORD;
  const owned = own.map((exchange) => ({ said: exchange.said, exchange, isOwn: true }));
  const found = [...owned, ...anybodys]
    .filter((each) => !('exchange' in each && each.exchange.only?.test(text) === false))
    .map(({ said, ...each }) => ({
      ...each,
      likeness: likenessTo(meaning, said) + ('isOwn' in each ? OWN : 0),
    }))
    .filter((each) => {
      const isOutside = 'exchange' in each && each.exchange.isAboutTheApp;
      return each.likeness > (isOutside ? outside : ALIKE);
    })
    .sort((a, b) => b.likeness - a.likeness);
  const least = (found.find((each) => 'isOwn' in each)?.likeness ?? 0) + AHEAD;
  return found
    .filter((each) => 'isOwn' in each || 'subject' in each || each.likeness > least)
    .slice(0, MOST);
}
