/*
 * Builds a chat record out of an editor's unsaved state, and reads such a record back from text.
 * The reader checks the shape before it lets the text pass as a `Chat`.
 */
import type { Persona } from '@/characters/personas/personaRecords';
import type { Chat } from '@/chat/chatRecords';
import type { MediaProfile } from '@/core/records';

import type { WorldForm } from '../worldForm';

interface PreviewOptions {
  chat: Chat;
  form: WorldForm;
  personas: Persona[];
  images: MediaProfile[];
}

/** The world as it would be if it were published now. */
export function buildWorldPreviewDto({ chat, form, personas, images }: PreviewOptions): Chat {
  // These two are taken out because a chat holds them elsewhere, in `messages` and `world_info`;
  // the other texts have the same names in both.
  const { firstChat, world_description, ...texts } = form.texts;
  // Later keys win, so the form's values replace those of the saved chat.
  return {
    ...chat,
    ...texts,
    messages: firstChat ? [{ role: 'assistant', content: firstChat }] : [],
    world_info: { description: world_description },
    tags: form.tags,
    voice_id: form.voice,
    is_available_nsfw: form.nsfw,
    is_public: true,
    persona: personas.find(({ id }) => id === form.personaId),
    chat_media: { profiles: images },
  };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
const isText = (value: unknown) => typeof value === 'string';
/**
 * An empty list passes, so a world without tags or pictures is still whole.
 */
const isListOf = (isOne: (value: unknown) => boolean, value: unknown) =>
  Array.isArray(value) && value.every(isOne);
const isPicture = (value: unknown) => isRecord(value) && isText(value.url);
const isCharacter = (value: unknown) => isRecord(value) && isText(value.id) && isText(value.name);

/** An address can be cut, or written by anyone. */
export function readWorldPreview(data: string | undefined): Chat | undefined {
  try {
    // Missing data becomes an empty string, which `JSON.parse` rejects, so it ends in the `catch`
    // like text that was cut short.
    const chat: unknown = JSON.parse(data ?? '');
    const isWhole =
      isRecord(chat) &&
      isRecord(chat.chat_media) &&
      isListOf(isPicture, chat.chat_media.profiles) &&
      isListOf(isText, chat.tags) &&
      isListOf(isCharacter, chat.characters) &&
      [chat.id, chat.name, chat.sub_title, chat.biography, chat.intro].every(isText);
    return isWhole ? (chat as unknown as Chat) : undefined;
  } catch {
    return undefined;
  }
}
