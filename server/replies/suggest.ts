/*
 * Picks one line that the user could send next. Two styles draw from fixed pools; the others build
 * a pool from what the people in the chat can still tell, so a question drops out once its answer
 * has been given. What the assistant wrote decides which answers are new, and what the user wrote
 * decides which lines are used up. Chance comes in only through `random`.
 */
import type { Chat } from '@/chat/chatRecords';
import type { ConversationGuideStyleV1, ConversationMessage } from '@/chat/conversationRecords';

import type { Random } from '../random';
import { castOf } from './cast';
import { pick, Said } from './said';
import { scripts } from './scripts';
import type { Subject } from './subjects';

/** What one could ask a person about themselves. */
export const QUESTIONS: Partial<Record<Subject, string>> = {
  home: 'How long have you lived here?',
  career: 'How did you end up doing this?',
  childhood: 'What were you like as a child?',
  love: 'Have you ever been in love?',
  friends: 'Who’s your best friend?',
  lonely: 'Do you ever get lonely?',
  hobby: 'What do you do for fun?',
  happy: 'What makes you happy?',
  sad: 'When did you last cry?',
  fear: 'What are you most afraid of?',
  secret: 'Tell me something that nobody else knows.',
  regret: 'What would you undo, if you could?',
  dream: 'What do you wish for?',
  music: 'What music do you like?',
  food: 'What’s your favourite food?',
  sleep: 'How did you sleep?',
  first: 'What did you think when you first saw me?',
  opinion: 'What do you think of me, honestly?',
  story: 'Tell me a story.',
  joke: 'Do you know any jokes?',
  plans: 'What are you doing tomorrow?',
};

/** To something that was just asked. */
const REPLIES = [
  'Honestly? I don’t know yet. What would you do?',
  'I’ll tell you if you tell me first.',
  'Yes. But I’d like to hear your answer too.',
  'Nobody’s ever asked me that. Give me a second.',
  'Why do you ask?',
];

/**
 * Drawn without a look at the cast or the last reply, so each line has to make sense in any chat.
 */
const BOLD = [
  'I like you. There, I’ve said it.',
  'You’re hiding something. What is it?',
  'Stop joking for a second. Are you all right?',
  'I’m not leaving. You can stop asking.',
  'Let’s do it. Right now, before one of us gets sensible.',
  'Say what you really mean.',
  'I think you know why I’m still here.',
  'You’re not half as tough as you sound.',
];

/** Things to do that fit wherever two people are in one place, and where only their words meet. */
const TOGETHER = [
  '*I take a step closer.* "Show me."',
  '*I don’t answer. I hold out my hand.*',
  '*I listen for a moment.* "Did you hear that too?"',
  '*I sit down next to you.* "Start at the beginning."',
  '*I look at you for a long time, and then I start to laugh.*',
  '*I lower my voice.* "We’re not alone, are we?"',
  '*I roll up my sleeves.* "Right. Where do we begin?"',
  '*I look around, slowly.* "What is this place?"',
];
/**
 * None of these moves towards the other person or touches them, which a chat marked `isApart`
 * could not bear.
 */
const APART = [
  '*I hold my breath and listen.* "Did you hear that too?"',
  '*I sit down on the floor.* "I’m not going anywhere. Start at the beginning."',
  '*I look over my shoulder.* "Is anybody else here?"',
  '*I start to laugh. I can’t help it.*',
  '*I put my ear to the wall.* "There’s something humming."',
  '*I close my eyes and count to ten.* "All right. I’m ready."',
];

/** Something that the user could say next, and that gets an answer. */
export function suggestMessage(
  chat: Chat,
  style: ConversationGuideStyleV1,
  messages: ConversationMessage[],
  random: Random,
): string {
  const textsOf = (role: string) =>
    messages.filter((message) => message.role === role).map(({ content }) => content);
  // Newest first, given messages in the order they were written: `replies[0]` below has to be the
  // latest one. `map` has made a new array, so reversing it leaves `messages` alone.
  const replies = textsOf('assistant').reverse();
  const said = new Said(replies);
  // Whole texts are compared, so a suggestion that the user changed before sending still counts as
  // unused.
  const used = new Set(textsOf('user'));
  const unused = (lines: string[]) => {
    const fresh = lines.filter((line) => !used.has(line));
    // Once all lines of a pool have been sent, the whole pool is open again, so a long chat
    // repeats itself rather than running dry.
    return pick(fresh.length > 0 ? fresh : lines, random) ?? '';
  };
  if (style === 'explicit') return unused(BOLD);
  if (style === 'immerse') return unused(scripts[chat.id]?.isApart ? APART : TOGETHER);

  const minds = castOf(chat).map(({ mind }) => mind);
  const things = minds
    .flatMap((mind) => mind.things ?? [])
    .filter(({ answer }) => said.isNew(answer))
    .flatMap(({ ask }) => ask ?? []);
  // One person with something untold is enough to keep a subject, even if another has already
  // spoken of it.
  const subjects = (Object.keys(QUESTIONS) as Subject[]).filter((subject) =>
    minds.some(({ facts }) => facts[subject] && said.isNew(facts[subject])),
  );
  const personal = subjects.flatMap((subject) => QUESTIONS[subject] ?? []);
  // Closing quotes, asterisks and spaces may follow the question mark: `"Coming?"*` counts, "Why?
  // Never mind." does not. Before the first reply there is nothing to answer.
  const isAsked = /\?["*\s]*$/.test(replies[0] ?? '');
  if (isAsked && random() < 0.4) return unused(REPLIES);
  // The 0.6 is rolled only if there are things to ask about. After a question, things alone are
  // drawn in 0.6 × 0.6 = 36% of cases; the mixed pool can still yield one.
  return unused(things.length > 0 && random() < 0.6 ? things : [...personal, ...things]);
}
