import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import type { Random } from '../random';
import { seedSuggestedMessages } from '../seed';
import { addresseeOf, castOf, factOf, type Speaker, together, voiced } from './cast';
import { common, reactions } from './common';
import { concernAnswers } from './concerns';
import { echoOf } from './echo';
import { type Act, hear, wonder } from './hear';
import { type Memory, type Partner, remember } from './memory';
import { plain } from './plain';
import type { Intent, Script } from './replyRecords';
import { pick, Said } from './said';
import { scriptFromSheet } from './scriptFromSheet';
import { scripts } from './scripts';
import { ASKS_BACK, kinOf, type Subject, UNASKED } from './subjects';
import { Telling } from './telling';
import { recalled, toldIn } from './told';
import { topicsOf } from './topics';
import { concernOf, deedOf, splitMessage } from './understand';

export interface Scene {
  chat: Chat;
  /** Who the user is in this story. */
  persona: Partner;
  /** What was said so far, the oldest first. */
  messages: ConversationMessage[];
  /** The version of this reply that was not wanted. */
  unwanted?: string;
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

/** What anybody could say, where a story's own lines have all been said. */
const ALSO: Partial<Record<Intent, readonly string[]>> = {
  greeting: common.greeting,
  goodbye: common.goodbye,
  thanks: common.thanks,
  apology: common.apology,
  compliment: common.compliment,
  affection: common.flirts,
  sadness: common.comforts,
  fear: common.fear,
  hostile: common.hostile,
  joke: common.jokes,
  invitation: common.invitation,
  agreement: common.agreement,
  refusal: common.refusal,
};

type Does = Act['does'];
const isOneOf = (kinds: readonly Does[]) => (does: Does) => kinds.includes(does);
const isQuestion = isOneOf(['ask', 'wonder', 'request']);
/** After these the story may go on by itself. */
const isLight = isOneOf([
  'statement',
  'agreement',
  'refusal',
  'listen',
  'action',
  'more',
  'next',
  'joke',
]);
/** These need all the attention. */
const isTender = isOneOf(['sadness', 'fear', 'worry', 'affection', 'goodbye', 'hostile']);
/** Said along with something about oneself, these need no answer of their own. */
const isAside = isOneOf(['statement', 'greeting', 'listen', 'compliment', 'agreement', 'refusal']);

const MESSAGES_PER_EVENT = 4;

const asksSomething = (text: string) => /\?["*\s]*$/.test(text);
const isShort = (text: string) => text.trim().split(/\s+/).length <= 4;
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "He was only twelve" says nothing sad by itself; after a sad message it does. */
function inMood(acts: Act[], before: string): Act[] {
  const isPlain = acts.every(({ does }) => does === 'statement' || does === 'listen');
  const wasSad =
    toldIn(before)?.kind === 'bad' || hear(plain(before)).some(({ does }) => does === 'sadness');
  return isPlain && wasSad ? [{ does: 'sadness' }] : acts;
}

/** What the people of a chat answer, and how much closer it brings them and the user. */
export function composeReply({ chat, persona, messages, unwanted, random }: Scene) {
  const memory = remember(messages, persona);
  const [message = '', before = ''] = memory.heard;
  const said = new Said(unwanted ? [unwanted, ...memory.replies] : memory.replies);
  const { speech, action } = splitMessage(message);

  const concern = concernOf(plain(message));
  if (concern) {
    const answers = concernAnswers[concern];
    const fresh = answers.filter((answer) => said.isNew(answer));
    return { text: pick(fresh.length > 0 ? fresh : answers, random) ?? '', warmth: 0 };
  }
  const script = scripts[chat.id] ?? scriptFromSheet(chat);
  const suggestions = seedSuggestedMessages[chat.id] ?? [];
  const opening = script.openings[suggestions.findIndex((each) => each.message === message)];
  if (opening && said.isNew(opening)) return { text: opening, warmth: USUAL_WARMTH };

  const cast = castOf(chat);
  const addressee = addresseeOf(cast, message);
  const speakers = addressee ? [addressee] : [...cast].sort(() => random() - 0.5);
  const talker = speakers.find(({ mind }) => mind.manner !== 'own') ?? speakers[0];
  if (!talker) throw new Error(`There is nobody in chat ${chat.id}`);
  const telling = new Telling(
    talker,
    said,
    {
      name: memory.name ?? persona.name,
      topic: topicsOf(message)[0],
      echo: echoOf(message),
      answer: capitalised(speech.replace(/[.!]+$/, '')),
    },
    random,
  );
  const acts = inMood(speech ? hear(plain(speech)) : [{ does: deedOf(plain(action)) }], before);
  const answering = new Answering(telling, {
    script,
    memory,
    speakers,
    cast,
    speech,
    action,
    before,
  });

  const main = acts.at(-1)?.does ?? 'statement';
  const [newest] = memory.told;
  const told = newest?.ago === 0 ? newest : undefined;
  const isTold =
    told !== undefined &&
    acts.every(({ does }) => isAside(does) || (isTender(does) && told.kind === 'bad'));
  const parts = isTold
    ? [telling.say([common.told[told.kind]], told)]
    : acts.map((act) => answering.answer(act));
  if (told && isQuestion(main) && parts[0]?.startsWith('"') && told.kind !== 'bad') {
    parts[0] = together(voiced(`${told.it}.`, telling.speaker), parts[0], telling.speaker);
  }

  const events = script.events.filter((event) => said.isNew(event));
  const isDue =
    script.events.length - events.length < Math.floor(memory.heard.length / MESSAGES_PER_EVENT);
  const isWaitedFor = main === 'next' || (main === 'listen' && random() < 0.4);
  const event = !isTold && ((isLight(main) && isDue) || isWaitedFor) ? events[0] : undefined;
  const spoken = parts.filter((part) => part !== undefined);
  if (spoken.length === 0 && !event) {
    const more =
      telling.volunteer(UNASKED, common.byTheWay) ??
      telling.say([common.statement, common.questions]);
    if (more) spoken.push(more);
  }
  if (spoken[0]) spoken[0] = withBeat(spoken[0], telling, cast);
  if (event) spoken.push(event);
  else if (!isTender(main) && !asksSomething(spoken.join()) && random() < 0.65) {
    const question = answering.askBack(acts);
    const last = spoken.pop() ?? '';
    spoken.push(question ? together(last, question, telling.speaker) : last);
  }
  return { text: spoken.join('\n\n'), warmth: WARMTH[main] ?? USUAL_WARMTH };
}

/** A small movement before what is said; among several people it also tells who speaks. */
function withBeat(text: string, { speaker, said, random }: Telling, cast: Speaker[]): string {
  const isSpeech = /^"[^"]*"($|\n)/.test(text);
  if (!isSpeech || (cast.length === 1 && random() > 0.45)) return text;
  const fresh = speaker.mind.beats.filter((beat) => said.isNew(beat));
  const beat = pick(fresh.length > 0 ? fresh : speaker.mind.beats, random);
  return beat ? `*${beat}* ${text}` : text;
}

/** Names keep their capitals. */
const inCaseOf = (text: string, words = '') =>
  words.replace(/[a-z]+/g, (word) => {
    const name = capitalised(word);
    return new RegExp(`[a-z,] ${name}\\b`).test(text) ? name : word;
  });

interface Talk {
  script: Script;
  memory: Memory;
  /** Those who could answer, the most likely first. */
  speakers: Speaker[];
  cast: Speaker[];
  speech: string;
  action: string;
  before: string;
}

/** Finds the answer to each thing that a message does. */
class Answering {
  constructor(
    private readonly telling: Telling,
    private readonly talk: Talk,
  ) {}

