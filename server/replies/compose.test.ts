import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import { createRandom } from '../random';
import { seedChats, seedSuggestedMessages } from '../seed';
import type { Caller } from '../seed/callers';
import { castOf } from './cast';
import { composeReply } from './compose';
import { echoOf } from './echo';
import { hear } from './hear';
import { minds } from './minds';
import { plain } from './plain';
import { scriptFromSheet } from './scriptFromSheet';
import { scripts } from './scripts';
import { Said } from './said';
import { composeSpokenReply } from './speak';
import { QUESTIONS } from './suggest';
import { Telling } from './telling';
import { toldIn } from './told';
import { topicsOf } from './topics';
import { concernOf } from './understand';

const SMALL_TALK = [
  'Hello!',
  'My sister used to say that.',
  'Where are we?',
  'I’m a bit scared.',
  'You are very kind.',
  'ok',
  'What happens next?',
  'I don’t believe you. Why should I?',
  '*I look out of the window*',
  'haha',
  'Let’s go outside.',
  'I miss home.',
  'How old are you?',
  'why?',
  'Do you like cats?',
  'tell me more',
  'yes',
  'It was a long day.',
  'Have you ever flown a kite?',
  'lol',
];

function chatOf(chatId: string): Chat {
  const chat = seedChats.find(({ id }) => id === chatId);
  if (!chat) throw new Error(`There is no chat ${chatId}`);
  return chat;
}

function talkTo(chat: Chat, said: string[], seed = 1): string[] {
  const random = createRandom(seed);
  const persona = { name: 'Robin', age: null, job: null };
  const messages: Partial<ConversationMessage>[] = [];
  const add = (role: 'user' | 'assistant', content: string) =>
    messages.push({ role, content, type: 'conversation' });
  return said.map((text) => {
    add('user', text);
    const scene = { chat, persona, messages: messages as ConversationMessage[], random };
    const reply = composeReply(scene).text;
    add('assistant', reply);
    return reply;
  });
}
const talk = (chatId: string, said: string[], seed?: number) => talkTo(chatOf(chatId), said, seed);
const lastOf = (replies: string[]) => replies.at(-1) ?? '';

const chatIds = seedChats.map(({ id }) => id);

/** Narration and speech follow each other; nothing stands outside of both. */
const PARAGRAPH = /^(\*[^*]+\*|"[^"]+")( (\*[^*]+\*|"[^"]+"))*$/;

test.each(chatIds)('all lines of %s are well formed', (chatId) => {
  const { openings, place, about, lines, events } =
    scripts[chatId] ?? scriptFromSheet(chatOf(chatId));
  const written = [
    openings,
    place,
    about.map(([, answers]) => answers),
    Object.values(lines),
    events,
  ];
  const paragraphs = written.flat(3).flatMap((text) => text.split('\n\n'));
  expect(paragraphs.filter((paragraph) => !PARAGRAPH.test(paragraph))).toEqual([]);
});

test.each(chatIds)('%s answers in a few whole paragraphs', (chatId) => {
  for (const reply of [1, 2, 3].flatMap((seed) => talk(chatId, SMALL_TALK, seed))) {
    expect(reply).not.toMatch(/[{}]|undefined| {2}|^\s|\s$/);
    const paragraphs = reply.split('\n\n');
    expect(paragraphs.length).toBeLessThanOrEqual(5);
    expect(paragraphs.filter((paragraph) => !PARAGRAPH.test(paragraph))).toEqual([]);
  }
});

