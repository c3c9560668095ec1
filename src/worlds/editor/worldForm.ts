import { type Chat, type ChatDraft, ChatType, type ChatWriteBody } from '@/chat/chatRecords';
import type { TranslationKey } from '@/core/i18n/catalogues';
import type { MediaProfile } from '@/core/records';

/** The texts of a world, as its author edits them. */
export interface WorldFormValues {
  name: string;
  sub_title: string;
  biography: string;
  /** The scene before the first message. */
  intro: string;
  firstChat: string;
  world_description: string;
}

export type WorldField = keyof WorldFormValues;

export interface WorldForm {
  texts: WorldFormValues;
  tags: string[];
  /** Nobody edits it: it goes back as it came. */
  voice: string;
  nsfw: boolean;
  personaId: string;
}

/** Chosen in place of a persona's id. */
export const NO_PERSONA = 'default';

/** The fields that a sheet edits. An empty one of a world with one character shows that one's words. */
export const WORLD_FORM_LABELS = {
  name: {
    title: 'world.form.chatTitle',
    description: 'world.form.chatTitleDescription',
    placeholder: 'world.form.placeholder.chatTitle',
    required: true,
  },
  intro: {
    title: 'world.form.intro',
    description: 'world.form.introDescription',
    placeholder: 'world.form.placeholder.intro',
    required: true,
    height: 150,
  },
  firstChat: {
    title: 'world.form.firstMessage',
    description: 'world.form.firstMessageDescription',
    placeholder: 'world.form.placeholder.firstMessage',
    required: true,
    height: 150,
  },
  biography: {
    title: 'world.form.biography',
    description: 'world.form.biographyDescription',
    placeholder: 'world.form.placeholder.biography',
    required: true,
    height: 120,
  },
  sub_title: {
    title: 'world.form.subtitle',
    description: 'world.form.subtitleDescription',
    placeholder: 'world.form.placeholder.subtitle',
    required: false,
  },
} as const;

export type SheetField = keyof typeof WORLD_FORM_LABELS;

export const WORLD_MAX_LENGTHS: Record<WorldField, number> = {
  name: 20,
  sub_title: 20,
  biography: 100,
  intro: 700,
  firstChat: 700,
  world_description: 700,
};

const orEmpty = (texts: Partial<WorldFormValues>): WorldFormValues => ({
  name: texts.name ?? '',
  sub_title: texts.sub_title ?? '',
  biography: texts.biography ?? '',
  intro: texts.intro ?? '',
  firstChat: texts.firstChat ?? '',
  world_description: texts.world_description ?? '',
});

function textsOf({ messages, world_info, ...chat }: Chat): WorldFormValues {
  return orEmpty({
    ...chat,
    firstChat: messages?.[0]?.content,
    world_description: world_info?.description,
  });
}

/** Whether nobody has written anything yet; a subtitle alone does not count. */
export function isUnwritten({ sub_title: _, ...texts }: WorldFormValues): boolean {
  return Object.values(texts).every((text) => text === '');
}

/** What the form starts with: a character's new chat begins with that character's words. */
export function toWorldForm(chat: Chat): WorldForm {
  const written = textsOf(chat);
  const [only] = chat.type === ChatType.SINGLE ? (chat.characters ?? []) : [];
  const isNew = only !== undefined && isUnwritten(written);
  return {
    texts: isNew
      ? orEmpty({ name: only.name, biography: only.biography, sub_title: only.job })
      : written,
    tags: chat.tags,
    voice: chat.voice_id ?? '',
    nsfw: chat.is_available_nsfw,
    personaId: chat.persona?.id ?? NO_PERSONA,
  };
}

/** The world that was written for the author, around what they have typed meanwhile. */
export function withDraft(texts: WorldFormValues, draft: Partial<ChatDraft>): WorldFormValues {
  const { world, messages, ...rest } = draft;
  const written = orEmpty({
    ...rest,
    world_description: world,
    firstChat: messages?.[0]?.content,
  });
  return orEmpty({ ...written, ...onlyFilled(texts) });
}

const onlyFilled = (texts: WorldFormValues): Partial<WorldFormValues> =>
  Object.fromEntries(Object.entries(texts).filter(([, text]) => text !== ''));

/** A title left blank is the main character's name, as its field tells the author. */
export const withTitle = (texts: WorldFormValues, { characters = [] }: Chat): WorldFormValues => ({
  ...texts,
  name: texts.name || (characters[0]?.name ?? ''),
});

const firstMessage = (content: string): Pick<ChatWriteBody, 'messages'> => ({
  messages: [{ role: 'assistant', content }],
});

/** What still keeps a world from being published, as the author is told. */
export function findGap(
  { type, characters = [] }: Chat,
  texts: WorldFormValues,
  images: MediaProfile[],
): TranslationKey | undefined {
  if (characters.length === 0) return 'character.create.pleaseAddAtLeastOneCharacter';
  if (type === ChatType.MULTI && characters.length === 1) {
    return 'character.create.pleaseAddAtLeast2CharactersForMultiChat';
  }
  if (images.length === 0) return 'character.create.pleaseAddAtLeastOneProfileImage';
  const isWritten = texts.name && texts.intro && texts.firstChat && texts.biography;
  return isWritten ? undefined : 'character.create.pleaseFillInAllRequiredFields';
}

/** What a save sends. Who may see the world is asked when it is published. */
export function toDraftBody(
  { texts, tags, voice, nsfw, personaId }: WorldForm,
  images: MediaProfile[] | null,
): Partial<ChatWriteBody> {
  return {
    ...texts,
    tags,
    ...(voice && { voice_id: voice }),
    is_available_nsfw: nsfw,
    ...(texts.firstChat && firstMessage(texts.firstChat)),
    default_persona_id: personaId === NO_PERSONA ? '' : personaId,
    ...(images && { chat_media: { profiles: images } }),
  };
}

/** What a publication sends: the whole world. */
export function toPublishBody(
  { texts: { firstChat, ...texts }, tags, voice, nsfw, personaId }: WorldForm,
  { type, characters = [] }: Chat,
  images: MediaProfile[],
  isPublic: boolean,
): ChatWriteBody {
  return {
    ...texts,
    ...(voice && { voice_id: voice }),
    ...(personaId !== NO_PERSONA && { default_persona_id: personaId }),
    character_ids: characters.map(({ id }) => id),
    chat_media: { profiles: images },
    ...firstMessage(firstChat),
    tags,
    is_public: isPublic,
    is_available_nsfw: nsfw,
    type,
  };
}
