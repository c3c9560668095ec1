import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import type { Random } from '../random';
import { seedSuggestedMessages } from '../seed';
import { chooseLine, freshLines } from './chooseLine';
import { common } from './common';
import { concernAnswers } from './concerns';
import { echoOf } from './echo';
import { remember } from './memory';
import type { Intent, Script } from './replyRecords';
import { scriptFromSheet } from './scriptFromSheet';
import { scripts } from './scripts';
import { fill, fitting, type Slots } from './slots';
import { isPerson, topicsOf } from './topics';
import { type Cue, understand } from './understand';
import { chooseSpeaker, findAddressee, firstName, openQuestion, smallGesture } from './voices';

export interface Scene {
  chat: Chat;
  personaName: string;
  /** What was said so far, the oldest first. */
  messages: ConversationMessage[];
  /** The version of this reply that was not wanted. */
  unwanted?: string;
  random: Random;
}

/** How much closer each brings the two, in per cent of the first stage. */
const WARMTH: Partial<Record<Intent, number>> = {
  affection: 24,
  compliment: 22,
  thanks: 20,
  askFeelings: 20,
  apology: 18,
  askSelf: 18,
  joke: 18,
  hostile: -6,
};
const USUAL_WARMTH = 14;

/** After so many replies the story moves on by itself, unless someone needs all the attention. */
const REPLIES_PER_EVENT = 3;
const TENDER: Intent[] = ['sadness', 'fear', 'affection', 'goodbye'];

/** Where little was said, something from earlier may come up again. */
const LOOKING_BACK: Intent[] = ['statement', 'agreement', 'action'];

/** What belongs to this story comes before what fits any message of the kind. */
function answersTo(message: string, intent: Intent, script: Script, replies: string[], cue?: Cue) {
  if (cue === 'place') return [script.place];
  const told = script.about
    .filter(([words]) => words.test(message))
    .flatMap(([, answers]) => freshLines(answers, replies));
  if (told.length > 0 && !TENDER.includes(intent)) return told;
  const { echoes, requests, comforts } = script.common ?? common;
  if (cue === 'request') return requests;
  const own = freshLines(script.lines[intent], replies);
  if (own.length > 0 && intent !== 'statement') return own;
  if (intent === 'sadness') return comforts;
  return [...script.lines[intent], ...script.lines.statement, ...echoes];
}

/** "He was only twelve" says nothing sad by itself; after a sad message it does. */
function intentsOf(intents: Intent[], before = ''): Intent[] {
  const isPlain = intents.every((intent) => intent === 'statement');
  const isStillSad = isPlain && understand(before).intents.includes('sadness');
  return isStillSad ? ['sadness'] : intents;
}

const asksSomething = (text: string) => /\?["*\s]*$/.test(text);

/** A single paragraph reads better with a breath between what is done and what is said. */
const withBreath = (text: string) =>
  text.replace(/([.!?…]\*) (?=")|([.!?…]") (?=\*[A-Z])/, '$1$2\n\n');

/** What the people of a chat answer, and how much closer it brings them and the user. */
export function composeReply({ chat, personaName, messages, unwanted, random }: Scene) {
  const memory = remember(messages, personaName);
  const [message = '', messageBefore] = memory.heard;
  const replies = unwanted ? [unwanted, ...memory.replies] : memory.replies;
  const { concern, cue, ...heard } = understand(message);
  if (concern) return { text: chooseLine(concernAnswers[concern], replies, random), warmth: 0 };

  const script: Script = scripts[chat.id] ?? scriptFromSheet(chat);
  const suggestions = seedSuggestedMessages[chat.id] ?? [];
  const opening = script.openings[suggestions.findIndex((each) => each.message === message)];
  if (opening !== undefined && freshLines([opening], replies).length > 0) {
    return { text: opening, warmth: USUAL_WARMTH };
  }

  const intents = intentsOf(heard.intents, messageBefore);
  const main = intents.at(-1) ?? 'statement';
  const isTender = intents.some((intent) => TENDER.includes(intent));
  const mayLookBack = LOOKING_BACK.includes(main) && random() < 0.35;
  const addressee = findAddressee(chat, message);
  const speaker = addressee ?? chooseSpeaker(chat, random);
  const topic = topicsOf(message)[0] ?? (mayLookBack ? memory.callback : undefined);
  const slots: Slots = {
    name: memory.name,
    who: firstName(speaker?.name ?? chat.name),
    topic,
    echo: echoOf(message),
  };
  const say = (lines: readonly string[]) => {
    const theirs = lines.filter((line) => line.includes('{who}') || line.includes(slots.who));
    const sayable = addressee && theirs.length > 0 ? theirs : lines;
    return chooseLine(fitting(sayable, slots, random), replies, random);
  };

  const parts = intents.slice(0, -1).map((intent) => say(script.lines[intent]));
  const events = freshLines(script.events, replies);
  const isNext = cue === 'next' && events.length > 0;
  if (!isNext) parts.push(say(answersTo(message, main, script, replies, cue)));

  const told = script.events.length - events.length;
  const isDue = !isTender && told < Math.floor(memory.heard.length / REPLIES_PER_EVENT);
  const event = isNext || isDue ? events[0] : undefined;
  const shared = script.common ?? common;
  if (event) parts.push(event);
  else if (!isTender && parts.length < 2 && random() < 0.6) {
    parts.push(smallGesture(speaker, shared, replies, random));
  }

  const isMissed = topic && isPerson(topic) && !/\{topic\}/i.test(parts.join());
  if (isMissed && !event) parts.push(script.asksFor ?? '"Tell me about {topic}."');
  else if (!isTender && !asksSomething(parts.join()) && random() < 0.7) {
    const hasToldSomething = main === 'statement' && /\bi\b/i.test(message);
    const questions = hasToldSomething ? shared.followUps : shared.questions;
    parts.push(openQuestion(chat, questions, replies, random));
  }
  const text = parts
    .filter(Boolean)
    .map((part) => fill(part, slots))
    .join('\n\n');
  return {
    text: text.includes('\n\n') ? text : withBreath(text),
    warmth: WARMTH[main] ?? USUAL_WARMTH,
  };
}
