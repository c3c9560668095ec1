import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import { capitalised } from '../capitalised';
import type { Random } from '../random';
import { seedSuggestedMessages } from '../seed';
import { Answering, asksSomething } from './answering';
import { addresseeOf, castOf, partnerOf, type Speaker, together, voiced } from './cast';
import { common } from './common';
import { concernAnswers } from './concerns';
import { soundsInDanger } from './danger';
import { echoOf } from './echo';
import { isForeign } from './foreign';
import { type Act, hear, type Heard } from './hear';
import { type Partner, remember } from './memory';
import { plain } from './plain';
import { pick, Said } from './said';
import { scriptFromSheet } from './scriptFromSheet';
import { scripts } from './scripts';
import { UNASKED } from './subjects';
import { Telling } from './telling';
import { toldIn } from './told';
import { topicsOf } from './topics';
import { concernOf, deedOf, sentencesOf, splitMessage } from './understand';

export interface Scene {
  chat: Chat;
  /** Who the user is in this story. */
  persona: Partner;
  /** What was said so far, the oldest first. */
  messages: ConversationMessage[];
  /** The version of this reply that was not wanted. */
  unwanted?: string;
  /** Nothing can be seen, so nothing happens: people only talk. */
  isByPhone?: boolean;
  random: Random;
}

/** How much closer each brings the two, in per cent of the first stage. */
const WARMTH: Partial<Record<Act['does'], number>> = {
  affection: 24,
  compliment: 22,
  thanks: 20,
  askFeelings: 20,
  apology: 18,
  ask: 18,
  joke: 18,
  hostile: -6,
};
const USUAL_WARMTH = 14;

type Does = Act['does'];
const isOneOf = (kinds: readonly Does[]) => (does: Does) => kinds.includes(does);
/** After these the story may go on by itself. */
const isLight = isOneOf([
  ...(['statement', 'agreement', 'refusal', 'listen'] as const),
  ...(['action', 'more', 'next', 'joke'] as const),
]);
/** These need all the attention. */
const isTender = isOneOf([
  ...(['sadness', 'fear', 'worry'] as const),
  ...(['affection', 'goodbye', 'hostile'] as const),
]);
/** Said along with something about oneself, these need no answer of their own. */
const isAside = isOneOf(['statement', 'greeting', 'listen', 'compliment', 'agreement', 'refusal']);
/** Before an answer to these, what was told along with them is taken up in a word. */
const isAsked = isOneOf(['ask', 'wonder', 'request', 'askFeelings', 'worry']);

const ADULT = 18;
const MESSAGES_PER_EVENT = 4;
/** A whole page in one message must not keep everybody waiting. */
const SENTENCES_WEIGHED = 20;

/** "He was only twelve" says nothing sad by itself; after a sad message it does. */
function inMood(acts: Heard[], before: string): Heard[] {
  const isPlain = acts.every(({ does }) => does === 'statement' || does === 'listen');
  const wasSad =
    toldIn(before).some(({ kind }) => kind === 'bad') ||
    hear(plain(before)).some(({ does }) => does === 'sadness');
  return isPlain && wasSad
    ? [{ does: 'sadness', sentence: acts.map(({ sentence }) => sentence).join(' ') }]
    : acts;
}

/** A small movement before what is said; among several people it also tells who speaks. */
function withBeat(text: string, speaker: Speaker, telling: Telling, isCrowd: boolean): string {
  const { said, random } = telling;
  const isSpeech = /^"[^"]*"($|\n)/.test(text);
  if (!isSpeech || (!isCrowd && random() > 0.45)) return text;
  const fresh = speaker.mind.beats.filter((beat) => said.isNew(beat));
  const beat = pick(fresh.length > 0 ? fresh : speaker.mind.beats, random);
  return beat ? `*${beat}* ${text}` : text;
}

