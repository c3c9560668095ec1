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

/** What anybody could say or do. */
export interface CommonLines {
  /** Answers that say the user's words back. */
  echoes: string[];
  /** For someone who is still sad. */
  comforts: string[];
  /** Answers to someone who asks for a favour, a song or a story. */
  requests: string[];
  /** Small things that happen in between. */
  beats: string[];
  /** Asked of someone who has told something, without quotes around them. */
  followUps: string[];
  /** Without quotes around them. */
  questions: string[];
}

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
  /** How they ask for more about something of the user’s own, where it is not "Tell me about …". */
  asksFor?: string;
  /** For those who would never talk like others. */
  common?: CommonLines;
  /** How the story goes on by itself, in this order. */
  events: string[];
}
