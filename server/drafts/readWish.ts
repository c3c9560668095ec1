/*
 * Works out from a free description who is meant, and returns it as a Wish. readWish leads the
 * way: readFacts takes out the labelled facts, the words of the request are cut off, name and age
 * are looked for, and the remaining sentences are split into an opening and the rest. From the
 * opening come what the character is, the roles and the trade; labelled facts win over what the
 * text suggests. The helpers hold no state, but their order matters, since each pattern counts on
 * the cleaning done before it, down to the kind of apostrophe.
 */
import type { Gender } from '@/core/records';

import { inEnglish } from '../glossary';
import type { Role, Temper } from './draftRecords';
import { readFacts } from './readFacts';
import { roles, rolesIn } from './roles';
import { temperIn, tempers } from './tempers';

/** What somebody has said of the character that they would like. */
export interface Wish {
  /**
   * Cut to 20 characters; absent when no name was found.
   */
  name?: string;
  /**
   * There is a value in any case: "non_binary" where neither the words nor the name tell.
   */
  gender: Gender;
  /**
   * Absent when no figure was found, otherwise between 18 and 9999.
   */
  age?: number;
  /** In the order in which they are named. */
  roles: Role[];
  temper?: Temper;
  /** What the character is, to stand after "is", or does: "a retired pilot who…", "runs a bar". */
  what: string;
  /** Not in English: to stand by itself. */
  isForeign: boolean;
  /** The sentences after the first. */
  rest: string[];
  /** Those of them that tell how the character speaks. */
  speech: string[];
  /** In the words of the description: "Retired beekeeper". */
  trade?: string;
}

/**
 * A word before "'s" does not count: in "her mother's house" the mother says nothing of the
 * character. Both kinds of apostrophe are covered. The g flag is there for match, which then
 * returns every hit to be counted.
 */
