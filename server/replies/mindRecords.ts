import type { Manner } from './manners';
import type { Subject } from './subjects';

/** Something in a story that people ask about. */
export interface Thing {
  words: RegExp;
  /** How the user could ask, if it is worth a suggestion. */
  ask?: string;
  answer: string;
}

/**
 * What a person of a chat knows and says of itself. Texts are what is said, without quotes around
 * it; narration in between stands between asterisks. The answer comes first, then the charm.
 */
export interface Mind {
  /** Small things the person does while it speaks, short enough to come up again. */
  beats: string[];
  /** Answers to a bare "why?", whatever was said before. */
  why: string[];
  manner?: Manner;
  /** In place of a manner: bends whatever the person says, its own lines too. */
  put?: (line: string) => string;
  facts: Partial<Record<Subject, string>>;
  /** Said when a fact has been told already. */
  spare?: Partial<Record<Subject, string>>;
  things?: Thing[];
  /** What a user has written about them, as they would say it. */
  sheet?: string[];
  /** Whether a line that anybody could say contradicts nothing of that. */
  isOpen?: (line: string) => boolean;
}
