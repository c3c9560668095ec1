/*
 * Turns free text into a Picture by looking its words up in vocabularies and letting chance settle
 * what they leave open. The prompt is split into one word list per person, and each list becomes a
 * Look; scene, daylight and camera come from the background and the prompt together. One random
 * source feeds everything, so the same text and the same sequence of numbers give the same
 * picture. Adding, removing or moving a draw therefore changes the choices made after it.
 */
import type { Look, Picture, Style } from './pictureRecords';
import { darker, lighter, type Random } from './svg';
import {
  AGES,
  BEARDS,
  BEINGS,
  BUILDS,
  CALLINGS,
  COLOURS,
  DAYLIGHTS,
  EVERYDAY,
  EXTRAS,
  DARK_HAIR,
  EYE_COLOURS,
  FAIR_HAIR,
  FAIR_SKINS,
  GARMENTS,
  GREY_HAIR,
  HAIR_COLOURS,
  HAIR_STYLES,
  MOODS,
  PEOPLES,
  SCENES,
  SEXES,
  SKINS,
  USUAL_COLOURS,
  USUAL_EYES,
  USUAL_HAIR,
  USUAL_HAIR_COLOURS,
  USUAL_SKINS,
  type Vocabulary,
} from './vocabulary';
import { wordsOf } from './words';

export interface Description {
  prompt: string;
  background: string;
  style: Style;
}

/**
 * Anchored patterns, tested against single words. They also mark where the words about one part
 * stop and those about another begin.
 */
const PARTS = {
  hair: /^(hair|haired|curls|bun|braids?|ponytail|pigtails|twintails?|dreadlocks|bob|locks|beard|bearded|moustache)$/,
  eyes: /^(eyes?|eyed)$/,
  skin: oneOf(SEXES, 'skin|skinned|complexion'), // "a pale woman"
  clothes: oneOf(GARMENTS, 'clothes'),
  scarf: /^(scarf|headscarf|hijab|veil|hat|ribbon)$/,
};

/**
 * The listed words go into the pattern unescaped, so a vocabulary entry used here must hold plain
 * words separated by bars.
 */
function oneOf(vocabulary: Vocabulary<unknown>, others: string): RegExp {
  return new RegExp(`^(${vocabulary.map(([words]) => words).join('|')}|${others})$`);
}

/**
 * What is said of a part of somebody: up to five words before it ("long, dark red hair"), back to
 * the part named before. The colour of a coat is not that of the hair.
 */
function saidOf(words: string[], part: keyof typeof PARTS): string[] {
  const isPart = (word: string) => Object.values(PARTS).some((pattern) => pattern.test(word));
  return words.flatMap((word, at) => {
    if (!PARTS[part].test(word)) return [];
    const before = words.slice(Math.max(0, at - 5), at);
    // With no such word the index is -1, and start + 1 then keeps everything in before. For red,
    // coat, and, long, dark, hair, the last stop is "and", which leaves long, dark, hair.
    const start = before.findLastIndex((other) => isPart(other) || /^(with|in|and)$/.test(other));
    // Covers "her hair is long red" by taking the two words after the verb.
    const after = /^(is|are)$/.test(words[at + 1] ?? '') ? words.slice(at + 2, at + 4) : [];
    return [...before.slice(start + 1), word, ...after];
  });
}

/**
 * Finds the first vocabulary entry with a word in the list and draws one of its values; undefined
 * means nothing was said.
 */
type Meant = <T>(words: string[], vocabulary: Vocabulary<T>) => T | undefined;
type Pick = <T>(options: readonly T[]) => T;

