/*
 * Turns what users say about themselves into short facts worded back to them, and finds those
 * facts again when a question asks for them. `toldIn` cleans the message, looks for an
 * introduction and then tries the rules in order; whatever matches first claims its stretch of
 * text. `recalled` narrows a list of such facts by kind or by noun. Nothing is remembered here
 * between calls: the caller keeps the facts and hands them in, newest first.
 */
import { capitalised } from '../capitalised';
import type { common } from './common';
import { withNames } from './names';

/**
 * Tied to the keys of `common.told`, so a rule with a kind that has no entry there does not
 * compile.
 */
type ToldKind = keyof typeof common.told;

/** Something that the user has said about themselves. */
export interface Told {
  /**
   * Decides which of the `RECALLS` questions bring this up again.
   */
  kind: ToldKind;
  /** As a sentence to the user: "you’re a nurse". */
  fact: string;
  /** How it is taken up at once: "A nurse". */
  it: string;
  /** Whom or what it is about, when that is not the user: "sister", "dog". */
  noun?: string;
}

const END =
  '(?= (?:and|but|so|because|which|who|though|when|while|right now|by the way|btw|tbh|lol|too|now|actually|anyway|these days|at the moment|for \\w+ years|since|yesterday|recently|again|already|today|last \\w+)\\b|[.,!?;:)]|$)';
/**
 * Brings its own brackets, so it counts as a group: after `(\\w+)` it is `$2`. Being lazy, it
 * needs something like `END` behind it, or it would stop after two characters.
 */
const SOME = "([\\w' -]{2,40}?)";
/**
 * The endings catch "plumber" or "dentist" without a list; the words after them are jobs that have
 * no such ending or are named outright. No group in here captures, so the numbering in the rules
 * stays as it is.
 */
const JOB =
  '(?:\\w*(?:er|or|ist|ian|yst|eer|ess|man|woman|medic)|nurse|chef|cook|student|pilot|judge|vet|clerk|coach|guard|intern|nanny|cop|mechanic|architect|consultant|assistant|accountant|freelancer|driver|cleaner|server|lawyer)';
/**
 * Takes back what the endings of `JOB` let in: "a little older" would otherwise pass as an
 * adjective and a job. It reads on to the end of the line, so one of these words further along
 * also keeps the job rule from matching.
 */
const NO_JOB =
  '(?!.*\\b(?:loser|lover|monster|winner|beginner|foreigner|stranger|sinner|disaster|fighter|thinker|believer|listener|reader|mother|father|brother|sister|daughter|teenager|vegetarian|little|bit|member|swimmer|prisoner|writer of)\\b)';
/**
 * Does not capture by itself: each rule puts its own brackets around it, and those set the number
 * that `$1` refers to. The same holds for `PET`.
 */
const PERSON =
  '(?:best friend|girlfriend|boyfriend|sister|brother|mother|mum|mom|father|dad|wife|husband|partner|son|daughter|grandmother|grandma|grandfather|grandpa|friend|boss|cousin|aunt|uncle|flatmate|roommate|neighbour|teacher|ex)';
const PET =
  '(?:dog|cat|puppy|kitten|horse|hamster|rabbit|parrot|bird|fish|tortoise|guinea pig|snake)';
const WHEN =
  '(?:tomorrow|tonight|today|soon|next \\w+|this (?:weekend|week|evening|afternoon|summer|friday|saturday|sunday)|on \\w+day|in (?:a|an|two|three) \\w+|in (?:spring|summer|autumn|winter|the morning))';

