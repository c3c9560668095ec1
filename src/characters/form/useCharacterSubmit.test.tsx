/*
 * Checks that sending the form again after a failure reuses what the first try left on the server.
 * The API methods and router moves are spied on, and submitTwice drives the hook through two
 * sends, so the recorded calls show which steps were repeated, skipped or changed.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { router } from 'expo-router';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import type { Chat, ChatCharacter } from '@/chat/chatRecords';
import { queryClient } from '@/core/network/queryClient';

import { INITIAL_CHARACTER_STATE } from './characterForm';
import { useCharacterSubmit } from './useCharacterSubmit';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const createChat = jest.spyOn(ChatApi, 'createPendingChat');
const createCharacter = jest.spyOn(ChatApi, 'createChatCharacter');
const updateCharacter = jest.spyOn(ChatApi, 'updateChatCharacter');
const updateChat = jest.spyOn(ChatApi, 'updateChatTemporary');
const readChat = jest.spyOn(ChatApi, 'getUserChat');
for (const move of ['back', 'push', 'replace'] as const) jest.spyOn(router, move).mockReturnValue();

beforeEach(() => {
  // This forgets recorded calls but leaves the spies in place. The answers below are set again for
  // each test.
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockReturnValue();
  createChat.mockResolvedValue({ item: { id: 'new-chat' } as Chat });
  createCharacter.mockResolvedValue({ item: { id: 'ada' } as ChatCharacter });
  updateCharacter.mockResolvedValue({});
  updateChat.mockResolvedValue({});
});
afterEach(() => queryClient.clear());

/** Sends the form twice; it was changed after the first, failed try. */
async function submitTwice(chatId?: string) {
  // Updating the chat is the last request of a creation, so when it fails the character is already
  // stored, and so is a chat made for it.
  updateChat.mockRejectedValueOnce(new AxiosError('Network Error', 'ERR_NETWORK'));
  // Both sends go through one mounted hook, because the ids of the first try live in its state and
  // a new mount would lose them.
  const { result, rerender } = renderHook(
    ({ name }: { name: string }) =>
      useCharacterSubmit({ form: { ...INITIAL_CHARACTER_STATE, name }, chatId }),
    { wrapper, initialProps: { name: 'Ada' } },
  );
  for (const name of ['Ada', 'Ida']) {
    rerender({ name });
    act(() => result.current.submit());
    // The second send must wait until the first has ended, since the hook runs one submission at a
    // time.
    await waitFor(() => expect(result.current.isSubmitting).toBe(false));
  }
}

test('a retry goes on with the chat that the first try made, and brings it up to date', async () => {
  await submitTwice();
  expect(createChat).toHaveBeenCalledTimes(1);
  expect(createCharacter).toHaveBeenCalledTimes(1);
  expect(updateCharacter.mock.lastCall).toMatchObject(['new-chat', 'ada', { name: 'Ida' }]);
  // The first update carries no name, as the chat was just created from the same character. The
  // second adds it, because the chat still has the name Ada while the form now says Ida.
  expect(updateChat.mock.calls).toMatchObject([
    ['new-chat', { character_ids: ['ada'], type: 'single' }],
    ['new-chat', { character_ids: ['ada'], type: 'single', name: 'Ida', sub_title: '' }],
  ]);
});

test('whoever joins a world comes after those who are there, once', async () => {
  const world = (...ids: string[]) => ({
    item: { id: 'world', type: 'multi', characters: ids.map((id) => ({ id })) } as Chat,
  });
  // The second read already lists ada, yet the ids sent are a, b, ada both times, since duplicates
  // are dropped.
  readChat.mockResolvedValueOnce(world('a', 'b')).mockResolvedValue(world('a', 'b', 'ada'));
  await submitTwice('world');
  expect(createCharacter).toHaveBeenCalledTimes(1);
  expect(updateChat.mock.calls).toEqual(
    Array(2).fill(['world', { character_ids: ['a', 'b', 'ada'], type: 'multi' }]),
  );
});

test('nobody joins a world that could not be read', async () => {
  readChat.mockRejectedValue(new AxiosError('Network Error', 'ERR_NETWORK'));
  await submitTwice('world');
  // The members are read before anything is stored, so a failed read leaves no character behind
  // and the list untouched.
  expect([createCharacter.mock.calls, updateChat.mock.calls]).toEqual([[], []]);
});
