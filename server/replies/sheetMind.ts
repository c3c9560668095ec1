import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import { isForeign } from '../drafts/readWish';
import { rolesOf } from '../drafts/roles';
import { tellOf } from '../drafts/told';
import { anybody } from './anybody';
import type { Mind, Thing } from './mindRecords';
import { speechFromSheet } from './sheetSpeech';
import { type Subject, subjectsIn } from './subjects';
import { isNoun, topicsOf } from './topics';

const DOES: Record<string, string> = {
  has: 'have',
  is: 'am',
  does: 'do',
  goes: 'go',
  was: 'was',
  lies: 'lie',
  dies: 'die',
  "hasn't": 'haven’t',
  "isn't": 'am not',
  "doesn't": 'don’t',
};
const PAST =
  /^(left|got|came|went|was|had|found|lost|won|made|built|wrote|ran|kept|became|grew|met|gave|took|told|taught|fell|broke|began|once|never|still|always|can|cannot|can't|could|will|would|must|may|might|\w+ed)$/;
const VERB_IN_S =
  /^(?!(?:his|its|this|us|yes|always|perhaps|sometimes|less|as|thus|plus|unless)$)[a-z]+(?:[^su']s|[^aeiou]us|ches|shes|sses)$/;
const DETERMINED = /^(a|an|the|your|one|two|three|former|retired|young|old|born)$/;
const STATE =
  /^(afraid|scared|terrified|fond|proud|allergic|obsessed|famous|known|shy|brave|tired|loyal|kind|cold|warm|gentle|patient|jealous|stubborn|quiet|loud|married|single|good|bad|great)$/;

function firstPersonVerb(verb: string): string {
  const known = DOES[verb];
  if (known) return known;
  if (!VERB_IN_S.test(verb)) return verb;
  if (verb.endsWith('ies')) return `${verb.slice(0, -3)}y`;
  return verb.replace(/(?:(ch|sh|ss|x|z)es|s)$/, '$1');
}

const uncapitalised = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const withStop = (text: string) => (/[.!?…]$/.test(text) ? text : `${text}.`);

/** Verbs that go on with a sentence; many others could be things, too. */
const FURTHER_VERBS = new RegExp(
  `(\\b(?:and|but|or|who)(?: then| still| never| always| secretly)?|,|\\b(?:never|always|secretly)) (${[
    "has|is|hasn't|isn't|doesn't|likes|loves|hates|lives|works|plays|sings|dreams|wants|keeps|knows",
    'makes|needs|goes|thinks|speaks|writes|reads|collects|fears|misses|talks|tells|sleeps|drinks|eats',
    'forgets|remembers|gets|wakes|watches|waits|calls|cries|argues|helps|denies|notices|shows|takes',
    'brings|puts|lies|breaks|enters|gives|saves|warns|knocks|bakes|cooks|says|asks|laughs|leaves|smiles',
    'steals|quits|hides|trusts|believes|pretends|refuses|carries|worries|hopes|plans|tries|wears|steps',
  ].join('|')})\\b`,
  'gi',
);

/** Whom a text means by "they": its character, or somebody else. */
export const goesByThey = (texts: string, gender?: string): boolean =>
  gender !== 'male' && gender !== 'female' && !/\b(he|she|him|his|her)\b/i.test(texts);

/** A sentence about somebody as they would say it: "Keeps her old coat" becomes "I keep my old coat". */
export function inFirstPerson(sentence: string, names: string[], isThey = true): string {
  const subjects = [...names, 'he', 'she', ...(isThey ? ['they'] : [])];
  const subject = new RegExp(`\\b(${subjects.join('|')}) (\\w+(?:'t)?)`, 'gi');
  const theirs = isThey ? '|their' : '';
  const them = isThey ? '|them' : '';
  const mine = sentence
    .trim()
    .replaceAll('’', "'")
    .replace(/\b(himself|herself|themselves|themself)\b/gi, 'myself')
    .replace(new RegExp(`\\b(his|her(?= \\w)${theirs})\\b`, 'gi'), 'my')
    .replace(new RegExp(`\\b(him|her${them})\\b`, 'gi'), 'me')
    .replace(subject, (_, _who: string, verb: string) => `I ${firstPersonVerb(verb)}`)
    .replace(
      FURTHER_VERBS,
      (_, word: string, verb: string, from: number, text: string) =>
        `${word} ${/\bwho\b/.test(text.slice(0, from + word.length)) ? verb : firstPersonVerb(verb)}`,
    )
    .replace(/\bI are\b/g, 'I am')
    .replace(/^I am\b/, "I'm");
  return startedWithI(mine).replaceAll("'", '’');
}

function startedWithI(mine: string): string {
  if (/^(I|My)\b/i.test(mine)) return withStop(capitalised(mine));
  const [first = ''] = mine.split(' ');
  const word = first.toLowerCase();
  if (word === 'born' || word === 'raised') return withStop(`I was ${uncapitalised(mine)}`);
  if (STATE.test(word) || /^(secretly )?in love\b/i.test(mine))
    return withStop(`I'm ${uncapitalised(mine)}`);
  if (DETERMINED.test(word)) {
    const article = /^(former|retired|young|old)$/.test(word)
      ? /^[aeiou]/.test(word)
        ? 'an '
        : 'a '
      : '';
    return withStop(`I'm ${article}${uncapitalised(mine)}`);
  }
  if (PAST.test(word)) return withStop(`I ${uncapitalised(mine)}`);
  if (VERB_IN_S.test(word) || DOES[word]) {
    return withStop(`I ${firstPersonVerb(word)}${mine.slice(first.length)}`);
  }
  return withStop(capitalised(mine));
}

const MONTHS =
  'January February March April May June July August September October November December'.split(
    ' ',
  );

/** "Likes chess and rain" in any of somebody's texts. */
function listed(text: string, word: 'likes' | 'dislikes'): string | undefined {
  const [, list] = new RegExp(`\\b${word}:? ([^.;\\n]+)`, 'i').exec(text) ?? [];
  return list && `${capitalised(list.trim())}.`;
}

/** The parts of a sentence that say something each: "Has a brother and lives in Oslo" are two. */
function clausesOf(sentence: string): string[] {
  const [, subject = ''] = /^(\S+(?: (?:is|has|was|had))?) /.exec(sentence) ?? [];
  return sentence
    .split(
      /,? (?:and|but) (?=(?:an?|two|three|four|is|has|was|loves?|likes?|hates?|lives?|works?|plays?|wants?|never|always|secretly)\b)/,
    )
    .map((clause, index) => {
      // "Your best friend and a baker" has no subject that the next part could share.
      if (index === 0 || /^(an?|the|your|my)$/i.test(subject)) return clause;
      if (/^(an?|two|three|four|secretly in)\b/.test(clause)) return `${subject} ${clause}`;
      // "Speaks slowly and hates being hurried" names nobody.
      const [who = ''] = subject.split(' ');
      return VERB_IN_S.test(who.toLowerCase()) ? clause : `${who} ${clause}`;
    });
}

const BEATS = [
  ...['looks at you.', 'smiles a little.', 'thinks it over.', 'leans closer.'],
  ...['looks away, briefly.', 'takes a breath.', 'raises an eyebrow.', 'hesitates.'],
];

/** How people begin who tell of these, where the words of a question would not find it. */
const STATED: [Subject, RegExp][] = [
  ['home', /^I(’m| am)? (live|living|stay|reside)\b/],
  ['likes', /^I (like|love|enjoy|adore)\b/],
  ['dislikes', /^I (hate|dislike|can’t stand)\b/],
  ['hobby', /^I (collect|play|paint|draw|knit|garden|build|bake|sing)\b/],
  ['dream', /^I (want|wish|hope|dream)\b/],
  ['secret', /\b(nobody knows|tell nobody|tell no one|secretly)\b/],
  ['talent', /^I (can|know how to|never miss|read)\b/],
];

/** What changes by the hour, or is about the user, is on nobody's sheet. */
const ON_NO_SHEET: Subject[] = [
  ...(['time', 'weather', 'now', 'day', 'plans'] as const),
  ...(['opinion', 'first', 'trust', 'advice', 'joke', 'story', 'ai'] as const),
];

/** "Curious, careful, guilty." */
const ONLY_TRAITS = /^[\w’-]+(, (and )?[\w’-]+)+\.?$/;

/** "Steals your food" tells nothing of what somebody likes to eat. */
const OF_OTHERS = /\b(your|their|(other |most )?people's|everybody's) (\w+'s )?\w+/g;

const statedIn = (sentence: string): Subject[] =>
  STATED.filter(([, words]) => words.test(sentence)).map(([subject]) => subject);

const subjectsOf = (sentence: string): Subject[] => [
  ...statedIn(sentence),
  ...subjectsIn(sentence.toLowerCase().replaceAll('’', "'").replace(OF_OTHERS, ' ')).filter(
    (subject) => !ON_NO_SHEET.includes(subject),
  ),
];

const sentencesOf = (text: string) =>
  (text.match(/[^.!?\n]+[.!?]*/g) ?? []).map((sentence) => sentence.trim());

/** What was told of somebody and is in their story, for those who ask about it. */
function thingsIn({ intro = '', world_info, messages }: Chat, said: string[]): Thing[] {
  const things = new Map<string, Thing>();
  const [scene = ''] = /^\*[^*]+/.exec(messages?.[0]?.content ?? '') ?? [];
  const story = sentencesOf(`${world_info?.description ?? ''}\n${intro}\n${scene.slice(1)}`);
  for (const sentence of [...said, ...story]) {
    for (const topic of topicsOf(sentence)) {
      const [owner, noun = ''] = topic.split(' ');
      if (owner !== 'the' || things.has(noun)) continue;
      things.set(noun, {
        words: new RegExp(`\\b${noun}\\b`, 'i'),
        ask: `What about the ${noun}?`,
        answer: sentence,
      });
    }
  }
  return [...things.values(), ...said.flatMap(mentionsIn)];
}

/** Whether they are real, nobody answers with their story. */
const OF_BEING_REAL = /^(human|real|robot|bot|android|machine|computer|program|alive)$/;

/** Whoever runs a poker ring has an answer to "Do you play poker?" */
function mentionsIn(sentence: string): Thing[] {
  if (!/^(I|My)\b/.test(sentence)) return [];
  const words = sentence.toLowerCase().match(/[a-zà-ÿ]{3,}/g) ?? [];
  return words
    .filter((word) => isNoun(word) && !OF_BEING_REAL.test(word))
    .map((word) => ({ words: new RegExp(`\\b${word}s?\\b`, 'i'), answer: sentence }));
}

/** What somebody knows of themselves for whom nobody has written answers: what their sheet says. */
export function mindFromSheet(character: ChatCharacter, chat: Chat, who: string): Mind {
  const { name, age, birth_date, job, biography, description, powers, kinks } = character;
  const texts = [biography, description, powers, chat.biography].filter(Boolean).join('\n');
  const clauses = sentencesOf(texts)
    .filter((sentence) => sentence.length > 3 && !/^(dis)?likes:? /i.test(sentence))
    .flatMap(clausesOf)
    .map((clause) =>
      isForeign(clause.replaceAll(name, '').replaceAll(who, ''))
        ? clause
        : inFirstPerson(clause, [name, who], goesByThey(texts, character.gender)),
    );
  const said = [...new Set(clauses)];
  const facts: Mind['facts'] = {};
  // "I live…" tells of a home, whatever else has the word in it.
  for (const find of [statedIn, subjectsOf]) {
    for (const sentence of said) {
      if (ONLY_TRAITS.test(sentence)) continue; // they answer what somebody is like, and nothing else
      for (const subject of find(sentence)) facts[subject] ??= sentence;
    }
  }
  // What nothing is said of is as it usually is with people of their kind.
  const told = tellOf(who, character.gender);
  for (const line of rolesOf(character).flatMap(({ lines }) => lines)) {
    const sentence = inFirstPerson(told(line), [name, who], false);
    for (const subject of subjectsOf(sentence)) facts[subject] ??= sentence;
  }
  const trade = said.find((sentence) => /^I(’m| am) (an?|the|your) /.test(sentence));
  const years = age ?? /\b(\d{1,4})[ -]years?[ -]old\b/i.exec(texts)?.[1];
  const known: Mind['facts'] = {
    ...(trade && { work: trade }),
    name: name === who ? `I’m ${name}.` : `${name}. ${who} will do, from you.`,
    ...(said.length > 0 && { self: said.slice(0, 2).join(' ') }),
    ...(years != null && { age: `${years}. I’ve stopped arguing with it.` }),
    ...(birth_date != null && {
      birthday: `${MONTHS[Math.floor(birth_date / 100) - 1] ?? ''} ${birth_date % 100}. You needn’t bring anything.`,
    }),
    ...(job?.trim() && {
      work: `${capitalised(job.trim())}. ${facts.work ?? 'It keeps me out of some kinds of trouble.'}`,
    }),
  };
  const lists = `${kinks ?? ''}\n${texts}`;
  const isList = /\b(dis)?likes\b/i.test(kinks ?? '');
  const likes =
    kinks?.trim() && !isList ? withStop(capitalised(kinks.trim())) : listed(lists, 'likes');
  const dislikes = listed(lists, 'dislikes');
  // Among several people it is not said who speaks there.
  const isAlone = chat.characters?.length === 1;
  const firstMessage = isAlone ? chat.messages?.[0]?.content : undefined;
  const { samples, put } = speechFromSheet(character.speech, firstMessage);
  return {
    put,
    isFromSheet: true,
    things: thingsIn(chat, said),
    beats: BEATS.map((beat) => `${who} ${beat}`),
    why: [],
    spare: anybody,
    facts: {
      ...anybody,
      ...facts,
      ...known,
      ...(likes && { likes }),
      ...(dislikes && { dislikes }),
      ...(samples.length > 0 && { advice: samples.join(' ') }),
      ai: anybody.ai,
    },
  };
}
