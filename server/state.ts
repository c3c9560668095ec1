import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import type {
  AbtRow,
  Config,
  ConversationRow,
  MarkRow,
  PersonaRow,
  PointRow,
  ReplyRow,
  TokenRow,
  UserRow,
} from './records';
import { seedChats } from './seed';

/** Everything the server knows: maps by id that hold plain JSON. */
export interface State {
  config: Config;
  users: Record<string, UserRow>;
  tokens: Record<string, TokenRow>;
  devices: Record<string, Record<string, unknown>>;
  points: Record<string, PointRow>;
  personas: Record<string, PersonaRow>;
  chats: Record<string, Chat>;
  /** Likes, by user and chat. */
  favorites: Record<string, MarkRow>;
  conversations: Record<string, ConversationRow>;
  messages: Record<string, ConversationMessage>;
  /** By the id of the message that they fill. */
  replies: Record<string, ReplyRow>;
  /** The groups of GET /app/sync, by the test's name. */
  abts: Record<string, AbtRow>;
  /** The groups of GET /app/abt. */
  chat_abts: Record<string, AbtRow>;
}

export function emptyState(): State {
  return {
    config: {
      daily_point: 30,
      failure_alert_status: 'standby',
      media_generation_image_cost: 30,
      multi_chat_max_character_count: 5,
      geo: { country: 'US', region: 'CA', city: 'San Francisco' },
    },
    users: {},
    tokens: {},
    devices: {},
    points: {},
    personas: {},
    chats: {},
    favorites: {},
    conversations: {},
    messages: {},
    replies: {},
    abts: {},
    chat_abts: {},
  };
}

/** What a new server starts with; every call makes records of its own. */
export function createSeedState(): State {
  const chats = structuredClone(seedChats);
  return { ...emptyState(), chats: Object.fromEntries(chats.map((chat) => [chat.id, chat])) };
}
