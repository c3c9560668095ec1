/*
 * Tests the stories through their endpoints: the seed data, paying for segments, publishing from a
 * conversation, the rights of the owner, and the lists. The tests that send requests create a
 * client of their own and sign in one or two accounts on it, so that two users can meet in the
 * same state. Many of the numbers follow from segments of 20 messages, the first of which is free.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { seedStories } from './seed/stories';
import { createTestClient } from './testClient';

/**
 * Taken by position, so the order of the accounts matters: the third must be the one that owns the
 * conversation kit-maren-voss.
 */
const [robin, other, kit] = LOCAL_ACCOUNTS;
const LOCKED = '/conversation-stories/version-four-with-the-melon';

/**
 * Worked out from the client itself: signIn returns a promise, and request is a field of what it
 * resolves to.
 */
type Request = Awaited<ReturnType<ReturnType<typeof createTestClient>['signIn']>>['request'];
const kepsOf = async (request: Request) =>
  (await request('GET', '/user/point?currency_code=kep')).body.item.current_amount;

test('thirty stories to start with: whole, balanced, with a line that stands for each', () => {
  expect(seedStories).toHaveLength(30);
  expect(new Set(seedStories.map(({ id }) => id)).size).toBe(30);
  for (const { title, chat_name, messages, highlight_id, free_count } of seedStories) {
    expect(title.length).toBeLessThanOrEqual(40);
    expect(chat_name).not.toBe('');
    expect(messages.length).toBeGreaterThanOrEqual(20);
    // At least one whole segment can be read without paying.
    expect(free_count).toBeGreaterThanOrEqual(20);
    const highlight = messages.find(({ id }) => id === highlight_id);
    expect(highlight?.content_type).toBe('text');
    for (const { content } of messages) {
      // Asterisks and quotation marks come in pairs, so an odd number means that one was left open
      // in that message.
      expect((content.match(/\*/g) ?? []).length % 2).toBe(0);
      expect((content.match(/"/g) ?? []).length % 2).toBe(0);
    }
  }
});

test('the stories of the account with a past are cut from its long talk', async () => {
  const { signIn, state } = createTestClient();
  const { userId } = await signIn(kit);
  const own = Object.values(state.stories).filter(({ user_id }) => user_id === userId);
  expect(own).toHaveLength(2);
  for (const { messages, highlight_id } of own) {
    expect(messages.length).toBeGreaterThanOrEqual(20);
    expect(messages.map(({ id }) => id)).toContain(highlight_id);
  }
});

test('a segment is read once it is paid for, and paid for once', async () => {
  const { signIn } = createTestClient();
  const { request } = await signIn(kit);
  const first = (await request('GET', `${LOCKED}/messages?limit=50`)).body;
  // 50 were asked for, but reading stops where the unpaid part begins. The cursor then names the
  // place to go on from and its price.
  expect(first.items).toHaveLength(20);
  expect(first.cursor).toEqual({
    from: 1,
    has_next: true,
    next: '20',
    next_accessible: false,
    next_purchase_point: 30,
  });
  expect((await request('GET', `${LOCKED}/messages?after=20`)).status).toBe(402);

  const keps = await kepsOf(request);
  const buy = () => request('POST', `${LOCKED}/purchase`, { cursor: '20' });
  // The calls run one after the other, and the second succeeds as well. The balance below shows
  // that it cost nothing: it drops by 30, not 60.
  expect([(await buy()).status, (await buy()).status]).toEqual([200, 200]);
  expect(await kepsOf(request)).toBe(keps - 30);
  const second = (await request('GET', `${LOCKED}/messages?after=20`)).body;
  expect(second.items).toHaveLength(20);
  expect(second.cursor).toEqual({ from: 2, has_next: false });
  const whole = (await request('GET', `${LOCKED}/messages?limit=100`)).body;
  // The 20 free messages and the 20 bought ones now come in one answer.
  expect(whole.items).toHaveLength(40);

  // Signed in on the same client, so the purchase is there, but it opens the segment only for the
  // account that paid.
  const stranger = await signIn(other);
  expect((await stranger.request('GET', `${LOCKED}/messages?after=20`)).status).toBe(402);
});

test('whoever has too little is refused and keeps it', async () => {
  const { signIn, state } = createTestClient();
  const { request } = await signIn(robin);
  // Emptied after the sign-in, so that nothing is left to pay the price of 30 with.
  state.points = {};
  expect((await request('POST', `${LOCKED}/purchase`, { cursor: '20' })).status).toBe(402);
  // The refused purchase must not have opened the segment either.
  expect((await request('GET', `${LOCKED}/messages?after=20`)).status).toBe(402);
  // A story without a price can be unlocked even with no balance at all.
  const free = '/conversation-stories/supper-nine-years-late';
  expect((await request('POST', `${free}/purchase`, { cursor: '20' })).status).toBe(200);
  expect((await request('GET', `${free}/messages?after=20`)).status).toBe(200);
});

test('a story holds the chosen messages, and keeps them when the conversation is gone', async () => {
  const { signIn } = createTestClient();
  const { request } = await signIn(kit);
  const said: ConversationMessage[] = (
    await request('GET', '/v1/conversations/kit-maren-voss/messages?page_size=100')
  ).body.items;
  // Gives 43 messages: two whole segments of 20 and 3 left over. The filter comes first, so the
  // cut counts only real messages of the conversation.
  const chosen = said.filter(({ type }) => type === 'conversation').slice(3, 46);
  // The highlight defaults to the fifth chosen message and is sent as a string, while the list
  // holds numbers.
  const publish = (seq_list: unknown, highlight = chosen[4]?.seq) =>
    request('POST', '/conversations/kit-maren-voss/stories', {
      title: ' Our lamp ',
      description: 'x',
      seq_list,
      highlight_message_seq: String(highlight),
    });
  const numbers = chosen.map(({ seq }) => seq);
  // 19 is one message short of the smallest story.
  expect((await publish(numbers.slice(0, 19))).status).toBe(400);
  // One number that the conversation does not have spoils the whole list.
  expect((await publish([...numbers, 9999])).status).toBe(400);
  // The list is the one that is accepted in the next call, so it is the highlight alone that is
  // refused: it has to be among the chosen messages.
  expect((await publish(numbers, 1)).status).toBe(400);
  const { id } = (await publish(numbers)).body.item;
  // Publishing the same choice again returns the existing story and does not make a second one.
  expect((await publish(numbers)).body.item.id).toBe(id);
  // Deleted before the story is read, so the messages below can come only from the story's own
  // copy.
  await request('DELETE', '/conversations/kit-maren-voss');

  const story = `/conversation-stories/${id}`;
  const { items, cursor } = (await request('GET', `${story}/messages?limit=100`)).body;
  // The story runs in the opposite direction to the list of the conversation, hence the reverse.
  expect(items.map(({ content }: ConversationMessage) => content)).toEqual(
    chosen.map(({ content }) => content).reverse(),
  );
  expect(cursor.has_next).toBe(false);
  // The title was sent with spaces around it and comes back trimmed.
  expect((await request('GET', story)).body.item).toMatchObject({
    title: 'Our lamp',
    is_owner: true,
    highlight_message: { content: chosen[4]?.content },
    author: { handle: 'kitlarsen' },
  });

  const stranger = await signIn(other);
  // The stranger and the owner send the same body, so the 403 and the 200 differ only by who asks.
  const edit = { title: 'Mine', description: 'y', highlight_message_id: items[0].id };
  expect((await stranger.request('PATCH', story, edit)).status).toBe(403);
  expect((await stranger.request('DELETE', story)).status).toBe(403);
  expect((await stranger.request('GET', `${story}/messages?limit=100`)).body.items).toHaveLength(
    23, // what is left over beside a whole segment is free as well
  );
  expect((await request('PATCH', story, edit)).status).toBe(200);
  expect((await request('DELETE', story)).status).toBe(200);
  // The owner's delete is final: the address of the story no longer answers.
  expect((await request('GET', story)).status).toBe(404);
});

test('each list holds its stories, and none of whom the reader has blocked', async () => {
  const { request } = await createTestClient().signIn(robin);
  const list = async (path: string) => (await request('GET', path)).body;
  const byMira = '/creators/miraloves/conversation-stories';
  const page = await list(byMira);
  expect(page.items).toHaveLength(20);
  // The creator has 21 stories: 20 on the first page and one behind the cursor.
  expect((await list(`${byMira}?after=${page.cursor.next}`)).items).toHaveLength(1);
  // A creator without stories gives an empty list, not an error.
  expect((await list('/creators/coldbrew.cam/conversation-stories')).items).toEqual([]);
  expect((await list('/chats/maren-voss/conversation-stories')).items).toHaveLength(1);

  const like = (conversation_story_id: string) =>
    request('POST', '/user/favorite-conversation-stories', { conversation_story_id });
  await like('twenty-to-four');
  await like('the-middle-shelf');
  // The latest like comes first, so with a limit of 1 the story liked second is on this page and
  // the other one follows behind the cursor.
  const liked = await list('/user/favorite-conversation-stories?limit=1');
  expect(liked).toMatchObject({
    items: [{ id: 'the-middle-shelf', is_favorite: true, statistics: { favorite_count: 2042 } }],
    cursor: { has_next: true },
  });
  // The cursor's id goes into a query, so characters with a meaning there have to be encoded.
  const rest = `/user/favorite-conversation-stories?after=${encodeURIComponent(liked.cursor.id)}`;
  expect((await list(rest)).items).toMatchObject([{ id: 'twenty-to-four' }]);

  await request('POST', '/creators/miraloves/block', { block: true });
  // The 30 seed stories less the 21 of the blocked creator. Both liked stories are hers too, so
  // the list of favourites ends up empty.
  expect((await list('/conversation-stories?limit=100')).items).toHaveLength(9);
  expect((await list('/user/favorite-conversation-stories')).items).toEqual([]);
});
