/*
 * Chooses what is said to each act that was heard in a message. `answer` tries its sources from
 * the most particular to the most general and takes the first that yields a line: things of the
 * speakers, what was told just before, what the user told, a sheet, written exchanges, and at last
 * common lines for the kind of act. On the way the methods set `telling.speaker` and note in
 * private fields how the answer came about. `askBack` reads those notes to decide whether a
 * question may follow, so it belongs after `answer` on the same instance.
 */
import { capitalised } from '../capitalised';
import { factOf, type Speaker, together, voiced } from './cast';
import { common, reactions } from './common';
import type { Exchange } from './exchanges/exchange';
import type { Meant } from './exchanges/meant';
import {
  afterAnyAnswer,
  askedAbout,
  isLong,
  plainlyAfter,
  refersTo,
  type JustTold,
  toldBefore,
} from './further';
import { type Act, type Form, hear, type Heard, isAsking, wonder } from './hear';
import { toldBy } from './knowledge';
import { matchesOf, SURE } from './matches';
import { closestTo } from './meaning';
import type { Memory } from './memory';
import type { Thing } from './mindRecords';
import { plain } from './plain';
import { recollect } from './recollect';
import type { Intent, Script } from './replyRecords';
import { pick } from './said';
import { ASKS_BACK, endOf, kinOf, type Subject, UNASKED, wordsOf } from './subjects';
import { answersFrom, isCoveredBy } from './sheetAnswers';
import type { Telling } from './telling';
import { asksForAnything, namesIn, recalled } from './told';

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

