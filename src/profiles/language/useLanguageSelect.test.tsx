/*
 * Mounts the language hook beside two live chat queries on the app's shared query client, and
 * checks that a change of language refetches the one whose answer depends on the language and
 * leaves the other alone.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import { useGetExplorationTypes, useGetPublicChats } from '@/chat/chatQueries';
import { i18n } from '@/core/i18n/i18n';
import { queryClient } from '@/core/network/queryClient';

import { useLanguageSelect } from './useLanguageSelect';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// The client outlives a test, so answers left in its cache would reach the next one.
afterEach(() => queryClient.clear());

test('texts that the server translates are fetched again in the chosen language, and only they', async () => {
  // The label echoes the language at the moment of the call, so it turns to 'ko' only if the
  // request goes out after the switch.
  jest
    .spyOn(ChatApi, 'getExplorationTypes')
    .mockImplementation(async () => ({ items: [{ label: i18n.language, sort_by: 'hot' }] }));
  const getPublicChats = jest.spyOn(ChatApi, 'getPublicChats').mockResolvedValue({ items: [] });
  const { result } = renderHook(
    () => ({
      tab: useGetExplorationTypes().data?.items[0]?.label,
      chats: useGetPublicChats({}).data,
      select: useLanguageSelect({ onClose: jest.fn(), withToast: false }),
    }),
    { wrapper },
  );
  await waitFor(() =>
    expect([result.current.tab, result.current.chats]).toEqual(['en', expect.anything()]),
  );

  act(() => result.current.select('ko'));
  await waitFor(() => expect(result.current.tab).toBe('ko'));
  // The one call is the first load; a second would mean that the change had refetched this query
  // too.
  expect(getPublicChats).toHaveBeenCalledTimes(1);
});
