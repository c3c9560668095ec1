import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import { capitalised } from '../capitalised';
import { isForeign, toUser } from '../drafts/readWish';
import { rolesOf } from '../drafts/roles';
import { tellOf } from '../drafts/told';
import { anybody } from './anybody';
import { inFirstPerson, pronounOf } from './firstPerson';
import type { Mind, Thing } from './mindRecords';
import { isOpenBeside } from './sheetAnswers';
import { speechFromSheet } from './sheetSpeech';
import { ON_NO_SHEET, type Subject, subjectsIn } from './subjects';
import { topicsOf } from './topics';

const uncapitalised = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const withStop = (text: string) => (/[.!?…]$/.test(text) ? text : `${text}.`);

const MONTHS =
  'January February March April May June July August September October November December'.split(
    ' ',
  );

/** "Likes chess and rain" in any of somebody's texts. */
function listed(text: string, word: 'likes' | 'dislikes'): string | undefined {
  const [, list] = new RegExp(`\\b${word}:? ([^.;\\n]+)`, 'i').exec(text) ?? [];
  return list && `${capitalised(list.trim())}.`;
}

const thingsOf = (list = '') =>
  list === '' ? [] : uncapitalised(list.replace(/\.$/, '')).split(/, (?:and )?| and /);

const DEEDS = 'am|have|love|like|hate|live|work|play|want|get|keep|run|retired|moved|never|always';
/** "And sleep next to it" says little without what is before it. */
const FURTHER = new RegExp(
  `(?:,? (?:and|but) (?=I )|(?<=^I\\b(?:(?!\\b(?:who|that|which|because|when|if)\\b).)*)(?:,| and|, and| but|, but) (?=(?:${DEEDS})\\b))(?!.*\\b(?:it|them|one)\\b)`,
);

/** The parts of a sentence that say something each: "I have a brother and live in Oslo" are two. */
const clausesOf = (sentence: string): string[] =>
  sentence
    .split(FURTHER)
    .map((clause, index) => withStop(index === 0 || /^I /.test(clause) ? clause : `I ${clause}`));

const BEATS = [
  ...['looks at you.', 'smiles a little.', 'thinks it over.', 'leans closer.'],
  ...['looks away, briefly.', 'takes a breath.', 'raises an eyebrow.', 'hesitates.'],
];

/** How people begin who tell of these, where the words of a question would not find it. */
const STATED: [Subject, RegExp][] = [
  ['home', /^I(’m| am)? (live|living|stay|reside)\b/],
  ['home', /^I(?!.*\b(was|grew|born|used|who)\b).* (in|near|outside) \p{Lu}/u],
  ['likes', /^I (like|love|enjoy|adore)\b/],
  ['dislikes', /^I (hate|dislike|can’t stand)\b/],
  ['hobby', /^I (collect|play|paint|draw|knit|garden|build|bake|sing)\b/],
  ['dream', /^I (want|wish|hope|dream)\b/],
  ['secret', /\b(nobody knows|tell nobody|tell no one|secretly)\b/],
  ['talent', /^I (can|know how to|never miss|read)\b/],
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
  (text.match(/(?:\b(?:Mr|Mrs|Ms|Dr|St)\.|[^.!?\n])+[.!?]*/g) ?? []).map((sentence) =>
    sentence.trim(),
  );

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
  return [...things.values()];
}

/** "You are the president’s child" is no answer to anything. */
const OF_USER = /^You\b(?!.*\b(I|me|my)\b)/;

/** What somebody knows of themselves for whom nobody has written answers: what their sheet says. */
export function mindFromSheet(character: ChatCharacter, chat: Chat, who: string): Mind {
  const { name, age, birth_date, job, biography, description, powers, kinks } = character;
  const texts = [biography, description, powers, chat.biography].filter(Boolean).join('\n');
  const pronoun = pronounOf(texts, character.gender);
  const told = (sentence: string) => inFirstPerson(sentence, [name, who], pronoun);
  // Whoever writes "my roommate" without being the roommate means their own.
  const isOwnWords = /(^|[.!?]\s+)I\b/m.test(texts);
  const clauses = sentencesOf(isOwnWords ? texts : toUser(texts))
    .filter((sentence) => sentence.length > 3 && !/^(dis)?likes:? /i.test(sentence))
    .flatMap((sentence) =>
      (isOwnWords && /\b(I|my|me)\b/i.test(sentence)) ||
      isForeign(sentence.replace(/\p{Lu}\p{L}+/gu, 'Ann'))
        ? withStop(sentence.replaceAll("'", '’'))
        : clausesOf(told(sentence)),
    );
  const said = [...new Set(clauses)].filter((clause) => !OF_USER.test(clause));
  const lists = `${kinks ?? ''}\n${texts}`;
  const isList = /\b(dis)?likes\b/i.test(kinks ?? '');
  const likes =
    kinks?.trim() && !isList ? withStop(capitalised(kinks.trim())) : listed(lists, 'likes');
  const dislikes = listed(lists, 'dislikes');
  const sheet = [
    ...said,
    ...thingsOf(likes).map((thing) => told(`${who} likes ${thing}`)),
    ...thingsOf(dislikes).map((thing) => told(`${who} doesn’t like ${thing}`)),
  ];
  const facts: Mind['facts'] = {};
  // "I live…" tells of a home, whatever else has the word in it.
  for (const find of [statedIn, subjectsOf]) {
    for (const sentence of said) {
      // Traits answer what somebody is like, and an old job is none.
      if (ONLY_TRAITS.test(sentence) || /\bused to\b/.test(sentence)) continue;
      for (const subject of find(sentence)) facts[subject] ??= sentence;
    }
  }
  // What nothing is said of is as it usually is with people of their kind, or with anybody.
  const isOpen = isOpenBeside(sheet);
  const usual = (/\b(retired|former|ex)\b/i.test(job ?? '') ? [] : rolesOf(character))
    .flatMap(({ lines }) => lines)
    .map((line) => told(tellOf(who, character.gender)(line)))
    .filter(isOpen);
  for (const sentence of usual) {
    for (const subject of subjectsOf(sentence)) facts[subject] ??= sentence;
  }
  const general = Object.fromEntries(
    Object.entries(anybody).filter(([subject, fact]) => isOpen(`My ${subject}: ${fact}`)),
  );
  const trade = said.find((sentence) => /^I(’m| am) (an?|the|your) /.test(sentence));
  const years =
    age ??
    /\b(\d{1,4})[ -]years?[ -]old\b(?! (?:\w+ )?(?:son|daughter|twins|boy|girl))/i.exec(texts)?.[1];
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
  // Among several people it is not said who speaks there.
  const isAlone = chat.characters?.length === 1;
  const firstMessage = isAlone ? chat.messages?.[0]?.content : undefined;
  const { samples, put } = speechFromSheet(character.speech, firstMessage);
  return {
    put,
    sheet: [...sheet, ...sentencesOf(chat.world_info?.description ?? '')],
    isOpen,
    things: thingsIn(chat, said),
    beats: BEATS.map((beat) => `${who} ${beat}`),
    why: [],
    facts: {
      ...general,
      ...facts,
      ...known,
      ...(likes && { likes }),
      ...(dislikes && { dislikes }),
      ...(samples.length > 0 && { advice: samples.join(' ') }),
      ai: anybody.ai,
    },
  };
}
