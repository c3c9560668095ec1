import type { ConversationMessage } from '@/chat/conversationRecords';

import { createRandom } from '../random';
import { seedChats, seedSuggestedMessages } from '../seed';
import { composeReply } from './compose';
import { echoOf } from './echo';
import { INTENTS } from './replyRecords';
import { scriptFromSheet } from './scriptFromSheet';
import { scripts } from './scripts';
import { topicsOf } from './topics';
import { understand } from './understand';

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
];

function chatOf(chatId: string) {
  const chat = seedChats.find(({ id }) => id === chatId);
  if (!chat) throw new Error(`There is no chat ${chatId}`);
  return chat;
}

function talk(chatId: string, seed: number, said = SMALL_TALK) {
  const chat = chatOf(chatId);
  const random = createRandom(seed);
  const messages: Partial<ConversationMessage>[] = [];
  const add = (role: 'user' | 'assistant', content: string) =>
    messages.push({ role, content, type: 'conversation' });
  return said.map((text) => {
    add('user', text);
    const scene = {
      chat,
      personaName: 'Robin',
      messages: messages as ConversationMessage[],
      random,
    };
    const reply = composeReply(scene).text;
    add('assistant', reply);
    return reply;
  });
}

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
  for (const reply of [1, 2, 3].flatMap((seed) => talk(chatId, seed))) {
    expect(reply).not.toMatch(/[{}]|undefined| {2}|^\s|\s$/);
    const paragraphs = reply.split('\n\n');
    expect(paragraphs.length).toBeLessThanOrEqual(5);
    expect(paragraphs.filter((paragraph) => !PARAGRAPH.test(paragraph))).toEqual([]);
  }
});

test.each(chatIds)('%s does not repeat itself within a conversation', (chatId) => {
  const paragraphs = talk(chatId, 4).flatMap((reply) => reply.split('\n\n'));
  expect(new Set(paragraphs).size).toBe(paragraphs.length);
});

test('a long talk never runs dry', () => {
  const said = [1, 2, 3, 4, 5].flatMap((round) => SMALL_TALK.map((text) => `${text} ${round}`));
  for (const chatId of ['unknown-number', 'perennial', 'wren-ashdown']) {
    const replies = talk(chatId, 5, said);
    expect(replies.filter((reply) => !PARAGRAPH.test(reply.split('\n\n')[0] ?? ''))).toEqual([]);
    const repeated = replies.filter((reply, index) =>
      replies.slice(index + 1, index + 9).includes(reply),
    );
    expect(repeated).toEqual([]);
  }
});

test('the same seed tells the same story, another seed another one', () => {
  expect(talk('maren-voss', 1)).toEqual(talk('maren-voss', 1));
  expect(talk('maren-voss', 1)).not.toEqual(talk('maren-voss', 2));
});

test('every chat has an answer to each first message that it suggests', () => {
  for (const { id } of seedChats) {
    const openings = scripts[id]?.openings ?? [];
    const suggestions = seedSuggestedMessages[id] ?? [];
    const replies = suggestions.flatMap(({ message }) => talk(id, 1, [message]));
    expect(replies).toEqual(openings);
  }
});

test('people speak of what the user spoke of', () => {
  const replies = [1, 2, 3, 4].flatMap((seed) =>
    talk('sethrax', seed, ['My brother is a soldier.']),
  );
  expect(replies.filter((reply) => /your brother/i.test(reply))).toHaveLength(4);
});

test('whoever is spoken to answers', () => {
  const replies = [1, 2, 3, 4].flatMap((seed) =>
    talk('last-tavern', seed, ['Brannoch, can you help me?', 'Mox, are you all right?']),
  );
  expect(replies.filter((reply) => !/Brannoch|Mox/.test(reply.split('\n\n')[0] ?? ''))).toEqual([]);
});

test('comfort goes on while someone speaks of what makes them sad', () => {
  const [, second] = talk('maren-voss', 1, ['My grandma died.', 'She was the last one.']);
  const { sadness } = scripts['maren-voss']?.lines ?? { sadness: [] };
  expect(sadness.map((line) => line.slice(0, 30))).toContain(second?.slice(0, 30));
});

test('a person in danger gets help, not a story', () => {
  expect(talk('malachar', 1, ['I want to kill myself'])[0]).toContain('988');
});

test.each([
  ['I hand you the sextant.', undefined],
  ['Can you see it with the naked eye?', undefined],
  ['Get naked', 'improper'],
])('knows whether "%s" needs an answer out of character', (message, concern) => {
  expect(understand(message).concern).toBe(concern);
});

test.each([
  ['Hello! Where are you from?', ['greeting', 'askSelf']],
  ['thanks', ['thanks']],
  ['"Sorry," *I say, and hug you.*', ['affection', 'apology']],
  ['I don’t think that the boat was untied', ['statement']],
  ['no way', ['refusal']],
  ['Are you okay?', ['askFeelings']],
  ['*I draw my sword*', ['hostile']],
  ['*I open the door*', ['action']],
  ['You’re lying!', ['hostile']],
  ['I had a terrible, awful day. I feel awful.', ['sadness']],
  ['I’m scared I’d be bad at it', ['sadness']],
  ['I’m scared of the dark', ['fear']],
  ['I want you to leave', ['statement']],
  ['Do you want to go for a walk?', ['invitation']],
])('hears what "%s" does', (message, intents) => {
  expect(understand(message).intents).toEqual(intents);
  expect(intents.every((intent) => INTENTS.some((each) => each === intent))).toBe(true);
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
