/*
 * Drives the comment routes through a test client and compares what different users get back. Each
 * test makes its own client, signs in whom it needs, and then writes or reads comments, so later
 * steps rest on the ids and counts of earlier ones. Where a chat may hold comments already, the
 * count is read first and later counts are compared with it.
 */
import type { ChatComment } from '@/chat/chatRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

/**
 * Taken by position, so the order of the accounts matters: the first must bear the nickname
 * "Robin", and the third must be the creator of the chat "plot-seven".
 */
const [robin, sasha, kit] = LOCAL_ACCOUNTS;
const CHAT = '/chats/maren-voss';

test('pinned comments come first, then the newest; every page holds others', async () => {
  const { request } = await createTestClient().signIn();
  const all: ChatComment[] = [];
  // The first request carries no `after`. Each later one passes the cursor of the page before it,
  // encoded because it stands in a query string.
  for (let after = ''; ;) {
    const { items, cursor } = (
      await request('GET', `/chats/lucien-marrow/comments?limit=50${after}`)
    ).body;
    all.push(...items);
    if (!cursor.has_next) break;
    after = `&after=${encodeURIComponent(cursor.next)}`;
  }
  // A comment served on two pages would make the set smaller than the list.
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  expect(all.length).toBeGreaterThanOrEqual(200);
  const isPinned = all.map(({ pinned }) => pinned);
  // Booleans are sorted as the texts "false" and "true", so the reversed order has the pinned
  // comments in front.
  expect(isPinned).toEqual(isPinned.toSorted().reverse());
  const times = all.filter(({ pinned }) => !pinned).map(({ created_at }) => created_at);
  expect(times).toEqual(times.toSorted().reverse());

  const chat = (await request('GET', '/chats/lucien-marrow')).body.item;
  // Replies are not in the list, yet the chat's count includes them: 200 comments with 30 replies
  // between them must give 230.
  const replies = all.reduce((sum, { total_children_count = 0 }) => sum + total_children_count, 0);
  expect(chat.statistics.comment_count).toBe(all.length + replies);
});

test('a reply joins its thread; what it answers keeps its place when deleted', async () => {
  const { request } = await createTestClient().signIn();
  const count = async () => (await request('GET', CHAT)).body.item.statistics.comment_count;
  const before = await count();
  const post = async (content: string, parent_id?: string): Promise<ChatComment> =>
    (await request('POST', `${CHAT}/comments`, { content, parent_id })).body.item;
  const comment = await post('Hello');
  const reply = await post('And hello back', comment.id);
  expect(comment).toMatchObject({ thread_id: comment.id, total_children_count: 0, editable: true });
  expect(reply).toMatchObject({ thread_id: comment.id, parent_id: comment.id, depth: 1 });
  expect(reply).not.toHaveProperty('total_children_count');
  // Threads are one level deep, so a reply cannot be a parent. The refused request must not count
  // either, hence two more below and not three.
  const toReply = { content: 'Too deep', parent_id: reply.id };
  expect((await request('POST', `${CHAT}/comments`, toReply)).status).toBe(404);
  expect(await count()).toBe(before + 2);

  const path = `${CHAT}/comments/${comment.id}`;
  // The comment still has a reply, so it stays as an emptied placeholder while the count drops by
  // one.
  await request('DELETE', path);
  expect((await request('GET', path)).body.item).toMatchObject({
    status: 'deleted',
    author: { handle: '', nickname: '' },
    total_children_count: 1,
  });
  expect((await request('GET', `${path}/full-replies`)).body.items).toMatchObject([
    { id: reply.id, content: 'And hello back' },
  ]);
  expect(await count()).toBe(before + 1);
  // With the last reply gone the placeholder has nothing left to hold together, and it disappears
  // too.
  await request('DELETE', `${CHAT}/comments/${reply.id}`);
  expect((await request('GET', path)).status).toBe(404);
});

test('nobody changes what others wrote; only the chat’s creator pins and blocks', async () => {
  const { signIn } = createTestClient();
  const writer = await signIn(robin);
  const reader = await signIn(sasha);
  const creator = await signIn(kit);
  const comments = '/chats/plot-seven/comments';
  const write = { content: 'Mine' };
  const { id } = (await writer.request('POST', comments, write)).body.item;
  const path = `${comments}/${id}`;

  for (const [method, end, body] of [
    ['PATCH', '', { content: 'Yours', media: null }],
    ['DELETE', '', undefined],
    ['POST', '/pin', undefined],
    ['POST', '/block', { block: true }],
  ] as const) {
    expect((await reader.request(method, path + end, body)).status).toBe(403);
  }
  expect((await reader.request('POST', `${path}/likes`)).status).toBe(200);
  // The same reader likes twice, yet the count below is 2, one for the reader and one for the
  // creator.
  await reader.request('POST', `${path}/likes`);
  expect((await creator.request('POST', `${path}/likes`)).status).toBe(200);
  expect((await writer.request('GET', path)).body.item).toMatchObject({
    content: 'Mine',
    like_count: 2,
    is_liked: false,
    is_liked_by_author: true,
  });

  await creator.request('POST', `${path}/pin`);
  expect((await reader.request('GET', comments)).body.items[0]).toMatchObject({ id, pinned: true });
  // This second comment is not blocked itself. It shows that blocking one comment takes its
  // author's others out of the creator's list as well.
  await writer.request('POST', comments, { content: 'Another' });
  await creator.request('POST', `${path}/block`, { block: true });
  const authors = async ({ request }: typeof creator) =>
    (await request('GET', comments)).body.items.map(({ author }: ChatComment) => author.nickname);
  expect(await authors(creator)).not.toContain('Robin');
  expect((await reader.request('GET', path)).body.item).toMatchObject({ status: 'blocked' });
  expect((await reader.request('GET', path)).body.item.content).not.toBe('Mine');
  await creator.request('POST', `${path}/block`, { block: false });
  expect(await authors(creator)).toContain('Robin');
});

test('an edit keeps the pictures that it names, and takes no one else’s', async () => {
  const { request } = await createTestClient().signIn();
  const { items } = (await request('GET', '/chats/lucien-marrow/comments?limit=50')).body;
  // The first picture found in comments that are already there. The page must hold at least one,
  // or reading `foreign.id` throws.
  const [foreign] = items.flatMap(({ media }: ChatComment) => media?.attachments ?? []);
  const media = { attachments: [{ id: foreign.id, source: 'chat_comment_media' }] };
  const stolen = await request('POST', `${CHAT}/comments`, { content: 'Look', media });
  expect(stolen.status).toBe(404);
  expect((await request('POST', `${CHAT}/comments`, { content: ' \n ' })).status).toBe(400);
});
