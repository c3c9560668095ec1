/** What a person does with a message; a character answers each in its own way. */
export const INTENTS = [
  'greeting',
  'goodbye',
  'thanks',
  'apology',
  'compliment',
  'affection',
  'sadness',
  'fear',
  'hostile',
  'joke',
  'invitation',
  'agreement',
  'refusal',
  'askSelf',
  'askLikes',
  'askFeelings',
  'question',
  'action',
  'statement',
] as const;
export type Intent = (typeof INTENTS)[number];

/**
 * What is written for the people of one chat. Every text is a paragraph, or several with an empty
 * line between them: narration between asterisks, speech in double quotes. `slots.ts` says what
 * can be put into them.
 */
export interface Script {
  /** Answers to the first messages that the chat suggests, in their order. */
  openings: string[];
  /** Where this is. */
  place: string;
  /** Answers to words that matter in this story. */
  about: [words: RegExp, answers: string[]][];
  lines: Record<Intent, string[]>;
  /** The user is somewhere else, and only hears or reads them. */
  isApart?: boolean;
  /** How the story goes on by itself, in this order. */
  events: string[];
}
