/*
 * Checks, with the real store and query cache, that a conversation gets one set of suggestions at
 * a time and that a late or failed answer does not block the next one. Only the request is mocked;
 * messages and conversation are written into the query cache, from which suggestReplies reads
 * them. Both tests use the conversation id 'c', so its entry has to be emptied before each.
 */
import { act, renderHook } from '@testing-library/react-native';

import { conversationKeys } from '@/chat/conversationQueries';
import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { messageKeys } from '@/chat/messageQueries';
import { queryClient } from '@/core/network/queryClient';

import { fetchSuggestions, type Suggestion } from './fetchSuggestions';
import { forgetSuggestions, suggestReplies, useSuggestions } from './suggestReplies';

jest.mock('./fetchSuggestions', () => ({
  SUGGESTION_STYLES: ['a', 'b'],
  fetchSuggestions: jest.fn(),
}));
const fetch = jest.mocked(fetchSuggestions);

const written = [{ style: 'a', text: 'Hello' }] as unknown as Suggestion[];
const reply = { id: 'r', role: MessageRole.assistant, content: 'Hi' } as ConversationMessage;
const question = { id: 'q', role: MessageRole.user, content: 'Hi?' } as ConversationMessage;
const open = (...items: ConversationMessage[]) =>
  queryClient.setQueryData(messageKeys.history('c'), { items });

beforeEach(() => {
  jest.clearAllMocks();
  forgetSuggestions('c');
  open(reply, question);
});
afterAll(() => queryClient.clear());

test('there is one set until the next message, and none beside the author’s first replies', async () => {
  const { result } = renderHook(() => useSuggestions('c'));
  fetch.mockResolvedValue(written);
  // With only the assistant's message in the history, firstReplies returns this one entry, and
  // suggestReplies stops before the request.
  queryClient.setQueryData(conversationKeys.detail('c'), { suggested_messages: [{ id: 's' }] });
  open(reply);
  await act(() => suggestReplies('c'));
  expect(fetch).not.toHaveBeenCalled();

  open(reply, question);
  await act(() => suggestReplies('c'));
  await act(() => suggestReplies('c'));
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(result.current).toEqual(written);
});

test('a set that comes after the next message stays out; one that fails can be asked for again', async () => {
  const { result } = renderHook(() => useSuggestions('c'));
  let answer = (_: Suggestion[]) => {};
  fetch.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await act(async () => {
    // suggestReplies runs up to its await at once, so the placeholders are already stored when the
    // entry is forgotten. The answer then finds undefined in their place and is dropped.
    const asked = suggestReplies('c');
    forgetSuggestions('c');
    answer(written);
    await asked;
  });
  expect(result.current).toEqual([]);

  // The failure ends as undefined in the store, not as an empty set, which would make the second
  // call return early.
  fetch.mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce(written);
  await act(() => suggestReplies('c'));
  await act(() => suggestReplies('c'));
  expect(result.current).toEqual(written);
});
