/*
 * Finds, capitalises or removes the names of people in text. A full name is cut down to what
 * others would call its owner; a user's sentence gets its capitals back, or loses a name that only
 * repeats who "my sister" is. The last two share one list of lower-case first names, so a name has
 * to be in small letters there to be found.
 */
import { capitalised } from '../capitalised';

/**
 * Takes off one title at most, since the pattern is tied to the start: "Dr. Maren Holt" becomes
 * "Maren Holt", and then "Maren". The space and the letter after it are required, so somebody
 * called just "Captain" keeps that as their name.
 */
const TITLE =
  /^(the|dr|prof|professor|sir|lady|lord|captain|commander|king|queen|prince|princess|mr|mrs|ms|miss|master|grandma|grandpa|granny|aunt|auntie|uncle|doctor|detective|agent|officer|sister|brother|father|mother)\.? (?=\S)/i;

/** What people call each other: "Maren", "Bramwell". */
export const firstName = (name: string) => name.trim().replace(TITLE, '').split(' ')[0] ?? name;

/** Those that are nothing else: a rose, a will and a mark keep their small letter. */
const FIRST_NAMES = new Set(
  (
    'aaron adam ahmed aisha alex alexander alice amelia amy ana andrea andrew anna anne anthony ' +
    'arthur barbara ben benjamin beth brian caroline carlos catherine charlie charlotte chloe chris ' +
    'christina christopher claire clara daniel dave david diana edward elena eli elizabeth ella ' +
    'emily emma eric ethan eva evan fatima felix fiona gabriel george hannah harry helen henry ' +
    'isabella jacob jake james jamie jane jasmine jason jen jennifer jenny jessica jim joe johanna ' +
    'john jonas jonathan joseph josh julia julie kai karen kate katie kevin kim kyle laura lauren ' +
    'lea leah lena leo leon liam lily linda lisa louis louise lucas lucy luis luke luna maria marie ' +
    'marta martin mary matt matthew max megan mia michael michelle mike mohammed molly natalie ' +
    'nathan nicholas nick nicole nina noah nora oliver olivia oscar patrick paul peter philip rachel ' +
    'rebecca richard robert ryan sam samantha samuel sara sarah simon sofia sophia sophie stephen ' +
    'steve susan theo theresa thomas tim tina tom tommy victoria vincent william yusuf zoe'
  ).split(' '),
);

/**
 * "March" and "may" are not among the months, as both are ordinary words too and "you may go"
 * would get a capital. The anchors make the whole word count: "sunday" matches, "sundays" does
 * not.
 */
const DATES =
  /^((mon|tues|wednes|thurs|fri|satur|sun)day|january|february|april|june|july|august|(sept|nov|dec)ember|october)$/;
/**
 * Words are tested one at a time, so an entry of two words could never match. No flag for case is
 * needed here or in DATES, because withNames passes on nothing but runs of small letters. Leave
 * out the g flag as well: with it, test() would remember its position from one word to the next.
 */
const PLACES =
  /^(spain|france|italy|germany|england|scotland|ireland|wales|portugal|greece|poland|sweden|norway|denmark|finland|austria|canada|america|australia|india|japan|korea|brazil|mexico|egypt|morocco|europe|africa|asia|london|paris|berlin|rome|madrid|barcelona|lisbon|vienna|amsterdam|hamburg|munich|leeds|manchester|bristol|edinburgh|glasgow|dublin|boston|chicago|tokyo|seoul|york)$/;

/** Many write names without their capital. */
export const withNames = (text: string) =>
  text.replace(/\b[a-z]{2,}\b/g, (word) =>
    FIRST_NAMES.has(word) || DATES.test(word) || PLACES.test(word) ? capitalised(word) : word,
  );

/** "My sister anna is ill" means the same as "my sister is ill". */
export const withoutNames = (text: string) =>
  text.replace(/\b(my \w+),? (\w+)\b/gi, (all, whose: string, name: string) =>
    FIRST_NAMES.has(name.toLowerCase()) ? whose : all,
  );
