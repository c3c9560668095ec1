import type { Persona } from '@/characters/personas/personaRecords';
import type { Subjects } from '@/core/network/queryMeta';
import type { MediaProfile } from '@/core/records';

export const ResponseMode = { BASIC: 'basic', DEEP: 'deep' } as const;
export type ResponseMode = (typeof ResponseMode)[keyof typeof ResponseMode];

export const MessageContentType = {
  text: 'text',
  /** Narration, shown as an action line. */
  background_text: 'background_text',
} as const;
export type MessageContentType = (typeof MessageContentType)[keyof typeof MessageContentType];

export const MessageStatus = {
  PENDING: 'pending',
  PROCESSING: 'processing',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  DELETED: 'deleted',
  COMPLETED: 'completed',
  FAILED: 'failed',
} as const;
export type MessageStatus = (typeof MessageStatus)[keyof typeof MessageStatus];

/** The app makes "recommend" and "suggest" messages itself; the server never sees them. */
export const MessageRole = {
  user: 'user',
  assistant: 'assistant',
  system: 'system',
  recommend: 'recommend',
  suggest: 'suggest',
} as const;
export type MessageRole = (typeof MessageRole)[keyof typeof MessageRole];

export const MessageType = {
  CONVERSATION: 'conversation',
  /** Shown as the level-up card. */
  NOTIFICATION: 'notification',
  BACKGROUND: 'background',
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const ConversationRegenerateReason = {
  system_error: 'system_error',
  user_trigger: 'user_trigger',
} as const;
export type ConversationRegenerateReason =
  (typeof ConversationRegenerateReason)[keyof typeof ConversationRegenerateReason];

/** The three styles of reply suggestions, in the order they are asked for. */
export const ConversationGuideStyleV1 = {
  CONTEXTUAL: 'contextual',
  IMMERSE: 'immerse',
  EXPLICIT: 'explicit',
} as const;
export type ConversationGuideStyleV1 =
  (typeof ConversationGuideStyleV1)[keyof typeof ConversationGuideStyleV1];

export interface AffectionInfo {
  /** The name of the current relationship stage. */
  label: string;
  /** 0 to 100, possibly with a fraction. */
  affection_rate: number;
  affection_phase: string;
}

export interface AffectionHistory {
  seq: number;
  label: string;
  /** "obtained" once the stage was reached. */
  status: string;
  /** Set on the stage in progress. */
  current_rate?: number | null;
  obtained_at?: string | null;
}

export interface ConversationChat {
  id: string;
  name: string;
  tags: string[];
  /** The creator's. */
  handle: string;
  media: { profiles: MediaProfile[] };
  sub_title?: string;
  biography?: string;
  intro?: string;
}

export interface SuggestedMessage {
  id: string;
  message: string;
  purpose: string;
}

export interface Conversation {
  id: string;
  name: string;
  chat: ConversationChat;
  persona?: Persona | null;
  response_mode?: ResponseMode;
  response_mode_infos?: { mode: ResponseMode; required_point: number }[];
  affection_rate?: number;
  affection_info?: AffectionInfo | null;
  suggested_messages?: SuggestedMessage[];
  is_chat_favorite?: boolean;
  midnight_call?: { is_free: boolean } | null;
  /** Lists only: the newest message; unread while its status is not "active". */
  last_message?: { content: string; created_at: string; status: MessageStatus } | null;
  updated_at?: string;
  is_voice_call_enabled?: boolean;
}

export const conversationSubjects: Subjects<Conversation> = {
  conversation: ({ id }) => id,
  chat: ({ chat }) => chat.id,
  creator: ({ chat }) => chat.handle,
};

export interface ConversationMessage {
  id: string;
  conversation_id: string;
  /** The message that this one follows; empty when there is none. */
  parent_message_id: string;
  /** The server's count; a message made on this device has none until it is listed. */
  seq?: number;
  role: MessageRole;
  type: MessageType;
  status: MessageStatus;
  content_type: MessageContentType;
  content: string;
  /** 0 to 4 stars; 0 is not rated. */
  score: number;
  created_at: string;
  /** On the device only, for "suggest" messages. */
  suggestMessageType?: ConversationGuideStyleV1;
  suggestContent?: string;
}
