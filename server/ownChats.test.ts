/*
 * Follows chats through their author's hands: drafting, publishing, editing, hiding, and the
 * refusals along the way. `createWorld` sets up a fresh server with a world of Robin's and
 * characters made for it but not yet in its cast. The tests then tell PATCH, which changes only
 * what is named, from PUT, which publishes and drops an omitted voice or persona. A few steps
 * reach into the state directly where the API offers no short way.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

const [robin, mara, kit] = LOCAL_ACCOUNTS;
const picture = { id: 'p1', url: '/uploads/p1.png', source: 'character_media' };
const sheet = (name: string) => ({
  name,
  gender: 'female',
  age: 34,
  birth_date: null,
  job: 'Lamplighter',
  biography: 'Keeps the lamps of a town that is mostly fog.',
  description: 'Has a brother at sea.',
  character_media: { profiles: [picture] },
});
/**
 * Everything a publication needs except `character_ids`, which exist only once a test has made its
 * characters.
 */
const whole = {
  name: 'Fogmouth',
  sub_title: '',
  intro: 'The last boat has gone.',
  biography: 'Three people and a lighthouse.',
  world_description: 'Fog, every day but one.',
  messages: [{ role: 'assistant', content: '"You’re late."' }],
  tags: ['Romance', 'Fog'],
  chat_media: { profiles: [{ ...picture, source: 'chat_media' }] },
  is_public: true,
  is_available_nsfw: false,
  type: 'multi',
};

async function createWorld(names: string[]) {
  const client = createTestClient();
  const author = await client.signIn(robin);
  const { id } = (await author.request('POST', '/user/chats', { type: 'multi' })).body.item;
  const path = `/user/chats/${id}`;
  const character_ids: string[] = [];
  // One after the other, so that `character_ids` has the same order as `names`.
  for (const name of names) {
    const { body } = await author.request('POST', `${path}/characters`, sheet(name));
    character_ids.push(body.item.id);
  }
  const read = async () => (await author.request('GET', path)).body.item;
  return { ...client, ...author, id, path, character_ids, read };
}

test('a world is written, published, found, talked to, and changed', async () => {
  const { id, path, request, read, signIn, character_ids } = await createWorld(['Ada', 'Bo']);
  // Being made for a chat does not put a character into it: until a cast is chosen they are only
  // kept at hand.
  expect((await request('GET', `${path}/characters`)).body.items).toEqual([]);
  await request('PATCH', path, { character_ids, type: 'multi' });
  expect(await read()).toMatchObject({
    status: 'draft',
    characters: [{ name: 'Ada' }, { name: 'Bo' }],
  });
  // Even the author cannot start a conversation with a draft.
  expect((await request('POST', '/conversations', { chat_id: id })).status).toBe(400);

  const reader = await signIn(mara);
  const find = async (list: string) =>
    (await reader.request('GET', list)).body.items.map((chat: { id: string }) => chat.id);
  const lists = ['/search/chats?keyword=fogmouth', '/chats?sort_by=for_you', '/ranked-chats'];
  // Before publication the world is missing from the search, and its direct address is closed to
  // others; the same search must find it right after the PUT.
  expect(await find(lists[0] ?? '')).toEqual([]);
  expect((await reader.request('GET', `/chats/${id}`)).status).toBe(403);
  expect((await request('PUT', path, { ...whole, character_ids })).status).toBe(200);
  expect(await find(lists[0] ?? '')).toEqual([id]);
  expect(await find(lists[1] ?? '')).toContain(id);
  // The list is chosen by tag, and `Romance` is among the tags just published.
  expect(await find('/chats?sort_by=romance')).toContain(id);
  expect((await reader.request('GET', `/chats/${id}`)).body.item).toMatchObject({
    world_info: { description: 'Fog, every day but one.' },
    creator: { nickname: 'Robin' },
    statistics: { character_count: 2 },
  });

  const persona_id = (await reader.request('GET', '/user/personas')).body.items[0].id;
  await reader.request('POST', '/conversations', { chat_id: id, persona_id, name: '' });
  // The one message is there before the reader has said anything.
  expect((await read()).statistics).toMatchObject({
    conversation_count: 1,
    conversation_message_count: 1,
  });

  // The character keeps its id under the new name, so the reversed list of the old ids gives Bo
  // and then Adele. The order of the ids is the order of the cast, and editing leaves the chat
  // published.
  await request('PUT', `${path}/characters/${character_ids[0]}`, sheet('Adele'));
  await request('PATCH', path, { character_ids: [...character_ids].reverse() });
  expect(await read()).toMatchObject({
    status: 'active',
    characters: [{ name: 'Bo' }, { name: 'Adele' }],
  });
  // Publishing with `is_public` off takes the world out of the search again.
  await request('PUT', path, { ...whole, character_ids, is_public: false });
  expect(await find(lists[0] ?? '')).toEqual([]);
});

