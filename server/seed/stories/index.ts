/*
 * Turns the hand-written seed stories of three lists into story rows ready for the store. The
 * lists are interleaved first, and a story's place in that mixed order then sets its publication
 * date. Each row's messages begin with those of the seed chat it refers to, followed by the lines
 * parsed from the story's own text.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';
import { STORY_SEGMENT } from '@/stories/storyRecords';

import type { StoryRow } from '../../storyStore';
import { allSeedChats } from '..';
import { readTalk, type TalkLine } from '../readTalk';
import { hearts } from './hearts';
import { nights } from './nights';
import type { SeedStory } from './seedStory';
import { wonders } from './wonders';

const NEWEST = Date.parse('2026-12-14T20:40:00.000Z');
const DAY = 86_400_000;
const MINUTE = 60_000;

const BEST = '!';
const isBest = ({ text }: TalkLine) => text.startsWith(BEST);

function toStory(story: SeedStory, place: number): StoryRow {
  const { by, chatId, title, likes, price, text } = story;
  const chat = allSeedChats.find((each) => each.id === chatId);
  // Message and conversation ids are built from this slug, so titles must stay distinct after
  // punctuation is folded: "Who feeds the fish" gives who-feeds-the-fish.
  const id = title.toLowerCase().replace(/[^a-z0-9]+/g, '-');
  // Place 0 gets NEWEST itself; place 2 lands 4.6 days earlier.
  const publishedAt = NEWEST - place * 2.3 * DAY;
  const toldAt = publishedAt - 90 * MINUTE;

  // The empty sign makes opening lines come out as assistant text; an unknown chat simply adds
  // none.
  const opening = chat?.messages?.map(({ content }): TalkLine => ({ sign: '', text: content }));
  const lines = [...(opening ?? []), ...readTalk(text)];
  const messages = lines.map((line, index): ConversationMessage => {
    const isNarration = line.sign === '~';
    return {
      id: `${id}-${index + 1}`,
      conversation_id: `of-${id}`,
      parent_message_id: index === 0 ? '' : `${id}-${index}`,
      seq: index + 1,
      role: line.sign === '>' ? 'user' : isNarration ? 'system' : 'assistant',
      type: 'conversation',
      status: 'active',
      content_type: isNarration ? 'background_text' : 'text',
      content: isBest(line) ? line.text.slice(BEST.length) : line.text,
      score: 0,
      created_at: new Date(toldAt - (lines.length - index) * MINUTE).toISOString(),
    };
  });
  // Works because messages and lines share indexes. Without a marked line findIndex gives -1, the
  // lookup is undefined, and both highlight fields fall back to empty strings.
  const highlight = messages[lines.findIndex(isBest)];
  return {
    id,
    user_id: `user-${by}`,
    chat_id: chatId,
    chat_name: chat?.name ?? '',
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
