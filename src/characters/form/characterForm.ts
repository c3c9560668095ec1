import type { Gender, MediaProfile } from '@/core/records';

export const Genders = {
  MALE: 'male',
  FEMALE: 'female',
  NON_BINARY: 'non_binary',
  NONE: 'none',
} as const satisfies Record<string, Gender>;

/** Who may see a published chat. */
export const Visibility = { PUBLIC: 'public', PRIVATE: 'private' } as const;
export type Visibility = (typeof Visibility)[keyof typeof Visibility];

/** What the creator of a character has typed and chosen, as it stands in the fields. */
export interface CharacterFormState {
  character_media: { profiles: MediaProfile[] };
  gender: Gender;
  name: string;
  age: string;
  /** Month and day: "0526" is 26 May. */
  birth_date: string;
  job: string;
  biography: string;
  tags: string[];
  description: string;
  speech: string;
  kinks: string;
  powers: string;
}

export const INITIAL_CHARACTER_STATE: CharacterFormState = {
  character_media: { profiles: [] },
  gender: Genders.NON_BINARY,
  name: '',
  age: '',
  birth_date: '',
  job: '',
  biography: '',
  tags: [],
  description: '',
  speech: '',
  kinks: '',
  powers: '',
};
