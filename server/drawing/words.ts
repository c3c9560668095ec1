import { inEnglish } from '../glossary';

const ANIMALS = '(?:cat|kitten|fox|wolf|dog|puppy|bear|tiger|lion|leopard|panther|mouse)';

/** A cat girl has its ears; of a whole cat there is more to see. */
const BEASTLY: [RegExp, string][] = [
  [new RegExp(`\\b${ANIMALS}[ -]?(?=(?:girl|boy|woman|man|person|ears)\\b)`, 'gi'), 'beast '],
  [
    new RegExp(
      `^((?:an? |the |my )?(?:(?!with|and|of)[\\w-]+ ){0,3})${ANIMALS}(?= (?:who|that|with|in|on)\\b|[.,;!]|$)`,
      'i',
    ),
    '$1haired beast whiskers ',
  ],
];

const YEARS = /\b(\d+)[ -]?years?[ -]old\b|\baged? (\d+)\b|, (\d+)(?=[,.]|$)/gi;

/** Somebody of 34 years is not old, though the words say so. */
function ageIn(years: number): string {
  if (years >= 62) return ' elderly ';
  return years >= 45 ? ' mature ' : ' ';
}

/** The words that a picture is drawn from. */
export function wordsOf(text: string): string[] {
  const known = BEASTLY.reduce(
    (all, [words, meaning]) => all.replace(words, meaning),
    inEnglish(text),
  );
  return (
    known
      .replace(YEARS, (_, ...years: string[]) => ageIn(Number(years.slice(0, 3).find(Boolean))))
      .toLowerCase()
      .match(/[\p{L}\p{N}]+/gu) ?? []
  );
}
