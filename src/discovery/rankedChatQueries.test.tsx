/*
 * Runs the real hooks and `SearchApi` over a stubbed `get` of `apiClient`, and judges them by the
 * requests that reach it. A ranked chat must cause no request while its id is empty, and a search
 * must send its cursor as the same JSON text whether it was given an object or text.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { apiClient } from '@/core/network/apiClient';

import { useRankedChatDetail } from './rankedChatQueries';
import { SearchApi } from './SearchApi';

/**
 * Shared by the tests below: the first compares the whole list of calls, the later ones look at
 * the last call alone.
 */
const get = jest.spyOn(apiClient, 'get').mockResolvedValue({ data: { item: {} } });

test('a chat is asked for once its id is known, not before', async () => {
  // An infinite `gcTime` sets no clean-up timer that could outlive the test.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result, rerender } = renderHook(({ id }: { id: string }) => useRankedChatDetail(id), {
    wrapper,
    initialProps: { id: '' },
  });
  rerender({ id: 'a' });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  // One URL in the whole list shows that the first render, with the empty id, sent nothing.
  expect(get.mock.calls.map(([url]) => url)).toEqual(['/ranked-chats/a']);
});

test.each([[{ after: 'x' }], ['{"after":"x"}']])(
  'a search goes on from the cursor %j, sent as JSON text once',
  async (cursor) => {
    await SearchApi.searchChats({ sort_by: 'hot', page_size: 20, cursor });
    expect(get).toHaveBeenLastCalledWith('/search/chats', {
      params: { sort_by: 'hot', page_size: 20, cursor: '{"after":"x"}' },
    });
  },
);
