import { type Chat, chatSubjects } from '@/chat/chatRecords';
import type { Subjects } from '@/core/network/queryMeta';

interface CreatorMedia {
  profile?: { url: string } | null;
}

/** A creator as the profile page shows it. */
export interface CreatorProfileItem {
  id: string;
  handle: string;
  nickname: string;
  /** The signed-in user owns this profile. */
  editable: boolean;
  is_following: boolean;
  media?: CreatorMedia | null;
  /** An absent counter is 0. */
  statistics?: {
    conversation_message_count?: number;
    follower_count?: number;
    following_count?: number;
    chat_count?: number;
  } | null;
}

/** A creator as an entry of a list. */
export interface CreatorListItem {
  id: string;
  user_id: string;
  creator_id: string;
  handle: string;
  nickname: string;
  is_following: boolean;
  is_me: boolean;
  editable: boolean;
  media?: CreatorMedia | null;
  statistics?: {
    follower_count?: number;
    chat_count?: number;
    conversation_message_count?: number;
  } | null;
  /** Only in lists that were asked for with their chats. */
  chats?: Chat[];
}

export const creatorSubjects: Subjects<CreatorListItem> = {
  creator: ({ handle }) => handle,
  within: { chats: chatSubjects },
};

export interface CreatorProfileUpdate {
  nickname?: string;
  handle?: string;
  media?: { profile_id: string };
}
