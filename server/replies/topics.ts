import { sentencesOf, splitMessage } from './understand';

const words = (text: string) => new Set(text.split(' '));

/** What may stand before a noun without being one. */
const ADJECTIVES = words(
  'old new little big small best first last whole own dear poor young long short good bad great real next other favourite favorite older younger big huge tiny red blue green black white dark cold warm beautiful pretty strange weird second third broken lost stupid tall empty right left only late early final rather quite nearly almost',
);
/** Nouns that say nothing by themselves. */
const EMPTY = words(
  'thing things way ways time times lot bit kind sort moment one ones same rest end fact point problem idea course people person someone something nothing anything everything reason day days night year years minute second hour week part side matter case place use need chance name question answer truth most more less few many much world middle top bottom back front other others two three truth word words feeling',
);
/** A noun has ended where one of these follows. */
const AFTER_NOUN = words(
  'a about after again all am and are as at away be because been before behind but by can could did do does down for from gave gets go goes going gone got had has have he her here him his how i if in into is it its just keep keeps let like made me my never no not now of off on once or our out over said say says she should since so some still takes than that the their them then there they this to too told took tonight today under until up us very was we went were what when where which who why will with without would yesterday yet you your really always came comes come looks look looked feels feel smells sounds seems ever even only again used told left gave took made kept wrote ran lives works loves likes hates wants needs thinks knows plays calls called died first too well broke set hit fell sat stood held saw found lost won sold built cut shut spoke slept threw woke wore ate drank hurt felt knew thought brought bought caught rang sang',
);

/** Whoever names one of these after "my" means nothing longer. */
const PEOPLE = words(
  'mother mum mom dad father parents sister brother grandmother grandma grandfather grandpa nan aunt uncle cousin wife husband boyfriend girlfriend partner friend friends boss teacher neighbour neighbor roommate flatmate son daughter baby family ex dog cat horse',
);
/** Nouns that end like a verb or an adverb. */
const NOUNS = words(
  'king ring wing spring string bed seed wedding morning evening ceiling painting building sibling family belly butterfly bully',
);

/** What someone is, is nothing they speak of: "I'm a nurse". */
const IS = words("i'm i’m am as he's he’s she's she’s you're you’re become became");

const MAX_LENGTH = 14;

/** Whether a word may be what somebody speaks of. */
export const isNoun = (word: string): boolean =>
  /^[a-zà-ÿ]{3,}$/.test(word) &&
  word.length <= MAX_LENGTH &&
  (NOUNS.has(word) || !/(ly|ing|ed)$/.test(word)) &&
  !EMPTY.has(word) &&
  !ADJECTIVES.has(word) &&
  !AFTER_NOUN.has(word);

const OWNERS: Record<string, string> = { my: 'your', your: 'my' };

/**
 * What the message speaks of, as the one who is spoken to would say it: "my old sister" becomes
 * "your sister". Nothing when it is not certain where the words for it end.
 */
export function topicsOf(message: string): string[] {
  const { speech } = splitMessage(message);
  return sentencesOf(speech).flatMap((sentence) => {
    const parts = sentence.toLowerCase().match(/[a-zà-ÿ'’-]+|[,;:]/g) ?? [];
    return parts.flatMap((part, index) => {
      const before = parts[index - 1] ?? '';
      if (!['my', 'your', 'the', 'a', 'an'].includes(part) || IS.has(before)) return [];
      const start = ADJECTIVES.has(parts[index + 1] ?? '') ? index + 2 : index + 1;
      const noun = parts[start] ?? '';
      const next = parts[start + 1];
      const isEnd =
        next === undefined ||
        PEOPLE.has(noun) ||
        AFTER_NOUN.has(next) ||
        /^[,;:]|[^e]ed$/.test(next);
      const isOwned = part === 'a' && /^(have|had|got|own|bought)$/.test(before);
      const owner = isOwned ? 'your' : (OWNERS[part] ?? 'the');
      return isNoun(noun) && isEnd ? [`${owner} ${noun}`] : [];
    });
  });
}
