/*
 * Checks where the form takes its values from: the stored character, what the user typed, or a
 * draft. The tests write to the shared query client directly, which stands for answers arriving
 * from the server, and read the hook's result after each step.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import { chatKeys } from '@/chat/chatQueries';
import type { ChatCharacter, ChatDraft } from '@/chat/chatRecords';
import { queryClient } from '@/core/network/queryClient';

import { useCharacterForm } from './useCharacterForm';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const stored = (name: string) => ({ item: { id: 'ada', name, gender: 'female' } as ChatCharacter });
const key = chatKeys.character('chat', 'ada');
afterEach(() => queryClient.clear());

test('a form waits for the character as it is now, and keeps what is typed after that', async () => {
  // A cached record alone must not open the form. It becomes ready only after a fetch made since
  // mounting, which brings Ada in place of Old Ada.
  queryClient.setQueryData(key, stored('Old Ada'));
  jest.spyOn(ChatApi, 'getChatCharacter').mockResolvedValue(stored('Ada'));
  const { result } = renderHook(() => useCharacterForm({ chatId: 'chat', characterId: 'ada' }), {
    wrapper,
  });
  expect(result.current.isReady).toBe(false);
  await waitFor(() => expect(result.current.isReady).toBe(true));
  expect(result.current.state.name).toBe('Ada');

  act(() => void queryClient.setQueryData(key, stored('Newer Ada')));
  await waitFor(() => expect(result.current.state.name).toBe('Newer Ada'));
  // From the first change on, the whole state is held as typed, so the name stays Newer Ada though
  // only the job was set.
  act(() => result.current.setFormField({ job: 'Diver' }));
  await act(async () => {
    queryClient.setQueryData(key, stored('Another'));
    // No visible change is expected, so there is nothing to wait for. One turn of the timer gives
    // the cache time to tell its observers.
    await new Promise((told) => setTimeout(told));
  });
  expect(result.current.state).toMatchObject({ name: 'Newer Ada', job: 'Diver' });
});

test('a long text of a draft stays whole until the next draft', () => {
  const { result } = renderHook(() => useCharacterForm({}), { wrapper });
  const fill = (biography: string) =>
    act(() =>
      result.current.fillWithDraft({ character_info: { name: 'Ada', biography } } as ChatDraft),
    );
  fill('x'.repeat(150));
  // The limit is the larger of 100 and the length of the drafted text: 150 here, and 100 again
  // once the next draft brings no long text.
  expect(result.current.maxLengthOf('biography')).toBe(150);
  fill('');
  expect(result.current.maxLengthOf('biography')).toBe(100);
});
