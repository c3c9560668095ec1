import type { Subject } from '../subjects';

/** Something that people say, and what is answered. */
export interface Exchange {
  /** A few ways to say it. Whatever means the same is taken for it, so they need not be complete. */
  said: string[];
  /** Words without which it is not meant: the capital of France is none of Chile's. */
  only?: RegExp;
  /** Leads out of the story, so it takes somebody who means just that. */
  isAboutTheApp?: boolean;
  /** Said without quotes around it; narration stands between asterisks. */
  answers: string[];
  /** What the speaker may go on to tell of themselves. */
  then?: Subject;
}
