import type { ConversationMessage } from '@/chat/conversationRecords';

import { isPerson, topicsOf } from './topics';

/** What a character keeps in mind of a conversation. */
export interface Memory {
  /** The character's replies, the newest first. */
  replies: string[];
  /** The user's messages, the newest first. */
  heard: string[];
  /** What the user is called. */
  name: string;
  /** Something the user spoke of a while ago. */
  callback?: string;
}

const RECENT = 2;

function nameIn(message: string): string | undefined {
  const [, name] =
    /\b(?:my name is|my name's|call me|i am called) ([A-ZÀ-Þ][\wà-ÿ'’-]{1,15})\b/i.exec(message) ??
    [];
  return name && name[0] === name[0]?.toUpperCase() ? name : undefined;
}

export function remember(messages: ConversationMessage[], personaName: string): Memory {
  const textsOf = (role: string) =>
    messages
      .filter((message) => message.role === role && message.type === 'conversation')
      .map(({ content }) => content)
      .reverse();
  const heard = textsOf('user');
  const replies = textsOf('assistant').filter(Boolean);
  const callback = heard
    .slice(RECENT)
    .flatMap(topicsOf)
    .find((topic) => isPerson(topic) && !replies.some((reply) => reply.includes(topic)));
  return {
    replies,
    heard,
    name: heard.map(nameIn).find(Boolean) ?? personaName,
    ...(callback && { callback }),
  };
}
