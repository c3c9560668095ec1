/*
 * Tests `useNewTag` with a real query client and a stubbed server call. A small host hook keeps
 * the tags in state, so each added tag comes back to the hook through a render, as it does in a
 * form.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode, useState } from 'react';
import Toast from 'react-native-toast-message';

import { TagApi } from '@/discovery/tags/TagApi';

import { useNewTag } from './useNewTag';

const toast = jest.spyOn(Toast, 'show').mockReturnValue();
const post = jest.spyOn(TagApi, 'postTag');
/**
 * An infinite `gcTime` sets no clean-up timers, which could keep the test process waiting.
 */
const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(QueryClientProvider, { client }, children);

function renderTags(initial: string[]) {
  return renderHook(
    () => {
      const [tags, setTags] = useState(initial);
      const suggestions = [{ id: '1', name: 'Known', chat_count: 3 }];
      const onAdd = (name: string) => setTags([...tags, name]);
      return { tags, ...useNewTag({ tags, suggestions, onAdd }) };
    },
    { wrapper },
  ).result;
}

// Query updates are delivered as microtasks, which an awaited `act` flushes; a timer could fire
// after it.
beforeAll(() => notifyManager.setScheduler(queueMicrotask)); // within `act`
// Clears recorded calls but keeps implementations, so the toast stays stubbed.
beforeEach(() => jest.clearAllMocks());

test('a known tag is added at once, a new one when the server has made it', async () => {
  // The first request fails and later ones succeed, so the second try with "New" shows that a
  // failed name is free again.
  post.mockRejectedValueOnce(new Error('offline')).mockResolvedValue({});
  const form = renderTags([]);
  await act(async () => void (await form.current.add('Known')));
  expect(post).not.toHaveBeenCalled();
  await act(async () => expect(await form.current.add('New')).toBe(false));
  expect(form.current.tags).toEqual(['Known']);
  await act(async () => void (await form.current.add('New')));
  expect(form.current.tags).toEqual(['Known', 'New']);
});

test('what is added while the server makes a tag counts: no tag twice, never more than ten', async () => {
  // Replaced when the request starts, so the test decides when the server answers.
  let answer = () => undefined as void;
  post.mockImplementation(() => new Promise((resolve) => (answer = () => resolve({}))));
  const form = renderTags(Array.from({ length: 9 }, (_, index) => `${index}`));
  let adding: Promise<unknown> = Promise.resolve();
  // Nine tags are there. "Slow" is requested, its repeat is dropped as under way, and "Known"
  // takes the tenth place without a request.
  await act(async () => {
    adding = form.current.add('Slow');
    void form.current.add('Slow');
    await form.current.add('Known');
  });
  expect(post).toHaveBeenCalledTimes(1);
  // A separate `act`, because the render with ten tags must reach the hook before the answer does.
  // "Slow" is then refused with the one toast.
  await act(async () => {
    answer();
    await adding;
  });
  expect(form.current.tags).toHaveLength(10);
  expect(form.current.tags).not.toContain('Slow');
  expect(toast).toHaveBeenCalledTimes(1);
});
