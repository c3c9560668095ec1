/*
 * Separates the labelled facts of a description, such as name, age and job, from its running text.
 * The text is first broken into lines at each label, then each line is either taken in as a fact
 * or kept, and what is kept is joined again into sentences. Values stay text as written, apart
 * from the gender, which genderOf maps; making a number of the age is left to the caller.
 */
import type { Gender } from '@/core/records';

/**
 * Takes in a whole line, with a bullet before the label if there is one. "- Name: Mia," gives the
 * label "Name" and the value "Mia", because punctuation at the end stays out of the value. A label
 * with nothing after it does not match, and neither does one that is not listed, such as
 * "Personality"; both remain in the text.
 */
const FACT =
  /^[-•* ]*(name|full name|age|gender|sex|job|occupation|profession)\s*[:=]\s*(.+?)[.,;]*$/i;

/** Many write a list: "Name: Mia, Age: 23, Personality: …". */
export function readFacts(description: string) {
  // Filled as a side effect of the filter below. If a label comes twice, the later value replaces
  // the earlier one.
  const facts = new Map<string, string>();
  // The first step puts a line break before each capitalised label and swallows the comma before
  // it: "Name: Mia, Age: 23, Personality: kind" becomes three lines. The last step gives a full
  // stop to each line that has no punctuation at its end, except the last line. Otherwise "Shy"
  // and "Lives alone" on two lines would run into one sentence when joined.
  const lines = description
    .replace(/[,;.]?\s+(?=[-•* ]*[A-Z][a-z]+(?: [a-z]+)?\s*:\s)/g, '\n')
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => {
      // A line that is no fact makes exec return null; the empty array then leaves both names
      // undefined.
      const [, label, value] = FACT.exec(line) ?? [];
      // "Full name" and "name" share one key after this, so the reading below has to ask for one
      // of them.
      if (label && value) facts.set(label.toLowerCase().replace('full ', ''), value);
      // Facts are taken out here, so that "Age: 23" does not turn up again as a sentence about the
      // character.
      return line !== '' && !label;
    })
    .map((line, index, all) =>
      index === all.length - 1 || /[.!?,;:…]$/.test(line) ? line : `${line}.`,
    );
  // Read after the chain above has run to its end, because only then is the map complete. "Gender"
  // wins over "sex" if both are given.
  const gender = facts.get('gender') ?? facts.get('sex');
  // What was not stated is undefined, which lets the caller fall back on the running text. With
  // nothing but facts, others is an empty string.
  return {
    name: facts.get('name'),
    age: facts.get('age'),
    gender: gender && genderOf(gender),
    job: facts.get('job') ?? facts.get('occupation') ?? facts.get('profession'),
    others: lines.join(' '),
  };
}

/**
 * Goes by how the word begins, so abbreviations work as well: "F", "woman" and "girl" are female,
 * "m", "Man" and "boy" are male. Any other word that was given counts as non_binary, and does not
 * make the caller guess.
 */
function genderOf(word: string): Gender {
  if (/^(f|w|girl)/i.test(word)) return 'female';
  return /^(m|boy)/i.test(word) ? 'male' : 'non_binary';
}