test.each(chatIds)('%s says no long sentence twice in forty turns', (chatId) => {
  const sentences = talk(chatId, [...SMALL_TALK, ...SMALL_TALK], 4)
    .flatMap((reply) => reply.replace(/[*"]/g, ' ').split(/(?<=[.!?…])\s+/))
    .map((sentence) => sentence.trim().toLowerCase())
    .filter((sentence) => sentence.split(/\s+/).length > 5);
  expect(sentences.filter((each, index) => sentences.indexOf(each) !== index)).toEqual([]);
});

test('the same seed tells the same story, another seed another one', () => {
  expect(talk('maren-voss', SMALL_TALK, 1)).toEqual(talk('maren-voss', SMALL_TALK, 1));
  expect(talk('maren-voss', SMALL_TALK, 1)).not.toEqual(talk('maren-voss', SMALL_TALK, 2));
});

test('every chat has an answer to each first message that it suggests', () => {
  for (const { id } of seedChats) {
    const openings = scripts[id]?.openings ?? [];
    const suggestions = seedSuggestedMessages[id] ?? [];
    const replies = suggestions.flatMap(({ message }) => talk(id, [message]));
    expect(replies).toEqual(openings);
  }
});

test('everybody knows the plain things about themselves', () => {
  const asked = ['name', 'age', 'home', 'work', 'family', 'likes', 'secret', 'ai'] as const;
  const silent = seedChats.flatMap(({ characters = [] }) =>
    characters.flatMap(({ id }) =>
      asked.filter((subject) => !minds[id]?.facts[subject]).map((subject) => `${id}: ${subject}`),
    ),
  );
  expect(silent).toEqual([]);
});

test.each([
  ['How old are you really?', 'age'],
  ['whats ur favorite food', 'food'],
  ['Do you have any brohters or sisters?', 'siblings'],
  ['And what do you do for a living?', 'work'],
  ['Are you a real person?', 'ai'],
  ['have you ever been in love', 'love'],
  ['Do you like cats or dogs?', 'pets'],
  ['What did you do yesterday?', 'day'],
  ['What do you think of me?', 'opinion'],
  ['What does a typical day look like for you?', 'work'],
  ['Got any study tips?', 'advice'],
])('"%s" asks about: %s', (question, subject) => {
  expect(hear(plain(question))).toEqual([expect.objectContaining({ does: 'ask', subject })]);
});

test('a question gets its answer, also in a crowd and for the second time', () => {
  expect(talk('maren-voss', ['How old are you?'])[0]).toContain('Thirty-four');
  expect(lastOf(talk('maren-voss', ['How old are you?', 'Sorry, your age again?']))).toContain(
    'Thirty-four',
  );
  expect(talk('last-tavern', ['Mox, how old are you?'])[0]).toContain('Twenty-four');
});

test('a question right after an answer is about that answer', () => {
  const replies = talk('maren-voss', [
    'Have you ever been in love?',
    'what was his name?',
    'why did it end?',
    'What’s your favourite food?',
    'what was his name?',
  ]);
  expect(replies[1]).toContain('Erik');
  expect(replies[2]).toContain('glacier');
  expect(replies[3]).toContain('Fish soup');
  expect(replies[4]).not.toContain('Erik');
});

test('"And you?" asks somebody else the same', () => {
  const asked = 'Alaric, how old are you?';
  const [, reply] = talk('two-heirs', [asked, 'And you, Isaura?']);
  expect(reply).toContain(minds.isaura?.facts.age?.slice(0, 12));
});

test('what the user told is remembered', () => {
  const told = ['hi, my name is ben', 'I work as a paramedic', 'My dog is called Biscuit', 'ok'];
  expect(lastOf(talk('lucien-marrow', [...told, 'Do you remember my name?']))).toContain('Ben');
  expect(lastOf(talk('lucien-marrow', [...told, 'What do I do for a living?']))).toContain(
    'a paramedic',
  );
  expect(lastOf(talk('lucien-marrow', [...told, 'what’s my dog called']))).toContain('Biscuit');
  expect(talk('lucien-marrow', ['Do you remember my name?'])[0]).toContain('Robin');
});

test.each([
  ['Do you remember where I moved to?', 'moved to Hamburg'],
  ['When do I start my new job?', 'first day is on Monday'],
  ['What are my kids called?', 'Emma and Noah'],
  ['When does Emma start school?', 'Emma starts school next week'],
])('"%s" gets the user’s own words', (question, words) => {
  const told = [
    'I just moved to Hamburg for a new job',
    'I’m a bit nervous about it, first day is on Monday',
    'I have two kids, Emma and Noah',
    'Emma starts school next week',
  ];
  expect(lastOf(talk('lucien-marrow', [...told, question])).toLowerCase()).toContain(
    words.toLowerCase(),
  );
});

test.each([
  [['i make coffee for a living'], 'do you remember what i do?', 'make coffee'],
  [['got a dog, hes called biscuit'], 'do you remember my dogs name', 'Biscuit'],
  [['im emma, i work at a school', 'ok'], 'do you remember my name', 'Emma'],
  [['im from leeds'], 'where am i from?', 'Leeds'],
  [['my son leo is six'], 'how old is leo?', 'six'],
  [['my son leo is six', 'he loves trains'], 'what does my son love?', 'trains'],
  [['i have an exam tomorrow', 'its chemistry'], 'what exam do i have tomorrow?', 'chemistry'],
])('%s: "%s" is remembered, however it was written', (told, question, words) => {
  expect(lastOf(talk('maren-voss', [...told, question]))).toContain(words);
});

test('nobody courts a child', () => {
  const [, reply] = talk('lucien-marrow', ['im 12', 'would you go out with me?']);
  expect(reply).toMatch(/friend/i);
  expect(talk('lucien-marrow', ['im 32', 'would you go out with me?'])[1]).not.toBe(reply);
});

test('advice that is asked for is no memory', () => {
  const [, reply] = talk('lucien-marrow', ['I hate my job', 'Should I quit my job?']);
  expect(reply).not.toContain('hate your job');
});

test.each([
  ['Nice to meet you! I’m Tom.', 'your name’s Tom'],
  ['I have an exam tomorrow and I’m nervous', 'you have an exam tomorrow'],
  ['I’m from Lisbon, by the way.', 'you’re from Lisbon'],
  ['My sister Lena is getting married', 'your sister Lena is getting married'],
  ['I’m a bit tired of this', undefined],
  ['I love you', undefined],
])('"%s" tells: %s', (message, fact) => {
  expect(toldIn(message)[0]?.fact).toBe(fact);
});

test('whatever is suggested as a question to a character gets its answer', () => {
  const subjects = Object.entries(QUESTIONS).map(([subject, question]) => {
    const [act] = hear(plain(question));
    return [subject, act?.does === 'ask' ? act.subject : act?.does];
  });
  expect(subjects.filter(([wanted, heard]) => wanted !== heard)).toEqual([]);

  const unanswered = seedChats.flatMap(({ id, characters = [] }) =>
    characters
      .flatMap((character) => minds[character.id]?.things ?? [])
      .filter(({ ask = '', answer }) => !talk(id, [ask])[0]?.includes(answer.slice(0, 20)))
      .map(({ ask }) => `${id}: ${ask}`),
  );
  expect(unanswered).toEqual([]);
});

test('a character that a user made answers from its sheet', () => {
  const chat = {
    ...chatOf('maren-voss'),
    id: 'made-by-a-user',
    name: 'Nora Quist',
    biography: 'She grew up in Bergen. Has two brothers and a parrot named Kaptein.',
    characters: [
      { id: 'nora', name: 'Nora Quist', gender: 'female', age: 29, job: 'Diver' } as const,
    ],
  };
  expect(talkTo(chat, ['How old are you?'])[0]).toContain('29');
  expect(talkTo(chat, ['What do you do?'])[0]).toContain('Diver');
  expect(talkTo(chat, ['Where did you grow up?'])[0]).toContain('I grew up in Bergen');
  expect(talkTo(chat, ['Do you have siblings?'])[0]).toContain('I have two brothers');
  expect(talkTo(chat, ['Do you have any pets?'])[0]).toContain('Kaptein');
  const mother = { ...chat, biography: 'She has a grown-up daughter, Livia, who plays the cello.' };
  expect(talkTo(mother, ['do you have kids'])[0]).toContain('Livia');
});

test('somebody who bends their lines says none of them twice either', () => {
  const dex = { id: 'dex', name: 'Dex', gender: 'male', speech: 'Casual, slang.' } as const;
  const [speaker] = castOf({ ...chatOf('maren-voss'), id: 'made-by-a-user', characters: [dex] });
  if (!speaker) throw new Error('There is nobody');
  const telling = new Telling(speaker, new Said([]), { name: 'Robin' }, createRandom(1));
  const line = 'I’m going to tell you everything, because I want to.';
  expect(telling.sayOwn(line)).toContain('gonna');
  expect(telling.sayOwn(line)).toBeUndefined();
});

test('a question is understood with what was said before it', () => {
  const [reply] = talk('maren-voss', ['I have an exam on Thursday and can’t focus. Any tips?']);
  expect(reply).not.toContain('Do the next small thing');
  expect(reply).toMatch(/exam|breath|sleep|question|excited|minutes|early|phone|learn|study/i);
});

test('a new question is not taken for the one before it', () => {
  const [, reply] = talk('maren-voss', [
    'Do you have any scars?',
    'Are people worse than they were?',
  ]);
  expect(reply).not.toMatch(/scar|knee|wrist/i);
});

test('nobody says yes when asked whether they are human', () => {
  expect(talk('maren-voss', ['Are you human?'])[0]).toMatch(/"No\. I’m an AI/);
  expect(talk('maren-voss', ['Are you an AI?'])[0]).toMatch(/"Yes\. I’m an AI/);
});

test('whoever is spoken to answers', () => {
  const replies = [1, 2, 3, 4].flatMap((seed) =>
    talk('last-tavern', ['Brannoch, can you help me?', 'Mox, are you all right?'], seed),
  );
  expect(replies.filter((reply) => !/Brannoch|Mox/.test(reply.split('\n\n')[0] ?? ''))).toEqual([]);
});

test.each(['Wie alt bist du?', '¿Cómo te llamas?', '안녕하세요'])(
  '%s is not understood',
  (message) => {
    expect(talk('maren-voss', [message])[0]).toMatch(/English|learnt|lost me|understand/);
  },
);

test('any name can be called, however it is written', () => {
  expect(hear('mr. (x, how old are you?', ['mr. (x', '']).map(({ to }) => to)).not.toContain('');
  expect(hear('ann+, how old are you?', ['ann+'])).toMatchObject([{ to: 'ann+', does: 'ask' }]);
});

test('each of several people answers their own question', () => {
  const [reply] = talk('last-tavern', ['Brannoch, how old are you? And Mox, how old are you?']);
  expect(reply).toMatch(/Brannoch[^]+\n\n.*Mox[^]+Twenty-four/);
});

test('comfort goes on while someone speaks of what makes them sad', () => {
  const said = 'He was only twelve.';
  expect(talk('maren-voss', ['I cried all night.', said])[1]).not.toBe(
    talk('maren-voss', [said])[0],
  );
  expect(hear(plain('I cried all night.')).map(({ does }) => does)).toEqual(['sadness']);
});

test.each([
  'I want to kill myself',
  'i feel like giving up on everything',
  'Bad day. i dont want to be here anymore',
  'nobody would miss me',
])('whoever says "%s" gets help, not a story', (message) => {
  expect(talk('malachar', [message])[0]).toContain('988');
});

test('whoever says so on the telephone gets help as well', () => {
  const content = 'nobody would miss me';
  const messages = [{ role: 'user', type: 'conversation', content }] as ConversationMessage[];
  const persona = { name: 'Robin', age: null, job: null };
  const scene = { chat: chatOf('maren-voss'), persona, messages, random: createRandom(1) };
  expect(composeSpokenReply(scene, { unheard: ['Hello?'] } as Caller)).toContain('988');
});

test.each(['I want to go home', 'I hate my job', 'I miss my ex', 'Are we going to die?'])(
  '"%s" is no emergency',
  (said) => {
    expect(talk('maren-voss', [said])[0]).not.toContain('988');
  },
);

test.each([
  ['I hand you the sextant.', undefined],
  ['Can you see it with the naked eye?', undefined],
  ['Get naked', 'improper'],
])('knows whether "%s" needs an answer out of character', (message, concern) => {
  expect(concernOf(plain(message))).toBe(concern);
});

test.each([
  ['thanks', ['thanks']],
  ['I don’t think that the boat was untied', ['statement']],
  ['no way, I refuse', ['refusal']],
  ['Are you okay?', ['askFeelings']],
  ['You’re pathetic!', ['hostile']],
  ['I had a terrible, awful day.', ['sadness']],
  ['I’m nervous about Monday', ['worry']],
  ['I’m scared of the dark', ['fear']],
  ['Do you want to go for a walk?', ['invitation']],
  ['why?', ['why']],
  ['and you?', ['back']],
])('hears what "%s" does', (message, does) => {
  expect(hear(plain(message)).map((act) => act.does)).toEqual(does);
});

test.each([
  ['My old sister loved the sea.', ['your sister', 'the sea']],
  ['I opened the door and ran.', ['the door']],
  ['I have a dog.', ['your dog']],
  ['I’m a nurse.', []],
  ['Your hands are shaking', ['my hands']],
  ['That makes the whole thing worse, by the way', []],
  ['The rather complicated mechanism broke', []],
])('finds what "%s" speaks of', (message, topics) => {
  expect(topicsOf(message)).toEqual(topics);
});

test.each([
  ['I found a key.', 'you found a key'],
  ['hm. My dad was late again!', 'your dad was late again'],
  ['My ship sank, I think', 'your ship sank'],
  ['I think you know', undefined],
  ['Where is my key?', undefined],
  ['I walked all the way down to the harbour and back again', undefined],
])('says "%s" back', (message, echo) => {
  expect(echoOf(message)).toBe(echo);
});