const FEMALE =
  /\b(she|her|hers|woman|women|girl\w*|lady|female|(?:house)?wife|mother|mum|mom|sister|daughter|aunt|grandmother|grandma|granny|nana|shieldmaiden|queen|princess|duchess|empress|heiress|actress|goddess|witch|mermaid|siren|ballerina|cowgirl|succubus|priestess|waitress|heroine|nun|bride)\b(?!['’]s)/gi;
/**
 * The word boundary keeps "man" from being found in "woman" and "male" in "female", so the two
 * lists do not count the same word.
 */
const MALE =
  /\b(he|him|his|man|men|boy\w*|guy|gentleman|male|handsome|husband|father|dad|daddy|brother|son|uncle|grandfather|grandpa|king|prince|duke|emperor|lord|wizard|merman|cowboy|incubus|priest|monk|playboy|groom)\b(?!['’]s)/gi;
/**
 * "Talks slowly" is about speech, "talks to birds" is not. There is no g flag, because readWish
 * calls test in a filter: with the flag, the pattern would remember its position from one sentence
 * to the next and could skip a match.
 */
const SPEAKS =
  /\b((?:speaks?|talks?)(?! to\b)|says|calls|whispers|shouts|stutters|accent|voice)\b/i;
/**
 * The lowest age that a wish can carry; readWish raises smaller figures to it.
 */
const ADULT = 18;

/** Whoever else is named after "who" or "with" says nothing of the character. */
const HEAD = /^.*?(?=,? (?:who|that|whose|with|in|for|from|to|but)\b|[.;:!?]|$)/;
/**
 * Used on the whole text, where other nouns for people are ignored because they may mean somebody
 * else.
 */
const PRONOUNS = /\b(he|him|his|himself|she|her|hers|herself)\b/gi;

/**
 * Tries the clues from the strongest to the weakest: the words in the head of the description, the
 * pronouns in the whole of it, the ending of the first name, and a foreign article at the start.
 * With "a shy librarian with her brother" the head is "a shy librarian" and settles nothing; the
 * pronouns then count one female against no male, and the brother is not counted at all.
 */
function genderIn(text: string, name = ''): Gender {
  // The lists of words are English, so the counting is done on this form. The articles further
  // down are looked for in the text as it was written.
  const known = inEnglish(text);
  const [head = ''] = HEAD.exec(known) ?? [];
  // The pronouns are joined into one string so that the same two lists can count them. Without
  // any, the string is empty and both counts are zero.
  for (const said of [head, known.match(PRONOUNS)?.join(' ') ?? '']) {
    // match returns null and not an empty list when there is no hit, hence the zero.
    const [female = 0, male = 0] = [FEMALE, MALE].map((words) => said.match(words)?.length ?? 0);
    // A tie, zero against zero included, decides nothing and passes on to the next clue.
    if (female !== male) return female > male ? 'female' : 'male';
  }
  // With no name this is an empty string, which fits none of the endings.
  const [first = ''] = name.split(' ');
  // Endings are a guess, so they come after the words: "Nora" counts as female and "Theo" as male,
  // while "Owen" fits neither list and ends as non_binary unless an article helps.
  if (/(a|ie|elle|ine|ise|lse|lyn|beth)$/.test(first) || /^(una|uma|une|eine) /i.test(text))
    return 'female';
  // Asked second, so a name that fits both lists goes by the female ending.
  return /(o|us|er|ard|rick|as|ert)$/.test(first) || /^(un|um|ein) /i.test(text)
    ? 'male'
    : 'non_binary';
}

/**
 * Cuts off the polite beginning, up to the article or possessive that opens the description:
 * "Please create a character who is a shy baker" leaves "a shy baker". If no such word follows
 * "who is", the match falls back to an earlier one: "Please create a character who is shy" leaves
 * "a character who is shy". Without any, the text stays whole.
 */
const REQUEST =
  /^(hi|hello|hey|please|can you|could you|would you|i want|i would like|i'd like|i need|i wish for|make|create|write|generate|give|design|build|draw|imagine|show|me|us|to|talk|chat|with|a character|somebody|someone|who is|who's|that is|named? as|like|about|of|:|,|\s)+(?=(an?|my|the|his|her|someone|somebody)\b)/i;
/**
 * A piece of pattern for NAMED. It is a string, hence the doubled backslashes, and it needs the u
 * flag of the expression that it is put into, since \p means nothing without it.
 */
const WORD = "[\\p{L}\\p{N}'’-]+";
/**
 * Finds a name in two ways, each with its own group: after a word such as "named" or "heißt", or
 * at the very start, as in "Mia, a baker". The second is the weaker clue, and nameIn examines it
 * further. There is no i flag, because the capital letter is what marks a name. The first group
 * may end in a space, which readWish trims.
 */
const NAMED = new RegExp(
  `\\b(?:named|called|name is|name's|(?:[Ss][ei] |[Ss]')(?:llama|appelle|chiama|chama)|heißt|namens) ((?:\\p{Lu}${WORD}\\s?){1,3})|^(\\p{Lu}${WORD}(?: \\p{Lu}${WORD}){0,2})(?: is |, | - |: | as (?=an? )| but (?=he|she|they))`,
  'u',
);
/** "my neighbour Hana who…" */
const BESIDE =
  /^(?:an?|the|my) (?:[\p{Ll}'-]+,? ){1,5}(?<!\b(?:from|in|of|at|near|to|the|like|by|on) )(\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?)(?= who| with| that| but|[,.]|$)/u;
/**
 * Words that have a capital only because they begin the text: "She is a pilot" must not make a
 * character called She. It tests how the candidate begins, so "Old Tom" is refused as well, while
 * "Coldwell" is not, thanks to the word boundary.
 */
const NO_NAME =
  /^(A|An|The|My|He|She|They|It|Someone|Somebody|This|Very|Just|Your|Think|Cold|Shy|Tall|Short|Young|Old|Small|Big|Strong|Beautiful|Pretty|Handsome|Cute|Hot|Sexy|Dark|Rich|Poor|Smart|Bad|Good|Famous|Former|Retired|Half|Imagine|Personality|Appearance|Background|Backstory|Species|Setting|Scenario|Likes|Hobbies)\b/;

/** "my boss" is "your boss" to whoever reads it. */
export const toUser = (text: string) =>
  text
    .replace(/\bmyself\b/gi, 'yourself')
    .replace(/\bmy\b/gi, 'your')
    .replace(/\b(me|I)\b/g, 'you')
    .replace(/\byou am\b|\bI['’]m\b/g, 'you are');

/**
 * Lets the start of a sentence stand in the middle of one. "Retired pilot" loses its capital,
 * while "I" and abbreviations such as "CEO" keep theirs. It cannot tell a name from another word,
 * so whatOf takes the name off first.
 */
const uncapitalised = (text: string) =>
  /^[A-Z][a-z]*\b/.test(text) && !/^(I|[A-Z]{2,})\b/.test(text)
    ? text.charAt(0).toLowerCase() + text.slice(1)
    : text;

/** What is not English is better left as it is. */
export const isForeign = (text: string) =>
  /[^\p{ASCII}’‘“”—–…é]/u.test(text) || inEnglish(text).toLowerCase() !== text.toLowerCase();

/**
 * Decides between "runs a bar", which follows a name as it is, and "retired pilot", which needs an
 * article. A verb has to be listed here, or whatOf puts an article before it. One adverb such as
 * "secretly" may come first.
 */
const DOES =
  /^(?:(?:secretly|never|always|still|only) )?(?:has|was|runs|lives|works|loves|hates|likes|sells|plays|owns|wants|sings|writes|keeps|makes|talks|speaks|fights|steals|hunts|collects|travels|studies|teaches|drives|drinks|dreams|hides|knows|believes|thinks|pretends|died|lost|can|cannot|can['’]t|will)\b/;

/** Whether it is to stand after a name as it is: "runs a bar". */
export const isDeed = (what: string): boolean => DOES.test(what);

/**
 * Brings a sentence into the form that Wish.what promises. "He is a pilot" and "Mia, a pilot" both
 * become "a pilot", "She runs a bar" becomes "runs a bar", and "Retired pilot" becomes "a retired
 * pilot".
 */
function whatOf(sentence: string): string {
  // The steps below know English grammar alone; an English article before a foreign sentence would
  // spoil it.
  if (isForeign(sentence)) return sentence;
  // The first replacement takes off the subject with its verb, or a name standing before an
  // article. The second is for sentences whose verb has to stay, and removes just the pronoun. The
  // capital goes last, when the word that will stand first is known.
  const about = uncapitalised(
    sentence
      .replace(
        /^(?:(?:[Hh]e|[Ss]he|[Tt]hey|[Ii]t|\p{Lu}[\p{L}\p{N} -]*?) (?:is|are) |\p{Lu}[\p{L}\p{N} -]*?(?:,| -|:| as) (?=an? ))/u,
        '',
      )
      .replace(/^(?:[Hh]e|[Ss]he|[Ii]t) /, ''),
  );
  // These beginnings can already stand after "is", so they get no article: "someone", "very shy",
  // "your boss".
  const isWhole = /^(an?|the|your|one|two|someone|somebody|somebody's|very|just|always)\b/i.test(
    about,
  );
  // What is neither complete nor a deed is taken for a noun without its article.
  return isWhole || isDeed(about) ? about : withArticle(about);
}

/**
 * Goes by the first letter: "an old pilot", "a retired pilot".
 */
const withArticle = (what: string) => `${/^[aeiou]/i.test(what) ? 'an' : 'a'} ${what}`;

/**
 * Tested against the end of the words, so "er" alone covers beekeeper, baker and many more, and a
 * qualifying word in front does no harm.
 */
const TRADE =
  /(er|or|ist|ian|man|woman|eer|smith|wright|monk|nun|maid|clerk|judge|nurse|chef|cook|pilot|thief|spy|pirate|idol|ceo|knight|detective|cop|agent|witch|wizard|mage|vet|medic|prince|princess|king|queen|student|barista|coach|samurai|assassin|astronaut|surgeon|captain|guard)$/i;
/**
 * Takes back what the endings above let in by mistake: "mother" and "stranger" end in "er" but are
 * no trades. "Woman" and "man" are refused when they stand alone, while "policeman" passes.
 */
const NO_TRADE =
  /(father|mother|brother|sister|stranger|neighbou?r|partner|lover|winner|loser|monster|sinner|killer|human|teenager|character|old woman|old man|^(wo)?man|talking|ing)$/i;
/**
 * The limit of 20 is that of the jobs in a Role. Longer finds are dropped, not cut, so that no
 * trade ends in the middle of a word.
 */
const isTrade = (words: string) => TRADE.test(words) && !NO_TRADE.test(words) && words.length <= 20;

/**
 * Words that belong to the trade after them and are kept with it. The space at the end demands
 * that another word follows.
 */
const TRADE_BEFORE =
  /^(retired|former|night|police|private|ship|lighthouse|k-pop|tattoo|taxi|bus|truck|marine|fire|space|bounty|monster|voice|pop|rock|street|history|maths?|music|gym|yoga|flight|wedding|pastry|sushi|stunt|crime|treasure|book|game|fashion|opera|circus|sea) /i;

/** "A retired beekeeper who…" is a retired beekeeper; "a shy librarian girl" is a librarian. */
function tradeIn(what: string): string | undefined {
  // Catches what stands between the article and the first word that leads on, such as "who" or
  // "with". An age is removed beforehand, because the phrase may not contain digits: "a
  // 40-year-old pilot" would otherwise give nothing. Without an article at the start the phrase is
  // empty, and the result undefined.
  const [, phrase = ''] =
    /^(?:an?|the|your) ([\p{L} ,'’-]+?)(?=,? (?:who|that|with|in|from|at|on|of|and|but|whose|by|living|called|named|he|she|they|his|her|aged)\b|[.;:!?—–]| -|$)/u.exec(
      what.replace(/\b\d+[ -]years?[ -]old /, ''),
    ) ?? [];
  // In "a tall night nurse with a limp" the phrase is "tall night nurse", which gives three words.
  const words = phrase.split(/,? /);
  const two = words.slice(-2).join(' ');
  // Two trades side by side belong together, as in "student nurse". The last word need not be one:
  // isTrade has the final say on the pair.
  const isDouble = words.length > 1 && isTrade(words.at(-2) ?? '');
  // The pair is tried first, then the single words from the last to the first, because in English
  // the noun stands at the end. "Night nurse" is found as a pair. With "clumsy baker boy" the pair
  // "baker boy" fails, then "boy" fails, and "baker" is the answer.
  return [...(isDouble || TRADE_BEFORE.test(two) ? [two] : []), ...words.toReversed()].find(
    isTrade,
  );
}

/**
 * Looks at no more than the first two roles, in the order in which the text names them. Three
 * sources are tried: a shop that somebody runs, the trade in the opening phrase, and the word that
 * gave away the role.
 */
function tradeOf(what: string, [kind, other]: Role[]): string | undefined {
  // "Runs a bakery in the old town" gives "bakery". The 14 letters are chosen to fit: with "
  // owner", which is 6 more, the result stays within the limit of 20.
  const [, shop] =
    /^(?:runs|owns) (?:an?|the) (\p{L}{3,14})(?= (?:that|in|on|at|with|for)\b|,|$)/u.exec(what) ??
    [];
  if (shop) return `${shop} owner`;
  // An animal or a thing has no trade by what it is, so a role with pet names is set aside here.
  const person = kind?.names === 'pet' ? undefined : kind;
  // Equal unless the first role was set aside, so this also runs when no role was found at all:
  // two undefined values are equal.
  const trade = person === kind ? tradeIn(what) : undefined;
  // "A robot who wants to be a comedian"
  const [word = ''] = (other ?? person)?.words.exec(inEnglish(what)) ?? [];
  // The second role is preferred for this word, since the first says what somebody is and the
  // second what they do or want. For a pet with no second role the word is empty, which is no
  // trade, and the result is undefined.
  return trade ?? (isTrade(word) ? word : undefined);
}

/**
 * Knows three forms: a number with a unit, as in "23 years old", a number after "aged", "age" or
 * "is", and a number after a name at the start, as in "Mia, 23,". The second demands punctuation,
 * "and" or the end behind it, so "is 3 metres tall" is not an age. Each form has its own group,
 * and at most one of them is filled.
 */
const AGE =
  /\b(\d{1,4})(?:[ -]?(?:years?[ -]old|yo\b|y\/o| años| ans\b| anni| anos| jahre)|歳|才|살)|\b(?:aged?|is) (\d{1,4})(?= and\b|[.,;]|$)|^\p{Lu}[^,.]*, (\d{1,3})(?=[,.;]|$)/iu;

/** The name that stands in a sentence, or before it. */
function nameIn(text: string, asked: string): { name?: string; beside?: string } {
  // The apostrophes are turned back into straight ones, because NAMED is written with those, while
  // readWish has made them all typographic. Otherwise "name's" and "s'appelle" would not be found.
  const [, named, first = ''] = NAMED.exec(text.replaceAll('’', "'")) ?? [];
  // A word such as "called" stood before it, so this one needs no further test.
  if (named) return { name: named };
  // A capitalised kind at the start is no name: in "Detective, aged 40" the pattern of a role
  // covers the candidate from end to end. A partial hit does not count, so a longer name that
  // merely contains such a word survives.
  const isKind = [...roles, ...tempers].some(({ words }) => words.exec(first)?.[0] === first);
  if (first && !isKind && !NO_NAME.test(first)) return { name: first };
  // The pattern begins with a small article, hence the lowered first letter. This comes last
  // because it rests on nothing but a capital in the middle of a phrase.
  const [, beside] = BESIDE.exec(uncapitalised(asked)) ?? [];
  // The name is returned a second time as beside, which tells readWish that it stands inside the
  // phrase and has to be cut out of it.
  return beside ? { name: beside, beside } : {};
}

/** What is said first, and the rest. A list says it with the job, or else with the traits. */
function openingOf(sentences: string[], job?: string): { opening: string; rest: string[] } {
  // An empty description has no sentences; it then falls through to the last line and is "hard to
  // describe".
  const [first = ''] = sentences;
  // Recognises a sentence that is an entry of a list, such as "Personality: kind."
  const [label] = /^\p{Lu}\p{Ll}+(?: \p{Ll}+)?: /u.exec(first) ?? [];
  // The first sentence serves unless it is such an entry; then the first one that begins like a
  // description does, with "a", "an" or "he is a".
  const plain = first && !label ? first : sentences.find((each) => /^(s?he is )?an? /i.test(each));
  // Sentences are compared by their text, so a repetition of the opening goes as well.
  const rest = sentences.filter((each) => each !== (plain ?? first));
  if (plain) return { opening: whatOf(withoutStop(plain)), rest };
  // "Job: Baker, Personality: kind" comes here: the opening is "a baker", and the entry about the
  // personality stays in the rest, because it has not been used up.
  if (job) return { opening: withArticle(uncapitalised(job)), rest: sentences };
  // With no job either, the first entry becomes the opening without its label, since the label
  // would make no sense after "is".
  return { opening: label ? withoutStop(first.slice(label.length)) : 'hard to describe', rest };
}

/**
 * The opening is put into the middle of other sentences, so it must not bring its own full stop.
 */
const withoutStop = (text: string) => text.replace(/[.!?。！？\s]+$/, '');
/**
 * Adds a full stop after a letter, a digit or a closing bracket. A sentence that has its mark
 * already, a foreign one included, ends in none of these and stays as it is.
 */
const withStop = (text: string) => (/[\p{L}\p{N})]$/u.test(text) ? `${text}.` : text);

/** Finds out whom a description means. */
export function readWish(description: string): Wish {
  // The labelled facts come out first, so what follows deals with the running text alone.
  const facts = readFacts(description);
  // Each step serves a later one. Single spaces are what the patterns expect; "Dr. Bell" loses its
  // stop because the text is split into sentences at stops; and one kind of apostrophe is left to
  // deal with.
  const text = facts.others
    .replace(/\s+/g, ' ')
    .replace(/\b(dr|mr|mrs|ms|prof|st)\. /gi, '$1 ')
    .replaceAll("'", '’');
  const asked = text.replace(REQUEST, '');
  // Gets both forms of the text, because a name may stand at the start of the whole or inside the
  // phrase that is left without the request.
  const { beside, ...found } = nameIn(text, asked);
  // A labelled name wins. The trim removes the space that NAMED may leave at the end.
  const name = (facts.name ?? found.name)?.trim();
  // A labelled age wins over one in the text. parseInt reads "23 years" as 23 and makes NaN of a
  // missing or wordy age, which the comparison at the end then leaves out.
  const years = Number.parseInt(facts.age ?? AGE.exec(text)?.slice(1).find(Boolean) ?? '', 10);

  // "My neighbour Hana who sings" becomes "My neighbour who sings", so that the name is not
  // repeated in what the character is.
  const told = beside ? asked.replace(` ${beside}`, '') : asked;
  // For "Mia, a baker" the start is 3 + 2 = 5, the length of the name and of the comma with its
  // space, which leaves "a baker". If the text does not begin like that, nothing is skipped.
  const start = name && told.startsWith(`${name}, `) ? name.length + 2 : 0;
  // An age that now stands in front goes as well: "Mia, 23, a baker" also ends as "a baker". Each
  // sentence keeps its closing marks, and an empty text gives an empty list.
  const sentences =
    told
      .slice(start)
      .replace(/^\d{1,3}, /, '')
      .match(/[^.!?。！？]+[.!?。！？]*/g) ?? [];
  // The sentences are turned towards the user here, before they are divided up, so the opening and
  // the rest both say "your boss" where the description said "my boss".
  const { opening, rest } = openingOf(
    sentences.map((each) => withStop(toUser(each.trim()))),
    facts.job,
  );
  // Name and age have fields of their own and would be said twice: "a pilot called Mia, 40" is cut
  // to "a pilot".
  const what = opening
    .replace(/ (called|named) \p{Lu}[\p{L}’-]*( \p{Lu}[\p{L}’-]*)*/u, '')
    .replace(/(, (aged? )?| aged? )\d{1,4}([ -]years?[ -]old)?$/, '');
  // Whoever else comes up later, such as a brother, says nothing of what somebody is.
  const said = facts.job ? `${opening}, ${facts.job}` : opening;
  // The whole text is consulted only if the opening and the job name no role. For "A baker. Her
  // brother is a thief." the opening yields the role of the baker, and the thief is not
  // considered.
  const kinds = [said, told].map(rolesIn).find(({ length }) => length > 0) ?? [];
  // A labelled job is taken as it is, whatever its ending, and cut to the 20 characters that a
  // trade may have. Without one, tradeOf looks for it.
  const trade = facts.job?.slice(0, 20).trim() ?? tradeOf(what, kinds);
  // The conditional spreads leave a field out entirely instead of setting it to undefined. The age
  // is forced into its range: 12 becomes 18, and 20000 becomes 9999. NaN fails the comparison, so
  // an unknown age is absent. The trade gets a capital because it stands by itself.
  return {
    ...(name && { name: name.slice(0, 20).trim() }),
    gender: facts.gender || genderIn(asked, name),
    ...(years >= 0 && { age: Math.max(ADULT, Math.min(9999, years)) }),
    roles: kinds,
    temper: temperIn(inEnglish(told)),
    what,
    isForeign: isForeign(opening),
    rest,
    speech: rest.filter((sentence) => SPEAKS.test(sentence)),
    ...(trade && { trade: trade.charAt(0).toUpperCase() + trade.slice(1) }),
  };
}
