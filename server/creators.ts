/*
 * Answers requests about creators: listing and searching them, showing and editing a profile,
 * following and blocking. A creator may be a made-up one or a user of this server, and the
 * catalogue puts both into one shape. Addresses carry a handle, which requireCreator turns into an
 * id; follows and blocks are marks in the state between two ids, so they outlast a change of
 * handle. The handlers check first and write last, so that a refused request changes nothing. On
 * import the module also registers the follows and the block that belong to the made-up past.
 */
import { Hono } from 'hono';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  flagField,
  forbidden,
  refuse,
  requireUser,
  sendItem,
  sendPage,
  sendPageV2,
  textField,
} from './answers';
import { chatFor, listedChats, sortChats } from './chatCatalogue';
import {
  allCreators,
  creatorCounts,
  creatorListItem,
  type CreatorRow,
  creatorWithId,
  requireCreator,
} from './creatorCatalogue';
import { isRecord } from './json';
import { hasMark, markOf, marksOf, setMark } from './marks';
import { tell } from './notificationStore';
import { addToPast } from './past';
import { expectFollower } from './reactions';
import type { LocalServer } from './server';
import { requireUpload } from './uploads';
import { isHandleTaken, type UserRow } from './users';

/**
 * Written in the same form as the sort parameter that it stands in for. The id comes second to
 * settle the order of chats made at the same moment, which could otherwise change places between
 * two pages.
 */
const NEWEST_FIRST = 'created_at:desc,id:desc';

// Runs as the module is loaded and registers the callback. The people are named by ids of the form
// "user-" plus handle, so these have to match ids of the seeded creators.
addToPast('creators', ({ state, user, ago }) => {
  // Writes the mark by hand instead of calling setMark, because these follows need a date in the
  // past. Both sides are plain ids, so it serves for follows in either direction.
  const follow = (follower: string, followed: string, days: number) => {
    // The days are turned into hours for ago: 150 days are 3600. markOf gives the key together
    // with the mark, and the two belong together, since the key is what a later lookup goes by.
    const [key, mark] = markOf(follower, followed, ago(days * 24));
    state.follows[key] = mark;
  };
  // The order matters, since the place in the list decides the age of the follow.
  const followed = ['northbound', 'brasskettle', 'velvethour', 'mossgarden', 'oldharbour'];
  // The follows lie 30 days apart: 150, 120, 90, 60 and 30 days ago. The five names use up the
  // range: a sixth would be followed right now, and a seventh would get a date in the future.
  followed.forEach((handle, index) => follow(user.id, `user-${handle}`, 150 - index * 30));
  // Two of these three are also followed by the user, which makes those follows mutual;
  // "papercomet" follows without being followed back.
  for (const handle of ['mossgarden', 'northbound', 'papercomet']) {
    follow(`user-${handle}`, user.id, 40);
  }
  // This creator is not among those followed above, in keeping with the block route, which takes
  // the follow away. No date is needed here, so setMark will do.
  setMark(state, 'blocked_creators', user.id, 'user-quietpost', true);
});

