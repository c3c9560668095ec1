/**
 * What is known of a kind of person. Lines tell of somebody without naming them ("Lives above the
 * shop"), so that they can be put into a description and be spoken by the character later.
 * `{Name}` is the character, `{his}` and `{him}` are put as they want to be spoken of.
 */
export interface Role {
  words: RegExp;
  /** At most 20 characters each; none where the word says nothing of a job. */
  jobs: string[];
  lines: string[];
  likes: string[];
  dislikes: string[];
  power: string;
  world: string;
  /** How it begins, told to the user. */
  intro: string;
  /** What happens as the talk goes on, one thing after the other. */
  events: string[];
  /** What the character does as the user comes in. */
  scene: string;
  /** Which names suit: of our day when absent. */
  names?: 'old' | 'strange' | 'pet';
}

export interface Temper {
  words: RegExp;
  is: string;
  speech: string;
  /** The first words to the user. */
  opening: string[];
  hook: string;
}
