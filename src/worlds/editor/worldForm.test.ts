/*
 * Pins down how a chat becomes an editable form and how that form becomes the body of a draft save
 * or a publication. The tests share one unwritten single chat with one character, and each varies
 * only what its rule depends on.
 */
import type { Chat } from '@/chat/chatRecords';

import {
  findGap,
  toDraftBody,
  toPublishBody,
  toWorldForm,
  withDraft,
  withTitle,
} from './worldForm';

const ada = {
  id: 'ada',
  name: 'Ada',
  gender: 'female',
  biography: 'Lights lamps.',
  job: 'Lamplighter',
} as const;
/**
 * The empty name makes this chat count as new, so the form falls back on the character.
 */
const chat: Chat = {
  id: 'fog',
  user_id: 'me',
  type: 'single',
  status: 'pending',
  name: '',
  is_public: true,
  is_available_nsfw: false,
  is_favorite: false,
  tags: [],
  characters: [ada],
  chat_media: { profiles: [] },
  created_at: '',
  updated_at: '',
};
const draft = {
  name: 'Fogmouth',
  intro: 'The last boat has gone.',
  world: 'Fog.',
  messages: [{ content: 'You’re late.' }],
};

test('a new chat begins with its character’s words, a written one with its own', () => {
  // The subtitle comes from the character's job, although the chat brings one of its own.
  expect(toWorldForm({ ...chat, sub_title: '34, Lamplighter' }).texts).toMatchObject({
    name: 'Ada',
    biography: 'Lights lamps.',
    sub_title: 'Lamplighter',
    intro: '',
  });
  // Once a chat has a name and a message, an empty biography stays empty and is not taken from
  // Ada.
  const written = { ...chat, name: 'Fog', messages: [{ role: 'assistant', content: 'Hm.' }] };
  expect(toWorldForm(written as Chat).texts).toMatchObject({
    name: 'Fog',
    biography: '',
    firstChat: 'Hm.',
  });
  // A chat of type "multi" does not borrow its name from a character.
  expect(toWorldForm({ ...chat, type: 'multi' }).texts.name).toBe('');
});

test('a written draft fills what the author has left empty, whatever it lacks itself', () => {
  const { texts } = toWorldForm({ ...chat, type: 'multi' });
  // "Mine" survives because it was filled already. The draft's `world` lands in
  // `world_description` and its first message in `firstChat`; fields the draft lacks stay empty.
  expect(withDraft({ ...texts, name: 'Mine' }, draft)).toEqual({
    name: 'Mine',
    sub_title: '',
    biography: '',
    intro: 'The last boat has gone.',
    firstChat: 'You’re late.',
    world_description: 'Fog.',
  });
  // An empty draft changes nothing.
  expect(withDraft(texts, {})).toEqual(texts);
});

test('the author hears of one gap at a time; a subtitle may be missing', () => {
  const texts = { ...toWorldForm(chat).texts, sub_title: '', intro: 'Fog.', firstChat: 'Hm.' };
  const image = { id: 'p', url: '/p.webp' };
  const world: Chat = { ...chat, type: 'multi' };
  // Each case leaves a different first gap. The first lacks both characters and a picture, yet
  // only the characters are named; the second has a picture but one character where two are
  // needed. The last passes with its subtitle still empty.
  const gaps = [
    findGap({ ...world, characters: [] }, texts, []),
    findGap(world, texts, [image]),
    findGap(chat, texts, []),
    findGap(chat, { ...texts, intro: '' }, [image]),
    findGap(chat, texts, [image]),
  ];
  // Only the last part of each translation key is compared; no gap gives undefined.
  expect(gaps.map((gap) => gap?.split('.').at(-1))).toEqual([
    'pleaseAddAtLeastOneCharacter',
    'pleaseAddAtLeast2CharactersForMultiChat',
    'pleaseAddAtLeastOneProfileImage',
    'pleaseFillInAllRequiredFields',
    undefined,
  ]);
});

test('a title left blank is the name of the main character', () => {
  const { texts } = toWorldForm(chat);
  expect(withTitle({ ...texts, name: '' }, chat).name).toBe('Ada');
  expect(withTitle({ ...texts, name: 'Fog' }, chat).name).toBe('Fog');
  // With no character to take a name from, the title stays empty.
  expect(withTitle({ ...texts, name: '' }, { ...chat, characters: [] }).name).toBe('');
});

test('a save says what was emptied, and keeps quiet about what it does not know', () => {
  const form = toWorldForm(chat);
  // Null pictures mean that none are known, so `chat_media` is left out, whereas the empty list
  // further down is sent as an empty list.
  const body = toDraftBody(form, null);
  // An emptied first message travels as `firstChat: ''`, without `messages`; once there is text,
  // `messages` carries it.
  expect(body).toMatchObject({ firstChat: '', tags: [], default_persona_id: '' });
  for (const name of ['messages', 'voice_id', 'chat_media', 'is_public']) {
    expect(body).not.toHaveProperty(name);
  }
  const texts = { ...form.texts, firstChat: 'Hello.' };
  expect(toDraftBody({ ...form, texts, personaId: 'captain' }, [])).toMatchObject({
    messages: [{ role: 'assistant', content: 'Hello.' }],
    default_persona_id: 'captain',
    chat_media: { profiles: [] },
  });
});

test('a publication sends the whole world', () => {
  // The chat itself is public, so the expected `is_public: false` can only come from the last
  // argument.
  const body = toPublishBody(toWorldForm(chat), chat, [{ id: 'p', url: '/p.webp' }], false);
  // Unlike a draft save, a publication sends a message even when its text is empty. `toEqual`
  // passes over keys whose value is undefined.
  expect(body).toEqual({
    name: 'Ada',
    sub_title: 'Lamplighter',
    biography: 'Lights lamps.',
    intro: '',
    world_description: '',
    character_ids: ['ada'],
    chat_media: { profiles: [{ id: 'p', url: '/p.webp' }] },
    messages: [{ role: 'assistant', content: '' }],
    tags: [],
    is_public: false,
    is_available_nsfw: false,
    type: 'single',
  });
});
