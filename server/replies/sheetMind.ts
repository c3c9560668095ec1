import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import type { Mind } from './mindRecords';
import { type Subject, subjectsIn } from './subjects';

const DOES: Record<string, string> = { has: 'have', is: 'am', does: 'do', goes: 'go', was: 'was' };
const PAST =
  /^(left|got|came|went|was|had|found|lost|won|made|built|wrote|ran|kept|became|grew|met|gave|took|told|taught|fell|broke|began|once|never|still|always|can|cannot|can't|could|will|would|must|\w+ed)$/;
const VERB_IN_S =
  /^(?!(?:his|its|this|us|yes|always|perhaps|sometimes|less|as|thus|plus)$)[a-z]+(?:[^su]s|[^aeiou]us|ches|shes|sses)$/;
const DETERMINED = /^(a|an|the|one|two|three|former|retired|young|old|born)$/;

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

function listed(sheet: string, word: 'likes' | 'dislikes'): string | undefined {
  return new RegExp(`\\b${word}:? ([^.;\\n]+)`, 'i').exec(sheet)?.[1]?.trim();
}

const BEATS = [
  'looks at you.',
  'tilts their head.',
  'smiles a little.',
  'thinks it over.',
  'leans closer.',
  'looks away, briefly.',
  'takes a breath.',
  'raises an eyebrow.',
];
const OWN = { male: 'his', female: 'her', non_binary: 'their', none: 'their' };

/** What somebody knows of themselves for whom nobody has written answers: what their sheet says. */
export function mindFromSheet(character: ChatCharacter, chat: Chat): Mind {
  const { name, age, birth_date, job, gender } = character;
  const who = name.split(' ')[0] ?? name;
  const facts: Mind['facts'] = {};
  const texts = [
    character.biography,
    character.description,
    character.powers,
    character.speech,
    chat.biography,
    chat.intro,
  ];
  const sentences = texts
    .flatMap((text) => text?.match(/[^.!?\n]+[.!?]*/g) ?? [])
    .map((each) => each.trim())
    .filter((each) => each.length > 3);
  // What speaks of "you" belongs to the scene, and not to the character.
  const own = sentences.filter((sentence) => !/\b(you|your)\b/i.test(sentence));
  for (const sentence of own) {
    for (const subject of subjectsIn(sentence.toLowerCase().replaceAll('’', "'"))) {
      const said = inFirstPerson(sentence, [name, who]);
      const before = facts[subject];
      if (!before) facts[subject] = said;
      else if (!before.includes(said) && before.length < 120) facts[subject] = `${before} ${said}`;
    }
  }
  const set = (subject: Subject, text: string | false | undefined) => {
    if (text) facts[subject] = text;
  };
  const summary = own
    .slice(0, 2)
    .map((sentence) => inFirstPerson(sentence, [name, who]))
    .join(' ');
  const likes = listed(character.kinks ?? '', 'likes');
  const dislikes = listed(character.kinks ?? '', 'dislikes');
  set('name', `${name}. ${who} will do, from you.`);
  set('self', summary || undefined);
  set('age', age != null && `${age}. I’ve stopped arguing with it.`);
  set(
    'birthday',
    birth_date != null &&
      `The ${birth_date % 100} of ${MONTHS[Math.floor(birth_date / 100) - 1] ?? ''}. You needn’t bring anything.`.replace(
        /The (\d+) of (\w+)/,
        '$2 $1',
      ),
  );
  set(
    'work',
    job &&
      withStop(
        `${capitalised(job)}${facts.work ? `. ${facts.work}` : '. It keeps me busy, and out of some kinds of trouble'}`,
      ),
  );
  set('likes', likes && `${capitalised(likes)}. It isn’t complicated, but nobody ever asks.`);
  set('dislikes', dislikes && `${capitalised(dislikes)}. We all have our limits.`);
  set(
    'ai',
    'Yes, I’m an AI. Somebody made me up, and took some care over it. What we talk about is still ours.',
  );
  set('trust', facts.trust ?? 'You can. I’d sooner say nothing than lie to you.');
  set('opinion', 'I like you. I’m still finding out why, and I’m in no hurry.');
  set(
    'first',
    'That you looked at me as if I might have something to say. I’ve been trying to, ever since.',
  );
  set('now', 'Talking to you. Before that I was only waiting for something to happen.');
  set('day', 'Quiet, until now. It’s getting better by the minute.');
  set(
    'advice',
    'Do the smallest part of it first. The rest is usually less frightened of you after that.',
  );
  set('joke', 'I know only one, and it’s about a man who forgot the end of a joke.');
  set('story', facts.childhood ?? facts.origin ?? summary);
  return {
    beats: BEATS.map((beat) => `${who} ${beat.replace('their', OWN[gender])}`),
    why: [],
    facts,
  };
}
