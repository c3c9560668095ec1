/*
 * Defines the state of the character form and converts it in both directions. Records and drafts
 * become field texts through textsOf, and buildCharacterDTO turns the fields into the body that is
 * sent. From that body come the chat's own details and, for a drafted character, its opening
 * story. The functions are pure and return new objects, so they can be called in any render.
 */
import type { ChatCharacterBody, PendingChatBody } from '@/chat/ChatApi';
import {
  type ChatCharacter,
  type ChatDraft,
  ChatType,
  type ChatWriteBody,
} from '@/chat/chatRecords';
import { readInteger } from '@/core/readInteger';
import type { Gender, MediaProfile } from '@/core/records';

import { isValidMMDD, numberToMMDD } from './birthday';

export const Genders = {
  MALE: 'male',
  FEMALE: 'female',
  NON_BINARY: 'non_binary',
  NONE: 'none',
} as const satisfies Record<string, Gender>;

/** Who may see a published chat. */
export const Visibility = { PUBLIC: 'public', PRIVATE: 'private' } as const;
/**
 * Shares its name with the constant above, so one import gives both the values and their union
 * type.
 */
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

/**
 * Also the pattern for a form with nothing filled in. The object and its lists are shared by
 * everyone who imports it, so changes have to go into a copy.
 */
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

/**
 * Counted in characters of the typed text. The 4 of birth_date fits month and day, as in '0526'.
 */
export const CHARACTER_FIELD_MAX_LENGTHS = {
  name: 20,
  biography: 100,
  description: 700,
  job: 20,
  speech: 700,
  kinks: 700,
  powers: 700,
  birth_date: 4,
} as const;
export type LimitedField = keyof typeof CHARACTER_FIELD_MAX_LENGTHS;

/**
 * The three texts must hold more than spaces and there must be a picture. The birthday may be
 * empty, but if present it must be a real day, so '0431' makes the form invalid.
 */
export const isFormValid = (form: CharacterFormState): boolean =>
  [form.name, form.description, form.biography].every((text) => text.trim() !== '') &&
  form.character_media.profiles.length > 0 &&
  isValidMMDD(form.birth_date);

/**
 * The fields that are plain text in the form. Gender, tags and the picture stay out because
 * records and drafts treat them differently when they are missing.
 */
type Texts = Pick<
  CharacterFormState,
  | 'name'
  | 'age'
  | 'birth_date'
  | 'job'
  | 'biography'
  | 'description'
  | 'speech'
  | 'kinks'
  | 'powers'
>;

/** The fields of a record that may lack any of them. */
function textsOf(record: Partial<ChatCharacter> | ChatDraft['character_info']): Texts {
  // Age is compared with null so that 0 survives as '0', while a birth_date of 0 counts as
  // missing. A stored 526 becomes '0526', since the field needs all four digits.
  return {
    name: record.name ?? '',
    age: record.age == null ? '' : String(record.age),
    birth_date: record.birth_date ? numberToMMDD(record.birth_date) : '',
    job: record.job ?? '',
    biography: record.biography ?? '',
    description: record.description ?? '',
    speech: record.speech ?? '',
    kinks: record.kinks ?? '',
    powers: record.powers ?? '',
  };
}

/**
 * Gives a complete form, so gender, tags and picture get defaults. changesOfDraft instead omits
 * gender and tags that the draft lacks, and the form keeps its own; the texts it always sets,
 * blank ones included.
 */
export const formOfCharacter = (character: ChatCharacter): CharacterFormState => ({
  ...textsOf(character),
  gender: character.gender ?? Genders.NON_BINARY,
  tags: character.tags ?? [],
  character_media: { profiles: character.character_media?.profiles ?? [] },
});

/** What a draft puts into the form; the picture stays. */
export const changesOfDraft = (info: ChatDraft['character_info']): Partial<CharacterFormState> => ({
  ...textsOf(info),
  ...(info.gender && { gender: info.gender }),
  ...(info.tags && { tags: info.tags }),
});

/** The body of a request that stores the character. */
export function buildCharacterDTO(form: CharacterFormState) {
  // The spread comes first so that the converted entries below replace the typed ones. '0526' is
  // sent as 526 and an empty birthday as null. Profiles are cut down to three keys, which drops
  // extras such as type. With satisfies the body is checked against ChatCharacterBody but keeps
  // its exact type for CharacterDTO.
  return {
    ...form,
    name: form.name.trim(),
    biography: form.biography.trim(),
    description: form.description.trim(),
    speech: form.speech.trim(),
    kinks: form.kinks.trim(),
    powers: form.powers.trim(),
    age: readInteger(form.age),
    birth_date: readInteger(form.birth_date),
    character_media: {
      profiles: form.character_media.profiles.map(({ id, url, source }) => ({ id, url, source })),
    },
  } satisfies ChatCharacterBody;
}
export type CharacterDTO = ReturnType<typeof buildCharacterDTO>;

/** "29, CEO" */
export const getSubTitle = ({ age, job }: Pick<CharacterDTO, 'age' | 'job'>): string =>
  [age, job].filter(Boolean).join(', ');

/** What a chat with one character takes over from it. */
export function chatOfCharacter(character: CharacterDTO): PendingChatBody {
  const { name, biography, character_media } = character;
  const sub_title = getSubTitle(character);
  // An empty subtitle is left out of the body altogether and not sent as an empty text.
  return {
    type: ChatType.SINGLE,
    name,
    biography,
    chat_media: character_media,
    ...(sub_title && { sub_title }),
  };
}

/** How the chat of a drafted character begins. Its author may have renamed the character since. */
export function storyOfDraft(draft: ChatDraft, character: CharacterDTO): Partial<ChatWriteBody> {
  // Compared with the full name in the draft; if it is unchanged, the story is passed on word for
  // word.
  const isRenamed = character.name !== draft.character_info.name;
  // The story uses the short name, so 'Ada Moss' contributes 'Ada'.
  const [name = ''] = character.name.split(' ');
  // Missing text stays undefined, and without a name in the draft there is nothing to look for, so
  // the text is returned as it is.
  const told = (text?: string) =>
    isRenamed && text && draft.name ? text.replaceAll(draft.name, name) : text;
  const intro = told(draft.intro);
  const world = told(draft.world);
  const content = told(draft.messages?.[0]?.content);
  // Parts that are missing or empty get no key. Of the draft's messages only the first is used,
  // sent as the assistant's opening line.
  return {
    ...(intro && { intro }),
    ...(world && { world_description: world }),
    ...(content && { messages: [{ role: 'assistant', content }] }),
  };
}
