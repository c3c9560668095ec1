import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import type { Subjects } from '@/core/network/queryMeta';
import type { MediaProfile } from '@/core/records';

/** The chat behind a story, as far as its viewer shows it. */
export type StoryChat = Pick<
  Chat,
  'id' | 'name' | 'sub_title' | 'biography' | 'tags' | 'statistics'
> & { media: { profiles: MediaProfile[] } };

/** A run of messages that somebody has published from a conversation of their own. */
export interface ConversationStory {
  id: string;
  title: string;
  description: string;
  /** The line that stands for the story in lists. */
  highlight_message?: {
    role: MessageRole;
    content: string;
    /** The speaker's picture. */
    role_media?: { url: string } | null;
  } | null;
  total_message_count: number;
  story_metadata?: { chat_name?: string } | null;
  chat?: { media: { profiles: MediaProfile[] } } | null;
  chat_id: string;
  conversation_id: string;
  conversation?: { chat: StoryChat } | null;
  author?: { handle: string; nickname: string } | null;
  /** The user has published it. */
  is_owner: boolean;
  is_favorite: boolean;
  statistics?: { favorite_count: number } | null;
  /** What one further segment costs, in keps. */
  purchase_point_per_segment?: number;
}

export const storySubjects: Subjects<ConversationStory> = {
  story: ({ id }) => id,
  chat: ({ chat_id }) => chat_id,
  creator: ({ author }) => author?.handle,
};

export interface StorySegmentCursor {
  /** Asks for the page that follows, and buys it. */
  next?: string | number | null;
  has_next: boolean;
  /** False while the user has not bought what follows. */
  next_accessible?: boolean;
  /** What it costs this user, in keps. */
  next_purchase_point?: number;
  /** The number of this page. */
  from?: number;
}

/** A part of a story, from its first message towards its last. */
export interface StoryMessagePage {
  items: ConversationMessage[];
  cursor: StorySegmentCursor;
}

export interface StoryPublishRequest {
  title: string;
  /** The highlight's text. */
  description: string;
  /** Newest first. */
  seq_list: number[];
  highlight_message_seq: string;
}

export interface StoryUpdateRequest {
  title: string;
  description: string;
  highlight_message_id: string;
}

export interface StoryPurchaseRequest {
  cursor: string | number;
}

/** A segment of a story: so many messages are read, and bought, at a time. */
export const STORY_SEGMENT = 20;
export const STORY_TITLE_MAX_LENGTH = 40;
