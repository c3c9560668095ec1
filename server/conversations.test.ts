/*
 * Plays whole conversations against the server: sending, streaming replies, paying, editing,
 * rewinding and moving to the next stage. Each test opens a fresh room with `openRoom`, whose
 * helpers share one client, one user and one conversation. Sending gives the id of a pending
 * reply, reading its stream brings that reply to its end, and the list then shows the result. Some
 * tests reach into the server's state or rules to set up time, balances or failures that requests
 * alone would not give.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

/**
 * Signs in, takes the user's first persona and begins a conversation, which already holds a
 * greeting. The client's and the user's own members are returned along with the helpers, so a test
 * can also reach `state`, `rules` and `signIn`.
 */
async function openRoom() {
  const client = createTestClient();
  const user = await client.signIn();
  const { request } = user;
  const [persona] = (await request('GET', '/user/personas')).body.items;
  const created = await request('POST', '/conversations', {
    name: '',
    chat_id: 'maren-voss',
    persona_id: persona.id,
    sync_character: false,
    sync_persona: false,
  });
  const id: string = created.body.item.id;

  // The newest message comes first here, the reverse of the order in `messagesOf`.
  const list = async (): Promise<ConversationMessage[]> =>
    (await request('GET', `/v1/conversations/${id}/messages`)).body.items;
  // Names the newest message as the parent, as it stands at the moment of sending.
  const send = async (content: string) =>
    request('POST', `/v2/conversations/${id}/messages`, {
      is_extended_content: false,
      parent_message_id: (await list())[0]?.id ?? '',
      message: { role: 'user', content, content_type: 'text' },
    });
  // Adds a rule that sets the pace for one stream request, then waits for the whole stream as
  // text. It calls the app directly with the user's token, because the events are needed as raw
  // text.
  const read = async (messageId: string, pace = 0) => {
    client.rules.push({ path: '*/stream', times: 1, reply: { pace } });
    const response = await client.app.request(
      `/api/v2/conversations/${id}/messages/${messageId}/stream`,
      { headers: { authorization: `Bearer ${user.token}` } },
    );
    return response.text();
  };
  // Reads the reply to its end before returning, so the next message meets a finished one. Returns
  // the id of the reply, not of the question.
  const talk = async (content: string) => {
    const { response_message } = (await send(content)).body.item;
    await read(response_message.id);
    return response_message.id as string;
  };
  return { ...client, ...user, id, list, send, read, talk };
}

/**
 * Joins the text pieces of a stream: the line data: {"delta":{"text":"Hi"}} adds "Hi", while lines
 * with other data, such as [DONE], do not match.
 */
