import type { Persona } from '@/characters/personas/personaRecords';
import type { Subjects } from '@/core/network/queryMeta';
import type { Gender, MediaProfile } from '@/core/records';

export const ChatStatus = {
  PENDING: 'pending',
  DRAFT: 'draft',
  ACTIVE: 'active',
  DELETED: 'deleted',
  PROCESSING: 'processing',
} as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

/** One character, or a world with several. */
export const ChatType = { SINGLE: 'single', MULTI: 'multi' } as const;
export type ChatType = (typeof ChatType)[keyof typeof ChatType];

/** The `flow` parameter of the create-character screen. */
export const ChatCreateFlow = { SINGLE: 'single', MULTI: 'multi' } as const;
export type ChatCreateFlow = (typeof ChatCreateFlow)[keyof typeof ChatCreateFlow];

export interface ChatStatistics {
  conversation_message_count: number;
  favorite_count: number;
  comment_count: number;
  conversation_count: number;
  character_count: number;
}

interface ChatSubtitle {
  language_code: string;
  url: string;
}

export interface ChatPromo {
  type: 'video' | 'image';
  url: string;
  subtitles?: ChatSubtitle[];
}

export interface ChatMedia {
  profiles: MediaProfile[];
  promos?: ChatPromo[];
  posters?: { url: string }[];
}

export interface ChatCharacter {
  id: string;
  name: string;
  gender: Gender;
  age?: number | null;
  /** Month times 100 plus day: 1225 is 25 December. */
  birth_date?: number | null;
  job?: string;
  biography?: string;
  description?: string;
  speech?: string;
  kinks?: string;
  powers?: string;
  tags?: string[];
  character_media?: { profiles: MediaProfile[] };
}

export interface ChatCreator {
  handle: string;
  nickname: string;
  follower_count: number;
  is_following: boolean;
}

interface ChatFirstMessage {
  role: 'assistant';
  content: string;
}

/** A published character chat. Lists carry fewer fields than the detail. */
export interface Chat {
  id: string;
  user_id: string;
  type: ChatType;
  status: ChatStatus;
  name: string;
  sub_title?: string;
  biography?: string;
  intro?: string;
  messages?: ChatFirstMessage[];
  world_info?: { description: string } | null;
  voice_id?: string | null;
  is_public: boolean;
  is_available_nsfw: boolean;
  is_favorite: boolean;
  is_voice_call_enabled?: boolean;
  tags: string[];
  persona?: Persona | null;
  characters?: ChatCharacter[];
  chat_media: ChatMedia;
  creator?: ChatCreator;
  /** Absent: every counter is 0. */
  statistics?: ChatStatistics | null;
  preview_comments?: unknown[];
  created_at: string;
  updated_at: string;
}

/** Still being written: nobody can talk to it. */
export const isUnpublished = ({ status }: Pick<Chat, 'status'>): boolean =>
  status === ChatStatus.PENDING || status === ChatStatus.DRAFT;

export const chatSubjects: Subjects<Chat> = {
  chat: ({ id }) => id,
  creator: ({ creator }) => creator?.handle,
};

export interface ChatDraft {
  character_info: {
    name: string;
    biography: string;
    description: string;
    job: string;
    speech: string;
    kinks: string;
    powers: string;
    birth_date: number;
    age?: number;
    gender?: Gender;
    tags?: string[];
  };
  name: string;
  intro: string;
  biography: string;
  sub_title: string;
  world: string;
  messages: { content: string }[];
}

export const CharacterCommentStatus = {
  Active: 'active',
  Blocked: 'blocked',
  Deleted: 'deleted',
} as const;
export type CharacterCommentStatus =
  (typeof CharacterCommentStatus)[keyof typeof CharacterCommentStatus];

export interface ChatComment {
  id: string;
  chat_id: string;
  parent_id?: string | null;
  thread_id?: string | null;
  /** 1 marks a reply. */
  depth: number;
  status: CharacterCommentStatus;
  content: string;
  created_at: string;
  author: {
    handle: string;
    nickname: string;
    is_creator: boolean;
    media?: { profile?: { url: string } | null } | null;
  };
  media?: { attachments: MediaProfile[] } | null;
  pinned: boolean;
  editable: boolean;
  like_count: number;
  /** Of the replies; absent on a reply. */
  total_children_count?: number;
  is_liked: boolean;
  is_liked_by_author: boolean;
}

export interface CommentMedia {
  attachments: { id: string; source: 'chat_comment_media' }[];
}

export interface ChatCommentCreateBody {
  content: string;
  /** The thread's top comment; replies only. */
  parent_id?: string;
  media?: CommentMedia;
}

export interface ChatCommentUpdateBody {
  content: string;
  media: CommentMedia | null;
}

export interface ChatPermissions {
  can_edit: boolean;
}

/** A tab of the explore feed. */
export interface ExplorationType {
  label: string;
  sort_by: string;
}

/** The body of a save or a publish; a save sends any part of it. */
export interface ChatWriteBody {
  name: string;
  sub_title: string;
  intro: string;
  biography: string;
  /** Read back as `world_info.description`. */
  world_description: string;
  messages: ChatFirstMessage[];
  /** In a save only: an empty text takes the first message away. */
  firstChat?: string;
  tags: string[];
  voice_id?: string;
  is_public: boolean;
  is_available_nsfw: boolean;
  default_persona_id?: string;
  chat_media: { profiles: MediaProfile[] };
  character_ids: string[];
  type: ChatType;
}
