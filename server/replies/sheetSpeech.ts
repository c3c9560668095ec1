import { capitalised } from '../capitalised';
import { type Manner, manners } from './manners';

/** Tells of how somebody speaks; what has none of these words is a sample of it. */
const DESCRIBES =
  /\b(speaks?|speech|talks?|says?|uses?|tone|voice|accent|sentences?|words?|contractions|slang|whispers?|stutters?|stammers?|mumbles?|calls|swears|curses|laughs?|jokes?|answers|asks|repeats|dry|quiet|loud|soft|formal|polite|blunt|sarcastic|slow|fast|short|never|always|often)\b/i;

/** "Names the key that things are in." */
const TELLS_OF_THEM =
  /^(?!This|Yes|Is|Was|As|Has|Does|Always|Perhaps|Sometimes)[A-Z][a-z]*[^s\W]s\b/;

const MANNERS: [Manner, RegExp][] = [
  ['hurried', /\b(texts?|texting|lower ?case|abbreviations?|chat ?speak|emojis?)\b/i],
  ['casual', /\b(casual\w*|slang|informal\w*|laid.back|street|chill\w*)\b/i],
  [
    'exact',
    /\b(formal\w*|without contractions|precise\w*|exact\w*|old-fashioned|archaic|robotic|stiff\w*|courtly|eloquent\w*|polite\w*)\b/i,
  ],
  ['loud', /\b(loud\w*|shouts?|shouting|exclamation|exclaims|excited\w*|enthusias\w+|bubbly)\b/i],
];

const HESITANT =
  /\b(shy\w*|stutter\w*|stammer\w*|hesita\w+|half-finished|nervous\w*|mumbl\w+|um)\b/i;
/** `calls you "darling"`, `says "arr"` */
const PET =
  /\b(?:calls|call) (?:you|people|everyone|everybody|the user|them|others) ["“‘']?(?:["“‘]([^"”’]{2,16})["”’]|([\p{L}]+))/iu;
const CATCHWORD =
  /(?<!never )\b(?:says?|adds|uses|ends .{0,20}?with|starts .{0,20}?with) (?:a lot of )?["“‘]([^"”’.!?]{2,24})["”’]/iu;

export interface SheetSpeech {
  manner?: Manner;
  /** What they say of themselves, or are quoted with. */
  samples: string[];
  /** Puts a line as they would. */
  put: (line: string) => string;
}

const uncapitalised = (text: string) =>
  /^(I\b|I’|[A-Z]{2})/.test(text) ? text : text.charAt(0).toLowerCase() + text.slice(1);

/** The same line is always put in the same way, and not every line in a way of its own. */
const isEvery = (nth: number, line: string) => line.length % nth === 0;

/** How somebody is heard to speak in the first message of their chat. */
function mannerOf(message: string): Manner | undefined {
  const quoted = message.match(/["“][^"”]+["”]/g)?.join(' ');
  const spoken = (quoted ?? message.replace(/\*[^*]*\*/g, ' ')).replace(/["“”]/g, '').trim();
  const ends = spoken.match(/[.!?…]+(?=\s|$)/g) ?? [];
  if (ends.length > 1 && ends.filter((end) => end.includes('!')).length > ends.length / 2) {
    return 'loud';
  }
  if (spoken.length > 20 && spoken === spoken.toLowerCase()) return 'hurried';
  const isStiff = /\b(do not|did not|cannot|will not|i am|it is|you are|i have|i will)\b/i.test(
    spoken,
  );
  return isStiff && !/\w[’'](t|m|s|re|ve|ll|d)\b/i.test(spoken) ? 'exact' : undefined;
}

/** How somebody speaks, as their sheet tells it or shows it, or else their first message. */
export function speechFromSheet(speech = '', firstMessage = ''): SheetSpeech {
  const sentences = speech.match(/[^.!?\n]+[.!?]*["”]?/g)?.map((sentence) => sentence.trim()) ?? [];
  const samples = sentences
    .filter((sentence) => sentence.length > 8 && !DESCRIBES.test(sentence))
    .filter((sentence) => !TELLS_OF_THEM.test(sentence))
    .map((sentence) => sentence.replace(/^["“]|["”]$/g, ''));
  const told = MANNERS.find(([, words]) => words.test(speech))?.[0];
  const manner = told ?? mannerOf(firstMessage);
  const [, quoted, bare] = PET.exec(speech) ?? [];
  const pet = quoted ?? bare;
  const isHesitant = HESITANT.test(speech) || /\bum\b/i.test(firstMessage);
  const [, word = isHesitant ? 'um' : undefined] = CATCHWORD.exec(speech) ?? [];

  function put(line: string): string {
    const bent = manner ? manners[manner](line) : line;
    if (pet && isEvery(2, line)) return bent.replace(/(?=[.!?](\s|$))/, `, ${pet}`);
    if (word && isEvery(3, line)) return `${capitalised(word)}... ${uncapitalised(bent)}`;
    return bent;
  }
  return { ...(manner && { manner }), samples, put };
}
