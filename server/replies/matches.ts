import type { Exchange } from './exchanges/exchange';
import { type Meant, meantBy } from './exchanges/meant';
import type { Act, Form, Heard } from './hear';
import { withoutNames } from './names';
import { plain } from './plain';

/** How close a written sentence has to come, by what the words alone have let hear. */
const LEAST_LIKE: Partial<Record<Act['does'], number>> = {
  ask: 0.64,
  wonder: 0.64,
  request: 0.64,
  entertain: 0.64,
  sadness: 0.66,
  worry: 0.66,
  fear: 0.68,
  statement: 0.68,
  think: 0.68,
  invitation: 0.68,
  compliment: 0.72,
  hostile: 0.72,
  affection: 0.75,
  goodbye: 0.75,
  joke: 0.75,
  apology: 0.75,
  refusal: 0.75,
  agreement: 0.75,
  greeting: 0.85,
  askFeelings: 0.85,
};
/** A question of these forms gets a fair answer of its own; only a better one takes its place. */
const PLAIN_FORMS: Form[] = ['ever', 'like', 'can', 'would', 'are', 'choice', 'myFavourite'];
const PLAIN = 0.72;
/** What usually follows from the story can still be something that they are asked. */
const EXPECTED = 0.9;
/** Words that name a subject count for it, unless another meaning is clearly closer. */
const NAMED = 0.1;
/** One of several people's own life is no answer to these. */
const OF_ALL =
  /^(who|which)\b(?! are you)|\b(each other|you (all|both|guys|two|three|four|lot)|(any|all|both|most|one|two) of you|anyone|anybody|everyone|everybody)\b/;
/** A likeness that leaves no doubt. */
export const SURE = 0.75;
/** A part of a sentence has to leave even less doubt. */
const PLAINLY = 0.87;
/** What leans on the message before: "any tips?", "what's his name?" */
const LEANS =
  /\b(he|she|they|it|that|him|her|his|them|their|there|this|those|one)\b|^(any|got any|should i (be|do|say|tell)|what (should|can|would|do) (i|you) (do|say)|help|and|how long|since when|which|where|when|who)\b/;

/** Only what was said before tells what these ask for. */
const EMPTY =
  /^(so )?(any (tips|advice|ideas?|suggestions|thoughts)|(what|how) (should|shall|can|could|would|do) (i|you|we) (do|say|suggest|recommend|advise|think|spend|handle|react)( .{0,24})?|should i .{0,40}\b(it|something|anything|him|her|them)\b.*|help( me)?|what now|is that (ok|normal|bad|weird))$/;
const ENOUGH = 0.6;
/** Two sentences that belong together say more than one of them. */
const TOGETHER = 0.12;
/** An answer to a question is seldom what its words alone would mean. */
const ANSWERED = 0.1;

interface Before {
  /** What the user said before. */
  before: string;
  /** The last reply ended with a question. */
  wasAsked: boolean;
}

/** Advice was written for questions, and sympathy for what people tell. */
const isAsked = (meant: Meant) =>
  'exchange' in meant && /^(how|should|what|can|do) /i.test(meant.exchange.said[0] ?? '');

const nameOf = (meant: Meant) =>
  'exchange' in meant ? meant.exchange.said[0] : `fact: ${meant.subject}`;

function ofBefore(found: Meant[]): (meant: Meant) => boolean {
  const names = new Set(found.map(nameOf));
  return (meant) => names.has(nameOf(meant));
}

/** "Got home late, my feet hurt" is about the feet as well. */
function meantInParts(sentence: string, own: Exchange[]): Meant[] {
  const parts = sentence.split(/, (?=\w+ \w+)/);
  const ofParts = parts.length > 1 ? parts.flatMap((part) => meantBy(part, own)) : [];
  return [...meantBy(sentence, own), ...ofParts.filter(({ likeness }) => likeness > PLAINLY)].sort(
    (a, b) => b.likeness - a.likeness,
  );
}

/** "Should I learn an instrument?" doesn't ask whether they play one. */
const isOfAsker = (sentence: string) =>
  /\b(should|shall|can|could|do|am|will) i\b|\bi (should|could|can)\b/.test(sentence) &&
  !/\byour?\b(?! (think|say|reckon|mean))/.test(sentence);

/** What comes close enough to a sentence to answer it, the closest first. */
export function matchesOf(act: Heard, own: Exchange[], { before, wasAsked }: Before): Meant[] {
  const usual = LEAST_LIKE[act.does];
  if (usual === undefined) {
    return meantBy(act.sentence, own).filter(
      (meant) => 'exchange' in meant && own.includes(meant.exchange) && meant.likeness > EXPECTED,
    );
  }
  const isPlain = act.does === 'wonder' && PLAIN_FORMS.includes(act.form);
  const least = isPlain ? PLAIN : usual + (wasAsked && act.does === 'statement' ? ANSWERED : 0);
  const meant = meantInParts(withoutNames(act.sentence), own);
  const isTheirs = meant.some(
    (each) => 'exchange' in each && own.includes(each.exchange) && each.likeness > EXPECTED,
  );
  const isNamed = (each: Meant) =>
    act.does === 'ask' && 'subject' in each && each.subject === act.subject;
  const found = meant
    .filter((each) => !('subject' in each && isOfAsker(act.sentence)))
    .map((each) =>
      isNamed(each) && !isTheirs && !OF_ALL.test(act.sentence)
        ? { ...each, likeness: each.likeness + NAMED }
        : each,
    );
  const isSure = (found[0]?.likeness ?? 0) > SURE;
  const isEmpty = act.context !== undefined && EMPTY.test(act.sentence);
  const isLeaning = isEmpty || (!isSure && LEANS.test(act.sentence));
  const context = act.context ?? plain(before);
  const together = isLeaning ? meantBy(`${context} ${act.sentence}`, own) : [];
  // What answers the message before by itself has nothing to do with this one.
  const isOld = ofBefore(isLeaning && !act.context ? meantBy(context, own) : []);
  const inContext = [
    ...together.filter((meant) => !isOld(meant)),
    ...(isEmpty ? meantBy(context, own) : []),
  ]
    .filter(({ likeness }) => likeness > (act.context ? ENOUGH : SURE))
    .map((meant) => ({
      ...meant,
      likeness: meant.likeness + (isEmpty ? 1 : TOGETHER) + (isEmpty && isAsked(meant) ? 0.25 : 0),
    }));
  return [...found, ...inContext]
    .filter(({ likeness }) => likeness >= least)
    .sort((a, b) => b.likeness - a.likeness);
}
