/*
 * Checks how a character sheet written in the third person turns into what the character says of
 * themselves. The first tests take the steps singly: rewording a sentence, sorting sentences into
 * facts, and picking up a manner of speech from the sheet or the first message. Later ones go
 * through composeReply with a growing conversation, so that they also cover which fact a question
 * brings up. Characters and chats are cast from partial objects, so a field that a test leaves out
 * is undefined when it is read.
 */
import type { Chat, ChatCharacter } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import { createRandom } from '../random';
import { composeReply } from './compose';
import { inFirstPerson, pronounOf } from './firstPerson';
import { mindFromSheet } from './sheetMind';
import { speechFromSheet } from './sheetSpeech';

// The rows pair cases that look alike but must come out differently. "Keeps" loses its ending when
// the owner is the subject, but not after "Her sister". "Them" becomes "us" in "neither of them",
// where the owner is included, and stays "them" for the lost buttons. A sentence about something
// else, like "It’s a secret.", has to come back untouched.
test.each([
  ['Keeps her old coat and never lies.', 'I keep my old coat and never lie.'],
  ['Hasn’t slept since 1816, and misses food.', 'I haven’t slept since 1816, and miss food.'],
  ['Afraid of dogs.', 'I’m afraid of dogs.'],
  ['Ada teaches chess.', 'I teach chess.'],
  ['It’s a secret.', 'It’s a secret.'],
  ['You once caught her crying in her car.', 'You once caught me crying in my car.'],
  [
    'She’s been married twice and ignores her doctor.',
    'I’ve been married twice and ignore my doctor.',
  ],
  ['Widowed chef raising a son.', 'I’m a widowed chef raising a son.'],
  ['Her sister helps out and keeps the books.', 'My sister helps out and keeps the books.'],
  [
    'She lives with her ex-husband, as neither of them can cook.',
    'I live with my ex-husband, as neither of us can cook.',
  ],
  ['Collects buttons because somebody lost them.', 'I collect buttons because somebody lost them.'],
])('"%s" is told as "%s"', (sentence, told) => {
  // The pronoun is worked out once from "her coat" and not from the row, since rows such as
  // "Afraid of dogs." have none to show. The name is passed for the row that begins with "Ada".
  expect(inFirstPerson(sentence, ['Ada'], pronounOf('her coat'))).toBe(told);
});

// "Your food" is the user’s food here, so this sentence must not turn up when the character is
// asked what they eat.
test('what a sheet says of others answers nothing about its owner', () => {
  const character = { name: 'Zoe', gender: 'female', biography: 'Always steals your food.' };
  const { facts } = mindFromSheet(character as ChatCharacter, { name: 'Zoe' } as Chat, 'Zoe');
  expect(facts.food).not.toContain('steal');
});

test('two things that somebody does are told one by one', () => {
  const biography = 'Speaks slowly and hates being hurried. Youngest of four.';
  const character = { name: 'Odile', gender: 'female', biography };
  const { facts } = mindFromSheet(character as ChatCharacter, { name: 'Odile' } as Chat, 'Odile');
  // An exact match, so the half about speaking slowly may not come along with the dislike.
  expect(facts.dislikes).toBe('I hate being hurried.');
  // The first letter is left off because it may be a capital or not, depending on whether words
  // are put before it.
  expect(facts.siblings).toContain('oungest of four');
});

test('the sheet says how somebody speaks', () => {
  const pirate = speechFromSheet('Speaks slowly. Calls you "darling".');
  // Two lines are joined because the pet name need not be in both. Passing put straight to map
  // calls it without its object and with the index as a second argument, so it must depend on
  // neither.
  expect(['Sit down.', 'Sit down!!'].map(pirate.put).join()).toContain(', darling');
  const android = speechFromSheet('Formal, without contractions.');
  expect(android.put('I don’t know.')).toBe('I do not know.');
  expect(speechFromSheet('Success demands sacrifice; embrace it!').samples).toHaveLength(1);
});

// Each row puts the same plain line into another voice: exclaiming, without contractions, in
// lower-case chat style, and last a voice with contractions and full stops, which leaves the line
// as it was.
test.each([
  ['*She waves.* "You came! I knew it! Sit."', 'I don’t know!'],
  ['"I do not wait. You are late."', 'I do not know.'],
  ['hey there, i was just thinking about you', 'idk'],
  ['"I’m glad you’re here."', 'I don’t know.'],
])('after the first message %s it sounds like "%s"', (message, line) => {
  // The sheet is empty, so that the message alone can account for the manner.
  expect(speechFromSheet('', message).put('I don’t know.')).toBe(line);
});

