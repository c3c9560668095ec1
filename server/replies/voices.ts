import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import type { Random } from '../random';
import { seedVoices } from '../seed';
import { chooseLine, freshLines } from './chooseLine';

/** Quotes inside speech are single ones. */
const spoken = (line: string) => `"${line.replace(/"([^"]*)"/g, '‘$1’')}"`;
const narrated = (gesture: string) => `*${gesture}${/[.!?…]$/.test(gesture) ? '' : '.'}*`;

/** Something that one of the chat's people does, and says along with it. */
export function smallGesture({ characters = [] }: Chat, replies: string[], random: Random) {
  const speaker = characters[Math.floor(random() * characters.length)];
  const voice = speaker && seedVoices[speaker.id];
  const gestures = freshLines((voice?.gestures ?? []).map(narrated), replies);
  const lines = freshLines((voice?.lines ?? []).map(spoken), replies);
  if (gestures.length === 0) return undefined;
  const line = lines.length > 0 ? ` ${chooseLine(lines, replies, random)}` : '';
  return chooseLine(gestures, replies, random) + line;
}

const firstName = (name: string) => name.replace(/^(Dr|Sir|Lady|Captain) /, '').split(' ')[0];

function askedBy({ id, name }: ChatCharacter, isAlone: boolean): string[] {
  return (seedVoices[id]?.questions ?? []).map((question) => {
    const verb = question.endsWith('?') ? 'asks' : 'says';
    return spoken(question) + (isAlone ? '' : ` *${verb} ${firstName(name)}.*`);
  });
}

/** A question that gives the user something to answer. */
export function openQuestion({ characters = [] }: Chat, replies: string[], random: Random) {
  const questions = characters.flatMap((each) => askedBy(each, characters.length === 1));
  const fresh = freshLines(questions, replies);
  return fresh.length > 0 ? chooseLine(fresh, replies, random) : undefined;
}
