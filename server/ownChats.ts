import { type Chat, type ChatCharacter, ChatStatus, ChatType } from '@/chat/chatRecords';
import type { MediaProfile, MediaSource } from '@/core/records';

import { badRequest, flagField, forbidden, notFound, refuse, textField } from './answers';
import { isRecord, type JsonRecord, rowOf } from './json';
import { personaOf, requirePersona } from './personas';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

declare module './state' {
  interface State {
    /** Characters that were made for a chat and are not in it, or no longer. */
    spare_characters: Record<string, ChatCharacter & { chat_id: string }>;
  }
}
declareSlice('spare_characters', () => ({}));

const SOURCES: MediaSource[] = ['character_media', 'chat_media', 'media_generation'];
const MAX_PICTURES = 12;
const MAX_TAGS = 20;

export function requireOwnChat(state: State, user: UserRow, id: string): Chat {
  const chat = rowOf(state.chats, id);
  if (!chat || chat.status === ChatStatus.DELETED) notFound('chat');
  if (chat.user_id !== user.id) forbidden();
  return chat;
}

/** A chat that its author may change now: nothing moves while it is being looked at. */
export function requireEditableChat(state: State, user: UserRow, id: string): Chat {
  const chat = requireOwnChat(state, user, id);
  if (chat.status === ChatStatus.PROCESSING) {
    refuse(409, 'CHAT_IN_REVIEW', 'This chat is being reviewed.');
  }
  return chat;
}

function listField(body: JsonRecord, name: string, max: number): unknown[] {
  const list = body[name];
  if (!Array.isArray(list) || list.length > max) {
    badRequest(`"${name}" must be a list of at most ${max}.`);
  }
  return list;
}

export function textsField(body: JsonRecord, name: string, max: number): string[] {
  const texts = listField(body, name, max).filter((text) => typeof text === 'string');
  if (texts.length !== (body[name] as unknown[]).length) badRequest(`"${name}" holds texts only.`);
  return [...new Set(texts)];
}

/** The pictures of `{ profiles }`, each a file of the media folders. */
export function readPictures(media: unknown): MediaProfile[] {
  if (!isRecord(media)) badRequest('"profiles" are missing.');
  return listField(media, 'profiles', MAX_PICTURES).map((picture) => {
    if (!isRecord(picture)) badRequest('A picture is a record.');
    const url = textField(picture, 'url', 300);
    const source = SOURCES.find((each) => each === picture.source);
    if (!/^(\/[\w-][\w.-]*)+$/.test(url)) badRequest('This is no picture of the app.');
    return {
      id: textField(picture, 'id', 100),
      url,
      ...(source && { source }),
      type: picture.type === 'video' ? 'video' : 'image',
    };
  });
}

/** Everybody who was made for a chat, in it or not. */
function madeFor(state: State, chat: Chat): ChatCharacter[] {
  const spare = Object.values(state.spare_characters).filter(({ chat_id }) => chat_id === chat.id);
  return [...(chat.characters ?? []), ...spare.map(({ chat_id: _, ...character }) => character)];
}

export function requireCharacter(state: State, chat: Chat, id: string): ChatCharacter {
  return madeFor(state, chat).find((character) => character.id === id) ?? notFound('character');
}

function readCast(state: State, chat: Chat, body: JsonRecord): ChatCharacter[] {
  const isWorld = chat.type === ChatType.MULTI;
  const max = isWorld ? state.config.multi_chat_max_character_count : 1;
  return textsField(body, 'character_ids', max).map((id) => requireCharacter(state, chat, id));
}

/** Whoever is left out stays at hand: a chat that was edited on two devices loses nobody. */
export function setCast(state: State, chat: Chat, cast: ChatCharacter[]): void {
  for (const character of madeFor(state, chat)) {
    if (cast.some(({ id }) => id === character.id)) delete state.spare_characters[character.id];
    else state.spare_characters[character.id] = { ...character, chat_id: chat.id };
  }
  chat.characters = cast;
  if (chat.statistics) chat.statistics.character_count = cast.length;
}

const asFirstMessage = (content: string): Chat['messages'] =>
  content === '' ? [] : [{ role: 'assistant', content }];

function readFirstMessage(body: JsonRecord): Chat['messages'] {
  if (!('messages' in body)) return asFirstMessage(textField(body, 'firstChat'));
  const [first] = listField(body, 'messages', 1);
  return asFirstMessage(isRecord(first) ? textField(first, 'content') : '');
}

/** What a body says of a chat; what it leaves out is left out here too. */
function readChat(state: State, user: UserRow, chat: Chat, body: JsonRecord): Partial<Chat> {
  const changes: Partial<Chat> = {};
  for (const name of ['name', 'sub_title', 'intro', 'biography'] as const) {
    if (name in body) changes[name] = textField(body, name);
  }
  for (const name of ['is_public', 'is_available_nsfw'] as const) {
    if (name in body) changes[name] = flagField(body, name);
  }
  if ('world_description' in body) {
    changes.world_info = { description: textField(body, 'world_description') };
  }
  if ('messages' in body || 'firstChat' in body) changes.messages = readFirstMessage(body);
  if ('tags' in body) changes.tags = textsField(body, 'tags', MAX_TAGS);
  if ('voice_id' in body) changes.voice_id = textField(body, 'voice_id', 100) || null;
  if ('default_persona_id' in body) {
    const id = textField(body, 'default_persona_id', 100);
    // The author may since have taken the role away that the chat still has.
    const known = chat.persona?.id === id && !rowOf(state.personas, id) ? chat.persona : undefined;
    changes.persona = id === '' ? null : (known ?? personaOf(requirePersona(state, user, id)));
  }
  // Films and posters are not the author's to send.
  if ('chat_media' in body) {
    changes.chat_media = { ...chat.chat_media, profiles: readPictures(body.chat_media) };
  }
  return changes;
}

/** Changes what the body names; a chat's type stays. */
export function changeChat(state: State, user: UserRow, chat: Chat, body: JsonRecord): void {
  const cast = 'character_ids' in body ? readCast(state, chat, body) : undefined;
  Object.assign(chat, readChat(state, user, chat, body));
  if (cast) setCast(state, chat, cast);
}

/** Puts a whole chat before the public, or its new version: what the body leaves out is gone. */
export function publishChat(state: State, user: UserRow, chat: Chat, body: JsonRecord): void {
  const next: Chat = { ...chat, persona: null, voice_id: null };
  Object.assign(next, readChat(state, user, chat, body));
  const cast = 'character_ids' in body ? readCast(state, chat, body) : (chat.characters ?? []);
  const isWhole =
    [next.name, next.intro, next.biography, next.messages?.[0]?.content].every(Boolean) &&
    next.chat_media.profiles.length > 0 &&
    cast.length >= (chat.type === ChatType.MULTI ? 2 : 1);
  if (!isWhole) refuse(400, 'CHAT_INCOMPLETE', 'Something is still missing from this chat.');
  Object.assign(chat, next, { status: ChatStatus.ACTIVE });
  setCast(state, chat, cast);
}
