/** How someone bends words that were written for anybody. */
const WHOLE: [RegExp, string][] = [
  [/\b(w)on’t (you|it|they)\?/gi, '$1ill $2 not?'],
  [/\b(is|was|are|do|did|does|has|have)n’t (you|it|that|they)\b/gi, '$1 $2 not'],
  [
    /’d (?=(?:(?:only|just|never|already|always|not) )?(?:(?!need|feed)\w+ed\b|been|begun|got|had|thought|gone|given|known|heard|come|seen|lost|left|done|said|told|made|taken|found|met)\b)/g,
    ' had ',
  ],
  [/\b(c)an’t\b/gi, '$1annot'],
  [/\b(w)on’t\b/gi, '$1ill not'],
  [/n’t\b/g, ' not'],
  [/’m\b/g, ' am'],
  [/’re\b/g, ' are'],
  [/’ve\b/g, ' have'],
  [/’ll\b/g, ' will'],
  [/’d\b/g, ' would'],
  [/\b(l)et’s\b/gi, '$1et us'],
  [
    /\b(it|that|there|what|who)’s (?=(hurt|been|got|gone|done|made|taken|happened|changed)\b)/gi,
    '$1 has ',
  ],
  [/\b(it|that|there|what|who|where|how|here|one)’s\b/gi, '$1 is'],
];
const LOOSE: [RegExp, string][] = [
  [/\b(I)’ve got to\b/g, '$1 gotta'],
  [/\bgoing to\b/g, 'gonna'],
  [/\b(w)ant to\b/g, '$1anna'],
  [/\bI don’t know\b/g, 'I dunno'],
  [/\b(k)ind of\b/g, '$1inda'],
  [/\b(r)ather\b/g, 'pretty'],
  [/\bYes\b/g, 'Yeah'],
  [/\bNo\b(?=[.,])/g, 'Nah'],
  [/\bsomebody\b/g, 'someone'],
  [/\bperhaps\b/gi, 'maybe'],
  [/\bbecause\b/g, '’cause'],
];
const HURRIED: [RegExp, string][] = [
  [/\byou’re\b/g, 'ur'],
  [/\byour\b/g, 'ur'],
  [/\byou\b/g, 'u'],
  [/\bbecause\b/g, 'bc'],
  [/\bi don’t know\b/g, 'idk'],
  [/’/g, ''],
  [/\.$/, ''],
];

/**
 * Each rule works on what the one before it has left, so a list is a sequence and not a set. The
 * patterns are shared between calls, but replace starts a global pattern from the beginning each
 * time, so nothing carries over from one text to the next.
 */
const bend = (changes: [RegExp, string][]) => (text: string) =>
  changes.reduce((result, [from, to]) => result.replace(from, to), text);

/**
 * The keys are the values that a mind may give as its manner. In loud, a full stop counts only
 * before a space or the end, so "3.5" keeps its point.
 */
export const manners = {
  /** Says "I am", never "I’m". */
  exact: bend(WHOLE),
  /** Talks as among friends. */
  casual: bend(LOOSE),
  /** Writes messages, in a hurry. */
  hurried: (text: string) => bend(HURRIED)(text.toLowerCase()),
  /** Every sentence is an announcement. */
  loud: (text: string) => text.replace(/\.(?=\s|$)/g, '!'),
  /** Says nothing that was not written for them alone. */
  own: (text: string) => text,
};
/**
 * Taken from the keys above, so a new entry there is at once a valid manner, and a removed one
 * makes the minds that still name it fail to compile.
 */
export type Manner = keyof typeof manners;
