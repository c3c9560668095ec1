import type { ConversationGuideStyleV1, ConversationMessage } from '@/chat/conversationRecords';

import type { Random } from '../random';
import { chooseLine } from './chooseLine';
import { topicsOf } from './topics';

/** What the user could say next; `{topic}` is something that was just spoken of. */
const LINES: Record<ConversationGuideStyleV1, string[]> = {
  contextual: [
    'Tell me more about {topic}.',
    'Wait. Go back to {topic}.',
    'I keep thinking about {topic}. Is that strange?',
    'Who else knows about {topic}?',
    'That’s not what I expected. Why do you ask?',
    'I’ll tell you if you tell me first.',
    'Honestly? I don’t know yet. What would you do?',
    'Yes. But only if you come with me.',
    'You’ve thought about this before, haven’t you?',
  ],
  immerse: [
    '*I take a step closer.* "Show me."',
    '*I don’t answer. I hold out my hand.*',
    '*I listen for a moment.* "Did you hear that too?"',
    '*I sit down next to you.* "Start at the beginning."',
    '*I look at you for a long time, and then I start to laugh.*',
    '*I lower my voice.* "We’re not alone, are we?"',
    '*I roll up my sleeves.* "Right. Where do we begin?"',
    '*I look away, so that you can’t see my face.* "Go on."',
  ],
  explicit: [
    'I like you. There, I’ve said it.',
    'You’re hiding something. What is it?',
    'Stop joking for a second. Are you all right?',
    'I’m not leaving. You can stop asking.',
    'Let’s do it. Right now, before one of us gets sensible.',
    'What are you so afraid of?',
    'Say what you really mean.',
    'I came here for you. I think you know that.',
  ],
};

export function suggestMessage(
  style: ConversationGuideStyleV1,
  messages: ConversationMessage[],
  random: Random,
): string {
  const textsOf = (role: string) =>
    messages.filter((message) => message.role === role).map(({ content }) => content);
  const topic = topicsOf(textsOf('assistant').at(-1) ?? '')[0];
  const lines = LINES[style].filter((line) => line.includes('{topic}') === (topic !== undefined));
  const usable = lines.length > 0 ? lines : LINES[style];
  const line = chooseLine(usable, textsOf('user').reverse(), random);
  return line.replace('{topic}', topic ?? 'that');
}
