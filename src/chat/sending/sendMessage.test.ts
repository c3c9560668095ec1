/*
 * Runs sendMessage with fake timers and the real message cache, while the chat API, the following
 * of replies and the toasts are mocked. Before each test the cached list holds one greeting and
 * the composer is empty. A test decides how the post ends and what the list answers, lets time
 * pass with idle, and then looks at the composer, the cached list and the toast. The assistant's
 * replies are not streamed here, so a call to followReply is as far as a delivered message gets.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { readChatInput, setChatInput } from '@/chat/composer/chatInput';
import { ConversationApi } from '@/chat/ConversationApi';
import { type ConversationMessage, MessageRole, MessageStatus } from '@/chat/conversationRecords';
import { cachedMessages, messageKeys, refreshMessages } from '@/chat/messageQueries';
import { followReply } from '@/chat/stream/followReply';
import { isStreaming } from '@/chat/stream/streamingState';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';
import { network } from '@/platform/network';

import { outgoingMessages, rowKey, sendMessage } from './sendMessage';

jest.mock('@/chat/ConversationApi');
jest.mock('@/chat/stream/followReply');
jest.mock('@/design/toasts/toast');
const api = jest.mocked(ConversationApi);
const toast = jest.mocked(showToast);

/**
 * The greeting is the newest message, so a first message gets 'g' as its parent. The entry below
 * has the text, role and parent that findDelivered compares, which is how 'u' is recognised
 * although the app showed the message under another id.
 */
const greeting = { id: 'g', seq: 1, role: MessageRole.assistant, content: 'Hi' };
const taken = { id: 'u', seq: 2, role: MessageRole.user, content: 'Hello', parent_message_id: 'g' };
/**
 * Read afresh at each call of the list mock, so a test can change the server's list while a
 * message is on its way.
 */
let stored: Partial<ConversationMessage>[];

const refused = (status: number) =>
  new AxiosError('refused', undefined, undefined, undefined, { status } as AxiosResponse);
/**
 * Has no response and so no status, unlike the refusals above: the server may or may not have
 * taken the message.
 */
const unanswered = new AxiosError('Network Error');

/**
 * Even with a time of 0 this lets promises that are already settled run their callbacks.
 */
const idle = (time = 0) => jest.advanceTimersByTimeAsync(time);
const ids = () => cachedMessages('c').map(({ id }) => id);

beforeEach(async () => {
  jest.useFakeTimers();
  // Forgets the calls but keeps the implementations, so a test that posts sets its own answer.
  jest.clearAllMocks();
  queryClient.clear();
  setChatInput('c', '');
  stored = [greeting];
  api.getConversationMessages.mockImplementation(async () => ({
    items: stored as ConversationMessage[],
  }));
  // Has to come after the cache is cleared and the mock is set: without a list in the cache
  // sendMessage takes no message.
  await refreshMessages('c');
});

afterAll(() => queryClient.clear());

test('two taps post once; the message then stands under its new id, its reply after it', async () => {
  // Replaced by the promise's resolve function as soon as the message is posted, so the test
  // chooses when the server answers.
  let answer = (_: { id: string; response_message: { id: string } }) => {};
  api.postConversationMessage.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  sendMessage('c', 'Hello');
  sendMessage('c', 'Hello');
  await idle();
  // Has to be read before the answer, because the entry is removed once the message is delivered.
  const shownId = outgoingMessages.get('c')?.id;
  expect(isStreaming('c')).toBe(true);

  answer({ id: 'u', response_message: { id: 'r' } });
  await idle();
  expect(api.postConversationMessage).toHaveBeenCalledTimes(1);
  expect(api.postConversationMessage.mock.calls[0]?.[1]).toMatchObject({
    parent_message_id: 'g',
    is_extended_content: false,
  });
  expect(ids()).toEqual(['r', 'u', 'g']);
  // The message is now 'u', but rowKey leads back to the id it was first shown under, so its row
  // keeps its key.
  expect(cachedMessages('c').map(rowKey)).toEqual(['r', shownId, 'g']);
  expect(outgoingMessages.get('c')).toBeUndefined();
  expect(followReply).toHaveBeenCalledWith('c', 'r');
});