/** What somebody with such a sheet answers to the last of these questions. */
function answerOf(sheet: Partial<ChatCharacter>, questions: string[], seed = 1): string {
  // The sheet is spread last, so a test can replace the name or gender given here.
  const character = { id: 'x', name: 'Rosa', gender: 'female', ...sheet };
  const chat = { id: 'x', name: 'Rosa', characters: [character] } as Chat;
  const messages: ConversationMessage[] = [];
  // Every reply joins the history before the next question. With three questions, composeReply
  // sees 1, 3 and then 5 messages, and the sixth is what gets returned.
  for (const content of questions) {
    messages.push({ role: 'user', content, type: 'conversation' } as ConversationMessage);
    const persona = { name: 'Robin', age: null, job: null };
    // The generator is made anew from the same seed for each turn, so a question asked twice
    // starts from the same random numbers and only the history differs.
    const { text } = composeReply({ chat, persona, messages, random: createRandom(seed) });
    messages.push({
      role: 'assistant',
      content: text,
      type: 'conversation',
    } as ConversationMessage);
  }
  return messages.at(-1)?.content ?? '';
}

// The one sentence holds both "human" and "poker". A question about the game may bring it up,
// while a question about being human must not, although it shares a word with it.
test('whatever the sheet tells of can be asked for, but not whether they are real', () => {
  const sheet = { description: 'A human who runs a poker ring.' };
  expect(answerOf(sheet, ['Do you play poker?'])).toContain('I’m a human who runs a poker ring.');
  expect(answerOf(sheet, ['Are you human?'])).not.toContain('poker');
});

// A string has to occur somewhere in the reply. The pattern for Ingrid instead demands that her
// name is nowhere in it, and its s flag lets the dot cross line breaks, so that later paragraphs
// are checked too.
test.each([
  ['Do you have any pets?', 'Bolt and Nut'],
  ['Can you drive?', 'I drive a lorry'],
  ['Are you married?', 'divorced'],
  ['Do you want a glass of wine?', 'I don’t drink alcohol'],
  ['Did you go to university?', /^(?!.*Ingrid)/s],
])('"%s" is answered from the sheet, however often', (question, answer) => {
  // Questions and sentences often share a topic but no word: "married" has to find "divorced", and
  // "wine" has to find "alcohol". The daughter’s studies are there to tempt the question about
  // university, which is about Rosa alone.
  const description =
    'Rosa drives a lorry. She’s been divorced for years. Her dogs Bolt and Nut ride along. She has a daughter, Ingrid, who studies medicine. She doesn’t drink alcohol.';
  for (const seed of [1, 2, 3]) {
    expect(answerOf({ description }, [question], seed)).toMatch(answer);
    // Asking again after "Really?" checks that an answer already given is not held back the second
    // time. With three seeds, that makes six replies for each question.
    expect(answerOf({ description }, [question, 'Really?', question], seed)).toMatch(answer);
  }
});

// "Sails past her old home." is a decoy: it has the word "home" but does not say where she lives,
// so the expected home is the barge alone. The job and the sentence about working at night must
// end up together in one fact.
test('job, home, tastes and the story are known', () => {
  const character = {
    name: 'Ada Quill',
    gender: 'female',
    job: 'Diver',
    description: 'Sails past her old home. Lives on a barge. Works at night.',
    kinks: 'Slow dances, old maps',
  } as ChatCharacter;
  const chat = { name: 'Ada', intro: 'The anchor is a piano.' } as Chat;
  const { facts, things } = mindFromSheet(character, chat, 'Ada');
  // Only the facts named here are compared, each in full; others may be there as well.
  expect(facts).toMatchObject({
    work: 'Diver. I work at night.',
    home: 'I live on a barge.',
    likes: 'Slow dances, old maps.',
  });
  // This comes from the chat’s intro and not from the sheet. The noun becomes a whole-word pattern
  // that ignores case, and the sentence it stood in becomes the answer.
  expect(things).toContainEqual({
    words: /\banchor\b/i,
    ask: 'What about the anchor?',
    answer: 'The anchor is a piano.',
  });
});
