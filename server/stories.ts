/*
 * Serves published conversation stories over HTTP: listing, publishing, editing, reading in pages,
 * buying further segments and liking. Handlers that change a story check who asks and what the
 * body holds before they write to the shared `state`, since a failed check throws and must leave
 * nothing half done. Reading and buying meet in the reader's count of open messages: a page stops
 * there at the latest, and a purchase has to name that very position.
 */
import { randomUUID } from 'node:crypto';

import { type Context, Hono } from 'hono';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { CONSTANTS } from '@/core/constants';
import { STORY_SEGMENT, STORY_TITLE_MAX_LENGTH } from '@/stories/storyRecords';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  forbidden,
  pageSize,
  pageV2,
  requireUser,
  sendItem,
  sendPageV2,
  sendSuccess,
  textField,
} from './answers';
import { timestamp } from './clock';
import { messagesOf, requireConversation } from './conversationStore';
import { requireCreator } from './creatorCatalogue';
import type { JsonRecord } from './json';
import { payKeps } from './ledger';
import { marksOf, setMark } from './marks';
import { tell, tellFollowers } from './notificationStore';
import { addToPast } from './past';
import { publishPastStories } from './seed/stories/pastStories';
import type { LocalServer } from './server';
import {
  openCount,
  openSegment,
  requireStory,
  storiesFor,
  storyPage,
  type StoryRow,
  storyView,
} from './storyStore';

/** What a reader pays for a segment of a story that somebody publishes here. */
const PRICE = 20;

addToPast('stories', publishPastStories);

/**
 * The title is trimmed before the test, so one made of blanks counts as missing.
 */
function titleIn(body: JsonRecord): string {
  const title = textField(body, 'title', STORY_TITLE_MAX_LENGTH).trim();
  return title === '' ? badRequest('A story has a title.') : title;
}

/** The messages that a request names, oldest first. */
function chosenMessages(messages: ConversationMessage[], { seq_list }: JsonRecord) {
  const { STORY_PUBLISH_MIN_COUNT: fewest, STORY_PUBLISH_MAX_COUNT: most } = CONSTANTS;
  // In a set, a number sent twice counts once; anything but an array is an empty choice. Values
  // are compared without conversion, so "3" does not find message 3.
  const numbers = new Set(Array.isArray(seq_list) ? (seq_list as unknown[]) : []);
  const chosen = messages.filter(({ seq, type }) => numbers.has(seq) && type === 'conversation');
  // Fewer finds than numbers means that one is unknown or belongs to another type of message. If
  // 4, 5 and 9 are asked for and 9 is no 'conversation' message, two finds stand against three
  // numbers, and the request fails instead of leaving a gap.
  if (chosen.length !== numbers.size) badRequest('A story is made of messages that were said.');
  if (chosen.length < fewest || chosen.length > most) {
    badRequest(`A story has from ${fewest} to ${most} messages.`);
  }
  return chosen;
}

/**
 * Ids stay out of the comparison, because published copies get new ones and would never equal the
 * messages of the conversation.
 */
const wordsOf = (messages: ConversationMessage[]) =>
  JSON.stringify(messages.map(({ seq, content }) => [seq, content]));

