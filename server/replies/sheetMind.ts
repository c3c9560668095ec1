import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import { anybody } from './anybody';
import type { Mind } from './mindRecords';
import { subjectsIn } from './subjects';

const DOES: Record<string, string> = { has: 'have', is: 'am', does: 'do', goes: 'go', was: 'was' };
const PAST =
  /^(left|got|came|went|was|had|found|lost|won|made|built|wrote|ran|kept|became|grew|met|gave|took|told|taught|fell|broke|began|once|never|still|always|can|cannot|can't|could|will|would|must|\w+ed)$/;
const VERB_IN_S =
  /^(?!(?:his|its|this|us|yes|always|perhaps|sometimes|less|as|thus|plus)$)[a-z]+(?:[^su]s|[^aeiou]us|ches|shes|sses)$/;
const DETERMINED = /^(a|an|the|your|one|two|three|former|retired|young|old|born)$/;

function firstPersonVerb(verb: string): string {
  const known = DOES[verb];
  if (known) return known;
  if (!VERB_IN_S.test(verb)) return verb;
  if (verb.endsWith('ies')) return `${verb.slice(0, -3)}y`;
  return verb.replace(/(ch|sh|ss|x|z)es$/, '$1').replace(/s$/, '');
}

const uncapitalised = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const withStop = (text: string) => (/[.!?…]$/.test(text) ? text : `${text}.`);

/** A sentence about somebody as they would say it: "Keeps her old coat" becomes "I keep my old coat". */
export function inFirstPerson(sentence: string, names: string[]): string {
  const subject = new RegExp(`\\b(${[...names, 'he', 'she', 'they'].join('|')}) (\\w+)`, 'gi');
  const mine = sentence
    .trim()
    .replace(/\b(himself|herself|themselves|themself)\b/gi, 'myself')
    .replace(/\b(his|her(?= \w)|their)\b/gi, 'my')
    .replace(/\b(him|her|them)\b/gi, 'me')
    .replace(subject, (_, _who: string, verb: string) => `I ${firstPersonVerb(verb)}`)
    .replace(
      /\b(and|but|or|who) (has|is|likes|loves|hates|lives|works|plays|sings|dreams|wants|keeps|knows|makes|needs|goes|thinks|speaks|writes|reads|collects|fears|misses|talks|tells|sleeps|drinks|eats)\b/g,
      (_, word: string, verb: string) => `${word} ${word === 'who' ? verb : firstPersonVerb(verb)}`,
    );
  if (/^(I|My)\b/i.test(mine)) return withStop(capitalised(mine));
  const [first = ''] = mine.split(' ');
  const word = first.toLowerCase();
  if (word === 'born' || word === 'raised') return withStop(`I was ${uncapitalised(mine)}`);
  if (DETERMINED.test(word)) {
    const article = /^(former|retired|young|old)$/.test(word)
      ? /^[aeiou]/.test(word)
        ? 'an '
        : 'a '
      : '';
    return withStop(`I’m ${article}${uncapitalised(mine)}`);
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
      if (index === 0) return clause;
      const isThing = /^(an?|two|three|four)\b/.test(clause);
      return isThing ? `${subject} ${clause}` : `${subject.split(' ')[0]} ${clause}`;
    });
}

const BEATS = [
  ...['looks at you.', 'smiles a little.', 'thinks it over.', 'leans closer.'],
  ...['looks away, briefly.', 'takes a breath.', 'raises an eyebrow.', 'hesitates.'],
];

/** What somebody knows of themselves for whom nobody has written answers: what their sheet says. */
export function mindFromSheet(character: ChatCharacter, chat: Chat, who: string): Mind {
  const { name, age, birth_date, job, biography, description, powers, kinks } = character;
  const texts = [biography, description, powers, chat.biography].filter(Boolean).join('\n');
  const sentences = texts.match(/[^.!?\n]+[.!?]*/g) ?? [];
  const said = [...new Set(sentences.map((sentence) => sentence.trim()))]
    .filter((sentence) => sentence.length > 3 && !/^(dis)?likes:? /i.test(sentence))
    .flatMap(clausesOf)
    .map((clause) => inFirstPerson(clause, [name, who]));
  const facts: Mind['facts'] = {};
  for (const sentence of said) {
    for (const subject of subjectsIn(sentence.toLowerCase().replaceAll('’', "'"))) {
      facts[subject] ??= sentence;
    }
  }
  const trade = said.find((sentence) => /^I(’m| am) (an?|the|your) /.test(sentence));
  const years = age ?? /\b(\d{1,4})[ -]years?[ -]old\b/i.exec(texts)?.[1];
  const known: Mind['facts'] = {
    ...(trade && { work: trade }),
    name: `${name}.${name === who ? '' : ` ${who} will do, from you.`}`,
    ...(said.length > 0 && { self: said.slice(0, 2).join(' ') }),
    ...(years != null && { age: `${years}. I’ve stopped arguing with it.` }),
    ...(birth_date != null && {
      birthday: `${MONTHS[Math.floor(birth_date / 100) - 1] ?? ''} ${birth_date % 100}. You needn’t bring anything.`,
    }),
    ...(job?.trim() && {
      work: `${capitalised(job.trim())}. It keeps me out of some kinds of trouble.`,
    }),
  };
  const lists = `${kinks ?? ''}\n${texts}`;
  const likes = listed(lists, 'likes');
  const dislikes = listed(lists, 'dislikes');
  return {
    beats: BEATS.map((beat) => `${who} ${beat}`),
    why: [],
    spare: anybody,
    facts: {
      ...anybody,
      ...facts,
      ...known,
      ...(likes && { likes }),
      ...(dislikes && { dislikes }),
      ai: anybody.ai,
    },
  };
}
