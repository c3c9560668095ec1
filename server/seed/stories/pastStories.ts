/*
 * Turns two stretches of one stored conversation into published stories, each with a like and an
 * already read notification for it. The stretches are found by their opening words, so the
 * conversation must already be in the state when this runs. Finally the account's own likes are
 * set.
 */
import { messagesOf } from '../../conversationStore';
import { setMark } from '../../marks';
import { tell } from '../../notificationStore';
import type { Past } from '../../past';

const liked = ['dragons-take-honey', 'the-middle-shelf', 'forty-minutes-on-warm'];

/** Runs of the long talk, by their first words and their last. */
const published = [
  {
    id: 'kit-the-scarf-forgives-you',
    title: 'The scarf forgives you',
    first: 'I had a terrible day',
    last: '*She’s extremely interested in the teapot.*',
    best: 'She’d saved me a seat',
    daysAgo: 61,
    liker: 'miraloves',
  },
  {
    id: 'kit-two-sugars',
    title: 'Two sugars, please',
    first: '*The lamp swings over the rocks',
    last: '"One. Two. Three."',
    best: '"It’s terrible tea."',
    daysAgo: 88,
    liker: 'zola',
  },
];

/** What the account with a past has published and likes. */
export function publishPastStories({ state, user, ago }: Past): void {
  const said = messagesOf(state, 'kit-maren-voss').filter(({ type }) => type === 'conversation');
  // Gives the first match, or -1 if none; a missing `last` then makes the slice end at 0 and the
  // story empty.
  const placeOf = (words: string) => said.findIndex(({ content }) => content.startsWith(words));

  for (const { id, title, first, last, best, daysAgo, liker } of published) {
    // The end is exclusive, hence the + 1. Copies get ids such as `kit-two-sugars-1`, leaving the
    // conversation's messages unchanged.
    const messages = said
      .slice(placeOf(first), placeOf(last) + 1)
      .map((message, index) => ({ ...message, id: `${id}-${index + 1}` }));
    // Searched among the copies, so that `highlight_id` matches an id within the story.
    const highlight = messages.find(({ content }) => content.startsWith(best));
    const story = {
      id,
      user_id: user.id,
      chat_id: 'maren-voss',
      chat_name: 'Maren Voss',
      conversation_id: 'kit-maren-voss',
      title,
      description: highlight?.content ?? '',
      highlight_id: highlight?.id ?? '',
      messages,
      free_count: messages.length,
      price: 0,
      likes: daysAgo,
      created_at: ago(daysAgo * 24),
    };
    state.stories[id] = story;
    const by = `user-${liker}`;
    setMark(state, 'story_favorites', by, id, true);
    // For 61 days, 1462 against the story's 1464: the like comes two hours after publication.
    const created_at = ago(daysAgo * 24 - 2);
    tell(state, 'story_favorite', { by, to: user.id, story, created_at, is_read: true });
  }
  for (const storyId of liked) setMark(state, 'story_favorites', user.id, storyId, true);
}
