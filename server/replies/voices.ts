/*
 * Builds the lines that a chat's characters contribute to a reply: who speaks, whom a message
 * addresses, a gesture with speech, and a closing question. Spoken text goes into double quotes
 * and narration into asterisks. Candidates from seedVoices pass through freshLines first, and the
 * common lines stand in when none are left.
 */
import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import type { Random } from '../random';
import { seedVoices } from '../seed';
import { chooseLine, freshLines } from './chooseLine';
import type { CommonLines } from './replyRecords';

/** Quotes inside speech are single ones. */
const spoken = (line: string) => `"${line.replace(/"([^"]*)"/g, '‘$1’')}"`;
/**
 * Adds a full stop unless the gesture already ends a sentence: "nods" becomes "*nods.*", while
 * "Really?" keeps its mark.
 */
const narrated = (gesture: string) => `*${gesture}${/[.!?…]$/.test(gesture) ? '' : '.'}*`;

export const firstName = (name: string) =>
  name.replace(/^(Dr|Sir|Lady|Captain|The) /, '').split(' ')[0] ?? name;

/**
 * With no characters the index is 0 and the result is undefined, so callers need a fallback.
 */
export function chooseSpeaker({ characters = [] }: Pick<Chat, 'characters'>, random: Random) {
  return characters[Math.floor(random() * characters.length)];
}

/** Whom of several people the message speaks to, or of. */
export function findAddressee({ characters = [] }: Pick<Chat, 'characters'>, message: string) {
  if (characters.length <= 1) return undefined;
  // Whole words are compared, so "Ann" is not found in "annual"; when several names occur, the
  // order of characters decides.
  const words = message.toLowerCase().split(/[^\p{L}]+/u);
  return characters.find(({ name }) => words.includes(firstName(name).toLowerCase()));
}

/** Something that a person of the chat does, and says along with it. */
export function smallGesture(
  speaker: ChatCharacter | undefined,
  common: CommonLines,
  replies: string[],
  random: Random,
): string {
  const voice = speaker && seedVoices[speaker.id];
  const gestures = freshLines((voice?.gestures ?? []).map(narrated), replies);
  if (gestures.length === 0) {
    return random() < 0.5 ? chooseLine(common.beats, replies, random) : '';
  }
  const lines = freshLines((voice?.lines ?? []).map(spoken), replies);
  const line = lines.length > 0 ? ` ${chooseLine(lines, replies, random)}` : '';
  return chooseLine(gestures, replies, random) + line;
}

/** A question that gives the user something to answer. */
export function openQuestion(
  { characters = [] }: Chat,
  common: readonly string[],
  replies: string[],
  random: Random,
): string {
  const asked = ({ name }: { name: string }, question: string) => {
    if (characters.length <= 1) return spoken(question);
    const verb = question.endsWith('?') ? 'asks' : 'says';
    // Among several people, "Tell me." from Maren becomes "Tell me," *says Maren.*
    return `${spoken(question.replace(/\.$/, ','))} *${verb} ${firstName(name)}.*`;
  };
  const own = characters.flatMap((each) =>
    (seedVoices[each.id]?.questions ?? []).map((question) => asked(each, question)),
  );
  const fresh = freshLines(own, replies);
  if (fresh.length > 0) return chooseLine(fresh, replies, random);
  // The empty name is not printed: without characters, asked returns before it reads the name.
  const speaker = chooseSpeaker({ characters }, random) ?? { name: '' };
  return chooseLine(
    common.map((question) => asked(speaker, question)),
    replies,
    random,
  );
}
