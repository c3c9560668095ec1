import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import type { Random } from '../random';
import type { ConversationRow } from '../records';
import { seedVoices } from '../seed';

interface Scene {
  chat: Chat | undefined;
  conversation: ConversationRow;
  /** What was said so far, the oldest first. */
  messages: ConversationMessage[];
  /** The version of this reply that was not wanted. */
  avoid?: string;
  random: Random;
}

/** What the character answers, and how much closer it brings the two. */
export function composeReply({ chat, messages, avoid = '', random }: Scene) {
  const said = messages.map(({ content }) => content).join('\n') + avoid;
  const character = chat?.characters?.[Math.floor(random() * (chat.characters.length || 1))];
  const voice = character ? seedVoices[character.id] : undefined;
  const pick = (texts: string[] = [], whenNone: string) => {
    const fresh = texts.filter((text) => !said.includes(text));
    const from = fresh.length > 0 ? fresh : texts;
    return from[Math.floor(random() * from.length)] ?? whenNone;
  };
  const text = [
    `*${pick(voice?.gestures, 'A pause, and then a smile')}.*`,
    `"${pick(voice?.lines, 'I was hoping you would say something like that.')}"`,
    `"${pick(voice?.questions, 'What would you do?')}"`,
  ].join('\n\n');
  return { text, warmth: 12 };
}
