/*
 * Lets users list, create, change and delete the characters of their own chats. Reading needs a
 * chat that is the user's own, writing one that is editable too. A new character waits in
 * `state.spare_characters`, and changes and deletions have to reckon with both places where one
 * may be kept.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { type ChatCharacter, ChatType } from '@/chat/chatRecords';
import type { Gender } from '@/core/records';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  requireUser,
  sendItem,
  sendItems,
  sendSuccess,
  textField,
} from './answers';
import type { JsonRecord } from './json';
import {
  readPictures,
  requireCharacter,
  requireEditableChat,
  requireOwnChat,
  setCast,
  textsField,
} from './ownChats';
import type { LocalServer } from './server';

const GENDERS: Gender[] = ['male', 'female', 'non_binary', 'none'];

/**
 * Missing and null both give null. 30 and -5 pass, while 3.5 and "30" are refused.
 */
function wholeNumber(body: JsonRecord, name: string): number | null {
  const value = body[name] ?? null;
  if (value === null || (typeof value === 'number' && Number.isInteger(value))) return value;
  badRequest(`"${name}" must be a whole number.`);
}

/**
 * Reads a complete character, not a patch: an optional field that the body leaves out comes back
 * empty, so a change that omits `job` clears the job.
 */
function readCharacter(body: JsonRecord): Omit<ChatCharacter, 'id'> {
  const gender = GENDERS.find((each) => each === body.gender);
  const name = textField(body, 'name').trim();
  if (!gender || name === '') badRequest('A character needs a name and a known gender.');
  const text = (key: string) => (body[key] == null ? '' : textField(body, key));
  return {
    name,
    gender,
    age: wholeNumber(body, 'age'),
    birth_date: wholeNumber(body, 'birth_date'),
    job: text('job'),
    biography: text('biography'),
    description: text('description'),
    speech: text('speech'),
    kinks: text('kinks'),
    powers: text('powers'),
    tags: 'tags' in body ? textsField(body, 'tags', 20) : [],
    character_media: { profiles: readPictures(body.character_media) },
  };
}

/** Who lives in a user's own chats. A new character is in its chat once the chat names it. */
export function userCharacterRoutes({ state }: LocalServer) {
  const editable = (c: ApiContext) =>
    requireEditableChat(state, requireUser(c), c.req.param('id') ?? '');
  const own = (c: ApiContext) => requireOwnChat(state, requireUser(c), c.req.param('id') ?? '');

  return new Hono<ApiEnv>()
    .get('/user/chats/:id/characters', (c) => sendItems(c, own(c).characters ?? []))
    .get('/user/chats/:id/characters/:character', (c) =>
      sendItem(c, requireCharacter(state, own(c), c.req.param('character'))),
    )
    .post('/user/chats/:id/characters', async (c) => {
      const chat = editable(c);
      // The id comes from here alone, since `readCharacter` does not pass on one in the body.
      const character = { id: randomUUID(), ...readCharacter(await bodyOf(c)) };
      // The spare row remembers its chat; the chat's own list of characters is not touched yet.
      state.spare_characters[character.id] = { ...character, chat_id: chat.id };
      return sendItem(c, character);
    })
    .put('/user/chats/:id/characters/:character', async (c) => {
      const character = requireCharacter(state, editable(c), c.req.param('character'));
      const changes = readCharacter(await bodyOf(c));
      const spare = state.spare_characters[character.id];
      // A spare row takes the changes if there is one, otherwise the character that was found.
      // `changes` holds neither `id` nor `chat_id`, so both survive.
      Object.assign(spare ?? character, changes);
      // Merged anew, so the answer shows the changes whichever object took them, and leaves out
      // the spare row's `chat_id`.
      return sendItem(c, { ...character, ...changes });
    })
    .delete('/user/chats/:id/characters/:character', (c) => {
      const chat = editable(c);
      const { id } = requireCharacter(state, chat, c.req.param('character'));
      // Checked before anything is removed, so a refused request leaves both chat and character
      // alone.
      if (chat.type === ChatType.SINGLE) badRequest('This chat is its character.');
      setCast(state, chat, chat.characters?.filter((character) => character.id !== id) ?? []);
      // Comes last, so that no spare row is left over, whatever `setCast` did with the removed
      // character.
      delete state.spare_characters[id];
      return sendSuccess(c);
    });
}