  answer(act: Act): string | undefined {
    const { telling, talk } = this;
    const { lines, place } = talk.script;
    const [lastReply = ''] = talk.memory.replies;
    if (isQuestion(act.does)) {
      const recall = this.recall();
      if (recall) return recall;
    }
    switch (act.does) {
      case 'ask':
        return this.tellAbout(act.subject, act.text) ?? this.admit(wonder(act.text));
      case 'wonder':
        return this.tellOfThing(act.text) ?? this.goOn(act.text) ?? this.admit(act);
      case 'why':
        return telling.say([telling.speaker.mind.why, common.why]);
      case 'really':
      case 'meaning':
      case 'worry':
      case 'request':
        return telling.say([common[act.does]]);
      case 'place':
        return telling.say([[place]]) ?? telling.tell('home');
      case 'back': {
        const [asked] = hear(plain(talk.before));
        const subject = asked?.does === 'ask' ? asked.subject : undefined;
        return (subject && telling.tell(subject)) ?? telling.say([lines.askFeelings]);
      }
      case 'more': {
        const last = this.lastSubject();
        return (
          (last && telling.volunteer(kinOf(last), common.more, 1)) ??
          telling.volunteer(UNASKED, common.more)
        );
      }
      case 'next':
      case 'listen':
        return undefined;
      case 'askFeelings':
        return telling.say([lines.askFeelings]) ?? telling.tell('day');
      case 'action': {
        const done = plain(talk.action);
        const [, others] = reactions.find(([words]) => words.test(done)) ?? [];
        const pools = [lines.action, others];
        return telling.say(telling.random() < 0.5 ? pools : pools.reverse());
      }
      case 'statement':
        return isShort(talk.speech) && asksSomething(lastReply)
          ? telling.say([common.answer])
          : telling.say([this.about(), lines.statement, common.statement]);
      case 'agreement':
      case 'refusal':
        return asksSomething(lastReply)
          ? telling.say([act.does === 'agreement' ? common.yes : common.no])
          : this.react(act.does);
      case 'joke':
        return isShort(talk.speech) ? telling.say([common.laughs]) : this.react('joke');
      case 'greeting':
      case 'goodbye':
      case 'thanks':
      case 'apology':
      case 'compliment':
      case 'affection':
      case 'sadness':
      case 'fear':
      case 'hostile':
      case 'invitation':
        return this.react(act.does);
    }
  }

