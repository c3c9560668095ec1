/*
 * Answers the lists of characters: explore feeds, search, rankings and the creators who like a
 * chat. Each request for chats starts from those listed for the user, narrows them by tag or words
 * where the route has such filters, and then puts them in order. Ordering works on the stored
 * rows; chatFor goes along as "show" to make the user's view, so likes given on this server don't
 * move a chat in these orders.
 */
import { Hono } from 'hono';

import type { Chat, ChatStatistics } from '@/chat/chatRecords';

import {
  type ApiContext,
  type ApiEnv,
  requireUser,
  sendItem,
  sendItems,
  sendPage,
  sendPageV2,
} from './answers';
import { now } from './clock';
import { chatFor, listedChats, requireChat, sortChats } from './chatCatalogue';
import { allCreators, creatorListItem } from './creatorCatalogue';
import { rowOf } from './json';
import { seedExplorationFeeds, seedExplorationTypes } from './seed';
import type { LocalServer } from './server';
import { tabLabel } from './words';

/**
 * The texts that sortChats reads. The id comes last to settle ties, so that equal chats keep one
 * order from page to page.
 */
const MOST_TALKED_TO = 'conversation_message_count:desc,created_at:desc,id:desc';
const SEARCH_ORDERS: Record<string, string> = {
  newest: 'created_at:desc,id:desc',
  hot: 'character_count:asc,favorite_count:desc,id:desc',
  arabic_top: 'character_count:desc,favorite_count:desc,id:desc',
  top: 'favorite_count:desc,id:desc',
  japan_pick: 'conversation_count:desc,id:desc',
};
/** What people find by how much has happened lately: a count for each day that a chat is old. */
const TRENDS: Record<string, keyof ChatStatistics> = {
  trending: 'conversation_message_count',
  japan_trending: 'favorite_count',
  arabic_trending: 'conversation_count',
};
const DAY = 86_400_000;
const ANIME = new Set(['Magic', 'School', 'Android', 'Gaming', 'Fantasy', 'Cyberpunk']);

const FOR_YOU = 'for_you';
/** How many of the known ones come before what users of this server have published. */
const BEFORE_NEWCOMERS = 3;

/** A feed of the explore tab; what users publish joins "ForYou" and the feeds that it has a tag of. */
function explorationOf(chats: Chat[], sortBy: string, ids: string[]): Chat[] {
  // Whatever is missing from the "for you" feed counts as a newcomer, so the seeded ids in that
  // feed also decide what is new in the other feeds.
  const known = new Set(rowOf(seedExplorationFeeds, FOR_YOU));
  const label = seedExplorationTypes.find((type) => type.sort_by === sortBy)?.label;
  // Ids whose chat is not listed for this user drop out here, so a feed can be shorter than its
  // seed.
  const placed = ids.flatMap((id) => chats.find((chat) => chat.id === id) ?? []);
  const newcomers = chats.filter(
    ({ id, tags }) => !known.has(id) && (sortBy === FOR_YOU || (label && tags.includes(label))),
  );
  // Newcomers go in after the third chat: a, b, c, d with a newcomer n gives a, b, c, n, d. With
  // fewer than three placed chats they go to the end.
  return placed.toSpliced(BEFORE_NEWCOMERS, 0, ...sortChats(newcomers, 'created_at:desc,id:desc'));
}

/** The chats of an explore feed, or in one of the orders of the search. */
function feedOf(chats: Chat[], time: number, sortBy = ''): Chat[] {
  // Seeded feeds are tried first, then trends, then plain orders; an unknown or absent name falls
  // back to the most talked to.
  const ids = rowOf(seedExplorationFeeds, sortBy);
  if (ids) return explorationOf(chats, sortBy, ids);
  const trend = rowOf(TRENDS, sortBy);
  if (trend) {
    // The 30 extra days keep new chats from dividing by almost nothing. A count of 600 on a chat
    // 30 days old gives 600 / 60 = 10, the same as 300 on one made just now.
    const pace = ({ statistics, created_at }: Chat) =>
      (statistics?.[trend] ?? 0) / (30 + (time - Date.parse(created_at)) / DAY);
    return chats.toSorted((a, b) => pace(b) - pace(a));
  }
  const shown =
    sortBy === 'japan_anime' ? chats.filter(({ tags }) => tags.some((t) => ANIME.has(t))) : chats;
  return sortChats(shown, rowOf(SEARCH_ORDERS, sortBy) ?? MOST_TALKED_TO);
}

/**
 * The whole tag has to match, in any case; without a tag every chat passes.
 */
const hasTag = (tag: string | undefined) => (chat: Chat) =>
  !tag || chat.tags.some((each) => each.toLowerCase() === tag.toLowerCase());

const holdsWords = (keyword = '') => {
  const words = keyword.toLowerCase().split(/\s+/).filter(Boolean);
  return ({ name, biography, sub_title, tags, creator }: Chat) => {
    const author = creator && `${creator.nickname} @${creator.handle}`;
    const text = [name, biography, sub_title, author, ...tags].join(' ').toLowerCase();
    // The words may stand in different fields and match parts of words: "mag sch" finds a chat
    // tagged Magic and School. An empty keyword leaves no words, and every chat passes.
    return words.every((word) => text.includes(word));
  };
};

/** The lists in which people find characters. */
export function chatListRoutes({ state }: LocalServer) {
  const listed = (c: ApiContext) => listedChats(state, requireUser(c));
  const forUser = (c: ApiContext) => (chat: Chat) => chatFor(state, requireUser(c), chat);

  return new Hono<ApiEnv>()
    .get('/exploration-types', (c) => {
      const { language_code } = requireUser(c);
      return sendItems(
        c,
        seedExplorationTypes.map((type) => ({
          ...type,
          label: tabLabel(type.label, language_code),
        })),
      );
    })
    .get('/chats', (c) => {
      return sendPage(c, feedOf(listed(c), now(state), c.req.query('sort_by')), {
        show: forUser(c),
      });
    })
    .get('/search/chats', (c) => {
      const found = listed(c)
        .filter(hasTag(c.req.query('tag')))
        .filter(holdsWords(c.req.query('keyword')));
      return sendPage(c, feedOf(found, now(state), c.req.query('sort_by')), { show: forUser(c) });
    })
    .get('/ranked-chats', (c) => {
      const chats = listed(c).filter(hasTag(c.req.query('tag')));
      // The query may name any order that sortChats can read; unknown fields count as 0 and change
      // nothing.
      const ranked = sortChats(chats, c.req.query('sort') ?? MOST_TALKED_TO);
      return sendPageV2(c, ranked, { show: forUser(c), size: 10 });
    })
    .get('/ranked-chats/:id', (c) => {
      const user = requireUser(c);
      return sendItem(c, chatFor(state, user, requireChat(state, user, c.req.param('id'))));
    })
    .get('/chats/:id/favorited-creators', (c) => {
      const user = requireUser(c);
      const chat = requireChat(state, user, c.req.param('id'));
      const creators = allCreators(state);
      // Goes through the marks from the last stored to the first. Likes of users who are not among
      // the creators are left out.
      const likers = Object.values(state.favorites)
        .filter((mark) => mark.target_id === chat.id)
        .reverse()
        .flatMap((mark) => creators.find(({ id }) => id === mark.user_id) ?? []);
      return sendPageV2(c, likers, { show: (creator) => creatorListItem(state, user, creator) });
    });
}