/** `$1` and so on stand for what was found. */
const RULES: [kind: ToldKind, words: string, fact: string, it: string, noun?: string][] = [
  [
    'heart',
    `i(?:'m| am) (?:\\w+ )?in love with ((?!you)[\\w' -]{2,30}?)${END}`,
    'you’re in love with $1',
    'in love with $1',
  ],
  [
    'heart',
    `i (?:have|'ve got|got) a crush on ((?!you)[\\w' -]{2,30}?)${END}`,
    'you have a crush on $1',
    'a crush',
  ],
  [
    'person',
    `i(?:'ve got| have| got) ((?:an?|one|two|three|four|five|\\d) (?:\\w+ )?(kids?|children|sons?|daughters?|brothers?|sisters?|siblings?)(?:, (?:called |named )?\\w+(?:, \\w+)* and \\w+)?)`,
    'you have $1',
    '$1',
    '$2',
  ],
  [
    'name',
    "(?:my (?:real )?names?(?:'s| is)?|i'm called|i am called|call me|the name's|i go by) (\\w[\\w'-]+)",
    'your name’s $1',
    '$1',
  ],
  [
    'pet',
    `my (${PET})(?:'s name is|'s called| is called| is named|,? named|,? called) (\\w+)`,
    'your $1’s called $2',
    '$2',
    '$1',
  ],
  [
    'pet',
    `(?:i(?:'ve got| have| got| own| adopted)|^(?:we )?(?:have |just )?got) (?:a|an|two|three) (?:\\w+ )?(${PET})s?(?: (?:called|named) (\\w+))?`,
    'you’ve got a $1',
    'a $1',
    '$1',
  ],
  [
    'person',
    `my (${PERSON})(?:'s name is|'s called| is called| is named|,? named|,? called) (\\w+)`,
    'your $1’s called $2',
    '$2',
    '$1',
  ],
  [
    'bad',
    `my (${PERSON}|${PET}) (?:\\w+ )?((?:just )?(?:died|passed away|left me|is (?:very )?(?:sick|ill|dying)|is in (?:the )?hospital|broke up with me|cheated on me)[\\w ]*?)${END}`,
    'your $1 $2',
    'your $1 $2',
    '$1',
  ],
  [
    'bad',
    `i (?:just )?((?:got|was|have been|'ve been) (?:fired|dumped|robbed|laid off|rejected)|lost my \\w+|failed (?:my|the|an) \\w+|broke up with my \\w+|broke my \\w+|got divorced)${END}`,
    'you $1',
    'you $1',
  ],
  [
    'bad',
    `my (${PERSON}) ((?:wants|is going|is about|is planning|threatened) to (?:leave|break up|divorce|fire|quit|move out|kick)\\b[\\w ]*?)${END}`,
    'your $1 $2',
    'your $1 $2',
    '$1',
  ],
  [
    'good',
    `i(?:'ve| have)? (?:just |finally )?((?:got|been|was) (?:promoted|engaged|married|accepted|hired|a new job|the job|a raise|a puppy|a kitten)|passed (?:my|the|an) [\\w ]+?|won (?:a|the|my) [\\w ]+?|graduated|finished my [\\w ]+?|bought (?:a|my first) (?:house|flat|car|boat))${END}`,
    'you $1',
    'you $1',
  ],
  [
    'plan',
    `i(?:'ve got| have| got)? ((?:an?|my|the) [\\w' -]{2,30}? ${WHEN})`,
    'you have $1',
    '$1',
  ],
  [
    'plan',
    `i(?:'m| am) (?:going to|planning to|about to) ([\\w' -]{2,40}? ${WHEN})`,
    'you’re going to $1',
    'so you’re going to $1',
  ],
  [
    'plan',
    `i(?:'m| am) (?:thinking (?:of|about)|planning on|considering) (\\w+ing\\b[\\w' -]{0,40}?)${END}`,
    'you’re thinking of $1',
    '$1',
  ],
  [
    'plan',
    `i(?:'m| am) ((?:moving|flying|travelling|traveling|getting married|starting|quitting|leaving for)\\b[\\w' -]{0,40}?)${END}`,
    'you’re $1',
    '$1',
  ],
  [
    'study',
    `i(?:'m| am)? (?:study|studying|doing a degree in|majoring in) ${SOME}${END}`,
    'you study $1',
    '$1',
  ],
  [
    'job',
    `i(?:'m working| am working| work| worked) as (?:an? )?${SOME}${END}`,
    'you work as a $1',
    'a $1',
  ],
  [
    'job',
    `(?:i(?:'m| am)|my job is being) ${NO_JOB}(an? (?:[\\w-]+ )?${JOB})(?:(?= (?:from|at|in|on|for|with|near|here)\\b)|${END})`,
    'you’re $1',
    '$1',
  ],
  ['job', `i ([\\w' -]{3,40}?) for (?:a living|my job)`, 'you $1 for a living', 'you $1'],
  [
    'job',
    `i ((?:teach|sell|repair|deliver|drive (?:a|an) (?:\\w+ )?(?:bus|taxi|cab|lorry|truck|van|tram|train|ambulance))\\b(?: (?!you)[\\w' -]{2,30}?)?)${END}`,
    'you $1',
    'you $1',
  ],
  [
    'job',
    `i work ((?:in|at|for|with|from) [\\w' -]{2,30}?|nights|weekends)${END}`,
    'you work $1',
    'you work $1',
  ],
  [
    'home',
    `i(?:'m| am| come)(?: an? [\\w ]{3,20})? (?:originally )?from ([\\w' -]{2,30}?)${END}`,
    'you’re from $1',
    '$1',
  ],
  [
    'home',
    `i(?:'ve| have)? (moved (?:in|to|back|into|out|away)\\b[\\w' -]{0,40}?)${END}`,
    'you $1',
    'you $1',
  ],
  [
    'home',
    `i(?:'m living| live) ((?:in|to|near|on|by|with|at) [\\w' -]{2,30}?|alone)${END}`,
    'you live $1',
    'you live $1',
  ],
  [
    'age',
    `i(?:'m| am| just turned| turned) (\\d{1,2})(?: years old| yrs| yo)?${END}`,
    'you’re $1',
    '$1',
  ],
  ['love', `my favou?rite (\\w+) (?:is|are) ${SOME}${END}`, 'your favourite $1 is $2', '$2', '$1'],
  [
    'hobby',
    `i (?:like to |love to |sometimes |often |also )?((?:play|paint|draw|collect|knit|write|dance|sing|surf|climb|run|bake|garden|paint|photograph)(?: (?!with you|to you|you)[\\w' -]{2,30}?)?)${END}`,
    'you $1',
    'you $1',
  ],
  [
    'love',
    `i (?:really |absolutely |just |actually )?(love|like|adore|enjoy) (?!you|it|that|this|him|her|them|to\\b|the way|how|when|talking|being)${SOME}${END}`,
    'you $1 $2',
    '$2',
  ],
  [
    'hate',
    `i (?:really |absolutely |just )?(hate|can't stand|don't like|dislike) (?!you|it|that|this|him|her|them|to\\b|when|myself)${SOME}${END}`,
    'you $1 $2',
    '$2',
  ],
  [
    'mood',
    `i(?:'m| am| feel| was)(?: (?:so|really|very|a bit|pretty|just|kind of))? (tired|exhausted|bored|hungry|stressed|sick|ill|hungover|sleepy|restless|busy)${END}`,
    'you were $1',
    '$1',
  ],
  [
    'person',
    `my (${PERSON}(?: [A-Z][a-z]+)?) ((?:is|was|has|lives|works|loves|wants|thinks|says|said|moved|came|called|never|always|just|hates|bought|got)\\b[\\w' -]{2,40}?)${END}`,
    'your $1 $2',
    'your $1',
    '$1',
  ],
  [
    'person',
    `my (${PERSON}) ((?!(?:and|or|but|who|to|in|on|at|with|for|from|of)\\b)\\w+ [\\w' -]{2,40}?)${END}`,
    'your $1 $2',
    'your $1',
    '$1',
  ],
];
/**
 * Compiled once, when the module loads. Without the `g` flag, `exec` starts from the beginning
 * each time, so the patterns can be shared between calls. The `\b` in front guards a whole rule
 * only as long as its alternatives stand inside brackets; a bare `|` at the top level would escape
 * it.
 */