/** The people behind the characters, and who follows or blocks them. */
export function creatorRoutes({ state, random }: LocalServer) {
  // Starts from what listedChats yields for the viewer, so a chat that is not listed for that
  // person does not appear here either, whoever made it. chatFor then shapes each one for the same
  // viewer.
  const chatsOf = (user: UserRow, creatorId: string) =>
    listedChats(state, user)
      .filter((chat) => chat.user_id === creatorId)
      .map((chat) => chatFor(state, user, chat));

  return new Hono<ApiEnv>()
    .get('/creators', (c) => {
      const user = requireUser(c);
      // The value "top" ranks by messages; any other value, or none, ranks by followers. Both
      // names are keys of what creatorCounts returns, which is why they can index the counts in
      // the sort below.
      const order =
        c.req.query('sort_type') === 'top' ? 'conversation_message_count' : 'follower_count';
      // A missing keyword becomes an empty string, which is contained in any text, so the filter
      // below lets everybody through. It is lowercased because the text that it is compared with
      // is lowercased too.
      const keyword = c.req.query('keyword')?.trim().toLowerCase() ?? '';
      const found = allCreators(state)
        .filter(({ id }) => !hasMark(state.blocked_creators, user.id, id))
        .filter(({ handle, nickname }) => `@${handle} ${nickname}`.toLowerCase().includes(keyword))
        .map((creator) => ({ creator, counts: creatorCounts(state, creator.id) }))
        .sort((a, b) => b.counts[order] - a.counts[order])
        .map(({ creator }) => creator);
      // The entry is made for the viewer, since it says whether this person follows the creator or
      // is the creator.
      return sendPage(c, found, { show: (creator) => creatorListItem(state, user, creator) });
    })
    .get('/creators/:handle', (c) => {
      const user = requireUser(c);
      // This lookup does not heed blocks, so a blocked creator's profile can still be opened, and
      // unblocked from there. A deleted user is not found, as allCreators leaves them out.
      const { id, handle, nickname, media } = requireCreator(state, c.req.param('handle'));
      // The following_count is the number of marks that this creator has set. It has no stored
      // base, unlike follower_count, which starts from the number on a made-up creator's row and
      // adds the marks in the state.
      return sendItem(c, {
        id,
        handle,
        nickname,
        media,
        editable: id === user.id,
        is_following: hasMark(state.follows, user.id, id),
        statistics: {
          ...creatorCounts(state, id),
          following_count: marksOf(state.follows, id).length,
        },
      });
    })
    .put('/creators/:handle', async (c) => {
      const user = requireUser(c);
      // Ownership is compared by id, after the handle has been looked up. An unknown handle is
      // therefore reported as not found, and somebody else's as forbidden.
      if (requireCreator(state, c.req.param('handle')).id !== user.id) forbidden();
      const body = await bodyOf(c);
      // A field that is absent keeps its present value. Testing with "in" tells this apart from an
      // empty string that was really sent.
      const nickname = 'nickname' in body ? textField(body, 'nickname', 20) : user.nickname;
      const handle = 'handle' in body ? textField(body, 'handle', 20) : user.handle;
      // Trimmed for the test, so that a nickname of spaces counts as empty too.
      if (nickname.trim() === '') badRequest('A nickname must not be empty.');
      // An unchanged handle skips both checks. isHandleTaken is not told who asks, so the user's
      // own handle would look taken to it.
      if (handle !== user.handle) {
        // Capitals fail as well: "nora7" passes, "Nora7" does not. An empty handle fails, because
        // at least one character is needed.
        if (!/^[a-z0-9]+$/.test(handle)) badRequest('A handle holds letters and digits only.');
        if (isHandleTaken(state, handle)) refuse(403, 'FORBIDDEN', 'This handle already exists.');
      }
      // Stays undefined when the body brings no media object, which leaves the picture alone.
      const pictureId = isRecord(body.media) ? textField(body.media, 'profile_id', 100) : undefined;
      // Sending back the picture that is already in use is no change and needs no upload to be
      // looked up.
      if (pictureId !== undefined && pictureId !== user.media?.profile?.id) {
        // requireUpload can refuse, so this stands before the names are written: if it fails,
        // neither picture nor name nor handle has changed.
        user.media = { profile: requireUpload(state, user, pictureId) };
      }
      // Written after the last check. The catalogue makes its creators from the user rows at each
      // call, so the new handle works in addresses from the next lookup on, and the old one no
      // longer does.
      Object.assign(user, { nickname, handle });
      return sendItem(c, { handle, nickname, media: user.media });
    })
    .get('/creators/:handle/chats', (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      // The chats are sorted in the form in which they are shown, after chatFor, so the sort keys
      // are fields of that form. Without a sort parameter the newest come first.
      const chats = sortChats(chatsOf(user, creator.id), c.req.query('sort') ?? NEWEST_FIRST);
      return sendPageV2(c, chats);
    })
    .post('/creators/:handle/follow', async (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      // Compared by id once the handle is resolved. It stands before the body is read, so it also
      // stops an attempt to unfollow oneself.
      if (creator.id === user.id) badRequest('Nobody follows themselves.');
      // One route serves both ways: true follows, false takes the follow back.
      const is_following = flagField(await bodyOf(c), 'follow');
      setMark(state, 'follows', user.id, creator.id, is_following);
      // Taking a follow back tells nobody. Following calls both functions below even if the mark
      // was there before, since nothing here asks for the earlier state.
      if (is_following) {
        tell(state, 'follow', { by: user.id, to: creator.id, once: 'follow' });
        // Comes after the mark has been set, so whatever it looks up in the state already includes
        // this follow. It is given the server's own source of chance.
        expectFollower(state, random, user.id, creator.id);
      }
      return sendItem(c, { is_following });
    })
    .post('/creators/:handle/block', async (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      // Without this check, users could make themselves vanish from their own list of creators, as
      // the list leaves blocked ones out.
      if (creator.id === user.id) badRequest('Nobody blocks themselves.');
      const is_blocked = flagField(await bodyOf(c), 'block');
      setMark(state, 'blocked_creators', user.id, creator.id, is_blocked);
      // Blocking ends the user's own follow, so nobody is followed and blocked at once by the same
      // person. Unblocking does not bring the follow back, and a follow in the other direction is
      // not touched.
      if (is_blocked) setMark(state, 'follows', user.id, creator.id, false);
      return sendItem(c, { is_blocked });
    })
    .get('/user/following-creators', (c) => {
      const user = requireUser(c);
      // Fetched once for the whole request, because each call builds the full list again.
      const creators = allCreators(state);
      // A mark may point to somebody who is no longer among the creators, such as a deleted user.
      // The empty array makes flatMap drop that mark without leaving a gap in the list.
      const followed = marksOf(state.follows, user.id).flatMap(
        (mark) => creators.find(({ id }) => id === mark.target_id) ?? [],
      );
      // Compared with the exact text "true"; "1" or an empty value leaves the chats out.
      const withChats = c.req.query('with_chats') === 'true';
      // Spreading false adds nothing, so without the flag the field "chats" is absent rather than
      // empty. The chats are those listed for the viewer, as on the creator's own page.
      const show = (creator: CreatorRow) => ({
        ...creatorListItem(state, user, creator),
        ...(withChats && { chats: chatsOf(user, creator.id) }),
      });
      return sendPage(c, followed, { show });
    })
    .get('/user/blocked-creators', (c) => {
      const user = requireUser(c);
      // creatorWithId goes by the id alone and does not look at a user's status, unlike the list
      // of followed creators above. Ids that lead to nobody are dropped in the same way.
      const blocked = marksOf(state.blocked_creators, user.id).flatMap(
        ({ target_id }) => creatorWithId(state, target_id) ?? [],
      );
      return sendPage(c, blocked, { show: (creator) => creatorListItem(state, user, creator) });
    });
}
