/*
 * Sorts what a visitor says into at most two acts that a reply can be chosen for. A message is cut
 * into sentences, each is freed of a called name and of filler, and a fixed sequence of patterns
 * and lookups gives it one act, where the first that fits wins. The acts are then weighed against
 * each other: questions go before other matters, unless somebody is sad or hostile, and small talk
 * counts only when nothing else was said. The patterns are written for lower case and straight
 * apostrophes, and nothing is remembered between messages.
 */
import type { common } from './common';
import { type Subject, subjectOf } from './subjects';
import { type Deed, intentOf, sentencesOf } from './understand';

/** How a question is put that nobody has an answer to; each has lines of its own. */
export type Form = keyof Pick<
  typeof common,
  | 'like'
  | 'ever'
  | 'whatIf'
  | 'can'
  | 'would'
  | 'are'
  | 'choice'
  | 'myFavourite'
  | 'unknown'
  | 'unknownPlain'
>;

/** What only makes sense after what was said before. */
type Follow =
  | 'sum'
  | 'sympathy'
  | 'offer'
  | 'kindly'
  | 'think'
  | 'why'
  | 'present'
  | 'really'
  | 'meaning'
  | 'back'
  | 'more'
  | 'next'
  | 'place';

/** What one sentence wants. */
export type Act =
  | { does: 'ask'; subject: Subject; text: string }
  | { does: 'wonder'; form: Form; thing?: string; text: string }
  | { does: Follow | 'worry' | 'entertain' | 'request' | 'listen' | 'foreign' }
  | { does: Deed };

/** With the sentence that it was heard in, in plain words. */
export type Heard = Act & {
  /**
   * Filler, a called name and closing punctuation are already gone from it, except where the
   * message was nothing but question marks.
   */
  sentence: string;
  /** What was said before it in the same message. */
  context?: string;
  /** Who was called by their name. */
  to?: string;
};

/**
 * These two lists have no group of their own, so a pattern that uses them has to add the
 * parentheses.
 */
const AUX =
  'is|are|am|was|were|do|does|did|can|could|will|would|should|shall|have|has|had|may|might';
const WHO =
  'you|i|we|it|he|she|they|there|this|that|these|those|the|your|my|our|anyone|anybody|people|any|all';
/**
 * Recognises questions typed without a question mark, such as "what music do you like", and counts
 * commands like "tell me" and scraps like "favourite colour" among them. The excluded words keep
 * remarks such as "is so nice" out.
 */
const QUESTION = new RegExp(
  [
    '\\?',
    `^(who|what|where|when|why|how|which|whose)(('s|'re|'d)\\b| (\\w+ ){0,3}(${AUX})\\b| about\\b| come\\b)`,
    `^(${AUX}) (${WHO})\\b`,
    // "Does Dot have feelings"
    '^(is|are|was|were|does|did|has|will|would|could) (?!(so|not|fun|great|nice|good|do|that|really|very|just|like)\\b)\\w+ \\w+',
    '^(who|why|which|how (long|many|much|often|old|far)) \\w+',
    '^(please )?(tell|describe|explain|introduce|name|give me)\\b',
    '^(favourite|any|got any|ever|your|describe) (\\w+ ?){1,4}$',
  ].join('|'),
);
/**
 * The outer repetition peels off several in a row: "hey um so do you dance" leaves "do you dance".
 * A sentence of nothing but filler ends up empty, which hearSentence has to catch.
 */
const FILLER =
  /^((so|and|but|ok|okay|hey|hi|hello|good (?:morning|evening|afternoon)|well|then|wait|um+|uh+|oh|no|yes|yeah|wow|by the way|also|honestly|seriously|real quick|quick question|just curious|i wonder|i was wondering|can i ask( you)?( something)?(?! \w+$)|may i ask|do you mind if i ask|question|lol|haha|please|sorry(?=, ))\b[,:. ]*)+/;

/** "Your name again?" */
const AGAIN = /(?<=\b(your|his|her|its|their|my) \w+),? again$/;

/** "I'm good, just tired" is about the second half. */
const POLITE =
  /^i'm (good|fine|ok|okay|great|well|alright|all right|doing (well|good|fine|ok))( thanks| thank you)?(, (just |but )?| (just|but) )(?=\w+ \w+)/;

/** Before something that matters more. */
const OPENS =
  /^(hey|hi|hello|good (morning|evening|afternoon)|ok|okay|lol|haha|so|and|yes|yeah|yep|no(?! way)|nope)\b/;
