/*
 * Brings a message into one plain form, so that patterns written in lower case can be held against
 * it. A message without letters is first turned into a phrase by its emoji; then apostrophes are
 * straightened, before words are cut, so that "don’t" stays in one piece. Letters repeated three
 * times or more shrink to two, and each word found goes through the list of short forms and the
 * search for slips. Capitals have to survive until then, because one after a small letter or a
 * comma and a space marks a name, which is left unmended. The text that slips are checked against
 * is built once and kept.
 */
import { common } from './common';
import { exchanges, ownExchanges, sharedExchanges } from './exchanges';
import { minds } from './minds';
import { scripts } from './scripts';
import { QUESTION_WORDS } from './subjects';

/** How people write when they are in a hurry. */
const SHORT: Record<string, string> = {
  u: 'you',
  ur: 'your',
  r: 'are',
  ya: 'you',
  n: 'and',
  y: 'why',
  k: 'ok',
  pls: 'please',
  plz: 'please',
  im: "i'm",
  ive: "i've",
  id: "i'd",
  dont: "don't",
  doesnt: "doesn't",
  didnt: "didn't",
  cant: "can't",
  wont: "won't",
  isnt: "isn't",
  arent: "aren't",
  wasnt: "wasn't",
  youre: "you're",
  thats: "that's",
  whats: "what's",
  wheres: "where's",
  whos: "who's",
  hows: "how's",
  whens: "when's",
  theres: "there's",
  wanna: 'want to',
  gonna: 'going to',
  gotta: 'have to',
  kinda: 'kind of',
  wat: 'what',
  wut: 'what',
  wht: 'what',
  bc: 'because',
  cuz: 'because',
  cos: 'because',
  tho: 'though',
  thx: 'thanks',
  ty: 'thanks',
  idk: "i don't know",
  wyd: 'what are you doing',
  hbu: 'what about you',
  wbu: 'what about you',
  sup: "what's up",
  rn: 'right now',
  fav: 'favourite',
  favs: 'favourites',
  bf: 'boyfriend',
  gf: 'girlfriend',
  bday: 'birthday',
  bro: 'brother',
  sis: 'sister',
  fam: 'family',
  luv: 'love',
  cya: 'bye',
  lets: "let's",
  ttyl: 'bye',
  g2g: 'bye',
  gtg: 'bye',
  brb: 'bye',
  nite: 'night',
  gn: 'good night',
  tmrw: 'tomorrow',
  tmr: 'tomorrow',
  tomorow: 'tomorrow',
  btw: 'by the way',
  omg: 'wow',
  ily: 'i love you',
  favorite: 'favourite',
  color: 'colour',
  mom: 'mum',
  movie: 'film',
  movies: 'films',
  irl: 'in real life',
  ppl: 'people',
  smth: 'something',
};

/** All that the people here say; only a likely slip is looked up in it. */
let texts: string | undefined;

/** Whatever they say is a word, and not a slip. */
function isSaid(word: string): boolean {
  // Put together at the first likely slip and kept from then on, so later changes to these objects
  // are not noticed. It gets the same small letters and straight apostrophes as the words looked
  // up in it. A RegExp becomes {} in JSON, so a word that stands only in a pattern does not count
  // as said.
  texts ??= JSON.stringify([scripts, minds, common, exchanges, ownExchanges, sharedExchanges])
    .toLowerCase()
    .replaceAll('’', "'");
  // The apostrophe counts as a letter, so "don" is not found in "don't". Before the start and past
  // the end charAt gives an empty string, which is no letter, so a word at either edge is still
  // whole.
  const isLetter = (at: number) => /[a-z']/.test(texts?.charAt(at) ?? '');
  let at = texts.indexOf(word);
  // A hit inside a longer word is passed over: "hole" in "whole" has a letter before it, and the
  // search goes on one place further.
  while (at >= 0 && (isLetter(at - 1) || isLetter(at + word.length))) {
    at = texts.indexOf(word, at + 1);
  }
  return at >= 0;
}

/** One letter too many, too few, wrong, or two in the wrong order. */
function isSlipOf(word: string, meant: string): boolean {
  // The first letter has to be right, which rules out most chance likenesses: "then" is never
  // taken for "when". One slip changes the length by one at most.
  if (Math.abs(word.length - meant.length) > 1 || word[0] !== meant[0]) return false;
  let start = 0;
  // What the two words share at the start and at the end is set aside, and only the middle is
  // compared. For "waht" and "what" that is "w" and "t", which leaves "ah" against "ha".
  while (start < word.length && word[start] === meant[start]) start++;
  let end = 0;
  // The bound keeps the end from counting letters of the word that the start already has. In the
  // shorter of two words they can still overlap: "wheere" and "where" share "whe" and "ere", which
  // is why the slice of the meant word is held at its start.
  while (end < word.length - start && word.at(-1 - end) === meant.at(-1 - end)) end++;
  const wrong = word.slice(start, word.length - end);
  const right = meant.slice(start, Math.max(start, meant.length - end));
  // One letter against one is a wrong letter, and one against none is a letter too many or too
  // few. Both sides can be empty when a letter was doubled, as in "wheere". Two letters pass only
  // if they are the same two the other way round.
  return (
    (wrong.length <= 1 && right.length <= 1) ||
    (wrong.length === 2 && right === `${wrong[1]}${wrong[0]}`)
  );
}

/**
 * Expects a word in small letters, as both SHORT and QUESTION_WORDS are looked up as they stand.
 * Only slips in question words are mended; any other misspelling comes back unchanged unless SHORT
 * lists it.
 */
function corrected(word: string): string {
  const long = SHORT[word];
  if (long) return long;
  // Very short words are too easily one letter away from another word, so their slips are mended
  // only where SHORT names them, as with "wht".
  if (word.length < 4 || QUESTION_WORDS.has(word)) return word;
  // If several question words are one slip away, the first in the order of the set wins.
  const meant = [...QUESTION_WORDS].find((each) => each.length > 3 && isSlipOf(word, each));
  // The search through all the texts comes last, so it is made only for a word that looks like a
  // slip. It protects real words: "whole" is one letter from "whose", and stays as it is if
  // anybody here says it.
  return meant === undefined || isSaid(word) ? word : meant;
}

/** A message of nothing else. */
const EMOJIS: [RegExp, string][] = [
  [/[👍👌🙌💪✅]/u, 'yes'],
  [/[❤🥰😍😘💕💖💗🫶🤗]/u, 'i like you'],
  [/[😢😭💔😞😔]/u, 'i feel sad'],
  [/[👋]/u, 'hello'],
];
/**
 * A single letter anywhere keeps the message as it was written, but digits don't: "10 👍" becomes
 * "yes". The rows are tried from the top, so "👍😢" is a "yes" as well. Signs that no row knows come
 * back unchanged.
 */
const inWords = (text: string) =>
  /\p{L}/u.test(text) ? text : (EMOJIS.find(([emojis]) => emojis.test(text))?.[1] ?? text);

/** Lower case, straight apostrophes, whole words, and the usual slips mended, though not in names. */
export const plain = (text: string) =>
  inWords(text)
    .replaceAll('’', "'")
    .replace(/(.)\1{2,}/g, '$1$1')
    .replace(/(?<![a-z,] )\b[A-Z][\w']*|\b[a-z][\w']*/g, (word) => corrected(word.toLowerCase()))
    .toLowerCase();
