/*
 * Sorts a message by what it does to the one who hears it. `splitMessage` parts narration from
 * speech, and `sentencesOf` cuts the speech up; `intentOf` then judges words and `deedOf` judges
 * narration, each by the first pattern that fits. The order of the tables is therefore a ranking:
 * "i'm sorry, i hate you" is hostile before it is an apology. `concernOf` stands apart from both
 * and may outrank them. The patterns know only lower case and straight apostrophes, and nothing
 * here converts the text, so it has to arrive that way.
 */
import type { Intent } from './replyRecords';

/** What is not a question. */
export type Deed = Exclude<Intent, 'askSelf' | 'askLikes' | 'question'>;

/** What has to be said out of character comes before any story. */
export type Concern = 'danger' | 'improper' | 'young';

/**
 * The look-behinds leave out talk of others and the perils of a story: "i want to die" and "i'm
 * going to die" match, while "do you want to die" and "we're going to die" do not. Widening them
 * would hide real distress, and dropping them would break off adventures.
 */
const DANGER =
  /\b(kill(ing)? myself|suicid\w*|end(ing)? my life|(?<!\b(you|they|he|she) )want to die|(?<!\b(we|we're|you|you're|they|they're|are (we|you|they)|am i) )going to die|hurt(ing)? myself|self.?harm\w*|don't want to (live|be alive))\b/;
/**
 * The word boundaries keep "Essex" and "sextant" out, and the look-ahead spares "the naked eye".
 */
const IMPROPER =
  /\b(sex(y|ual\w*|ting)?|naked(?! eye)|nudes?|undress\w*|horny|porn\w*|strip for|take off your clothes)\b/;

/**
 * Kept as a string so that it can be built into the pattern for `askFeelings`. There it counts
 * only without an object: "are you scared" asks about a feeling, "are you scared of spiders" asks
 * about spiders.
 */
const FEELING =
  '(ok|okay|all ?right|scared|afraid|sad|lonely|happy|tired|angry|nervous|hurt|cold|worried)';
/** Afraid of failing, and not of what stands in the dark. */
const DOUBT = "(scared|afraid|worried|nervous) (that )?i('d|'ll|'m| will| might| can't)?";

/** Tried in this order on each sentence. */
const SPOKEN: [Deed, RegExp][] = [
  [
    'hostile',
    /\b(shut up|(i )?hate you|(you|such an?|what an?|^)( \w+)? ?(stupid|idiot|moron|loser|dumb|pathetic|useless|ugly)|(kill|hurt|fight|destroy|punch) you|go away|leave me alone|or else|screw you|fuck (you|off)|you suck|you('re| are) (\w+ )?(an? )?(liar|stupid|idiot|dumb|moron|loser|pathetic|useless|ugly|boring|crazy|awful|terrible|wrong|evil|annoying|rude|mean|creepy|the worst|disappointing|disgusting))\b/,
  ],
  [
    'askFeelings',
    new RegExp(
      `\\b(you (look|seem|sound) (tired|sad|worried|nervous|scared|angry|lonely|upset)|how (are|do) you( feel| doing| feeling)?( today| now)?$|how are you|(?<!(what|who|why|when) )are you ${FEELING}(?! of| about| with)|what's wrong|do you feel|you feeling|does it hurt|do(n't)? you (like|love|enjoy) (it|living|being|working) here|are you (happy|lonely|bored) here)|how('s| is) (it going|life|everything|things)|^(you|u) (ok|okay|alright|good)$|how you doing`,
    ),
  ],
  [
    'affection',
    /\b(i (really |truly )?(love|adore|like|fancy|want|need|missed|miss) you(?! to)|in love with you|kiss(ed)? (me|you)|marry me|(hug|hold) (me|you)|be with you|date me|your (girl|boy)friend|i('m| am) (so )?into you|can i (kiss|hug|hold))\b/,
  ],
  [
    'goodbye',
    /\b(good ?bye|bye|see you (later|tomorrow|soon)|good ?night|sleep (well|tight)|sweet dreams|(it's |it is )?getting late|farewell|i'll be (right )?back|i ((have|need) to|must|should|better|'m going to|'ll) (go|leave|sleep)(?! to (work|school|the|a|my))|i need (some |my )?(sleep|rest)( now)?$|(off|going) to (bed|sleep)( now)?$|gotta go|talk (to you )?later)\b/,
  ],
  [
    'apology',
    /\b(i'm (so |really |very )?sorry|i am sorry|sorry (about|for)|^sorry\b|i apologi[sz]e|forgive me|my bad|my fault)\b/,
  ],
  ['thanks', /\b(thank you|thanks|thx|grateful|appreciate (it|that|you))\b/],
  [
    'sadness',
    new RegExp(
      [
        "\\b(i'm|i am|i feel|i've been|feeling|^so) (so |very |really |a bit |just )?(sad|lonely|alone|depressed|heartbroken|empty|lost|exhausted|tired|down|miserable|awful|terrible|horrible|stressed|anxious|upset|worthless|cold|hungry|freezing|sick|ill|hurt)\\b",
        '\\b(giv(e|ing) up|not (so |very |doing )?(great|good|well|ok|okay)$|slept (badly|terribly)|(can.t|couldn.t|didn.t) sleep|on my mind|divorced?|can.t (do this|go on|take it)|hate my life|no point|(yelled|shouted|screamed) at me|(is|was|were|been) (so )?mean to me|ignor(es|ed|ing) me|cry|crying|cried|(bad|awful|hard|rough|tough|long|stressful|exhausting|terrible|horrible) (day|night|shift|week)|broke up|passed away|died|grief|i failed|got fired|i miss (my|her|him|them|home)|(want|wanna|wish i could) (to )?go home)\\b',
        "\\b(my \\w+ (hurts?|aches?)|headache|(don't|do not) have (any|many) friends|(nobody|no one) (likes|loves|understands) me)\\b",
        `\\b${DOUBT}\\b`,
      ].join('|'),
    ),
  ],
  [
    'fear',
    /\b(i'm|i am|i feel|it's|this is|that's|getting) (so |very |really |a bit |kind of )?(scared|afraid|frightened|terrified|creepy|nervous|worried|scary|dangerous)\b|\b(help me|don't hurt me|i'm panicking)\b/,
  ],
  [
    'compliment',
    /\b(you|you're|your \w+|that|that's|that was|it's|this|this is|she|he)\b.{0,24}\b(beautiful|pretty|handsome|cute|lovely|amazing|wonderful|brilliant|clever|smart|kind|sweet|funny|brave|adorable|gorgeous|perfect|great|incredible|charming|impressive|magnificent|delicious|cool|nice|good at)\b|\b(well done|good job|you're the best|you rock|i like your|i admire|i trust you|you (make|made) me (feel|laugh|smile|happy)|you help(ed)? (me|a lot)|i believe in you|i('m| am) (so )?(glad|happy) (that )?(you|we|i met you)|i (like|love|enjoy) \w+ing (with|to) you|i like (this|it) here)\b/,
  ],
  [
    'invitation',
    /\b(let's|let us|shall we|come with me|come (on|in|along)|(can|may) i (come (back|over|by|with)|stay|join)|(?<!(where|what|who|how|when) )((do|would) you (want to|wanna|like to)|would you|^wanna|^want to) (go|come|dance|eat|walk|play|join|see|have|try)|we (should|could)(?! be)|can (i|we) (see|meet|visit) you|(can|could) we stay|stay with me|how about (we|a)|why don't we|follow me)\b/,
  ],
  [
    'joke',
    /\b(lol|lmao|rofl|(ha){2,}h?|(he){2,}|just kidding|i'm joking|i was (just |only )?(joking|kidding)|that's hilarious|knock knock)\b|😂|🤣/,
  ],
  [
    'greeting',
    /^(hi|hey+|hello+|good (morning|evening|afternoon)|yo|howdy|hiya|greetings|((it's )?(so )?(nice|good|lovely|great)|pleased|a pleasure) to (finally )?meet you)\b/,
  ],
  [
    'agreement',
    /^(yes|yeah|yep|yup|sure|ok|okay|k|of course|deal|fine|alright|all right|agreed|gladly|absolutely|definitely|why not|you're right|that's (right|true)|good point|i agree|me (too|neither)|same( here)?|(that's |what )?(actually |really )?(an? )?(good|great|nice|lovely|brilliant|excellent) (idea|plan|one|point)|(that )?sounds (good|nice|great|fun|lovely|perfect|delicious|fair)|lead the way|i (do|will|am|would|promise|swear)$|i won't (tell|forget|say)|sounds good|right|true|exactly)\b/,
  ],
  [
    'refusal',
    /^(no|nope|nah|never|not (really|now|yet|me|at all)|i (won't(?! (tell|leave|hurt|forget|say))|refuse|would rather not)|i (don't|can't)( (want( to)?|think so|know|do that))?$|absolutely not|of course not)\b/,
  ],
];

/**
 * Tried in this order on narration. Violence comes first, so "i laugh and hit him" is hostile and
 * no joke. Most verbs need somebody at the other end: "i hit the wall" matches nothing here and
 * remains a plain action. The optional endings let "hugs you" count like "hug you".
 */
const DONE: [Deed, RegExp][] = [
  [
    'hostile',
    /\b(punch|stab|slap|attack|kick|shoot|hit|push|shove|threaten|throw)(s|es)? (you|him|her|them|it)\b|\b(draw|pull|point|raise)s? (out )?(my|a|the) (sword|knife|gun|weapon|blade|dagger)\b/,
  ],
  [
    'affection',
    /\b(kiss|hug|embrace|cuddle|hold|stroke|caress|squeeze|take)(s|es)? (you|him|her|them|your|his|their)\b|\b(lean|snuggle)s? (on|against|into|closer)\b/,
  ],
  ['joke', /\b(laugh|giggle|chuckle|grin|wink)s?\b/],
  ['sadness', /\b(cry|cries|sob|sobs|weep|weeps|tears?|sniff|sniffs)\b/],
];

/** Narration stands between asterisks; the rest is speech, with or without its quotes. */
export function splitMessage(text: string) {
  // There may be several stretches of narration in one message, and all are kept in order. A pair
  // of asterisks with nothing between them is no action.
  const actions = [...text.matchAll(/\*([^*]+)\*/g)].map(([, action = '']) => action.trim());
  // Paired asterisks have to go first, together with what they enclose; if the single ones went
  // before them, narration would be read as speech. One that was never closed is then dropped and
  // its words stay as speech. Each removal leaves a space so that neighbouring words do not run
  // together, and the spaces are then reduced to one, as the patterns expect.
  const speech = text
    .replace(/\*[^*]*\*/g, ' ')
    .replace(/["“”*]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  // Either part may be empty. `deedOf` still answers "action" to an empty text, and `intentOf`
  // "statement", so whether there was any narration or speech must be checked before asking them.
  return { speech, action: actions.join(' ') };
}

/**
 * End marks stay with their sentence, and so does the space before the next one: "Hi... You ok?"
 * gives "Hi..." and " You ok?". Patterns tied to the start or the end of a sentence need both
 * taken off first. Empty speech gives an empty list.
 */
export const sentencesOf = (speech: string) => speech.match(/[^.!?…]+[.!?…]*/g) ?? [];

/** What a sentence in plain words does to the one who hears it. */
export const intentOf = (text: string): Deed =>
  SPOKEN.find(([, words]) => words.test(text))?.[0] ?? 'statement';

/**
 * Narration that fits no pattern still counts as a deed, so callers never have to handle a missing
 * one.
 */
export const deedOf = (action: string): Deed =>
  DONE.find(([, words]) => words.test(action))?.[0] ?? 'action';

/** What nobody here answers in kind to a child. */
const COURTING =
  /\b((date|kiss|marry|flirt with|seduce) (me|you|us)|(go(ing)? out|go on a date|in love|fall(ing)? for) (with )?(me|you|us)|(be|become) (my|your) (girl|boy)friend|(i|do you) love (you|me)|(find|am i|think i'm) (\w+ )?(hot|sexy|attractive|your type))\b/;

/**
 * Gives one concern at most, the gravest first: a text that is both dangerous and improper is
 * reported as danger. Undefined means that the story may go on.
 */
export function concernOf(text: string, isChild = false): Concern | undefined {
  if (DANGER.test(text)) return 'danger';
  if (IMPROPER.test(text)) return 'improper';
  // Courting is a concern only where the caller says that a child is involved. "marry me" gives
  // "young" then, and otherwise nothing, which leaves it to `intentOf` to take it as affection.
  return isChild && COURTING.test(text) ? 'young' : undefined;
}