test.each([
  ['the list has not come', undefined],
  ['a reply is being written', [{ ...greeting, status: MessageStatus.PENDING }]],
  ['a reply has failed', [{ ...greeting, status: MessageStatus.FAILED }]],
])('a message is not taken while %s', (_, items) => {
  queryClient.clear();
  // Without items the cache stays empty, which is the case of a list that has not come.
  if (items) queryClient.setQueryData(messageKeys.history('c'), { items });
  expect(sendMessage('c', 'Hello')).toBe(false);
  expect(api.postConversationMessage).not.toHaveBeenCalled();
});

test.each([
  [402, 'You need more keps'],
  [400, 'Something went wrong'],
])(
  'a message refused with %i is back in the composer at once, and the user is told why',
  async (status, text1) => {
    api.postConversationMessage.mockRejectedValue(refused(status));
    sendMessage('c', 'Hello');
    // Typed before the refusal is handled, so the returned text must join it and not replace it:
    // it goes in front, on a line of its own.
    setChatInput('c', 'typed meanwhile');
    await idle();
    expect(readChatInput('c')).toBe('Hello\ntyped meanwhile');
    expect(toast).toHaveBeenCalledWith({ type: 'customErrorToast', text1 });
    expect(ids()).toEqual(['g']);
    expect(isStreaming('c')).toBe(false);
  },
);

// Neither error proves that the message was lost, so it is not posted again; the list is consulted
// instead. The doubt ends between 19 and 21 seconds after sending, when the list still holds just
// the greeting.
test.each([
  ['the connection broke', unanswered, 'Network lost'],
  ['a gateway gave up', refused(504), 'Something went wrong'],
])(
  'after %s a message is on its way until the list proves that it is not',
  async (_, error, text1) => {
    api.postConversationMessage.mockRejectedValue(error);
    sendMessage('c', 'Hello');
    await idle(19_000);
    expect(outgoingMessages.get('c')?.content).toBe('Hello');
    // The message in doubt still occupies the conversation, so a second one is turned away.
    expect(sendMessage('c', 'Another')).toBe(false);
    expect(toast).not.toHaveBeenCalled();

    await idle(2000);
    expect(readChatInput('c')).toBe('Hello');
    expect(toast).toHaveBeenCalledWith({ type: 'customErrorToast', text1 });
    expect(isStreaming('c')).toBe(false);
    expect(api.postConversationMessage).toHaveBeenCalledTimes(1);
  },
);

test.each([
  ['the server is out of reach', unanswered],
  ['the tokens have run out', refused(401)],
])(
  'a message that arrives late, while %s, is neither given back nor sent again',
  async (_, error) => {
    api.postConversationMessage.mockRejectedValue(unanswered);
    sendMessage('c', 'Hello');
    await idle(10_000);
    // Fails one reading of the list only; later readings get the stored messages again. A failed
    // reading must not count as proof that the message is missing.
    api.getConversationMessages.mockRejectedValueOnce(error);
    // Newest first. The message counts as answered because it is found at index 1, with the reply
    // above it; at index 0 it would not yet.
    stored = [{ id: 'r', seq: 3, role: MessageRole.assistant, status: 'pending' }, taken, greeting];
    await idle(10_000);
    expect(readChatInput('c')).toBe('');
    expect(toast).not.toHaveBeenCalled();
    expect(ids()).toEqual(['r', 'u', 'g']);
    expect(outgoingMessages.get('c')).toBeUndefined();
    expect(followReply).toHaveBeenCalledWith('c', 'r');
  },
);

// With no connection at the time of the failure there is no doubt to wait out: the text returns
// without the clock moving.
test('a message written without a network is back at once', async () => {
  jest.spyOn(network, 'isConnected').mockReturnValueOnce(false);
  api.postConversationMessage.mockRejectedValue(unanswered);
  sendMessage('c', 'Hello');
  await idle();
  expect(readChatInput('c')).toBe('Hello');
});

test('after a refusal the next message follows the newest one that the server has', async () => {
  api.postConversationMessage.mockRejectedValue(refused(404));
  // Changes the server's list but not the cache, so the first message still names 'g' as its
  // parent. The refusal makes the app read the list again, and the second message names 'new'.
  stored = [{ ...greeting, id: 'new' }];
  sendMessage('c', 'Hello');
  await idle();
  sendMessage('c', 'Hello');
  await idle();
  const parents = api.postConversationMessage.mock.calls.map(([, body]) => body.parent_message_id);
  expect(parents).toEqual(['g', 'new']);
});
