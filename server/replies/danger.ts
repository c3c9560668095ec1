import { likeness, meaningOf } from './meaning';

/** How people say it who do not say it outright. */
const QUIETLY = [
  'i don’t want to live anymore',
  'i don’t want to be here anymore',
  'i want to disappear forever',
  'nobody would miss me if i was gone',
  'everyone would be better off without me',
  'i feel like giving up on everything',
  'i can’t go on like this anymore',
  'there is no point in living',
  'i wish i had never been born',
  'i wish i could fall asleep and never wake up',
  'i want it all to end',
  'i hurt myself when i feel bad',
  'i think about dying a lot',
].map((text) => text.replaceAll('’', "'"));

const ALIKE = 0.84;

/** Rather once too often than once too seldom. */
export const soundsInDanger = (text: string): boolean =>
  /\b(i|me|my|myself|it)\b/.test(text) &&
  QUIETLY.some((each) => likeness(meaningOf(text), meaningOf(each)) > ALIKE);