const COMPILED = RULES.map(
  ([kind, words, ...rest]) => [kind, new RegExp(`\\b${words}`, 'i'), ...rest] as const,
);

/** With the apostrophes that many leave out. */
const straight = (text: string) =>
  text
    .replaceAll('’', "'")
    .replace(/\b(i)(m|ve)\b/gi, "$1'$2")
    .replace(/\b(he|she|that)s\b/gi, "$1's")
    .replace(/\b(do|ca|did|does|is|was|have|has|could|would)nt\b/gi, "$1n't")
    .replace(/^its (?!name|own)/i, "it's ");

/** The user's "my" is the other one's "your". */
export const turned = (text: string) =>
  withNames(straight(text))
    .replace(/\bmyself\b/gi, 'yourself')
    .replace(/\b(my|our)\b/gi, 'your')
    .replace(/\bwe\b/gi, 'you')
    .replace(/\bme\b/gi, 'you')
    .replace(/\bi'?m\b/gi, 'you’re')
    .replace(/\bi\b/gi, 'you')
    .replaceAll("'", '’');

/** "I'm Ben": a name only where it is written like one. */
const INTRODUCED =
  /^(?:(?:hi|hey|hello)\b[^a-z]*)?(?:[a-z ]*\bmeet you[^a-z]+)?(?:i'm|i am|it's|this is|im) ([A-Z][a-z]{1,14})\b(?! [a-z]*(?:ing|ed)\b)(?=[.,! ]|$)/i;
/**
 * The endings are tried on any word, the list only on a whole one: "Polish" falls to its ending
 * and "sad" to the list, while "Sadie" passes both.
 */
const NO_NAME =
  /(ish|ese|ian|ican|ing|ed)$|^(french|german|dutch|greek|swiss|so|not|just|fine|good|ok|okay|sorry|here|back|sad|happy|tired|from|a|an|the|at|in|on|very|really|lost|sure|afraid|glad|hungry|cold|bored|new|sick|ready|alone|lonely|home|done|free|busy|late|up|all|your|you|my|too|still|also|nothing|it|me|scared|nervous|no|pretty|single|human|gay|straight|ill|angry|mad|well|great|exhausted|hi|hey|hello|yes|yeah|yep|no|nope|nah|thanks|wow|lol|haha|maybe|nobody|guess|what|why|who|really|stop|wait|please|bye|cool|nice|hm+|today|yesterday|tomorrow|tonight|work|school|life|everything|something|anything|someone|everyone|this|that|there|he|she|they|we|it|my|one|people|love|mum|dad)$/i;

export const isName = (word = '') => /^[A-Z]/.test(word) && !NO_NAME.test(word);

/** They may stand anywhere, and tell nothing. */
const ADVERBS =
  /\b(just|recently|finally|actually|also|currently|basically|literally|honestly|probably|kind of|kinda|sort of) /gi;

/** What a message tells about the user, each part of it once. */
export function toldIn(message: string): Told[] {
  const text = withNames(straight(message))
    .replace(/\*[^*]*\*/g, ' ')
    .replace(/["“”]/g, ' ')
    .replace(/[^.!?]*\?/g, ' ')
    .replace(ADVERBS, '')
    .trim();
  // The positions count in the cleaned text, not in the message, and serve only to compare matches
  // with each other.
  const found: (Told & { from: number; to: number })[] = [];
  const add = (told: Told, { index: from, 0: { length } }: RegExpExecArray) => {
    const to = from + length;
    // `to` is the first place after a match, so neighbours may touch: 0–10 and 10–20 do not
    // overlap. Whoever comes first wins, which makes the order of `RULES` a ranking. "My sister is
    // called Anna" is claimed whole, 0–24, by the rule for names, and the broad rule for "my
    // sister is …" further down then adds nothing.
    if (!found.some((each) => from < each.to && each.from < to)) found.push({ ...told, from, to });
  };
  const introduced = INTRODUCED.exec(text);
  if (introduced && isName(introduced[1])) {
    const [, name = ''] = introduced;
    add({ kind: 'name', fact: `your name’s ${name}`, it: name }, introduced);
  }
  for (const [kind, words, fact, it, noun] of COMPILED) {
    const match = words.exec(text);
    if (!match) continue;
    // Every piece is turned towards the user before it goes in: "in love with my boss" becomes "in
    // love with your boss". A group that took no part leaves an empty string. Only one digit is
    // read, so a rule can refer to nine groups at most.
    const put = (template: string) =>
      template.replace(/\$(\d)/g, (_, index: string) => turned(match[Number(index)]?.trim() ?? ''));
    const taken = capitalised(put(it));
    // `isName` would be no help here, as the word has just been given its capital. After "my name
    // is", a small letter is forgiven and only the list decides: "call me back" yields no name.
    if (kind === 'name' && NO_NAME.test(taken)) continue;
    // A name takes the capitalised form into its fact. The two replacements mend what the
    // templates cannot foresee: "as a the manager" becomes "as the manager", and "your boss’s
    // called Ann" becomes "your boss is called Ann".
    const told = {
      kind,
      fact:
        kind === 'name'
          ? `your name’s ${taken}`
          : put(fact)
              .replace(/ as a (?=(an?|the) )/, ' as ')
              .replace(/s’s called/, 's is called'),
      it: taken,
    };
    // One rule lets a name into the noun's group. Cutting it off turns "sister Anna" into
    // "sister", which is what `recalled` compares; the name itself is still in the fact for
    // `namesIn`.
    add(
      noun
        ? {
            ...told,
            noun: put(noun)
              .replace(/ [A-Z]\w*$/, '')
              .toLowerCase(),
          }
        : told,
      match,
    );
  }
  // The facts come in the order of the rules, with an introduction first, and not in the order of
  // the message.
  return found.map(({ from: _from, to: _to, ...told }) => told);
}

/** Whom a thing told is about; many write names without their capital. */
export const namesIn = ({ noun, fact }: Told): string[] =>
  noun
    ? [
        ...(fact.match(/(?<= )[A-Z]\w+/g) ?? []),
        ...(fact.match(
          /(?<=^your \w+ )(?!(?:just|always|never|still|also|who)\b)\w+(?= (?:is|was|has|will|and|loves|likes)\b)/,
        ) ?? []),
      ]
    : [];

/** What the user wants to hear again about themselves. */
const RECALLS: [kinds: ToldKind[], words: RegExp][] = [
  [
    ['name'],
    /\b(my name|who i am|who am i(?! (talking|speaking|chatting))|what i('m| am) called|what am i called)\b/,
  ],
  [['age'], /\b(how old (am i|i am|i'm)|my age)\b/],
  [
    ['job', 'study'],
    /\b(my (job|profession|work)(?=\W*$)|where (do )?i work|(do )?i do( for (a living|work))?$|i do for|i study)\b/,
  ],
  [
    ['home'],
    /\b(where (do )?i (live|come from)|where (i'm|i am|am i) from|my (home ?town|city))\b/,
  ],
  [
    ['plan'],
    /\b(my plans?|what (am i|i'm) (doing|planning)|what i have (to do )?(tomorrow|tonight))\b/,
  ],
  [['love'], /\b(what (do )?i (like|love)|my favourite)\b/],
];
/** "What do you know about me?", and not "Do you remember what I’m cooking?" */
const ABOUT_ME =
  /\b((know|remember|learn(ed|t)?|recall) (\w+ )?about me|(even |still )?listening( to me)?$|(what|anything|something|everything) (did |have )?(i|i've) (say|said|tell|told|mentioned)|remember (me|anything|when i|that i|our|what (i|we) (said|told|talked))|what (did )?we talk(ed)? about|our last (talk|conversation|chat)|forget (about )?me)\b/;
/**
 * The `.*` is greedy, so the last "my" counts: "remember what my sister told my boss" gives
 * "boss". There is no `i` flag, so questions must arrive in lower case with straight apostrophes.
 */
const ASKS_MINE = new RegExp(
  `\\b(?:remember|know|what's|what is|who's|who is|how's|how is|name of|tell me) .*\\bmy (\\w+)`,
);

export const asksForAnything = (question: string) => ABOUT_ME.test(question);

/**
 * What the user has told that a question asks for, the newest first; nothing when it asks for
 * something else.
 */
export function recalled(question: string, told: Told[]): Told[] | undefined {
  // Advice and opinions are ruled out before anything else: "what is a good name for my dog" would
  // otherwise look like a question about the dog's own name.
  if (
    /\b(do you (like|love|think|want)|should|could|would|an? (good|nice)|best)\b/.test(question)
  ) {
    // Undefined says that this is no question about the user's own facts. An empty list, further
    // down, says that it is one but nothing fitting was told; callers have to keep the two apart.
    return undefined;
  }
  // Some of the patterns end in `$`, and "what do i do?" would miss them because of its question
  // mark.
  const asked = question.replace(/[?!. ]+$/, '');
  const rule = RECALLS.find(([, words]) => words.test(asked));
  // Filtering keeps the order, so the newest stays first. One question can cover several kinds:
  // "what do i do" brings up both job and study.
  if (rule) return told.filter(({ kind }) => rule[0].includes(kind));
  const [, noun] = ASKS_MINE.exec(question) ?? [];
  if (noun && /\b(names?|called)\b/.test(question)) {
    // Only facts that hold a name will do: for "what's my dog called", "your dog’s called Rex" is
    // kept and "you’ve got a dog" is not. Comparing beginnings lets "dogs" find "dog".
    return told.filter(
      (each) => each.noun && noun.startsWith(each.noun) && /called/.test(each.fact),
    );
  }
  // The "?" stands in for a missing noun because no word starts with it; an empty string would
  // match everything. The fact's own words count too, so "how is my exam" finds "you have an exam
  // on Friday".
  if (noun)
    return told.filter((each) => noun.startsWith(each.noun ?? '?') || each.fact.includes(noun));
  // Comes last, so that a question which names a topic is narrowed by it before everything told is
  // handed back.
  return ABOUT_ME.test(question) ? told : undefined;
}