/** Whoever some words describe. Chance decides what they leave open. */
function lookOf(words: string[], meant: Meant, pick: Pick, seed: string): Look {
  const [hair, eyes, clothes] = [
    saidOf(words, 'hair'),
    saidOf(words, 'eyes'),
    saidOf(words, 'clothes'),
  ];

  const sex = meant(words, SEXES) ?? pick(['woman', 'man'] as const);
  const age = meant(words, AGES);
  const being = meant(words, BEINGS);
  const calling = meant(words, CALLINGS);
  // Looking up one entry at a time lets several extras match, where a single lookup would stop at
  // the first. Four at most are kept, in the order of EXTRAS.
  const extras = EXTRAS.flatMap((entry) => meant(words, [entry]) ?? []).slice(0, 4);
  const usual = hair.includes('short') ? USUAL_HAIR[sex].short : USUAL_HAIR[sex].any;
  // Colours near the hair count first. Failing that, the whole text is searched, but just for
  // words such as "redhead" that can mean nothing else.
  const named =
    meant(hair, HAIR_COLOURS) ??
    meant(
      words,
      HAIR_COLOURS.map(([listed, ...colours]) => [onlyOfHair(listed), ...colours]),
    );
  // Leaves out what was said of hair, eyes and clothes, so that those colours do not decide the
  // skin.
  const people = words.filter((word) => ![...hair, ...eyes, ...clothes].includes(word));
  // A being outranks a named skin, which outranks a people; chance comes last and leans to fair
  // skins when the hair is fair.
  const complexion =
    being ??
    meant(saidOf(words, 'skin'), SKINS) ??
    meant(people, PEOPLES) ??
    pick(named && FAIR_HAIR.includes(named) ? FAIR_SKINS : USUAL_SKINS);
  const usualHair = FAIR_SKINS.includes(complexion) ? USUAL_HAIR_COLOURS : DARK_HAIR;
  // Cloth and accent are drawn as a pair so that they go together.
  const [usualCloth, usualAccent] = pick(USUAL_COLOURS);
  const cloth = meant(clothes, COLOURS);
  const garment = meant(words, GARMENTS) ?? calling?.wears ?? pick(EVERYDAY);
  const beard = sex === 'man' ? meant(words, BEARDS) : undefined;

  // The word "long" counts for the hairstyle just when it was said of the hair, so a long coat
  // does not lengthen it. Unknown age and beard are left out as keys. The repeated smile takes
  // half the draws of an unstated mood.
  return {
    seed,
    sex,
    skin: complexion,
    build: meant(words, BUILDS) ?? (sex === 'woman' ? pick(['slight', 'soft']) : 'lean'),
    ...(age && { age }),
    eyes: meant(eyes, EYE_COLOURS) ?? pick(USUAL_EYES),
    hair: {
      style:
        meant([...hair, ...words.filter((word) => word !== 'long')], HAIR_STYLES) ?? pick(usual),
      colour: named ?? pick(age === 'old' ? GREY_HAIR : usualHair),
    },
    ...(beard && { beard }),
    mood: meant(words, MOODS) ?? pick(['smile', 'smile', 'calm', 'smirk']),
    wears: {
      kind: garment === 'gown' && sex === 'man' ? 'suit' : garment,
      colour: cloth ?? usualCloth,
      accent:
        meant(saidOf(words, 'scarf'), COLOURS) ??
        (cloth ? pick([lighter(cloth, 0.6), darker(cloth, 0.45), usualAccent]) : usualAccent),
    },
    extras,
  };
}

/** A picture of those whom a text describes. */
export function pictureOf({ prompt, background, style }: Description, random: Random): Picture {
  // Needs a random below 1 and a list that is not empty; the cast hides the undefined an empty
  // list would give.
  const pick = <T>(options: readonly T[]) => options[Math.floor(random() * options.length)] as T;
  const meant = <T>(words: string[], vocabulary: Vocabulary<T>): T | undefined => {
    // The order of the vocabulary decides between several matches, not the order of the text.
    const known = vocabulary.find(([listed]) => listed.split('|').some((w) => words.includes(w)));
    return known && pick(known.slice(1) as T[]);
  };

  const words = wordsOf(prompt);
  const around = wordsOf(background);
  const daylight = meant(around, DAYLIGHTS) ?? meant(words, DAYLIGHTS);
  const away = words.includes('away') || words.includes('profile');
  // Fields are evaluated from top to bottom, which fixes the order of the draws. A person's seed
  // is drawn before the rest of that look. Turn stays within 0.6 either way, or is 0.85 for a face
  // turned away; tilt spans -5 to 5.
  return {
    people: peopleIn(prompt).map((person) => lookOf(person, meant, pick, String(random()))),
    scene:
      meant(around, SCENES) ??
      meant(words, SCENES) ??
      meant(words, CALLINGS)?.scene ??
      pick(SCENES)[1] ??
      'sunset',
    style,
    ...(daylight && { daylight }),
    turn: (random() < 0.5 ? -1 : 1) * (away ? 0.85 : random() * 0.6),
    tilt: (random() - 0.5) * 10,
    zoom: 0.96 + random() * 0.1,
  };
}

const COUNTS: Vocabulary<number> = [
  ['two|couple|pair|twins|both', 2],
  ['three|trio|group|band|team|family', 3],
  ['four|quartet', 4],
];
const MOST = 4;

/** The words for each person: "two sisters", "a bald man and a red-haired woman". */
function peopleIn(prompt: string): string[][] {
  const words = wordsOf(prompt);
  // Looks at the first two words alone, so a number further on does not multiply the people.
  const [, count] =
    COUNTS.find(([listed]) => listed.split('|').some((w) => words.slice(0, 2).includes(w))) ?? [];
  // Everyone gets the same words and differs by chance.
  if (count) return Array.from({ length: count }, () => words);
  const isPerson = (part: string[]) =>
    [SEXES, CALLINGS].some((vocabulary) =>
      vocabulary.some(([listed]) => listed.split('|').some((w) => part.includes(w))),
    );
  const isList = / and an? /i.test(prompt); // "a tall man, a detective" is one
  // The lookahead keeps the article with the next part: "a bald man and a red-haired woman" gives
  // two lists.
  const parts = isList ? prompt.split(/(?:,|,? and) (?=an? )/i).map(wordsOf) : [];
  // Unless every part names a person, and there are two to four of them, the whole prompt
  // describes one.
  return parts.length > 1 && parts.length <= MOST && parts.every(isPerson) ? parts : [words];
}

/** "A redhead" speaks of hair; "a red coat" does not. */
const onlyOfHair = (listed: string) =>
  listed
    .split('|')
    .filter((word) => /^(blonde?|brunette|redhead|ginger)$/.test(word))
    .join('|');
