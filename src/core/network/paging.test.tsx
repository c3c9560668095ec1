/*
 * Renders the paging hooks and the shared-state hook with a query client and checks which pages
 * they ask for and show. The query functions stand in for the server: they take a request with its
 * cursor and return a page with the next one. What a test sees has passed through the query cache,
 * so answers are awaited before the hook's result is compared.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { CursorPage, CursorPageV2 } from '@/core/records';

import { cursorParams, useInfiniteCursor } from './useInfiniteCursor';
import { useInfiniteCursorV2 } from './useInfiniteCursorV2';
import { useQueryState } from './useQueryState';

/**
 * A new client for each call keeps one test's cache out of the next. With an infinite gcTime no
 * clean-up timer is left running after the tests.
 */
function render<Result, Props>(hook: (props: Props) => Result, initialProps: Props) {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(hook, { wrapper, initialProps });
}

const meta = { subjects: null };
const itemsOf = (pages: { items: string[] }[] | undefined) => pages?.flatMap(({ items }) => items);

// The first request has no cursor. The second returns the one from page one as JSON text, without
// its url: id 7 and at "x" remain. A null cursor ends the list.
test('a first-generation list sends each cursor back without its address', async () => {
  const pages: CursorPage<string>[] = [
    { items: ['a'], cursor: { url: '/list', id: 7, at: 'x' } },
    { items: ['b'], cursor: null },
  ];
  const queryFn = jest.fn((_request: object) => Promise.resolve(pages.shift() ?? { items: [] }));
  const params = { page_size: 1 };
  const { result } = render(
    () => useInfiniteCursor({ queryKey: ['l'], queryFn, params, meta }),
    {},
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());

  await waitFor(() => expect(itemsOf(result.current.data?.pages)).toEqual(['a', 'b']));
  expect(result.current.hasNextPage).toBe(false);
  expect(queryFn.mock.calls.map(([request]) => cursorParams(request))).toEqual([
    { page_size: 1 },
    { page_size: 1, cursor: '{"id":7,"at":"x"}' },
  ]);
});

// The list goes on only with both a next value and has_next; either one alone, or no cursor, ends
// it.
test.each([
  [{ next: 'n', has_next: true }, true],
  [{ next: 'n', has_next: false }, false],
  [{ next: null, has_next: true }, false],
  [null, false],
])('a second-generation list with the cursor %j goes on: %s', async (cursor, hasNextPage) => {
  const queryFn = (): Promise<CursorPageV2<string>> => Promise.resolve({ items: ['a'], cursor });
  const { result } = render(
    () => useInfiniteCursorV2({ queryKey: ['l'], queryFn, params: {}, meta }),
    {},
  );
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current.hasNextPage).toBe(hasNextPage);
});

test('a page asked for twice shows once, and one that comes late stays in its own list', async () => {
  // Holds each page back until the test lets it arrive, which puts the answers in a chosen order.
  const pages = new Map<string, { promise: Promise<void>; arrive: () => void }>();
  const pageOf = (name: string) => {
    let arrive: () => void = () => undefined;
    const promise = new Promise<void>((resolve) => (arrive = resolve));
    // The first to name a page, test or query function, creates its promise, and later calls get
    // the same one. A page may therefore be released before it is asked for.
    const page = pages.get(name) ?? { promise, arrive };
    pages.set(name, page);
    return page;
  };
  const arrive = (name: string) => act(async () => pageOf(name).arrive());
  // The first request has no `after` and counts as 0, so list a gives a0, then a1, then a2.
  const queryFn = async ({ after = 0, list }: { after?: string | number; list: string }) => {
    await pageOf(`${list}${after}`).promise;
    return { items: [`${list}${after}`], cursor: { next: Number(after) + 1, has_next: true } };
  };
  const { result, rerender } = render(
    ({ list }) => {
      const query = useInfiniteCursorV2({ queryKey: [list], queryFn, params: { list }, meta });
      return { items: itemsOf(query.data?.pages), fetchNextPage: query.fetchNextPage };
    },
    { list: 'a' },
  );
  await arrive('a0');
  await waitFor(() => expect(result.current.items).toEqual(['a0']));
  // Both calls come before a1 has arrived, so both ask for what follows a0. The page must show
  // once, and a2 must not appear yet.
  act(() => {
    void result.current.fetchNextPage();
    void result.current.fetchNextPage();
  });
  await arrive('a1');
  await waitFor(() => expect(result.current.items).toEqual(['a0', 'a1']));

  // a2 is still on its way when the screen changes to list b. It arrives after b0, but belongs to
  // the key of list a and must not show up in b.
  act(() => void result.current.fetchNextPage());
  rerender({ list: 'b' });
  await arrive('b0');
  await arrive('a2');
  await waitFor(() => expect(result.current.items).toEqual(['b0']));
});

// An initial value belongs to the caller that gave it: the second reader of the key sees undefined
// until something is set.
test('screens share a value under its key', async () => {
  const { result } = render(() => {
    const [first, setFirst] = useQueryState({ key: ['draft'], initialValue: 'none' });
    const [second] = useQueryState<string>({ key: ['draft'] });
    return { first, second, setFirst };
  }, {});
  expect([result.current.first, result.current.second]).toEqual(['none', undefined]);
  await act(() => result.current.setFirst('story'));
  await waitFor(() =>
    expect([result.current.first, result.current.second]).toEqual(['story', 'story']),
  );
});
