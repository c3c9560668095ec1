import type { Gender } from '@/core/records';

import type { Role, Temper } from './draftRecords';
import { roles, rolesIn } from './roles';
import { tempers } from './tempers';

/** What somebody has said of the character that they would like. */
export interface Wish {
  name?: string;
  gender: Gender;
  age?: number;
  /** In the order in which they are named. */
  roles: Role[];
  temper?: Temper;
  /** What the character is, to stand after "is": "a retired pilot who…". */
  what: string;
  /** The sentences after the first. */
  rest: string[];
  /** Those of them that tell how the character speaks. */
  speech: string[];
  /** In the words of the description: "Retired beekeeper". */
  trade?: string;
}

const FEMALE =
  /\b(she|her|hers|woman|women|girl\w*|lady|female|wife|mother|mum|mom|sister|daughter|aunt|grandmother|queen|princess|duchess|empress|heiress|actress|goddess|witch|mermaid|siren|ballerina|cowgirl|succubus|priestess|waitress|heroine|nun|bride)\b/gi;
const MALE =
  /\b(he|him|his|man|men|boy\w*|guy|gentleman|male|husband|father|dad|brother|son|uncle|grandfather|king|prince|duke|emperor|lord|wizard|merman|cowboy|incubus|priest|monk|playboy|groom)\b/gi;
const SPEAKS = /\b(speaks?|talks?|says|calls|whispers|shouts|stutters|accent|voice)\b/i;
const ADULT = 18;

function genderIn(text: string, name = ''): Gender {
  const [female = 0, male = 0] = [FEMALE, MALE].map((words) => text.match(words)?.length ?? 0);
  if (female !== male) return female > male ? 'female' : 'male';
  const [first = ''] = name.split(' ');
  if (/(a|ie|elle|ine|lyn|beth)$/.test(first)) return 'female';
  return /(o|us|er|ard|rick|as|ert)$/.test(first) ? 'male' : 'non_binary';
}

const REQUEST =
  /^(hi|hello|hey|please|can you|could you|would you|i want|i would like|i'd like|i need|i wish for|make|create|write|generate|give|design|build|draw|imagine|show|me|us|to|talk|chat|with|a character|somebody|someone|who is|who's|that is|named? as|like|about|of|:|,|\s)+(?=(an?|my|the|his|her)\b)/i;
