import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ReactNode } from 'react';

import { queryClient } from './queryClient';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a server that is down', 500, 'here'],
  ['a lost network', undefined, 'here'],
  ['a refusal', 404, undefined],
])('after %s, what a screen shows comes by itself: %s, %s', async (_, status, data) => {
  const response = status === undefined ? undefined : ({ status } as AxiosResponse);
  const failure = new AxiosError('failed', undefined, undefined, undefined, response);
  const queryFn = jest.fn(() => Promise.reject<string>(failure));
  const { result, unmount } = renderHook(
    () => useQuery({ queryKey: [String(status)], queryFn, gcTime: Infinity }),
    { wrapper },
  );
  await wait(4000); // past the first retries
  queryFn.mockResolvedValue('here');
  await wait(10_000);
  expect(result.current.data).toBe(data);
  unmount();
});