  private react(intent: Intent): string | undefined {
    return this.telling.say([this.talk.script.lines[intent], ALSO[intent]]);
  }

  /** Something that keeps the talk going: of what was asked, of the user, or of the story. */
  askBack([first]: Act[]): string | undefined {
    const { telling, talk } = this;
    if (first && isQuestion(first.does) && recalled(plain(talk.speech), [])) return undefined;
    if (first?.does === 'ask') return telling.say([ASKS_BACK[first.subject]]);
    const { told, heard, replies } = talk.memory;
    /** Each thing comes up once. */
    const isOld = ({ ago, kind, fact, noun, it }: (typeof told)[number]) =>
      ago > 2 &&
      ago < heard.length &&
      common.later[kind].length > 0 &&
      replies.filter((reply) => reply.includes(fact) || (noun && reply.includes(`your ${noun}`)))
        .length <= (it.startsWith('Your') ? 1 : 0);
    const old = pick(told.filter(isOld), telling.random);
    const later = old && telling.random() < 0.6 && telling.say([common.later[old.kind]], old);
    const followUps = first?.does === 'statement' ? common.followUps : undefined;
    return later || telling.say([telling.speaker.voice.questions, followUps, common.questions]);
  }

  /** "Do you like it?" is about what was spoken of before. */
  private goOn(text: string): string | undefined {
    const isAboutIt =
      /\b(like|love|enjoy|miss|hate|mind|hard|fun|difficult|worth|good at|often|always)\b/.test(
        text,
      ) && /\b(it|that|them|him|her|there|this)\b/.test(text);
    const last = isAboutIt ? this.lastSubject() : undefined;
    return last && this.telling.volunteer(kinOf(last), undefined, 1);
  }

  private lastSubject(): Subject | undefined {
    const { facts } = this.telling.speaker.mind;
    const [lastReply = ''] = this.talk.memory.replies;
    return (Object.keys(facts) as Subject[]).find((subject) =>
      lastReply.includes(facts[subject]?.slice(0, 30) ?? '?'),
    );
  }

  /** What nobody here knows is admitted. */
  private admit(act: Act): string | undefined {
    if (act.does !== 'wonder') return undefined;
    const { telling, talk } = this;
    const isPersonal =
      /(?<!\b(do|did) )\byou(r|rs|rself)?\b(?! know)/.test(act.text) &&
      act.form.startsWith('unknown');
    const thing = inCaseOf(talk.speech, act.thing);
    const pools = isPersonal ? [common.blank] : [this.about(), common[act.form]];
    return telling.say([...pools, talk.script.lines.question, common.unknownPlain], { thing });
  }

  /** What the user has told, when they ask for it. */
  private recall(): string | undefined {
    const { telling, talk } = this;
    const found = recalled(plain(talk.speech), talk.memory.told)?.slice(0, 3);
    if (!found) return undefined;
    if (found.length === 0) return telling.say([common.notTold]);
    const facts = found.map(({ fact }) => fact);
    const last = facts.pop() ?? '';
    const fact = facts.length > 0 ? `${facts.join(', ')}, and ${last}` : last;
    return telling.say([common.recall, ['{Fact}.']], { fact });
  }

  private about(): string[] {
    const text = plain(this.talk.speech);
    return this.talk.script.about.flatMap(([words, answers]) => (words.test(text) ? answers : []));
  }

  /** A question of taste is about the person; any other may be about something in the story. */
  private tellAbout(subject: Subject, text: string): string | undefined {
    const isTaste = /\b(favourite|do you (like|love|enjoy|prefer))\b/.test(text);
    return isTaste
      ? (this.tellOfOneself(subject) ?? this.tellOfThing(text))
      : (this.tellOfThing(text) ?? this.tellOfOneself(subject));
  }

  private tellOfThing(text: string): string | undefined {
    for (const speaker of this.talk.cast) {
      const things = speaker.mind.things?.filter(({ words }) => words.test(text)) ?? [];
      for (const { answer } of things) {
        const told = this.telling.sayOwn(answer);
        if (!told) continue;
        this.telling.speaker = speaker;
        return told;
      }
    }
    return undefined;
  }

  private tellOfOneself(subject: Subject): string | undefined {
    const { telling, talk } = this;
    const knowing = talk.speakers.filter((speaker) => factOf(speaker, subject));
    const own = knowing.filter(({ mind }) => mind.facts[subject]);
    for (const speaker of [...own, ...knowing]) {
      telling.speaker = speaker;
      const answer = telling.tell(subject);
      if (answer) return answer;
    }
    const [gist = ''] = factOf(telling.speaker, subject)?.match(/^[^.!?]+[.!?]/) ?? [];
    if (gist === '' || telling.speaker.mind.manner === 'own') return undefined;
    const lead = isShort(gist) && telling.say([common.again]);
    return lead
      ? together(lead, voiced(gist, telling.speaker, true), telling.speaker)
      : telling.say([common.askedBefore]);
  }
}
