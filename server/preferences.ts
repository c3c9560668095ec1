/*
 * Serves a fixed list of genres, each with its tags, to callers who need not be signed in. The
 * list depends on neither state nor user.
 */
import { Hono } from 'hono';

import { type ApiEnv, sendItems, withoutSignIn } from './answers';

/**
 * Each tag is a tuple of id, title and main tag; the mapping below relies on that order.
 */
const GROUPS = [
  {
    genre: 'romance',
    tags: [
      ['slow_burn', 'The neighbor who always waters your plants', 'Slow burn'],
      ['rivals', 'Your rival for the only scholarship', 'Rivals'],
      ['second_chance', 'The one who left, back in town', 'Second chance'],
      ['office', 'The boss who remembers your coffee', 'Office'],
    ],
  },
  {
    genre: 'fantasy',
    tags: [
      ['dragon', 'A dragon in the shape of a prince', 'Dragons'],
      ['witch', 'The witch who owes you a favor', 'Witches'],
      ['knight', 'A knight sworn to the wrong crown', 'Knights'],
      ['demon', 'The demon you did not mean to call', 'Demons'],
    ],
  },
  {
    genre: 'slice_of_life',
    tags: [
      ['baker', 'The baker up before the sun', 'Cozy'],
      ['band', 'The drummer looking for a singer', 'Music'],
    ],
  },
] as const;

/** What new users may choose from before they sign in. */
export function preferenceRoutes() {
  // Built once, when the routes are set up, and shared by all requests. Ids get a prefix, as in
  // genre-romance and tag-slow_burn.
  const items = GROUPS.map(({ genre, tags }) => ({
    id: `genre-${genre}`,
    genre,
    tag_preferences: tags.map(([id, title, main_tag]) => ({ id: `tag-${id}`, title, main_tag })),
  }));
  return new Hono<ApiEnv>().get('/preferences', withoutSignIn, (c) => sendItems(c, items));
}
