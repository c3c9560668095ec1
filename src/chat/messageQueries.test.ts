/*
 * Checks, with the real query client and a mocked API, that a refresh keeps an edit made while its
 * request was under way.
 */
import { queryClient } from '@/core/network/queryClient';

import { ConversationApi } from './ConversationApi';
import type { ConversationMessage } from './conversationRecords';
import { cachedMessages, editMessages, refreshMessages } from './messageQueries';

// Jest lifts this above the imports, so `messageQueries` gets the mock too.
jest.mock('./ConversationApi');
const fetchPage = jest.mocked(ConversationApi.getConversationMessages);

const message = (id: string, seq: number) => ({ id, seq }) as ConversationMessage;
const ids = () => cachedMessages('c').map(({ id }) => id);

afterAll(() => queryClient.clear());

test('an answer that was asked for before a change does not undo it', async () => {
  fetchPage.mockResolvedValueOnce({ items: [message('greeting', 1)] });
  await refreshMessages('c');

  // Replaced by the promise's own resolver, so the test decides when the page arrives.
  let answer = (_: { items: ConversationMessage[] }) => {};
  fetchPage.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // Not awaited yet: the edit has to land between request and answer.
  const refreshed = refreshMessages('c');
  editMessages('c', (messages) => [message('sent', 2), ...messages]);
  answer({ items: [message('greeting', 1)] });
  await refreshed;
  expect(ids()).toEqual(['sent', 'greeting']);
});
