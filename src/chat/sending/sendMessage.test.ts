import { AxiosError, type AxiosResponse } from 'axios';

import { readChatInput, setChatInput } from '@/chat/composer/chatInput';
import { ConversationApi } from '@/chat/ConversationApi';
import { type ConversationMessage, MessageRole, MessageStatus } from '@/chat/conversationRecords';
import { cachedMessages, messageKeys, refreshMessages } from '@/chat/messageQueries';
import { followReply } from '@/chat/stream/followReply';
import { isStreaming } from '@/chat/stream/streamingState';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';

import { outgoingMessages, rowKey, sendMessage } from './sendMessage';

jest.mock('@/chat/ConversationApi');
jest.mock('@/chat/stream/followReply');
jest.mock('@/design/toasts/toast');
const api = jest.mocked(ConversationApi);
const toast = jest.mocked(showToast);

const greeting = { id: 'g', seq: 1, role: MessageRole.assistant, content: 'Hi' };
const taken = { id: 'u', seq: 2, role: MessageRole.user, content: 'Hello', parent_message_id: 'g' };
let stored: Partial<ConversationMessage>[];

const refused = (status: number) =>
  new AxiosError('refused', undefined, undefined, undefined, { status } as AxiosResponse);
const unanswered = new AxiosError('Network Error');

const idle = () => new Promise((resolve) => setTimeout(resolve));
const ids = () => cachedMessages('c').map(({ id }) => id);

beforeEach(async () => {
  jest.clearAllMocks();
  queryClient.clear();
  setChatInput('c', '');
  stored = [greeting];
  api.getConversationMessages.mockImplementation(async () => ({
    items: stored as ConversationMessage[],
  }));
  await refreshMessages('c');
});

afterAll(() => queryClient.clear());

test('two taps post once; the message then stands under its new id, its reply after it', async () => {
  let answer = (_: { id: string; response_message: { id: string } }) => {};
  api.postConversationMessage.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  sendMessage('c', 'Hello');
  sendMessage('c', 'Hello');
  await idle();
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
  if (items) queryClient.setQueryData(messageKeys.history('c'), { items });
  expect(sendMessage('c', 'Hello')).toBe(false);
  expect(api.postConversationMessage).not.toHaveBeenCalled();
});

test.each([
  [402, 'You need more keps'],
  [500, 'Something went wrong'],
])(
  'a message refused with %i is back in the composer, and the user is told why',
  async (status, text1) => {
    api.postConversationMessage.mockRejectedValue(refused(status));
    sendMessage('c', 'Hello');
    setChatInput('c', 'typed meanwhile');
    await idle();
    expect(readChatInput('c')).toBe('Hello\ntyped meanwhile');
    expect(toast).toHaveBeenCalledWith({ type: 'customErrorToast', text1 });
    expect(ids()).toEqual(['g']);
    expect(isStreaming('c')).toBe(false);
  },
);

test('a message that arrived although its answer was lost is neither handed back nor sent again', async () => {
  api.postConversationMessage.mockImplementation(async () => {
    stored = [taken, greeting];
    throw unanswered;
  });
  sendMessage('c', 'Hello');
  await idle();
  expect(readChatInput('c')).toBe('');
  expect(toast).not.toHaveBeenCalled();
  expect(ids()).toEqual(['u', 'g']);
});

test('after a dead network the server is asked before the same text is posted again', async () => {
  api.postConversationMessage.mockRejectedValue(unanswered);
  api.getConversationMessages.mockRejectedValueOnce(unanswered);
  sendMessage('c', 'Hello');
  await idle();
  expect(readChatInput('c')).toBe('Hello');

  stored = [taken, greeting];
  setChatInput('c', '');
  sendMessage('c', 'Hello');
  await idle();
  expect(api.postConversationMessage).toHaveBeenCalledTimes(1);
  expect(ids()).toEqual(['u', 'g']);
});
