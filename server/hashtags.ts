import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Hashtag } from '@/discovery/tags/TagApi';

import { type ApiEnv, badRequest, bodyOf, requireUser, sendItems, textField } from './answers';
import { listedChats } from './chatCatalogue';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

declare module './state' {
  interface State {
    /** Tags that users have made; most exist because a chat carries them. */
    hashtags: Record<string, { id: string; name: string }>;
  }
}
declareSlice('hashtags', () => ({}));

const RECOMMENDED = 24;
/** The app shows ten of those that it knows. */
const TOP = 12;

/** Every tag with the chats that the user could find by it, the most used first. */
function allTags(state: State, user: UserRow): Hashtag[] {
  const counts = new Map(Object.values(state.hashtags).map(({ name }) => [name, 0]));
  for (const { tags } of listedChats(state, user)) {
    for (const tag of tags) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  }
  return [...counts]
    .map(([name, chat_count]) => ({ id: `tag-${name}`, name, chat_count }))
    .sort((a, b) => b.chat_count - a.chat_count || a.name.localeCompare(b.name));
}

/** How much the chats with a tag are talked to. */
function talkAbout(state: State, user: UserRow) {
  const talk = new Map<string, number>();
  for (const { tags, statistics } of listedChats(state, user)) {
    const messages = statistics?.conversation_message_count ?? 0;
    for (const tag of tags) talk.set(tag, (talk.get(tag) ?? 0) + messages);
  }
  return ({ name }: Hashtag) => talk.get(name) ?? 0;
}

/** The tags of the chats: to search by, and to give to one's own. */
export function hashtagRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/hashtags', (c) => {
      const name = (c.req.query('name') ?? '').toLowerCase();
      const limit = Number(c.req.query('limit')) || 20;
      const found = allTags(state, requireUser(c)).filter((tag) =>
        tag.name.toLowerCase().includes(name),
      );
      const isStart = (tag: Hashtag) => Number(tag.name.toLowerCase().startsWith(name));
      return sendItems(c, found.sort((a, b) => isStart(b) - isStart(a)).slice(0, limit));
    })
    .post('/hashtags', async (c) => {
      const user = requireUser(c);
      const name = textField(await bodyOf(c), 'name', 50).trim();
      if (name === '') badRequest('A tag has a name.');
      const isKnown = allTags(state, user).some((tag) => tag.name === name);
      const id = randomUUID();
      if (!isKnown) state.hashtags[id] = { id, name };
      return c.json({ item: { id: `tag-${name}`, name, chat_count: 0 } });
    })
    .get('/recommended-hashtags', (c) =>
      sendItems(c, allTags(state, requireUser(c)).slice(0, RECOMMENDED)),
    )
    .get('/top-hashtags', (c) => {
      const user = requireUser(c);
      const talk = talkAbout(state, user);
      const tags = allTags(state, user).sort((a, b) => talk(b) - talk(a));
      return sendItems(c, tags.slice(0, TOP));
    });
}