export const asksSomething = (text: string) => /\?["*\s]*$/.test(text);
const isShort = (text: string) => text.trim().split(/\s+/).length <= 4;

/** "Lisbon", and not "You’re right". */
const isBareAnswer = (text: string) =>
  isShort(text) &&
  !/\b(i|you|it|he|she|we|they|that|this|there|let|ask|tell|go|come|is|are|was|were|has|have|had|will|can)\b/i.test(
    text,
  );

/** Names keep their capitals. */
const inCaseOf = (text: string, words = '') =>
  words.replace(/[a-z]+/g, (word) => {
    const name = capitalised(word);
    return new RegExp(`[a-z,] ${name}\\b`).test(text) ? name : word;
  });

function resultOf(text: string): string | undefined {
  // Without a match the empty list leaves both numbers undefined. They become NaN, and the last
  // line turns that into no result.
  const [, first, sign = '', second] =
    /(\d+(?:\.\d+)?) ?([-+*/x]|plus|minus|times|divided by) ?(\d+(?:\.\d+)?)/.exec(text) ?? [];
  const [a, b] = [Number(first), Number(second)];
  const result = /[+]|plus/.test(sign)
    ? a + b
    : /-|minus/.test(sign)
      ? a - b
      : /[/]|divided/.test(sign)
        ? a / b
        : a * b;
  // 10 / 3 gives `3.33`. A division by zero is not finite and gives no result.
  return Number.isFinite(result) ? String(Math.round(result * 100) / 100) : undefined;
}

/** Whether a list of likes or dislikes has this in it. */
const isAmong = (thing: string | undefined, list = '') =>
  thing !== undefined &&
  ` ${list.toLowerCase()}`
    .split(/[^\p{L}\p{N}’-]+/u)
    .join(' ')
    .includes(` ${thing}`);

/** Whoever is asked "rich or famous?" has to say one of the two. */
function choosing(question: string): (answer: string) => boolean {
  // Takes the words on both sides of the "or" that ends the question: "rich or famous?" gives
  // `rich` and `famous`.
  const [, one = '', other = ''] = /([\w’' -]+) or ([\w’' -]+)\?*$/i.exec(question) ?? [];
  const isChoice =
    /\b(rather|prefer|better|choose|pick|favou?r)\b/i.test(question) || isShort(question);
  // The first side may carry the start of the question, so only its last three words are kept.
  // "Would you rather be rich or famous?" leaves `rather be rich famous`, of which words under
  // four letters are dropped.
  const words = `${one.split(' ').slice(-3).join(' ')} ${other}`.toLowerCase().match(/[a-z]{4,}/g);
  // Four letters let endings differ: `swim` is also found in "swimming".
  const stems = (words ?? []).map((word) => word.slice(0, 4));
  // Where there is no choice to make, or no word long enough to look for, each answer is let
  // through.
  if (!isChoice || stems.length === 0) return () => true;
  return (answer) => stems.some((stem) => answer.toLowerCase().includes(stem));
}

/** These ask for nothing else. */
const GOES_FURTHER: Act['does'][] = ['why', 'more', 'meaning', 'listen'];
/** Wants a yes or no. */
const DOUBTS = /\b(true|lie|lying|serious|sure|kidding|joking)\b/;

/** Asks for the rest of what was told, and not for what is coming. */
const AND_THEN = /^((and |so )?then|(and |so )?what happened)\b/;
/** After these, a question of one's own changes no subject. */
const ASKS_ANYTHING: Act['does'][] = [
  ...(['greeting', 'statement', 'agreement', 'refusal', 'listen'] as const),
  ...(['thanks', 'compliment', 'joke', 'action', 'askFeelings'] as const),
];
/** A yes or no is nothing that goes on. */
const ASKS_FOR_MORE = /^(who|what|where|when|why|how|which)\b/;
/** What people say to a question. */
const ANSWERS: Act['does'][] = [
  ...(['statement', 'agreement', 'refusal', 'listen', 'joke'] as const),
  ...(['sadness', 'worry', 'fear'] as const),
];

/** After these it is the user's turn already. */
const HANDS_OVER: Act['does'][] = ['entertain', 'wonder', 'meaning', 'foreign'];

/** Of what is nearly as close, the first that has not been said yet is taken. */
const NEARLY = 0.08;
/** Two ways to ask for one thing, whatever their words. */
const THE_SAME = 0.85;
/** How close an answer comes to a question that it was not written for. */
const ABOUT = 0.44;
/** "Do you like horror films?" can be answered by those who have told all they know of films. */
const ANSWERED_IN_GENERAL: Form[] = ['like', 'ever', 'can', 'would', 'choice'];

/**
 * What is known of the message and of the talk so far. `turnTo` replaces `speakers` in this very
 * object, so whoever passed it in sees the change.
 */
interface Talk {
  script: Script;
  /** Whether the story still has something to tell by itself. */
  hasMore: boolean;
  /**
   * The first of its `replies` is read as the latest one, and the second of `heard` as what was
   * said before this message.
   */
  memory: Memory;
  /** Those who could answer, the most likely first. */
  speakers: Speaker[];
  speech: string;
  action: string;
  before: string;
  /** The user did not like the first one, so nothing in it has been said. */
  isAnotherVersion: boolean;
}

/** Finds the answer to each thing that a message does. */
export class Answering {
  /**
   * The subject that was just answered, which `askBack` may return as a question to the user.
   */
  private answered?: Subject;
  /**
   * Set by facts of the user and by most answers from a sheet; no question is added after those.
   */
  private hasRecalled = false;
  private hasExchanged = false;
  /**
   * Set when an answer stays with something already being told, so that `askBack` does not lead
   * away from it.
   */
  private hasGoneOn = false;
  /** What can be asked about now. */
  private readonly told?: JustTold;
  /**
   * Kept by the act object itself, because several steps of `answer` ask for the same matches.
   */
  private readonly matches = new Map<Heard, Meant[]>();

  constructor(
    private readonly telling: Telling,
    private readonly talk: Talk,
  ) {
    const told = toldBefore(talk.memory, talk.speakers);
    // An exchange is still worth offering while at least one of its answers is untold.
    const isNew = ({ answers }: Exchange) =>
      answers.some((each) => telling.isUntold(each, told?.speaker));
    this.told = told && { ...told, further: told.further.filter(isNew) };
  }

  /** Somebody was called by their name. */
  turnTo(speaker: Speaker): void {
    // The matches were found among the exchanges of the former speakers and would be wrong for the
    // new one.
    this.matches.clear();
    this.talk.speakers = [speaker];
    this.telling.speaker = speaker;
  }

  /**
   * The order is the rule here: a later source is asked only when the earlier ones gave undefined.
   * Moving the common lines up would hide everything that was written for the occasion.
   */
  answer(act: Heard): string | undefined {
    // Compares the whole speech with a thing's `ask`, so that exact wording gets the answer
    // written for it before anything is interpreted.
    const suggested = this.tellOfThing(({ ask }) => ask === this.talk.speech);
    if (suggested) return suggested;
    return (
      this.goOnFrom(this.askedFurther(act)) ??
      (isAsking(act.does) && !this.isTheirs(act) ? this.recall() : undefined) ??
      this.goOnFrom(this.openFurther(act)) ??
      this.tellOfSheet(act) ??
      this.tellMeant(act) ??
      (act.does === 'wonder' ? this.tellKnown(act) : undefined) ??
      this.answerAct(act)
    );
  }

  /** Whether something was written for just that. */
  isExpected(act: Heard): boolean {
    // `openFurther` uses this too, so that a reply with its own match is not taken for just any
    // answer.
    return (this.matchesOf(act)[0]?.likeness ?? 0) > SURE || this.askedFurther(act) !== undefined;
  }

  /** Whether it is asked of just those who are here. */
  private isTheirs(act: Heard): boolean {
    // Keeps `recall` from taking a question that clearly fits an exchange of a present speaker.
    // The match must beat `SURE` by more than `NEARLY`, so a doubtful one still lets the user's
    // facts come first.
    const [closest] = this.matchesOf(act);
    return (
      closest !== undefined &&
      'exchange' in closest &&
      closest.likeness > SURE + NEARLY &&
      this.talk.speakers.some(({ exchanges }) => exchanges.includes(closest.exchange))
    );
  }

  private matchesOf(act: Heard): Meant[] {
    const found = this.matches.get(act);
    if (found) return found;
    const { speakers, memory } = this.talk;
    // Speakers may share exchanges, and the set keeps each of them once.
    const own = [...new Set(speakers.flatMap(({ exchanges }) => exchanges))];
    const [, before = ''] = memory.heard;
    const wasAsked = asksSomething(memory.replies[0] ?? '');
    const matches = matchesOf(act, own, { before, wasAsked });
    this.matches.set(act, matches);
    return matches;
  }

  /** Right after something was told, "why?" and "what was his name?" are about that. */
  private goOnFrom(exchange?: Exchange): string | undefined {
    const { told, telling } = this;
    if (!exchange || !told) return undefined;
    // Set before the line is chosen, so that the one who told the thing also goes on with it.
    telling.speaker = told.speaker;
    const { answers } = exchange;
    const answer = told.isOwn ? telling.sayFirst(answers, told.speaker) : telling.say([answers]);
    // Only ever turns true: a later act without an answer must not undo what an earlier one noted.
    this.hasGoneOn ||= answer !== undefined;
    return answer;
  }

  /** "Why?" and "wow" want what nobody has to ask for, unless just they were thought of. */
  private askedFurther(act: Heard): Exchange | undefined {
    const { told } = this;
    // Once something else has been said since, only a question can lead back to what was told.
    if (!told || (!told.isLast && !isAsking(act.does))) return undefined;
    // A mere "wow" or "why?" resembles many questions, so it needs a clearer likeness than a full
    // sentence does.
    const least = this.isReaction(act) ? SURE + NEARLY : undefined;
    const other = this.matchesOf(act)[0]?.likeness;
    // Three values: true for a question, false for a statement, and undefined where the act leaves
    // it open.
    const isAsked = isAsking(act.does) || (act.does === 'statement' ? false : undefined);
    return askedAbout(told, act.sentence, isAsked, other, least);
  }

  /**
   * Goes by the wording as well as the act: "are you serious?" wants a yes or no and is no
   * reaction, a joke counts only when short, and "next" only when it asks what happened then.
   */
  private isReaction({ does, sentence }: Heard): boolean {
    return (
      (does === 'really' ? !DOUBTS.test(sentence) : GOES_FURTHER.includes(does)) ||
      (does === 'joke' && isShort(this.talk.speech)) ||
      // "That's so sweet", of what was told and not of who told it.
      (does === 'compliment' && !/\b(you|i|my)/.test(sentence) && !isLong(sentence)) ||
      (does === 'next' && AND_THEN.test(sentence))
    );
  }

  /** What nobody has to ask for. */
  private openFurther(act: Heard): Exchange | undefined {
    const { told } = this;
    if (!told?.isLast) return undefined;
    // Counts as an answer only if the telling ended in a question and nothing was written for
    // these very words.
    const isAnswer = told.hasAsked && ANSWERS.includes(act.does) && !this.isExpected(act);
    // A short question such as "who was it?" points back to the story. It is taken that way only
    // while no exchange fits it clearly.
    const isUnclear =
      isAsking(act.does) &&
      ASKS_FOR_MORE.test(act.sentence) &&
      refersTo(act.sentence) &&
      !isLong(act.sentence) &&
      (this.matchesOf(act)[0]?.likeness ?? 0) < SURE + NEARLY;
    return (
      (isAnswer ? afterAnyAnswer(told) : undefined) ??
      (this.isReaction(act) || isUnclear ? plainlyAfter(told) : undefined)
    );
  }

  /** What a user wrote of their character comes before what anybody could say. */
  private tellOfSheet(act: Heard): string | undefined {
    const { memory, speakers } = this.talk;
    const lastReply = plain(memory.replies[0] ?? '');
    // The first speaker whose sheet has an answer takes the turn, and the others are not compared.
    const known = speakers
      .map((speaker) => ({
        speaker,
        answers: answersFrom(speaker.mind.sheet ?? [], act, lastReply),
      }))
      .find(({ answers }) => answers.length > 0);
    if (!known) return undefined;
    this.telling.speaker = known.speaker;
    const answer = this.telling.tellOrRepeat(known.answers);
    const isReturned = /^(do|are|have|what do|where do) you\b/.test(act.sentence);
    // "Do you like tea?" can be given back, so its subject is kept for `askBack`. Other answers
    // from a sheet set `hasRecalled`, and no question follows.
    if (answer && act.does === 'ask' && isReturned) this.answered = act.subject;
    else if (answer) this.hasRecalled = true;
    return answer;
  }

  /** Something that the speakers know of themselves, and that a question may be about. */
  private tellKnown(act: Heard): string | undefined {
    // Speakers with a sheet are left out, since `tellOfSheet` has already had its turn with them.
    for (const speaker of this.talk.speakers.filter(({ mind }) => !mind.sheet)) {
      const { text, likeness } = closestTo(act.sentence, toldBy(speaker));
      // The first speaker to reach the bound answers, even if a later one would come closer.
      if (likeness >= ABOUT) return this.telling.sayOwn(text, speaker);
    }
    return undefined;
  }

  /** What was written for the sentence that comes closest in its meaning. */
  private tellMeant(act: Heard): string | undefined {
    const found = this.matchesOf(act);
    const [closest] = found;
    for (const meant of found) {
      // Relies on the matches being sorted from the closest down. With a best likeness of 0.80,
      // one of 0.75 may still step in when the best has nothing left to say, while one of 0.70
      // ends the search.
      if (closest && meant.likeness < closest.likeness - NEARLY) break;
      if (!this.isCertain(meant, act)) continue;
      const answer =
        'subject' in meant
          ? this.tellFact(meant.subject, act.sentence)
          : this.tellExchange(meant.exchange);
      if (answer) return answer;
    }
    return undefined;
  }

  /** Of whom little is known, nothing is said by mistake. */
  private isCertain(meant: Meant, { does, sentence }: Heard): boolean {
    // The stricter test is for a speaker with a sheet who is asked about themselves. An exchange
    // then has to be nearly the same question, or its words have to cover the sentence; otherwise
    // it might claim what the sheet does not say.
    const isOfThem = isAsking(does) && /\byour?\b/.test(sentence);
    return (
      !(this.telling.speaker.mind.sheet && isOfThem && 'exchange' in meant) ||
      meant.likeness > THE_SAME ||
      isCoveredBy(meant.exchange.said, sentence)
    );
  }

  /** Such a question can be given back. */
  private isOfThem(): boolean {
    const { speech } = this.talk;
    // "Where do you live?" can be returned, but "Do you like my hat?" cannot, as it is about the
    // user.
    return /\byour?\b/i.test(speech) && !/\b(i|me|my)\b/i.test(speech);
  }

  private tellFact(subject: Subject, question: string): string | undefined {
    const { telling, talk } = this;
    const knowing = talk.speakers.filter((speaker) => factOf(speaker, subject));
    for (const speaker of knowing) {
      // `tell` is not given a speaker, so the one to answer has to be set first.
      telling.speaker = speaker;
      const answer = telling.tell(subject, undefined, question);
      if (answer) {
        // Noted only once there is an answer, so `askBack` does not return a question that went
        // unanswered.
        this.answered = subject;
        return answer;
      }
    }
    return undefined;
  }

  private tellExchange(exchange: Exchange): string | undefined {
    const { telling, talk } = this;
    const { answers, then } = exchange;
    // An exchange of a present speaker is answered by that speaker. The code further down is for
    // exchanges that belong to none of them.
    const asked = talk.speakers.find(({ exchanges }) => exchanges.includes(exchange));
    if (asked) {
      const answer = telling.sayFirst(answers, asked);
      // Any question that came to mind would lead away from it.
      this.hasGoneOn = true;
      return answer;
    }
    // A speaker with the manner `own` does not borrow answers that were written for anybody.
    if (telling.speaker.mind.manner === 'own') return undefined;
    // For a question such as "rich or famous?" only answers that name one of the two are left.
    const answer = telling.say([answers.filter(choosing(talk.speech))]);
    this.hasExchanged = answer !== undefined;
    // Three times in ten a second remark follows, provided the question was about the speaker and
    // they have a fact for it.
    const goesOn =
      then && this.isOfThem() && telling.speaker.mind.facts[then] && telling.random() < 0.3;
    const further = answer && goesOn ? telling.tell(then) : undefined;
    return answer && further ? together(answer, further, telling.speaker) : answer;
  }

  private answerAct(act: Act): string | undefined {
    const { telling, talk } = this;
    const { lines, place } = talk.script;
    const [lastReply = ''] = talk.memory.replies;
    switch (act.does) {
      case 'ask':
        // If nobody has an answer, the same text is read again as an open question, so that not
        // knowing can be admitted.
        return this.tellAbout(act.subject, act.text) ?? this.admit(wonder(act.text));
      case 'wonder':
        return (
          this.tellOfThing(({ words }) => words.test(act.text)) ??
          this.goOn(act.text) ??
          this.admit(act)
        );
      // "Tell me my name" may arrive as a request, so the user's own facts are tried before the
      // general line.
      case 'request':
        return this.recall() ?? telling.say([common.request]);
      case 'entertain': {
        // The question is what matters here: it may stand without a lead, but a lead without a
        // question is not used.
        const question = telling.say([telling.speaker.voice.questions, common.questions]);
        const lead = telling.say([common.entertain]);
        return lead && question ? together(lead, question, telling.speaker) : question;
      }
      case 'why':
        return telling.say([telling.speaker.mind.why, common.why]);
      case 'sum':
        return telling.say([common.sum], { it: resultOf(plain(talk.speech)) });
      case 'sympathy':
      case 'offer':
      case 'kindly':
      case 'think':
      case 'present':
      case 'really':
      case 'meaning':
      case 'worry':
        // The act's name is also the key of its lines, so an act added to this group needs a list
        // of that name in `common`.
        return telling.say([common[act.does]]);
      case 'foreign':
        return telling.say([common.foreign]) ?? voiced('English?', telling.speaker);
      case 'place':
        return telling.say([[place]]) ?? telling.tell('home');
      case 'back': {
        // Hears the earlier text again and takes its last act, so that "and you?" is answered as
        // that question. A leading word with a comma is cut off first: "anna, where do you live?"
        // becomes "where do you live?".
        const asked = hear(plain(talk.before).replace(/^\w+, /, '')).at(-1);
        return (
          (asked && isAsking(asked.does) ? this.tellMeant(asked) : undefined) ??
          telling.say([lines.askFeelings, common.askFeelings])
        );
      }
      case 'more': {
        // Stays near the subject of the last reply if it can, and otherwise offers something that
        // was not asked for.
        const last = this.lastSubject();
        return (
          (last && telling.volunteer(kinOf(last), common.more, 1)) ??
          telling.volunteer(UNASKED, common.more)
        );
      }
      case 'next':
        // Gives nothing while the story has more to tell, which leaves the turn to the story.
        return talk.hasMore ? undefined : telling.say([common.next]);
      case 'listen':
        return undefined;
      case 'askFeelings':
        return telling.say([lines.askFeelings, common.askFeelings]);
      case 'action': {
        const done = plain(talk.action);
        const [, others] = reactions.find(([words]) => words.test(done)) ?? [];
        const pools = [lines.action, others];
        // A toss decides whether the story's lines or those for this kind of action come first.
        return telling.say(telling.random() < 0.5 ? pools : pools.reverse());
      }
      case 'statement':
        // "Lisbon" after a question is taken as the answer to it. Otherwise the lines about
        // something mentioned come before those for any statement.
        return isBareAnswer(talk.speech) && asksSomething(lastReply)
          ? telling.say([common.answer])
          : telling.say([this.about(), lines.statement, common.statement]);
      case 'agreement':
      case 'refusal':
        // Yes and no are answers only if the last reply ended in a question; otherwise they are
        // mere agreement or refusal.
        return asksSomething(lastReply)
          ? telling.say([act.does === 'agreement' ? common.yes : common.no])
          : this.react(act.does);
      case 'joke':
        return isShort(talk.speech) ? telling.say([common.laughs]) : this.react('joke');
      case 'apology':
        // Right after something sad it is no excuse.
        return this.told?.isLast ? telling.say([common.sympathy]) : this.react('apology');
      case 'greeting':
      case 'goodbye':
      case 'thanks':
      case 'compliment':
      case 'affection':
      case 'sadness':
      case 'fear':
      case 'hostile':
      case 'invitation':
        return this.react(act.does);
    }
  }

  /** Something that keeps the talk going: of what was asked, of the user, or of the story. */
  askBack(does: Act['does']): string | undefined {
    const { telling, talk, answered } = this;
    // Comes before all else, so a recalled fact or a story that goes on silences even a question
    // that could be returned.
    if (this.hasRecalled || this.hasGoneOn || HANDS_OVER.includes(does)) return undefined;
    if (answered) return telling.say([ASKS_BACK[answered]]);
    // After a general exchange it is "and you?" or nothing, depending on whether the question can
    // be turned round.
    if (this.hasExchanged) return this.isOfThem() ? telling.say([common.andYou]) : undefined;
    const { told, heard, replies } = talk.memory;
    /** Each thing comes up once. */
    const isOld = ({ ago, kind, fact, noun, it }: (typeof told)[number]) =>
      ago > 2 &&
      ago < heard.length &&
      common.later[kind].length > 0 &&
      replies.filter((reply) => reply.includes(fact) || (noun && reply.includes(`your ${noun}`)))
        .length <= (it.startsWith('Your') ? 1 : 0);
    // Old means told more than two messages ago, but still within what is remembered, and not yet
    // brought up in a reply. A thing whose `it` begins with "Your" may have come up once.
    const old = pick(told.filter(isOld), telling.random);
    const later = old && telling.random() < 0.6 && telling.say([common.later[old.kind]], old);
    const followUps = does === 'statement' ? common.followUps : undefined;
    // After acts that are not in `ASKS_ANYTHING`, only something the user once told may follow.
    // The `|| undefined` turns a false from the chain above into no answer.
    if (later || !ASKS_ANYTHING.includes(does)) return later || undefined;
    return telling.say([telling.speaker.voice.questions, followUps, common.questions]);
  }

  private react(intent: Intent): string | undefined {
    return this.telling.say([this.talk.script.lines[intent], ALSO[intent]]);
  }

  /** What the user has told, when they ask for it. */
  private recall(): string | undefined {
    const { telling, talk } = this;
    const question = plain(talk.speech);
    // An empty list differs from undefined here: it means that the user did ask for something of
    // theirs, but has never told it.
    const found = recalled(question, talk.memory.told)?.slice(0, 3);
    const { heard, told } = talk.memory;
    const names = told.flatMap(namesIn);
    const isCertain = found?.length && !asksForAnything(question);
    // Where the stored facts are no sure answer, the user's earlier messages are searched for
    // words that fit.
    const words = isCertain ? undefined : recollect(question, heard, names);
    // One recall for each message is enough, so a second act that asks for it is left to other
    // sources.
    if (this.hasRecalled) return undefined;
    if (!found && !words) {
      return /\b(was|did|have|had) i\b/.test(question) ? telling.say([common.slipped]) : undefined;
    }
    this.hasRecalled = true;
    // Words found in the messages replace the stored facts. Either way this is a new list, so the
    // `pop` below takes nothing out of the memory.
    const facts = words ? [words] : (found ?? []).map(({ fact }) => fact);
    if (facts.length === 0) return telling.say([common.notTold]);
    const last = facts.pop() ?? '';
    // Three facts are joined as `a, b, and c`, and a single one stands alone.
    const fact = facts.length > 0 ? `${facts.join(', ')}, and ${last}` : last;
    return telling.say([common.recall, ['{Fact}.']], { fact });
  }

  private about(): string[] {
    const text = plain(this.talk.speech);
    // The lines of each entry whose words occur are put together, so a message that touches two
    // topics can draw on both.
    return this.talk.script.about.flatMap(([words, answers]) => (words.test(text) ? answers : []));
  }

  /** What a question ends with is what it is about: oneself, or something in the story. */
  private tellAbout(subject: Subject, text: string): string | undefined {
    const isTaste = /\b(favourite|do you (like|love|enjoy|prefer))\b/.test(text);
    const taste = isTaste && this.tasteFor(wonder(text));
    if (taste) return taste;
    const end = endOf(wordsOf(subject), text);
    const things = this.talk.speakers.flatMap(({ mind }) => mind.things ?? []);
    // Compares where the words end in the text. On a tie the thing in the story wins over the
    // speaker's own subject.
    const isOfThing = !isTaste && things.some(({ words }) => endOf(words, text) >= end);
    return isOfThing
      ? (this.tellOfThing(({ words }) => words.test(text)) ?? this.tellOfOneself(subject, text))
      : this.tellOfOneself(subject, text);
  }

  /** What somebody has said to like, or not, is no secret. */
  private tasteFor(act: Act): string | undefined {
    if (act.does !== 'wonder' || act.form !== 'like' || !act.thing) return undefined;
    const { telling } = this;
    const { likes, dislikes } = telling.speaker.mind.facts;
    if (act.thing === 'you') return undefined;
    // Dislikes are looked at first, so something found in both lists is disliked.
    if (isAmong(act.thing, dislikes)) return telling.say([common.disliked], { thing: act.thing });
    return isAmong(act.thing, likes)
      ? telling.say([common.liked], { thing: act.thing })
      : undefined;
  }

  private tellOfThing(isMeant: (thing: Thing) => boolean): string | undefined {
    for (const speaker of this.talk.speakers) {
      for (const thing of speaker.mind.things ?? []) {
        // A thing that yields no line does not end the search; the next one that is meant gets its
        // chance.
        const told = isMeant(thing) ? this.telling.sayOwn(thing.answer, speaker) : undefined;
        if (told) return told;
      }
    }
    return undefined;
  }

  private tellOfOneself(subject: Subject, text: string): string | undefined {
    const { telling, talk } = this;
    const knowing = talk.speakers.filter((speaker) => factOf(speaker, subject));
    // Those with a fact of their own come first in the loop below. They appear again among
    // `knowing`, which only repeats an attempt that gave nothing.
    const own = knowing.filter(({ mind }) => mind.facts[subject]);
    // Set before an answer is found, so that the general lines below can also be followed by the
    // same question to the user. It is cleared again further down, where only a repetition is
    // left.
    this.answered = knowing.length > 0 ? subject : undefined;
    for (const speaker of [...own, ...knowing]) {
      telling.speaker = speaker;
      const isHowLong = /\bhow long\b/.test(text);
      const answer = telling.tell(subject, isHowLong ? common.howLong : undefined, text);
      if (answer) return answer;
    }
    const act = wonder(text);
    const isPlain = act.does === 'wonder' && ANSWERED_IN_GENERAL.includes(act.form);
    const general = isPlain && this.admit(act);
    if (general) return general;
    const besides = telling.speaker.mind.manner !== 'own' && telling.say([common.besides[subject]]);
    if (besides) return besides;
    this.answered = undefined;
    const [gist = ''] = factOf(telling.speaker, subject)?.match(/^.+?[.!?](?=\s|$)/) ?? [];
    if (gist === '' || telling.speaker.mind.manner === 'own') return undefined;
    // In another version the earlier reply was never said, so the fact is given without any hint
    // of repeating.
    if (talk.isAnotherVersion) return voiced(gist, telling.speaker, true);
    // Only a gist of up to four words is said again after a lead. For a longer one the speaker
    // just remarks that it was asked before.
    const lead = isShort(gist) && telling.say([common.again]);
    return lead
      ? together(lead, voiced(gist, telling.speaker, true), telling.speaker)
      : telling.say([common.askedBefore]);
  }

  /** "Do you like it?" is about what was spoken of before. */
  private goOn(text: string): string | undefined {
    // Needs both a word that points back and one that judges, so "is it raining?" is not taken for
    // a question about the last subject.
    const isAboutIt =
      /\b(it|that|them|him|her|there|this)\b/.test(text) &&
      /\b(like|love|enjoy|miss|hate|mind|hard|fun|difficult|worth|good at|often|always)\b/.test(
        text,
      );
    const last = isAboutIt ? this.lastSubject() : undefined;
    if (!last) return undefined;
    // After work the career is told, as it has more to say than a general line about liking.
    return last === 'work' ? this.telling.tell('career') : this.telling.say([common.likeIt]);
  }

  private lastSubject(): Subject | undefined {
    const { facts } = this.telling.speaker.mind;
    const [lastReply = ''] = this.talk.memory.replies;
    // Finds the subject by the first 30 characters of its fact, so a reply that carried only the
    // beginning of a longer fact still counts.
    return (Object.keys(facts) as Subject[]).find((subject) =>
      lastReply.includes(facts[subject]?.slice(0, 30) ?? '?'),
    );
  }

  /** What nobody here knows is admitted. */
  private admit(act: Act): string | undefined {
    if (act.does !== 'wonder') return undefined;
    // Such a question is about the speaker, where a guess could contradict them, so they draw a
    // blank. "Do you know why?" does not count, because of the "know" after "you".
    const isPersonal =
      (act.form.startsWith('unknown') || this.telling.speaker.mind.sheet) &&
      /\byou(r|rs|rself)?\b(?! know)/.test(act.text);
    const { facts } = this.telling.speaker.mind;
    const isIn = (list?: string) => act.form === 'like' && isAmong(act.thing, list);
    // The order decides: a blank for personal questions, then dislikes, then likes, and only then
    // lines on the topic or the form of the question.
    const pools = isPersonal
      ? [common.blank]
      : isIn(facts.dislikes)
        ? [common.disliked]
        : isIn(facts.likes)
          ? [common.liked]
          : [this.about(), common[act.form]];
    // Two general pools stand at the end, for when the chosen ones have nothing to give. The thing
    // gets back the capitals that the user gave it.
    return this.telling.say([...pools, this.talk.script.lines.question, common.unknownPlain], {
      thing: inCaseOf(this.talk.speech, act.thing),
    });
  }
}
