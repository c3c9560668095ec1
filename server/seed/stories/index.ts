import type { ConversationMessage } from '@/chat/conversationRecords';
import { STORY_SEGMENT } from '@/stories/storyRecords';

import type { StoryRow } from '../../storyStore';
import { allSeedChats } from '..';
import { readTalk } from '../readTalk';
import { hearts } from './hearts';
import { nights } from './nights';
import type { SeedStory } from './seedStory';
import { wonders } from './wonders';

const NEWEST = Date.parse('2026-12-14T20:40:00.000Z');
const DAY = 86_400_000;
const MINUTE = 60_000;
const BEST = '!';

/** Messages as they stood in the conversation that a story comes from. */
function messagesOf(storyId: string, { chatId, text }: SeedStory, end: number) {
  const opening = allSeedChats.find(({ id }) => id === chatId)?.messages ?? [];
  const lines = [...opening.map(({ content }) => ({ sign: '', text: content })), ...readTalk(text)];
  return lines.map((line, index): ConversationMessage => {
    const isNarration = line.sign === '~';
    return {
      id: `${storyId}-${index + 1}`,
      conversation_id: `of-${storyId}`,
      parent_message_id: index === 0 ? '' : `${storyId}-${index}`,
      seq: index + 1,
      role: line.sign === '>' ? 'user' : isNarration ? 'system' : 'assistant',
      type: 'conversation',
      status: 'active',
      content_type: isNarration ? 'background_text' : 'text',
      content: line.text.replace(BEST, (mark, place) => (place === 0 ? '' : mark)),
      score: 0,
      created_at: new Date(end - (lines.length - index) * MINUTE).toISOString(),
    };
  });
}

function toStory(story: SeedStory, index: number): StoryRow {
  const { by, chatId, title, likes, price, text } = story;
  const id = title.toLowerCase().replace(/[^a-z0-9]+/g, '-');
  const publishedAt = NEWEST - index * 2.3 * DAY;
  const messages = messagesOf(id, story, publishedAt - 90 * MINUTE);
  const lines = readTalk(text);
  const best = lines.findIndex((line) => line.text.startsWith(BEST)) - lines.length;
  const highlight = messages.at(best);
  return {
    id,
    user_id: `user-${by}`,
    chat_id: chatId,
    chat_name: allSeedChats.find((chat) => chat.id === chatId)?.name ?? '',
    conversation_id: `of-${id}`,
    title,
    description: highlight?.content ?? '',
    highlight_id: highlight?.id ?? '',
    messages,
    free_count: messages.length - (price === undefined ? 0 : STORY_SEGMENT),
    price: price ?? 0,
    likes,
    created_at: new Date(publishedAt).toISOString(),
  };
}

/** In turns, so that the list is as mixed as its readers. */
const inTurns = hearts.flatMap((story, index) =>
  [story, wonders[index], nights[index]].filter((each) => each !== undefined),
);

export const seedStories: StoryRow[] = inTurns.map(toStory);
