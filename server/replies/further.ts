import { type Speaker, voiced } from './cast';
import { exchanges } from './exchanges';
import type { Exchange } from './exchanges/exchange';
import { closestOf, phraseOf } from './exchanges/meant';
import { manners } from './manners';
import type { Memory } from './memory';
import { plain } from './plain';

/** What somebody has told, and what can be said to it now. */
export interface JustTold {
  speaker: Speaker;
  further: Exchange[];
  /** Nobody else would have told it. */
  isOwn: boolean;
  /** Nothing was said after it. */
  isLast: boolean;
  /** It ended with a question. */
  hasAsked: boolean;
}

/** Two replies in one breath have lost the quotes between them. */
const bare = (text: string) => text.replace(/^"|"$/g, '');

const goesOn = ({ further }: Exchange) => further.length > 0;

/** Something that can be told, and its longest word: without that it is in no reply. */
interface Line {
  text: string;
  word: string;
}

/** "Somebody" becomes "someone" with those who talk as among friends. */
const isKept = (word: string) => manners.casual(word) === word && manners.hurried(word) === word;

const lines = new WeakMap<Exchange, Line[]>();

function linesOf(exchange: Exchange, { mind }: Speaker): Line[] {
  const { on, answers, further } = exchange;
  const told = [(on && mind.facts[on]) ?? answers].flat();
  const found =
    lines.get(exchange) ??
    [...told, ...further.flatMap((each) => each.answers)].map((text) => {
      const words = text.toLowerCase().match(/[a-z]+/g) ?? [];
      return { text, word: words.sort((a, b) => b.length - a.length).find(isKept) ?? '' };
    });
  lines.set(exchange, found);
  return found;
}

/** Of what is in a reply, the longest says who has told it: "Single." is in many. */
function toldIn(reply: string, speakers: Speaker[]): Omit<JustTold, 'isLast'> | undefined {
  const lower = reply.toLowerCase();
  let longest = '';
  let found: Omit<JustTold, 'isLast'> | undefined;
  for (const speaker of speakers) {
    const tellers = [
      { isOwn: true, from: speaker.exchanges },
      { isOwn: false, from: exchanges },
    ];
    for (const { isOwn, from } of tellers) {
      for (const exchange of from.filter(goesOn)) {
        for (const { text, word } of linesOf(exchange, speaker)) {
          if (!lower.includes(word)) continue;
          const line = bare(voiced(text, speaker, isOwn));
          if (line.length <= longest.length || !reply.includes(line)) continue;
          longest = line;
          const hasAsked = line.includes('?') && bare(reply).endsWith(line);
          found = { speaker, further: exchange.further, isOwn, hasAsked };
        }
      }
    }
  }
  return found;
}

/** Asked in nearly the same words; then it was answered in other ones. */
const SAME_QUESTION = 0.8;

/** The newest of the last two replies that told something which can be gone on from. */
export function toldBefore({ replies, heard }: Memory, speakers: Speaker[]): JustTold | undefined {
  for (const [ago, reply] of replies.slice(0, 2).entries()) {
    const isLast = ago === 0;
    const told = toldIn(reply, speakers);
    if (told) return { ...told, isLast };
    const question = plain(heard[ago + 1] ?? '');
    for (const speaker of speakers) {
      const { exchange, likeness } = closestOf(question, speaker.exchanges.filter(goesOn));
      if (exchange && likeness > SAME_QUESTION) {
        return { speaker, further: exchange.further, isOwn: true, isLast, hasAsked: false };
      }
    }
  }
  return undefined;
}

/** How close a question has to come to what can be asked about the last answer. */
const LEAST = 0.55;
/** A long one says by itself what it is about; and there is an answer to any other answer. */
const LEAST_ALONE = 0.68;
const LONG = 5;
/** How much closer another meaning has to be, to be taken for a change of subject. */
const CHANGES = 0.1;
const LEAVES = 0.25;
/** "Do you miss him?" is about whoever was spoken of. */
const REFERS = /\b(he|she|they|it|him|her|his|them|their|that|those|there|(this|that|which) one)\b/;

export const isLong = (sentence: string) => sentence.split(' ').length >= LONG;
export const refersTo = (sentence: string) => REFERS.test(sentence);

const YES = /^(yes|yeah|yep|yup|sure|of course|definitely|i (do|did|have|am|was|will))$/;
const NO = /^(no|nope|nah|not (really|yet)|never|i (don't|didn't|haven't|wasn't|won't|can't))$/;
/** They come close to every short answer, so only the same word counts. */
const SAYS_LITTLE = /^(maybe|perhaps|i don't know|not sure|why|wow|really|ok(ay)?|again|what|hm+)$/;

/** What was asked about something told, unless it means something else much more clearly. */
export function askedAbout(
  told: JustTold,
  sentence: string,
  /** Nothing for what may be either. */
  isAsked?: boolean,
  other = 0,
  least = isLong(sentence) || (told.hasAsked && afterAnyAnswer(told)) ? LEAST_ALONE : LEAST,
): Exchange | undefined {
  const { further } = told;
  const short = [YES, NO, SAYS_LITTLE].find((words) => words.test(sentence));
  if (short) {
    const isMeant = (said: string) =>
      short === SAYS_LITTLE ? phraseOf(said) === sentence : short.test(phraseOf(said));
    return further.find(({ said }) => said.some(isMeant));
  }
  const isQuestion = (said: string) => said.endsWith('?');
  const { exchange, likeness } = closestOf(
    sentence,
    further.filter(({ said }) => isAsked === undefined || said.some(isQuestion) === isAsked),
  );
  const isChange = likeness < other - (refersTo(sentence) ? LEAVES : CHANGES);
  return likeness >= least && !isChange ? exchange : undefined;
}

export const plainlyAfter = ({ further }: JustTold) =>
  further.find(({ said, takesAnything }) => said.length === 0 && !takesAnything);
export const afterAnyAnswer = ({ further }: JustTold) =>
  further.find(({ takesAnything }) => takesAnything);