/** Conversations that their users have published, and who reads, buys and likes them. */
export function storyRoutes({ state }: LocalServer) {
  const named = (c: Context<ApiEnv, '/:storyId'>) =>
    requireStory(state, requireUser(c), c.req.param('storyId'));
  // Because `named` runs first, somebody else's story is forbidden only to those who can read it;
  // for others it is not found.
  const own = (c: Context<ApiEnv, '/:storyId'>) => {
    const row = named(c);
    return row.user_id === requireUser(c).id ? row : forbidden();
  };
  // `isAsked` narrows what `storiesFor` allows, so a filter can never widen a user's access.
  const sendStories = (c: ApiContext, isAsked: (row: StoryRow) => boolean = () => true) => {
    const user = requireUser(c);
    const show = storyView(state, user);
    return sendPageV2(c, storiesFor(state, user).filter(isAsked), { show });
  };

  return new Hono<ApiEnv>()
    .get('/conversation-stories', (c) => sendStories(c))
    .get('/creators/:handle/conversation-stories', (c) => {
      const { id } = requireCreator(state, c.req.param('handle'));
      return sendStories(c, ({ user_id }) => user_id === id);
    })
    .get('/chats/:chatId/conversation-stories', (c) =>
      sendStories(c, ({ chat_id }) => chat_id === c.req.param('chatId')),
    )
    .post('/conversations/:id/stories', async (c) => {
      const conversation = requireConversation(state, c);
      const body = await bodyOf(c);
      const title = titleIn(body);
      const chosen = chosenMessages(messagesOf(state, conversation.id), body);
      // The same choice under the same name is the same story: its first answer got lost.
      const before = Object.values(state.stories).find(
        (row) =>
          row.conversation_id === conversation.id &&
          row.title === title &&
          wordsOf(row.messages) === wordsOf(chosen),
      );
      // Returning here keeps a repeated request from storing a second story and telling the
      // followers again. Description and highlight take no part in the match.
      if (before) return sendItem(c, { id: before.id });
      const id = randomUUID();
      const messages = chosen.map((message, index) => ({ ...message, id: `${id}-${index + 1}` }));
      // Publishing names the highlight by its number as text: "7" finds message 7, the bare number
      // 7 does not. Only chosen messages qualify.
      const highlight = messages.find(({ seq }) => String(seq) === body.highlight_message_seq);
      if (!highlight) badRequest('The highlight is one of the messages.');
      const story: StoryRow = {
        id,
        user_id: conversation.user_id,
        chat_id: conversation.chat_id,
        chat_name: state.chats[conversation.chat_id]?.name ?? '',
        conversation_id: conversation.id,
        title,
        description: textField(body, 'description'),
        highlight_id: highlight.id,
        messages,
        free_count: STORY_SEGMENT + (messages.length % STORY_SEGMENT), // nobody pays for two lines
        price: PRICE,
        likes: 0,
        created_at: timestamp(state),
      };
      state.stories[id] = story;
      tellFollowers(state, 'following_story', { by: story.user_id, story });
      return sendItem(c, { id });
    })
    .get('/conversation-stories/:storyId', (c) =>
      sendItem(c, storyView(state, requireUser(c))(named(c))),
    )
    .patch('/conversation-stories/:storyId', async (c) => {
      const row = own(c);
      const body = await bodyOf(c);
      const title = titleIn(body);
      // Editing names the highlight by the id of the story's own copy, not by its number in the
      // conversation.
      const highlight = row.messages.find(({ id }) => id === body.highlight_message_id);
      if (!highlight) badRequest('The highlight is one of the messages.');
      const description = textField(body, 'description');
      // The stored row changes in place, and only after all fields have been read, so a refused
      // edit leaves it as it was.
      Object.assign(row, { title, description, highlight_id: highlight.id });
      return sendSuccess(c);
    })
    .delete('/conversation-stories/:storyId', (c) => {
      delete state.stories[own(c).id];
      return sendSuccess(c);
    })
    .get('/conversation-stories/:storyId/messages', (c) => {
      // A position among the messages, counted from 0. Without it reading starts at the beginning;
      // "abc", "2.5" and "-1" are refused.
      const after = Number(c.req.query('after') ?? 0);
      if (!Number.isInteger(after) || after < 0) badRequest('There is no such page.');
      const size = pageSize(c.req.query('limit'), STORY_SEGMENT);
      // With segments of 10, say, a story of 34 messages has 10 + 4 free. A reader who has bought
      // nothing and asks for ten after 10 gets four, with `next` at "14", which is the cursor to
      // buy with.
      return c.json(storyPage(state, requireUser(c), named(c), after, size));
    })
    .post('/conversation-stories/:storyId/purchase', async (c) => {
      const user = requireUser(c);
      const row = named(c);
      const cursor = Number((await bodyOf(c)).cursor);
      const open = openCount(state, user, row);
      if (cursor < open) return sendSuccess(c); // bought before
      // Segments open in order, so only the first locked position can be bought. A cursor that is
      // no number becomes NaN, which passes the test above but fails here.
      if (cursor !== open || cursor >= row.messages.length) badRequest('There is no such segment.');
      // If the payment throws, the segment stays locked. Nothing is awaited between counting and
      // opening, so two equal requests cannot both pay.
      payKeps(state, user, 'Story', row.price, `story ${row.id} ${cursor}`);
      openSegment(state, user, row);
      return sendSuccess(c);
    })
    .get('/user/favorite-conversation-stories', (c) => {
      const user = requireUser(c);
      const liked = marksOf(state.story_favorites, user.id);
      // A like can outlive its story or the right to read it; this lookup drops such likes and
      // keeps the order of the rest.
      const readable = new Map(storiesFor(state, user).map((row) => [row.id, row]));
      const rows = liked.flatMap(({ target_id }) => readable.get(target_id) ?? []);
      const { items, next } = pageV2(c, rows);
      return c.json({
        items: items.map(storyView(state, user)),
        cursor: { id: next, has_next: next !== null },
      });
    })
    .post('/user/favorite-conversation-stories', async (c) => {
      const user = requireUser(c);
      const storyId = textField(await bodyOf(c), 'conversation_story_id', 100);
      const story = requireStory(state, user, storyId);
      setMark(state, 'story_favorites', user.id, story.id, true);
      tell(state, 'story_favorite', { by: user.id, to: story.user_id, story, once: story.id });
      return sendSuccess(c);
    })
    .delete('/user/favorite-conversation-stories/:storyId', (c) => {
      setMark(state, 'story_favorites', requireUser(c).id, c.req.param('storyId'), false);
      return sendSuccess(c);
    });
}
