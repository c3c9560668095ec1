/*
 * Checks that blocked or deleted records leave the cached lists at once, without a refetch. The
 * real query hooks run against mocked APIs and a shared `queryClient`: `open` loads the first
 * pages, a test changes something, and `shown` reveals what is left. Later list requests stay
 * pending unless a test supplies a page, so a list can only get shorter through changes to the
 * cache.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import { useBlockChat, useGetPublicChat, useGetPublicChats } from '@/chat/chatQueries';
import { ConversationApi } from '@/chat/ConversationApi';
import { useDeleteConversation, useGetConversations } from '@/chat/conversationQueries';
import { queryClient } from '@/core/network/queryClient';
import { removeRecordsOf } from '@/core/network/removeRecordsOf';
import { CreatorApi } from '@/profiles/creators/CreatorApi';
import { useGetCreators, usePostCreatorBlock } from '@/profiles/creators/creatorQueries';

/**
 * Gives chats '0' and '1' to mira and '2' to noor.
 */
const chats = ['mira', 'mira', 'noor'].map((handle, i) => ({ id: `${i}`, creator: { handle } }));
/**
 * The creator is spread into the chat, so `handle` sits directly on it here and not under
 * `creator` as in the chat list.
 */
const conversations = chats.map(({ id, creator }) => ({ id: `v${id}`, chat: { id, ...creator } }));
/**
 * Each creator carries their own chats: mira has '0' and '1', noor has '2'. A block therefore has
 * to reach nested records too.
 */
const creators = ['mira', 'noor'].map((handle) => ({
  handle,
  chats: chats.filter(({ creator }) => creator.handle === handle),
}));

/**
 * The cast lets one helper mock methods with different signatures and answer with partial records.
 */
const spyOn = (api: object, method: string) =>
  jest.spyOn(api as Record<string, () => Promise<unknown>>, method);
const getPublicChats = spyOn(ChatApi, 'getPublicChats');
const getConversations = spyOn(ConversationApi, 'getConversations');
const getPublicChat = spyOn(ChatApi, 'getPublicChat').mockResolvedValue({ item: chats[0] });
spyOn(CreatorApi, 'getCreators').mockResolvedValue({ items: creators });
spyOn(ChatApi, 'blockChat').mockResolvedValue({});
spyOn(CreatorApi, 'postCreatorBlock').mockResolvedValue({});
spyOn(ConversationApi, 'deleteConversation').mockResolvedValue({});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Opens a chat and leaves it. */
async function lookAtChat() {
  const { result, unmount } = renderHook(() => useGetPublicChat('0'), { wrapper });
  await waitFor(() => expect(result.current.data).toBeDefined());
  unmount();
}

/**
 * Mounts the lists and the mutations in one hook, so that all of them share a cache and are
 * observed together. Each part of `shown` is undefined until its first page has arrived.
 */
function useEverything() {
  const publicChats = useGetPublicChats({});
  const talks = useGetConversations();
  const people = useGetCreators({ sort_type: 'new' });
  const { mutateAsync: blockCreator } = usePostCreatorBlock();
  const { mutateAsync: blockChat } = useBlockChat();
  const { mutateAsync: deleteConversation } = useDeleteConversation();
  return {
    shown: {
      chats: publicChats.data?.pages.flatMap(({ items }) => items.map(({ id }) => id)),
      conversations: talks.data?.pages.flatMap(({ items }) => items.map(({ id }) => id)),
      creators: people.data?.pages.flatMap(({ items }) =>
        items.map((each) => [each.handle, each.chats?.map(({ id }) => id)]),
      ),
    },
    loadMore: publicChats.fetchNextPage,
    block: (handle: string) => blockCreator({ handle, body: { block: true } }),
    blockChat: (chatId: string) => blockChat({ chatId, body: { block: true } }),
    deleteConversation,
  };
}

async function open() {
  // The `Once` answers serve the first load and take precedence over the pending default from
  // `beforeEach`. The cursor promises a second page, which `loadMore` needs.
  getPublicChats.mockResolvedValueOnce({ items: chats, cursor: { page: 2 } });
  getConversations.mockResolvedValueOnce({ items: conversations });
  const { result } = renderHook(useEverything, { wrapper });
  await waitFor(() => expect(Object.values(result.current.shown)).not.toContain(undefined));
  return result;
}

beforeEach(() => {
  // Nothing may wait for a list to be fetched again.
  for (const list of [getPublicChats, getConversations])
    list.mockReturnValue(new Promise(() => {}));
});
afterEach(() => queryClient.clear());

// Blocking mira removes chats '0' and '1', their conversations 'v0' and 'v1', and mira herself,
// leaving only what belongs to noor.
test('a blocked creator leaves every list with all that they made, and the chats seen before', async () => {
  // Puts chat '0' in the cache with no observer left, so the block has to deal with a record that
  // is not on screen.
  await lookAtChat();
  const app = await open();
  await act(() => app.current.block('mira'));
  await waitFor(() =>
    expect(app.current.shown).toEqual({
      chats: ['2'],
      conversations: ['v2'],
      creators: [['noor', ['2']]],
    }),
  );
  // Forgets the earlier call but keeps the mocked answer; the single call counted below then shows
  // that the chat was fetched anew.
  getPublicChat.mockClear();
  await lookAtChat();
  expect(getPublicChat).toHaveBeenCalledTimes(1);
});

// Mira stays in the list of creators, but her nested chats shrink from '0' and '1' to '0' alone.
test('a blocked chat also leaves the creators that are shown with their chats', async () => {
  const app = await open();
  await act(() => app.current.blockChat('1'));
  await waitFor(() =>
    expect(app.current.shown).toEqual({
      chats: ['0', '2'],
      conversations: ['v0', 'v2'],
      creators: [
        ['mira', ['0']],
        ['noor', ['2']],
      ],
    }),
  );
});

test('a deleted conversation is gone before the server is asked for the others', async () => {
  const app = await open();
  // The promise is dropped on purpose: the test looks at the list and does not wait for the
  // mutation to finish.
  act(() => void app.current.deleteConversation('v1'));
  await waitFor(() => expect(app.current.shown.conversations).toEqual(['v0', 'v2']));
  // Deleting conversation 'v1' must leave its chat '1' in the chat list.
  expect(app.current.shown.chats).toHaveLength(3);
});

// The second page is requested, mira's records are removed while it is under way, and only then
// does it arrive. It brings '3' by mira and '4' by noor; together with '2' from the first page,
// only '4' may appear.
test('a page that was asked for before the block does not bring the creator back', async () => {
  const app = await open();
  let arrive: (page: object) => void = () => undefined;
  // Keeps the resolver in `arrive`, so the test decides when the page comes in.
  getPublicChats.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  act(() => void app.current.loadMore());
  // Calls the removal directly, so no block request takes part in the timing.
  act(() => removeRecordsOf({ creator: 'mira' }));
  await act(async () =>
    arrive({
      items: [
        { ...chats[0], id: '3' },
        { ...chats[2], id: '4' },
      ],
    }),
  );
  await waitFor(() => expect(app.current.shown.chats).toEqual(['2', '4']));
});