const textOf = (stream: string) =>
  [...stream.matchAll(/^data: (\{"delta".*)$/gm)]
    .map(([, json = '']) => JSON.parse(json).delta.text)
    .join('');

/** Suggested by the chat, and so answered with several paragraphs. */
const FIRST_WORDS = 'Kettle first. Then show me everything I said.';

test('a message gets a reply that streams and then stands in the list', async () => {
  const { send, read, list } = await openRoom();
  const { id, response_message } = (await send(FIRST_WORDS)).body.item;
  // The greeting has `seq` 1, the question 2 and the waiting reply 3.
  expect((await list())[0]).toMatchObject({ id: response_message.id, status: 'pending', seq: 3 });

  const stream = await read(response_message.id, 1);
  const events = [...stream.matchAll(/^event: (.*)$/gm)].map(([, name]) => name);
  expect(events.filter((name) => name === 'content_block_delta').length).toBeGreaterThan(1);
  // The metadata must come before the stop event, and the [DONE] line closes the stream.
  expect(events.slice(-2)).toEqual(['completion_metadata', 'message_stop']);
  expect(stream).toMatch(/data: \[DONE\]\n\n$/);

  const [reply, question] = await list();
  expect(question).toMatchObject({ id, content: FIRST_WORDS });
  expect(reply).toMatchObject({ status: 'completed', content: textOf(stream) });
});

test('a reply that nobody reads is written all the same and is unread until it is seen', async () => {
  const { send, request, id, state } = await openRoom();
  const { response_message } = (await send('Hello')).body.item;
  const reply = state.replies[response_message.id];
  // Moves the start of the reply back by a minute, as if that time had passed without a reader.
  if (reply) reply.started_at -= 60_000;

  const unread = async () =>
    (await request('GET', '/auth/me')).body.item.activity_status.has_unread_conversation_message;
  const [row] = (await request('GET', '/conversations')).body.items;
  expect(row.last_message).toMatchObject({ status: 'completed', content: reply?.text });
  // The finished reply must bear a time from within that past minute, not the moment at which the
  // list was asked for.
  expect(Date.parse(row.last_message.created_at)).toBeLessThan(Date.now() - 30_000);
  expect(await unread()).toBe(true);
  await request('PUT', `/conversations/${id}/active-messages`, {});
  expect(await unread()).toBe(false);
});

test('a message whose answer got lost is neither stored nor paid twice', async () => {
  const { request, id, list, state } = await openRoom();
  const [greeting] = await list();
  const body = {
    parent_message_id: greeting?.id,
    message: { role: 'user', content: 'Hello', content_type: 'text' },
  };
  const post = () => request('POST', `/v2/conversations/${id}/messages`, body);
  // Both requests have the same parent and the same text, so the second must get the answer of the
  // first, with the same ids.
  expect((await post()).body).toEqual((await post()).body);
  // Greeting, question and one reply; a repeat that was stored would make five.
  expect(await list()).toHaveLength(3);
  expect(Object.values(state.points).filter((row) => row.total_amount < 0)).toHaveLength(1);
});

test('free messages go first, then keps, then nothing more is sent', async () => {
  const { state, userId, talk, send, request, list } = await openRoom();
  const rest = { user_id: userId, name: '', total_amount: 0, created_at: '' };
  // Replaces the user's whole balance with one free message and six keps, so that the sums below
  // are known.
  state.points = {
    a: { ...rest, id: 'a', currency_code: 'message', left: 1 },
    b: { ...rest, id: 'b', currency_code: 'kep', left: 6 },
  };
  const balances = async () =>
    (await request('GET', '/user/point-balances?currency_codes=kep,message')).body.items.map(
      ({ available_amount }: { available_amount: number }) => available_amount,
    );
  await talk('One');
  // Listed as keps, then messages. The first reply used up the free message and left the keps
  // alone.
  expect(await balances()).toEqual([6, 0]);
  await talk('Two');
  // The second reply costs 5 keps, the price of the basic mode: 6 - 5 = 1.
  expect(await balances()).toEqual([1, 0]);
  const before = await list();
  // One kep is less than the price, so the message is refused, and the list must not have grown by
  // a question without an answer.
  expect((await send('Three')).status).toBe(402);
  expect(await list()).toEqual(before);
});

test('another version takes the place of a reply; a failed one costs nothing to repeat', async () => {
  const { talk, list, request, id, rules, send, read, state } = await openRoom();
  const oldId = await talk('Hello');
  const [old, question] = await list();
  // Asks at the question's path for another reply and names the version that it replaces.
  const regenerate = async (retry_message_id: string) => {
    const path = `/v2/conversations/${id}/messages/${question?.id}/responses`;
    const answer = await request('POST', path, { reason: 'user_trigger', retry_message_id });
    return answer.body.item.response_message.id as string;
  };
  const charges = () => Object.values(state.points).filter((row) => row.total_amount < 0).length;

  const newId = await regenerate(oldId);
  await read(newId);
  const [reply] = await list();
  // The new version has its own id but stands at the old one's `seq`, so the list keeps its length
  // and order.
  expect(reply).toMatchObject({ id: newId, seq: old?.seq });
  expect(reply?.content).not.toBe(old?.content);
  // One charge for the first reply and one for the version the user asked for.
  expect(charges()).toBe(2);

  rules.push({ path: '*/stream', times: 1, reply: { error: 'LLM_STREAM_ERROR' } });
  const thirdId = await regenerate(newId);
  expect(await read(thirdId)).toContain('LLM_STREAM_ERROR');
  // Empties the array in place, since the server reads its rules from this same one; a leftover
  // rule could otherwise meet a later stream.
  rules.length = 0;
  expect((await list())[0]).toMatchObject({ id: thirdId, status: 'failed' });
  await regenerate(thirdId);
  // The failed version and its repetition together add one charge to the two from before.
  expect(charges()).toBe(3);
  // The repeated reply has not been read at this point, and a new message is accepted all the
  // same.
  expect((await send('More')).status).toBe(200);
});

test('a cut stream is read again from its first word', async () => {
  const { send, read, list } = await openRoom();
  const { response_message } = (await send('Hello')).body.item;
  const first = textOf(await read(response_message.id));
  expect(first).not.toBe('');
  // The second reading must give the full text again, neither the rest of it nor a newly written
  // reply.
  expect(textOf(await read(response_message.id))).toBe(first);
  expect((await list())[0]?.content).toBe(first);
});

test('suggests an answer in each style that was asked for, in their order', async () => {
  const { request, id } = await openRoom();
  const ask = async (query: string) => request('GET', `/v1/conversations/${id}/guides?${query}`);
  // Asked for in one order and answered in the other: the sequence is the server's own and does
  // not follow the query.
  const { items } = (await ask('style=explicit&style=contextual')).body;
  expect(items).toMatchObject([
    { style: 'contextual', messages: [{ content: expect.any(String) }] },
    { style: 'explicit', messages: [{ content: expect.any(String) }] },
  ]);
  expect((await ask('')).status).toBe(400);
});

test('an edit gives a message a new id, and a rewind erases it with all that follows', async () => {
  const { talk, list, request, id } = await openRoom();
  await talk('One');
  await talk('Two');
  // From the newest: second reply, "Two", first reply, "One", greeting. The gaps skip the replies.
  const [, two, , one] = await list();
  const edited = await request('PUT', `/conversations/${id}/messages/${one?.id}`, {
    content_type: 'text',
    content: 'First',
  });
  // The edited message keeps its place among the five, but its old id leads nowhere any more.
  expect((await list()).map(({ seq }) => seq)).toEqual([5, 4, 3, 2, 1]);
  expect((await request('POST', `/conversations/${id}/messages/${one?.id}/rewind`)).status).toBe(
    404,
  );

  await request('POST', `/conversations/${id}/messages/${two?.id}/rewind`);
  // "Two" and its reply are gone, which leaves the first reply, the edited message and the
  // greeting.
  expect((await list())[1]).toMatchObject({ id: edited.body.item.id, content: 'First' });
  await talk('Again');
  // The new question and reply take up the freed numbers 4 and 5, because `seq` counts on from the
  // last message left.
  expect((await list()).map(({ seq }) => seq)).toEqual([5, 4, 3, 2, 1]);
});

test("a conversation is its owner's alone", async () => {
  const { id, signIn } = await openRoom();
  // Signs in on the same server, so the conversation does exist for this user and is refused for
  // its owner's sake.
  const stranger = await signIn(LOCAL_ACCOUNTS[1]);
  const answer = await stranger.request('GET', `/v1/conversations/${id}/messages`);
  expect([answer.status, answer.body.err_code]).toEqual([403, 'FORBIDDEN']);
  expect((await stranger.request('GET', '/conversations')).body.items).toEqual([]);
});

test('talking leads to the next stage, and the reply brings the news', async () => {
  const { talk, list, send, read, request, id } = await openRoom();
  let stream = '';
  // Keeps talking until a stream mentions a notification, for at most 25 rounds. The number makes
  // each message different.
  for (let round = 0; round < 25 && !stream.includes('"notification"'); round++) {
    const { response_message } = (await send(`Thank you, that is kind. ${round}`)).body.item;
    stream = await read(response_message.id);
  }
  // The card is a message of its own, newer than the reply whose stream announced it by id.
  const [card] = await list();
  expect(card?.type).toBe('notification');
  expect(stream).toContain(card?.id);
  // One more exchange after the stage was reached, so that the next one in the history has begun
  // to fill.
  await talk('More');
  const { items } = (await request('GET', `/conversations/${id}/affection-histories`)).body;
  expect(items[0]).toMatchObject({ status: 'obtained', obtained_at: expect.any(String) });
  expect(items[1].current_rate).toBeGreaterThan(0);
});