test('what an author leaves out of a draft stays, and of a publication goes', async () => {
  const { path, request, read, character_ids } = await createWorld(['Ada', 'Bo']);
  const persona = (await request('GET', '/user/personas')).body.items[0];
  // Both forms of the first message are sent with the same text; `messages` is the one that is
  // read when both are there.
  await request('PATCH', path, {
    firstChat: 'Hello?',
    messages: [{ role: 'assistant', content: 'Hello?' }],
    voice_id: 'low',
    default_persona_id: persona.id,
  });
  await request('PATCH', path, { name: 'Fogmouth' });
  expect(await read()).toMatchObject({
    name: 'Fogmouth',
    messages: [{ content: 'Hello?' }],
    voice_id: 'low',
    persona: { id: persona.id },
  });
  // Empty texts clear, unlike fields left out: the first message becomes an empty list and the
  // persona null.
  await request('PATCH', path, { firstChat: '', default_persona_id: '' });
  expect(await read()).toMatchObject({ messages: [], persona: null });

  // The persona is set again so that the PUT has something to drop; the voice is still there from
  // the first PATCH.
  await request('PATCH', path, { default_persona_id: persona.id });
  await request('PUT', path, { ...whole, character_ids });
  expect(await read()).toMatchObject({ persona: null, voice_id: null });
});

test('new pictures leave the film and the poster of a chat where they are', async () => {
  const { state, signIn } = createTestClient();
  const { request, userId } = await signIn(robin);
  const chat = state.chats['lucien-marrow'];
  if (!chat) throw new Error('no chat');
  // Hands a seeded chat to Robin directly in the state, because only an author may change it and
  // this one already has a film and a poster.
  chat.user_id = userId;
  const { promos, posters } = chat.chat_media;
  await request('PATCH', `/user/chats/${chat.id}`, { chat_media: { profiles: [picture] } });
  // The pictures are replaced as a whole, and each comes back with a `type`, which is `image`
  // unless `video` was sent.
  expect((await request('GET', `/user/chats/${chat.id}`)).body.item.chat_media).toEqual({
    profiles: [{ ...picture, type: 'image' }],
    promos,
    posters,
  });
});

test('only the author changes a chat, and nobody publishes half of one', async () => {
  const { path, request, signIn, read, character_ids } = await createWorld(['Ada', 'Bo']);
  const [ada = ''] = character_ids;
  const stranger = await signIn(mara);
  // The bodies are ones the author could send, so the refusal comes from who is asking and not
  // from what is sent.
  for (const [method, address, body] of [
    ['GET', path, undefined],
    ['PATCH', path, { name: 'Mine' }],
    ['PUT', path, { ...whole, character_ids }],
    ['DELETE', path, undefined],
    ['GET', `${path}/characters`, undefined],
    ['POST', `${path}/characters`, sheet('Eve')],
    ['PUT', `${path}/characters/${ada}`, sheet('Eve')],
    ['DELETE', `${path}/characters/${ada}`, undefined],
  ] as const) {
    expect((await stranger.request(method, address, body)).status).toBe(403);
  }
  // Each entry spoils one thing: a world with a single character, no name, no first message, no
  // picture, a picture address that begins with two slashes, and a character not made for this
  // world.
  for (const missing of [
    { character_ids: [ada] },
    { name: '' },
    { messages: [] },
    { chat_media: { profiles: [] } },
    { chat_media: { profiles: [{ id: 'x', url: '//elsewhere.example/x.png' }] } },
    { character_ids: [ada, 'marguerite'] },
  ]) {
    // `missing` is spread last so that it can replace the good `character_ids` as well.
    const { status } = await request('PUT', path, { ...whole, character_ids, ...missing });
    expect(status).toBeGreaterThanOrEqual(400);
  }
  // Six refused attempts must leave no trace. Publishing gathers its changes in a copy and touches
  // the chat only when it is whole. `pending` is the status of a world that has not been saved
  // since it was made.
  expect(await read()).toMatchObject({ status: 'pending', name: '', characters: [] });

  const author = await signIn(kit);
  // Kit is the author here, as a stranger would get 403 first. The 409 comes from the chat's
  // status: it is being looked at and may not change meanwhile.
  expect((await author.request('PATCH', '/user/chats/juniper-falk', { name: 'X' })).status).toBe(
    409,
  );
});
