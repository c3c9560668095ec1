/*
 * Rewrites a sentence about a character as that character would say it, by a chain of pattern
 * replacements on plain text. The name gives way to a pronoun first, then the pronoun and its verb
 * to "I" and a verb that fits, then the remaining pronouns; after that a missing subject is
 * supplied and later verbs are brought into line. The order matters, for a step matches what the
 * ones before it have left. Inside the chain apostrophes are straight, and they become curly only
 * in the result.
 */
import { capitalised } from '../capitalised';

/** Verbs in the third person, but for those that only lose their s. */
const VERBS: Record<string, string> = {
  has: 'have',
  is: 'am',
  does: 'do',
  goes: 'go',
  was: 'was',
  lies: 'lie',
  dies: 'die',
  ties: 'tie',
  "hasn't": "haven't",
  "isn't": 'am not',
  "doesn't": "don't",
};
/**
 * Guesses by its ending whether a lower-case word is a verb in the third person. "keeps" and
 * "watches" pass, while "famous" and "glass" do not. Two letters are too few, so "is" has to be
 * found in VERBS.
 */
const VERB_IN_S =
  /^(?!(?:his|its|this|us|yes|always|perhaps|sometimes|less|as|thus|plus|unless)$)[a-z]+(?:[^su']s|[^aeiou]us|ches|shes|sses)$/;
/** How a sentence goes on that leaves out whom it is about: "Grew up in Oslo". */
const PAST =
  /^(left|got|came|went|was|had|found|lost|won|made|built|wrote|ran|kept|became|grew|met|gave|took|told|taught|fell|broke|began|once|never|still|always|can|cannot|can't|could|will|won't|would|must|may|might|used to|\w+ed (?=(?:a|an|the|my|to|in|on|at|from|for|as|by|with|out|up|every|all|\w+ly)\b))\b/i;
/**
 * Tested against the first word alone, hence the anchors at both ends.
 */
const DETERMINED = /^(an?|the|your|one|two|three|born)$/i;
const STATE =
  /^(afraid|scared|terrified|fond|proud|allergic|obsessed|famous|known|shy|brave|tired|loyal|kind|cold|warm|gentle|patient|jealous|stubborn|quiet|loud|married|divorced|widowed|single|engaged|good|bad|great|very|quite|always|(secretly )?in love)\b/i;
/** "Lorry driver from Bergen" is one, "Curious, careful, guilty" is none. */
const SOMEBODY =
  /^(?:(?!(?:of|to|in|for|with|by|at|on)\b)[\p{Ll}\d'-]+,? ){0,4}?(?:[\p{Ll}-]{2,}(?:er|or|ist|ian|eer|man|woman|ant)|chef|nurse|cook|boy|girl|thief|student|cop|dad|mum|mom|friend|roommate|flatmate|witch|wizard|vampire|dragon|ghost|elf|knight|king|queen|prince|princess|spy|pilot|monk|nun|widow|cat|dog|wolf|fox|robot|android|demon|angel|judge|guard|bodyguard|captain|genius|nerd|orphan)(?= |[.,;]|$)/iu;
/**
 * Finds a subject followed by its own verb, as in "The house is cold", which must not get an "I".
 * The search stops at a comma or a word like "who", so the verb in "A witch who lives alone" does
 * not count.
 */
const HAS_VERB =
  /^(?:(?!\b(?:who|that|which|whose|with|where|and|but|or|until|when|if|because|as|than)\b)[^,])*? (is|are|was|were|has|have|had|can|will|runs|lives|hangs)\b/i;

/** Verbs that go on with a sentence; many others could be things, too. */
const FURTHER_VERBS = new RegExp(
  `(\\b(?:and|but|or)(?: then| still| never| always| secretly| also| often)?|,|\\b(?:never|always|secretly|often)) (${[
    "has|is|hasn't|isn't|doesn't|likes|loves|hates|lives|works|plays|sings|dreams|wants|keeps|knows",
    'makes|needs|goes|thinks|speaks|writes|reads|collects|fears|misses|talks|tells|sleeps|drinks|eats',
    'forgets|remembers|gets|wakes|watches|waits|calls|cries|argues|helps|denies|notices|shows|takes',
    'brings|puts|lies|breaks|enters|gives|saves|warns|knocks|bakes|cooks|says|asks|laughs|leaves|smiles',
    'steals|quits|hides|trusts|believes|pretends|refuses|carries|worries|hopes|plans|tries|wears|steps',
    'complains|does|fishes|owns|chews|cheats|swears|teaches|buys|sells|sends|feels|finds|follows|earns|prefers|loses|lets|feeds|rides',
    'goes|spends|runs|[a-z]+s(?= (?!(?:in|on|at|of|from|with|for|to|and|or|but|that|who|which|are|is|were|was|have|more|too|as|than|because|when|while)\\b)\\w)',
  ].join('|')})\\b`,
  'gi',
);
/** Before these words "her" is no owner: "caught her crying". */
const NO_THING =
  "(?=[^\\w ]|$| (?:an?|the|to|in|on|at|for|with|from|up|out|off|when|if|and|or|but|as|by|about|again|so|too|very|because|since|before|after|until|than|of|into|over|down|back|away|every\\w*|is|was|has|can't|could|would|will)\\b)";

/**
 * The forms are both words to insert and pieces of patterns. "her" stands for "his" and for "him",
 * so the entry for "him" carries conditions on the words around it and can't be inserted as text.
 */
const FORMS = {
  he: { his: 'his', him: 'him', himself: 'himself' },
  she: {
    his: 'her',
    him: `her${NO_THING}|(?<=\\b(?:caught|catch|saw|see|heard|hear|found|kept|left) )her(?= \\w+ing)`,
    himself: 'herself',
  },
  they: { his: 'their', him: 'them', himself: 'themselves|themself' },
};
/**
 * The keys are themselves the subject pronouns, and are put into patterns and sentences as they
 * stand.
 */
type Pronoun = keyof typeof FORMS;

/** How a text speaks of its character, and not of others. */
export function pronounOf(texts: string, gender?: string): Pronoun {
  if (gender === 'male') return 'he';
  if (gender === 'female') return 'she';
  // The first pronoun in the texts decides; without one the empty default leads to "they".
  const [first = ''] = /\b(he|his|him|she|her|they|their)\b/i.exec(texts) ?? [];
  // The test for "he" has to come first, because the second pattern matches "he" as well.
  return /^h(e|is|im)$/i.test(first) ? 'he' : /^s?her?$/i.test(first) ? 'she' : 'they';
}

const uncapitalised = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const withStop = (text: string) => (/[.!?…]$/.test(text) ? text : `${text}.`);

function firstPersonVerb(verb: string): string {
  // Irregular verbs go first: "has" also looks regular, and would come out as "ha".
  const known = VERBS[verb];
  if (known) return known;
  // Past tenses and verbs already in the right form come back unchanged.
  if (!VERB_IN_S.test(verb)) return verb;
  if (verb.endsWith('ies')) return `${verb.slice(0, -3)}y`;
  // "es" goes only after these sounds: "watches" gives "watch", but "loses" loses just its s and
  // gives "lose".
  return verb.replace(/(?:(ch|sh|ss|x|z)es|s)$/, '$1');
}

/** "Skarn’s wing", "when Skarn sleeps" and "visits Skarn" with a pronoun in place of the name. */
function withoutNames(text: string, names: string[], pronoun: Pronoun): string {
  // Punctuation in a name becomes a dot, which matches any character there and keeps the name from
  // acting as pattern syntax. There has to be at least one name, and none may be empty, as an
  // empty alternative matches without any name.
  const name = `(?<!\\p{L})(?:${names.map((each) => each.replace(/[^\p{L}\p{N} ]/gu, '.')).join('|')})`;
  const starts =
    '(?<=^|[,;:] |\\b(?:and|but|or|because|when|while|if|that|where|since|before|after) )';
  // "'s" for "is" or "has" is settled before the possessive, and the subject before the object,
  // which takes what is left. Names after "called" or beside another capitalised word stay. For
  // "she" the object becomes "me" at once, since an inserted "her" could be read as an owner.
  return text
    .replace(new RegExp(`${name}'s (?=(?:been|an?|the|not|got|\\w+ing)\\b)`, 'gu'), `${pronoun}'s `)
    .replace(new RegExp(`${name}'s?(?!\\p{L})`, 'gu'), FORMS[pronoun].his)
    .replace(new RegExp(`${starts}${name}(?!\\p{L})`, 'gu'), pronoun)
    .replace(
      new RegExp(
        `(?<!(?:^|named|called|is|as|am|\\p{Lu}\\p{L}+) ?)${name}(?![\\p{L}])(?! \\p{Lu})`,
        'gu',
      ),
      pronoun === 'she' ? 'me' : FORMS[pronoun].him,
    );
}

/** Where one person is called "he", "they" are that person and another. */
const OURS: Record<string, string> = { they: 'we', their: 'our' };
const OF_BOTH =
  /^they (have|had|are raising) .*\b(sons?|daughters?|kids?|children|twins)\b|\bthey (don't|never|barely|no longer) (speak|talk|get)\b/i;

/** A sentence about somebody as they would say it: "Keeps her old coat" becomes "I keep my old coat". */
export function inFirstPerson(sentence: string, names: string[], pronoun: Pronoun): string {
  const { his, him, himself } = FORMS[pronoun];
  // The group keeps alternatives inside a form between the word boundaries.
  const word = (text: string) => new RegExp(`\\b(?:${text})(?!\\w)`, 'gi');
  const isCouple = /\b(wife|husband|girlfriend|boyfriend|together|married)\b/i.test(sentence);
  const mine = withoutNames(
    sentence
      .trim()
      .replace(/^you know (that )?/i, '')
      .replaceAll('’', "'"),
    names,
    pronoun,
  )
    .replace(new RegExp(`\\b${pronoun}'s (?=(\\w+ )?(been|got|had)\\b)`, 'gi'), "I've ")
    .replace(new RegExp(`\\b${pronoun}'(s|re)\\b`, 'gi'), "I'm")
    .replace(
      new RegExp(
        `\\b${pronoun} ((?:(?:still|never|always|also|often|just|only|\\w+ly) )*)([\\w']+)`,
        'gi',
      ),
      (_, adverbs: string, verb: string) => `I ${adverbs}${firstPersonVerb(verb)}`,
    )
    .replace(word(himself), 'myself')
    .replace(word(pronoun === 'they' ? '(?<!\\bI\\b.*)them' : him), 'me')
    .replace(word(his), 'my')
    .replace(word(pronoun), 'I')
    .replace(/\b(they|their)\b/gi, (other) =>
      isCouple || OF_BOTH.test(sentence) ? (OURS[other.toLowerCase()] ?? other) : other,
    )
    .replace(/\b(neither|both) of them\b/g, isCouple ? '$1 of us' : '$&')
    .replace(/\bI are\b/g, 'I am')
    .replace(/\bI were\b/g, 'I was')
    .replace(/^I am\b/, "I'm");
  return withStop(capitalised(goneOn(startedWithI(mine)))).replaceAll("'", '’');
}

/** Whose deeds are told where a text ends: "I have a son who cooks" ends with those of the son. */
const isMine = (before: string) =>
  /\bI\b(?!.*\b(who|whom|that|which|we|he|she|they)\b)/.test(before);

const goneOn = (mine: string) =>
  mine
    .replace(
      /^(I'm (?:(?!\b(?:with|of|to|for)\b).)*?),? who ((?:still|never|always|secretly|now|also) )?([\w']+)(?=.*\bmy\b)/,
      (_, am: string, adverb = '', verb: string) =>
        `${am}, and I ${adverb}${firstPersonVerb(verb)}`,
    )
    .replace(FURTHER_VERBS, (whole, before: string, verb: string, from: number, text: string) =>
      isMine(text.slice(0, from)) ? `${before} ${firstPersonVerb(verb)}` : whole,
    );

function startedWithI(mine: string): string {
  if (/^(I|My|We|You)\b/i.test(mine) || HAS_VERB.test(mine)) return mine;
  const [first = ''] = mine.split(' ');
  const rest = uncapitalised(mine);
  if (/^(born|raised)\b/.test(rest)) return `I was ${rest}`;
  if (DETERMINED.test(first)) return `I'm ${rest}`;
  if (PAST.test(rest)) return `I ${rest}`;
  const verb = first.toLowerCase();
  // A leading verb is ruled out first, or "Loves my mother" would match by its last word. This
  // goes before STATE, so that "Proud father of two" gets its article.
  if (!VERB_IN_S.test(verb) && SOMEBODY.test(rest)) {
    return `I'm ${/^[aeiou]/.test(rest) ? 'an' : 'a'} ${rest}`;
  }
  if (STATE.test(rest)) return `I'm ${rest}`;
  return VERB_IN_S.test(verb) || VERBS[verb]
    ? `I ${firstPersonVerb(verb)}${mine.slice(first.length)}`
    : mine;
}
