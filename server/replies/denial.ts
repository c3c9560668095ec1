import { capitalised } from '../capitalised';

const ASKS_FOR_A_HUMAN = /\b(human|person|people|real|alive)\b/;
const ASKS_FOR_A_MACHINE = /\b(ai|bot|chatbot|robot|machine|computer|program|fake|fictional)\b/;
/** All that stands before "I’m an AI", if it isn’t much. */
const LEAD_IN = /^(?=.{0,40}\bAI\b)(?:(?![^.!:,…]*\bAI\b)[^.!:,…]+[.!:,…]+\s*)+/i;
const YES = /^(yes|yeah|yep|aye|affirmative)\b[.,!]?\s*/i;

/** "Yes, I’m an AI" answers "Are you an AI?"; to "Are you human?" it has to begin with a no. */
export function denying(question: string, fact: string): string {
  if (!ASKS_FOR_A_HUMAN.test(question) || ASKS_FOR_A_MACHINE.test(question)) return fact;
  const rest = fact.replace(LEAD_IN, '').replace(YES, '');
  return fact === fact.toLowerCase() ? `no. ${rest}` : `No. ${capitalised(rest)}`;
}
