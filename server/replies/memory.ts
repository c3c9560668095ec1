import type { Persona } from '@/characters/personas/personaRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import { capitalised } from '../capitalised';
import { isName, type Told, toldIn } from './told';

export type Partner = Pick<Persona, 'name' | 'age' | 'job'>;

/** What a character keeps in mind of a conversation. */
export interface Memory {
  /** The character's replies, the newest first. */
  replies: string[];
  /** The user's messages, the newest first. */
  heard: string[];
  /** What the user has told about themselves, the newest first; `ago` counts their messages. */
  told: (Told & { ago: number })[];
  /** Their name, when they have said it here. */
  name?: string;
}

const ASKS_NAME = /\b(your name|call you|who’s asking|name’s|and yours\?)/i;
const ONLY_A_NAME = /^(?:it['’]s |just )?([A-Z][a-zà-ÿ'’-]{1,15})[.!]?$/;

/** "His name was Tiger", or "hes called tiger", after the cat was spoken of. */
const ITS_NAME =
  /\b(?:(?:his|her|its|their) name(?:['’]?s| is| was)|(?:he|she|it)(?:['’]?s| is| was) (?:called|named)) (?!(?:not|a|the|so|very)\b)([a-z]\w+)/i;

const fromPersona = ({ name, age, job }: Partner): Told[] => [
  { kind: 'name', fact: `your name’s ${name}`, it: name },
  ...(job ? [{ kind: 'job' as const, fact: `you told me about your work: ${job}`, it: job }] : []),
  ...(age ? [{ kind: 'age' as const, fact: `you’re ${age}`, it: String(age) }] : []),
];

export function remember(messages: ConversationMessage[], partner: Partner): Memory {
  const spoken = messages.filter(({ type, content }) => type === 'conversation' && content);
  const textsOf = (role: string) =>
    spoken
      .filter((message) => message.role === role)
      .map(({ content }) => content)
      .reverse();
  const heard = textsOf('user');
  const told = spoken
    .flatMap(({ role, content }, index) => {
      if (role !== 'user') return [];
      const [, name = ''] = ONLY_A_NAME.exec(content.trim()) ?? [];
      const isAnswer = isName(name) && ASKS_NAME.test(spoken[index - 1]?.content ?? '');
      const found: Told[] = isAnswer
        ? [{ kind: 'name', fact: `your name’s ${name}`, it: name }]
        : toldIn(content);
      const ago = spoken.slice(index + 1).filter((each) => each.role === 'user').length;
      return found.map((each) => ({ ...each, ago })).reverse();
    })
    .reverse();
  const named = heard.flatMap((text, ago) => {
    const it = capitalised(ITS_NAME.exec(text)?.[1] ?? '');
    const noun = it && told.find((each) => each.noun && each.ago >= ago)?.noun;
    return noun
      ? [{ kind: 'pet' as const, noun, ago, it, fact: `your ${noun}’s called ${it}` }]
      : [];
  });
  const name = told.find(({ kind }) => kind === 'name')?.it;
  return {
    replies: textsOf('assistant'),
    heard,
    told: [
      ...named,
      ...told,
      ...fromPersona(partner)
        .filter(({ kind }) => !told.some((each) => each.kind === kind))
        .map((each) => ({ ...each, ago: heard.length })),
    ],
    ...(name && { name }),
  };
}
