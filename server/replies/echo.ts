import { isName } from './told';
import { sentencesOf, splitMessage } from './understand';

const MAX_WORDS = 8;

/** The user's "I" is the other one's "you". */
const TURNED: [RegExp, string][] = [
  [/\bi was\b/gi, 'you were'],
  [/\bi am\b/gi, 'you are'],
  [/\bi'm\b/gi, 'you’re'],
  [/\bi\b/gi, 'you'],
  [/\bmyself\b/gi, 'yourself'],
  [/\bmine\b/gi, 'yours'],
  [/\bmy\b/gi, 'your'],
  [/\bme\b/gi, 'you'],
];

/**
 * The user's own words as the other one would repeat them: "I found a key" becomes "you found a
 * key". Nothing when they are too long for that, or speak of "you", which could turn into "I" or
 * "me".
 */
export function echoOf(message: string): string | undefined {
  const { speech } = splitMessage(message);
  const sentences = sentencesOf(speech).map((each) => each.trim());
  const sentence = sentences.at(-1) ?? '';
  const text = sentence
    .replaceAll('’', "'")
    .replace(/[.!…]+$/, '')
    .replace(
      /,? (i (think|guess|suppose)|though|too|actually|honestly|really|anyway|lol|tbh)$/i,
      '',
    );
  const words = text.split(' ');
  const isOfSomeone = isName(words[0]) && /^(is|was|has|had|\w+[^s]s|\w+ed)$/.test(words[1] ?? '');
  const isStatement =
    (isOfSomeone ||
      /^(i|i'm|i've|i'll|we|he|she|it|they|my|the|there|someone|somebody|everyone|nobody)\b/i.test(
        text,
      )) &&
    /^[a-z' -]+$/i.test(text) &&
    !/\b(you|your|yours|you're|yourself)\b/i.test(text);
  if (!isStatement || words.length < 3 || words.length > MAX_WORDS) return undefined;
  const turned = TURNED.reduce((result, [from, to]) => result.replace(from, to), text);
  const start = turned.charAt(0);
  return (isOfSomeone ? start : start.toLowerCase()) + turned.slice(1).replaceAll("'", '’');
}