/** Laughed at what they say themselves. */
const LAUGHS = /(?<=\w+ \w+ \w+),? (ha(ha)+|lol|lmao)$/;

/**
 * The first entry that matches wins, and these are tried before all other meanings. Most are
 * anchored at both ends, so that "why" alone refers back while a full question starting with it
 * goes on to the later tests.
 */
const FOLLOWS: [Follow, RegExp][] = [
  [
    'offer',
    /^((can|may|could|should) i|let me|do you (need|want)( (my|any|some))?) help( you| with (it|that|this))?$/,
  ],
  ['sum', /\d+(\.\d+)? ?([-+*/x]|plus|minus|times|divided by) ?\d+/],
  [
    'sympathy',
    /^(aw+ |oh no |oh )*((that('s| is| was|s) )?(so |very |really )?(sad|awful|terrible|horrible|heartbreaking)|poor (you|thing)|i'm (so |very |really )?sorry (to hear|for you|about (that|your)).*)$/,
  ],
  [
    'kindly',
    /^(please )?(tell|say) (me )?something (nice|sweet|kind|positive|good)|^(compliment|praise) me|^make me feel better/,
  ],
  [
    'think',
    /^what do you think$|^(do|don't|would) you (think|say|agree) (?!(of|about) me)(?!(that )?(i|we)\b)/,
  ],
  [
    'why',
    /^(why|how come|how so|why('s| is) that|what for|for what)( \w+){0,2}$|^why (do|did|would) you (say|ask|think|do) (that|so|it|this)$|^what makes you (say|think) (that|so)$/,
  ],
  [
    'present',
    /^(are )?you (still )?(there|here|awake|alive)$|^still (there|here|awake)$|^(hello )?(is )?(anybody|anyone|somebody|someone) (out )?(there|home|here)$|^(still )?with me$/,
  ],
  [
    'really',
    /^((really|seriously|for real|truly|honestly|no way)( (really|though))?|that('s| is) (a lie|not true|impossible|ridiculous|nonsense|bullshit)|(i )?(don't|can't) believe (you|it|that|this)( \w+)?|you're (making (it|that|this) up)|are you (serious|sure|kidding( me)?|joking)|you're (kidding|joking|serious|lying)|is (that|it) (really )?true|you sure)$/,
  ],
  [
    'meaning',
    /^(huh|what|come again|explain|what what)$|\bwhat do you mean\b|\bwhat('s| is) that supposed to mean\b|\bi don't (get|understand|follow)( (it|you|that|this|what you \w+))?$|^(that |it |this |you )?(makes? no|do(es)?n't make( any)?) sense\b|\bwhat are you (talking|on) about\b|^i'm confused$/,
  ],
  ['back', /^((what|how) about )?(you|yours|yourself)$|\b(what|how) about (you|yours)$/],
  [
    'more',
    /^(((please )?(tell|give) me )?(a bit |some )?more( please)?|another( one)?|one more( time)?|encore|go on|keep (going|talking)|continue|say more|elaborate|what else|anything else|and\.*|tell me (everything|more about (it|that|this|them|him|her)))$/,
  ],
  [
    'place',
    /\b(where (are we|am i|is this|the \w+ are we)(?! \w+ing\b| from\b)|what('s| is) this place)\b/,
  ],
  [
    'next',
    /^(what|and|so|then) (now|next|then)$|\bwhat (happens|happened|comes)( to (us|me))?( next| now| then| after( that)?)?$|\bwhat (should|shall|do|can) we do( now| next| then| first)?$|\bwhat's (going on|happening|next|the plan)( here| now| then)?$|\bwhat are we (going to do|doing|waiting for)( now| here| then)?$|\bwhere (are|do) we (going|go)\b/,
  ],
];
/** Somebody has to begin. */
const ENTERTAIN =
  /\b(i'm (so )?bored|ask me (something|anything|a question)|talk to me|say something|entertain me|surprise me|distract me|what (should|shall|can|do) we talk about|your turn|(want|like) to ask me)\b/;
/**
 * Has to match the whole sentence, so "nice" is listening and "nice hat" is not. The last
 * alternative also takes a sentence without any words.
 */
const LISTENS =
  /^(h+m+|m+h*m+|o+h+|a+h+|a+w+|aha|wow|whoa|huh|i see|interesting|got it|cool|nice|neat|great|good|ok|okay|alright|all right|sure|fine|yep|fair( enough)?|makes sense|noted|lovely|sweet|awesome|amazing|perfect|(a+w+ )?(so )?(cute|adorable)|whatever|idk|i don't know|not sure|maybe|perhaps|i guess( so)?|nothing|\W*)$/;
/** Afraid of what is coming, and not of what stands in the dark. */
const WORRY =
  /\b(nervous|worried|anxious|stressed|overwhelmed|stage fright|under pressure|i('ll| will| might|'m going to) (fail|mess (it|this) up)|(don't|do not) think i('ll| can| will)( \w+){0,3}$|not good enough|i can't do (it|this))\b|\b(scared|afraid) (that |of |about )?(i\b|i'|my\b|failing|the (exam|test|interview|future|meeting))/;
/**
 * For a statement this is tried before the general intent counts, but for a question only after no
 * subject was found.
 */
const REQUEST =
  /^(((can|could|would|will) you (please |just )?|please )?(teach|show|help|play|sing|make|bring|draw|write|lend|fix|pass|fetch|hum|give) (me|us|it|something|that|this|an?)\b|i'd like (an?|some)\b|i'll (have|take)\b|(can|could|may) i (have|get|borrow|see|try|hold|touch|ask for)\b)/;
/** Meant for the character even without "you". */
const FREE: Subject[] = [
  'joke',
  'story',
  'ai',
  'time',
  'weather',
  'advice',
  'trust',
  'belief',
  'opinion',
];
/** Between two of these somebody has chosen long ago. */
const CHOSEN: Subject[] = ['drink', 'pets', 'season', 'sleep'];
/**
 * These win over any subject, even when they are put as a question.
 */
const FIRST: Deed[] = ['affection', 'invitation', 'askFeelings'];

/**
 * Read together with OTHERS: a question that mentions neither still counts as meant for the
 * character.
 */
const THEM = /\b(you|your|yours|yourself|you're|you've|you'd)\b/;
const OTHERS = /\b(i|my|me|he|she|his|her|him|they|their|them)\b/;

/**
 * Applied in a single pass, so a "you" that has become "me" isn't turned back.
 */
const SWAPPED: Record<string, string> = {
  you: 'me',
  your: 'my',
  yours: 'mine',
  yourself: 'myself',
  me: 'you',
  my: 'your',
  mine: 'yours',
  i: 'you',
  myself: 'yourself',
};
/**
 * Counted in words; anything longer isn't repeated in a reply.
 */
const MAX_THING = 6;

/** What a question is about, as the one who is asked would say it back. */
function thingOf(words = ''): string | undefined {
  // Takes one closing phrase and one opening word off, then swaps the persons: "your sister then"
  // becomes "my sister".
  const text = words
    .replace(
      /\b(then|by the way|right now|at the moment|exactly|though|too|as well|or not|or something|please|in general|anyway)$/,
      '',
    )
    .replace(/^(a lot of|any|some|ever) /, '')
    .trim()
    .replace(/\b(you|your|yours|yourself|me|my|mine|i|myself)\b/g, (word) => SWAPPED[word] ?? word);
  const count = text.split(' ').length;
  // A thing that ends in "it" or "that" would point at nothing when said back, and other
  // punctuation inside means it is more than one phrase. The caller gets undefined and has to try
  // something else.
  return text !== '' &&
    count <= MAX_THING &&
    /^[a-zà-ÿ0-9' -]+$/.test(text) &&
    !/\b(it|that|this|them|he|she)$/.test(text)
    ? text.replaceAll("'", '’')
    : undefined;
}

/**
 * Special forms stand before general ones: "would you rather swim or climb" would otherwise be
 * taken by "would", with "rather" left in the thing. Each pattern needs its first capturing group
 * around the thing, because wonder reads only that.
 */
const FORMS: [Form, RegExp][] = [
  ['whatIf', /^what if (.+)$/],
  ['choice', /\b(?:would you rather|do you prefer|prefer) (.+ or .+)$/],
  ['choice', /^(\w+(?: \w+)? or \w+(?: \w+)?)$/],
  ['myFavourite', /\b((?:your )?favourite .+)$/],
  [
    'like',
    /(?<!what )\bdo you (?:\w+ )?(?:like|love|enjoy|hate|want|fancy|need|mind) (?:to )?(.+)$/,
  ],
  ['ever', /\b(?:have|did) you (?:ever|already) (.+)$/],
  ['can', /^(?:can|could) you (.+)$/],
  ['can', /\bdo you know how to (.+)$/],
  ['would', /^would you (?:ever )?(.+)$/],
  ['are', /^are you (.+)$/],
  [
    'are',
    /\bdo you (?:ever |often |still |get |feel |sometimes )*((?!know|think|remember|see|have|mean)\w+)$/,
  ],
  ['unknown', /^(?:what|who|where|when)(?:'s| is| are| was| were) (.+)$/],
  [
    'unknown',
    /\bdo you know (?:what|who|where|when|how|about|if|that)? ?(.+?)(?: (?:is|are|was|were))?$/,
  ],
];

/**
 * A form whose thing is refused doesn't end the search. "can you do it" fits "can", but "do it" is
 * no usable thing and no later form fits, so it ends as "unknownPlain".
 */
export function wonder(text: string): Act {
  for (const [form, words] of FORMS) {
    const found = words.exec(text)?.[1];
    // A bare "favourite colour" gets "your" put before it, so that the swap in thingOf makes it
    // "my favourite colour".
    const isMine = form === 'myFavourite' && found !== undefined && !found.startsWith('your');
    const thing = thingOf(isMine ? `your ${found}` : found);
    if (thing) return { does: 'wonder', form, thing, text };
  }
  return { does: 'wonder', form: 'unknownPlain', text };
}

function hearSentence(sentence: string): Heard {
  // The question mark is left on here, since QUESTION looks for it in this version.
  const whole = sentence
    .trim()
    .replace(/[.!,…;:]+$/, '')
    .trim();
  const asked = whole.replace(/[?!. ]+$/, '');
  // Falls back to the unstripped words when nothing remains, so "ok" by itself is still heard as
  // "ok". Of "i'm fine but really tired" only "i'm really tired" is kept.
  const text =
    asked.replace(FILLER, '').replace(AGAIN, '').replace(LAUGHS, '').replace(POLITE, "i'm ") ||
    asked;
  return { ...actOf(whole, asked, text), sentence: text };
}

/**
 * The order of the tests is the order of precedence, so moving one changes what a sentence means
 * wherever two of them match.
 */
function actOf(whole: string, asked: string, text: string): Act {
  // Both versions are needed: one still has its question mark, and the other begins with the
  // question word once a "so" is gone.
  const isQuestion = QUESTION.test(whole) || QUESTION.test(text);
  // Goes before LISTENS because "huh" is in both, and here it asks for an explanation.
  const follow = FOLLOWS.find(([, words]) => words.test(text));
  if (follow) return { does: follow[0] };
  if (LISTENS.test(text)) return { does: 'listen' };
  // With at least three words after a greeting, the greeting is dropped before the intent is
  // looked up: "hey i love you" is judged as "i love you", but "hello there" as a whole.
  const isMoreThanHello = LAUGHS.test(asked) || (OPENS.test(asked) && text.split(' ').length > 2);
  const intent = intentOf(isMoreThanHello ? text : asked);
  if (!isQuestion) {
    if (WORRY.test(text)) return { does: 'worry' };
    if (ENTERTAIN.test(text)) return { does: 'entertain' };
    return REQUEST.test(text) ? { does: 'request' } : { does: intent };
  }
  if (FIRST.includes(intent)) return { does: intent };
  if (ENTERTAIN.test(text)) return { does: 'entertain' };
  const choice = wonder(text);
  const subject = subjectOf(text);
  const isOwnChoice = subject && CHOSEN.includes(subject);
  // A choice beats the subject it touches on, except for subjects in CHOSEN, which go on to be
  // asked about as usual.
  if (choice.does === 'wonder' && choice.form === 'choice' && !isOwnChoice) return choice;
  // The "me" in "tell me about dragons" is only the listener, so it is removed before looking for
  // other people.
  const isForThem =
    THEM.test(text) || !OTHERS.test(text.replace(/^(tell|give|show) (me|us)\b/, ''));
  if (subject && (isForThem || FREE.includes(subject))) return { does: 'ask', subject, text };
  return REQUEST.test(text) ? { does: 'request' } : wonder(text);
}

/**
 * Accepts undefined, for a sentence that has none before it.
 */
export const isAsking = (does?: Act['does']) => does === 'ask' || does === 'wonder';
/**
 * These count only if the message holds nothing weightier.
 */
const SMALL: Act['does'][] = [
  'greeting',
  'statement',
  'agreement',
  'refusal',
  'joke',
  'listen',
  'really',
];

/** Said after something else, these only hand over the word. */
const TAG =
  /(?<=\w+ \w+ \w+)[,.!?]+ ?((and|what about|how about) )?(you|yourself|do you|are you|have you|don't you|isn't it|right|what do you (think|reckon|say))[?! ]*$/;

const REFERS = /\b(he|she|they|it|him|her|them|there)\b/;

/** "Mox, is it late?" asks Mox whether it is late. */
function calledIn(sentence: string, names: string[]): { to?: string; rest: string } {
  // Openers are cut off only to find the name behind them; if none is found, the sentence is
  // returned whole.
  const start = sentence.replace(/^\W*((and|so|hey|hi|ok|but) )?(you,? (?=\w+,))?/, '');
  // The comma is optional, but another word and a space have to follow the name. Empty names are
  // skipped because every string starts with one.
  const to = names.find(
    (name) => name !== '' && start.startsWith(name) && /^,? \w+ /.test(start.slice(name.length)),
  );
  if (to) return { to, rest: start.slice(to.length) };
  // "And you, Isaura?"
  const [called = '', last] = /,? (\w+)\W*$/.exec(sentence) ?? [];
  // At the end a name needs a comma or "you" right before it, so "do you know Isaura?" keeps it as
  // the thing asked about. "And you, Isaura?" gives "And you?", with the question mark put back
  // because it was cut off along with the name.
  return last && names.includes(last) && (called.startsWith(',') || /\byou \w+\W*$/.test(sentence))
    ? { to: last, rest: `${sentence.slice(0, -called.length)}${called.includes('?') ? '?' : ''}` }
    : { rest: sentence };
}

/** What a message wants, in plain words: at most two things, and small talk only by itself. */
export function hear(speech: string, names: string[] = []): Heard[] {
  // Question marks alone hold no words to sort, so they are answered as a lack of understanding.
  if (/^[\W_]*\?[\W_]*$/.test(speech)) return [{ does: 'meaning', sentence: speech }];
  // The closing "you?" goes first, so it doesn't count as a question of its own. Then "i had a bad
  // day and how are you" becomes "i had a bad day. how are you", which sets the question apart for
  // sentencesOf.
  const parts = speech
    .replace(TAG, '')
    .replace(
      /(?:(?<=\w \w+ \w+),|,? (?:and|but)) (?=(?:what|where|when|who|why|how|do you|are you|have you|can you)\b)/g,
      '. ',
    );
  const sentences = sentencesOf(parts).filter((part) => /[a-z0-9?]/.test(part));
  const acts = sentences.map((part, index): Heard => {
    const { to, rest } = calledIn(part, names);
    const context = sentences.slice(0, index).join(' ').trim();
    // An empty context or a missing name adds no key at all, since spreading an empty string or
    // undefined gives nothing.
    return {
      ...hearSentence(rest.replace(/^[, ]+/, '')),
      ...(context && { context }),
      ...(to && { to }),
    };
  });
  const weighty = acts.filter(
    // "And why?" belongs to the question before it.
    ({ does }, index) =>
      !SMALL.includes(does) && !(does === 'why' && isAsking(acts[index - 1]?.does)),
  );
  // Two deeds of the same kind need one answer, and the first is kept. Questions all stay, as they
  // may differ in subject.
  const different = weighty.filter(
    ({ does }, index) => isAsking(does) || weighty.findIndex((act) => act.does === does) === index,
  );
  const questions = different.filter(({ does }) => isAsking(does));
  // What comes before a question explains it, unless it hurts.
  const isHurt = different.some(({ does }) => does === 'sadness' || does === 'hostile');
  // With sadness or hostility in the message this branch is skipped, so the question can't push it
  // aside.
  if (questions.length > 0 && !isHurt) {
    // "And do you get on with them?" is answered along with the question before it.
    const own = questions.filter(({ sentence }, index) => index === 0 || !REFERS.test(sentence));
    // The first question stays even with a pronoun in it, so there is always something to return.
    // Of three that stand by themselves, the last two are answered.
    return own.slice(-2);
  }
  if (different.length > 0) return different.slice(-2);
  const told = acts.filter(({ does }) => does === 'statement');
  // Only small talk is left here: the first statement is preferred to a greeting or a nod, and a
  // message without any sentence gives an empty list.
  return (told.length > 0 ? told : acts).slice(0, 1);
}