/** What the people of a chat answer, and how much closer it brings them and the user. */
export function composeReply({ chat, persona, messages, unwanted, isByPhone, random }: Scene) {
  const memory = remember(messages, persona);
  const [message = '', before = ''] = memory.heard;
  const said = new Said(unwanted ? [unwanted, ...memory.replies] : memory.replies);
  const words = plain(message);
  const isInDanger = sentencesOf(words).slice(0, SENTENCES_WEIGHED).some(soundsInDanger);
  const isChild = memory.told.some(({ kind, it }) => kind === 'age' && Number(it) < ADULT);
  const concern = isInDanger ? 'danger' : concernOf(words, isChild);
  if (concern) {
    const answers = concernAnswers[concern];
    const fresh = answers.filter((answer) => said.isNew(answer));
    return { text: pick(fresh.length > 0 ? fresh : answers, random) ?? '', warmth: 0 };
  }
  const script = scripts[chat.id] ?? scriptFromSheet(chat);
  const suggestions = seedSuggestedMessages[chat.id] ?? [];
  const opening = script.openings[suggestions.findIndex((each) => each.message === message)];
  if (opening && said.isNew(opening)) return { text: opening, warmth: USUAL_WARMTH };

  const { speech, action } = splitMessage(message);
  const cast = castOf(chat);
  const names = cast.length > 1 ? cast.map(({ name }) => name.toLowerCase()) : [];
  const heard = speech
    ? hear(plain(speech), names)
    : [{ does: deedOf(plain(action)), sentence: action }];
  const acts = isForeign(speech)
    ? [{ does: 'foreign' as const, sentence: speech }]
    : inMood(heard, before);
  const main = acts.at(-1)?.does ?? 'statement';

  const addressee = partnerOf(cast, memory.heard);
  const speakers = addressee ? [addressee] : [...cast].sort(() => random() - 0.5);
  const speaker = speakers.find(({ mind }) => mind.manner !== 'own') ?? speakers[0];
  if (!speaker) throw new Error(`There is nobody in chat ${chat.id}`);
  const gaps = {
    name: memory.name ?? persona.name,
    topic: topicsOf(message)[0],
    echo: echoOf(message),
    answer: capitalised(speech.replace(/[.!]+$/, '')),
  };
  const telling = new Telling(speaker, said, gaps, random);
  const events = isByPhone ? [] : script.events.filter((event) => said.isNew(event));
  const hasMore = events.length > 0;
  const isAnotherVersion = unwanted !== undefined;
  const talk = { script, hasMore, memory, speakers, speech, action, before, isAnotherVersion };
  const answering = new Answering(telling, talk);

  const told = memory.told.find(({ ago }) => ago === 0);
  const isTold =
    told !== undefined &&
    !acts.some((act) => answering.isExpected(act)) &&
    acts.every(({ does }) => isAside(does) || (isTender(does) && told.kind === 'bad'));
  const parts: { text: string; speaker: Speaker }[] = [];
  const add = (text?: string) => text && parts.push({ text, speaker: telling.speaker });
  if (isTold) add(telling.say([common.told[told.kind]], told));
  else {
    for (const act of acts) {
      const named = addresseeOf(cast, act.to ?? act.sentence);
      if (named) answering.turnTo(named);
      add(answering.answer(act));
    }
    const [first] = parts;
    if (told && isAsked(main) && first?.text.startsWith('"') && told.kind !== 'bad') {
      first.text = together(voiced(`${told.it}.`, first.speaker), first.text, first.speaker);
    }
  }

  const isDue =
    script.events.length - events.length < Math.floor(memory.heard.length / MESSAGES_PER_EVENT);
  const isWaitedFor =
    parts.length === 0 && (main === 'next' || (main === 'listen' && random() < 0.4));
  const isAsking = asksSomething(parts.at(-1)?.text ?? '');
  const event =
    !isTold && !isAsking && ((isLight(main) && isDue) || isWaitedFor) ? events[0] : undefined;
  if (parts.length === 0 && !event) {
    const pools = [common.statement, common.questions];
    add(telling.volunteer(UNASKED, common.byTheWay) ?? telling.say(pools) ?? '');
  }
  const spoken = parts.map(({ text, speaker: who }, index) =>
    who === parts[index - 1]?.speaker ? text : withBeat(text, who, telling, cast.length > 1),
  );
  if (event) spoken.push(event);
  else if (!isTender(main) && !isAsking && random() < 0.65) {
    const question = answering.askBack(main);
    const last = spoken.pop() ?? '';
    spoken.push(question ? together(last, question, telling.speaker) : last);
  }
  return { text: spoken.join('\n\n'), warmth: WARMTH[main] ?? USUAL_WARMTH };
}