const WORD = "[\\p{L}'’-]+";
const NAMED = new RegExp(
  `\\b(?:named|called|(?:name is|name's|name:)) ((?:\\p{Lu}${WORD}\\s?){1,3})|^(\\p{Lu}${WORD}(?: \\p{Lu}${WORD}){0,2})(?: is |, | - |: )`,
  'u',
);
/** "my neighbour Hana who…" */
const BESIDE =
  /^(?:an?|the|my) (?:[\p{Ll}'-]+,? ){1,5}(?<!\b(?:from|in|of|at|near|to|the|like|by|on) )(\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?)(?= who| with| that|[,.]|$)/u;
const NO_NAME =
  /^(A|An|The|My|He|She|They|It|Someone|Somebody|This|Very|Just|Your|Think|Cold|Shy)\b/;

/** "my boss" is "your boss" to whoever reads it. */
const toUser = (text: string) =>
  text
    .replace(/\bmyself\b/gi, 'yourself')
    .replace(/\bmy\b/gi, 'your')
    .replace(/\b(me|I)\b/g, 'you')
    .replace(/\byou am\b|\bI['’]m\b/g, 'you are');

const uncapitalised = (text: string) =>
  /^[A-Z][a-z]*\b/.test(text) && !/^(I|[A-Z]{2,})\b/.test(text)
    ? text.charAt(0).toLowerCase() + text.slice(1)
    : text;

/** What is not English is better left as it is. */
const isForeign = (text: string) => /[^\p{ASCII}’‘“”—–…]/u.test(text);

function whatOf(sentence: string): string {
  if (isForeign(sentence)) return sentence;
  const about = uncapitalised(
    sentence.replace(
      /^(?:(?:[Hh]e|[Ss]he|[Tt]hey|[Ii]t|\p{Lu}[\p{L} ]*?) (?:is|are) |\p{Lu}[\p{L} ]*?(?:,| -|:) (?=an? ))/u,
      '',
    ),
  );
  if (/^(an?|the|your|one|two|someone|somebody|somebody's|very|just|always)\b/i.test(about)) {
    return about;
  }
  return `${/^[aeiou]/i.test(about) ? 'an' : 'a'} ${about}`;
}

const TRADE =
  /(er|or|ist|ian|man|woman|eer|smith|wright|monk|nun|maid|clerk|judge|nurse|chef|cook|pilot|thief|spy|pirate|idol|ceo|knight|detective|cop|agent|witch|wizard|mage|vet|medic|prince|princess|king|queen|student|barista|coach|samurai|assassin|astronaut|surgeon|captain|guard)$/i;
const NO_TRADE =
  /(father|mother|brother|sister|stranger|partner|lover|winner|loser|monster|sinner|killer|human|teenager|character|old woman|old man|^(wo)?man|talking|ing)$/i;
const isTrade = (words: string) => TRADE.test(words) && !NO_TRADE.test(words) && words.length <= 20;

/** "A retired beekeeper who…" is a retired beekeeper; "a shy librarian girl" is a librarian. */
function tradeIn(what: string): string | undefined {
  const [, phrase = ''] =
    /^(?:an?|the|your) ([\p{L} ,'’-]+?)(?=,? (?:who|that|with|in|from|at|on|of|and|but|whose|by|living|called|named|he|she|they|his|her|aged)\b|[.;:!?—–]| -|$)/u.exec(
      what,
    ) ?? [];
  const words = phrase.split(/,? /);
  const two = words.slice(-2).join(' ');
  const isDouble = words.length > 1 && isTrade(words.at(-2) ?? '');
  const trade = [
    ...(isDouble || /^(retired|former|night|police|private|ship|k-pop)/i.test(two) ? [two] : []),
    ...words.toReversed(),
  ].find(isTrade);
  return trade && trade.charAt(0).toUpperCase() + trade.slice(1);
}

/** Finds out whom a description means. */
export function readWish(description: string): Wish {
  const text = description
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/\b(dr|mr|mrs|ms|prof|st)\. /gi, '$1 ')
    .replaceAll("'", '’');
  const [, named, first] = NAMED.exec(text.replaceAll('’', "'")) ?? [];
  const [, beside] = BESIDE.exec(uncapitalised(text.replace(REQUEST, ''))) ?? [];
  const isKind = [...roles, ...tempers].some(
    ({ words }) => first && words.exec(first)?.[0] === first,
  );
  const name = (named ?? (first && !isKind && !NO_NAME.test(first) ? first : beside))?.trim();
  const age = /\b(\d{1,4})[ -]?(?:years?[ -]old|yo\b|y\/o)|\baged? (\d{1,4})\b/i.exec(text);
  const sentences = text
    .replace(REQUEST, '')
    .match(/[^.!?]+[.!?]*/g)
    ?.map((each) => toUser(each.trim()));
  const [opening = text] = sentences ?? [];
  const about = opening.replace(/[.!?\s]+$/, '');
  const what = whatOf(name && about.startsWith(`${name}, `) ? about.slice(name.length + 2) : about)
    .replace(/ (called|named) \p{Lu}[\p{L}’-]*( \p{Lu}[\p{L}’-]*)*/u, '')
    .replace(beside ? ` ${beside}` : '', '')
    .replace(/(, (aged? )?| aged? )\d{1,4}([ -]years?[ -]old)?$/, '');
  const rest = sentences?.slice(1) ?? [];
  return {
    ...(name && { name: name.slice(0, 20).trim() }),
    gender: genderIn(text, name),
    ...(age && { age: Math.max(ADULT, Math.min(9999, Number(age[1] ?? age[2]))) }),
    roles: rolesIn(text),
    temper: tempers.find(({ words }) => words.test(text)),
    what,
    rest,
    speech: rest.filter((sentence) => SPEAKS.test(sentence)),
    ...(tradeIn(what) && { trade: tradeIn(what) }),
  };
}
