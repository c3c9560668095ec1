import type { Chat } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';

import type {
  AbtRow,
  Config,
  ConversationRow,
  CreatorRow,
  MarkRow,
  PersonaRow,
  PointRow,
  ReplyRow,
  TokenRow,
  UserRow,
} from './records';
import { setMark } from './marks';
import { seedChats, seedCreators } from './seed';

/** Everything the server knows: maps by id that hold plain JSON. */
export interface State {
  config: Config;
  users: Record<string, UserRow>;
  tokens: Record<string, TokenRow>;
  devices: Record<string, Record<string, unknown>>;
  points: Record<string, PointRow>;
  personas: Record<string, PersonaRow>;
  chats: Record<string, Chat>;
  /** Made-up people who make characters; the server's own users may do so too. */
  creators: Record<string, CreatorRow>;
  /** Likes, by user and chat. */
  favorites: Record<string, MarkRow>;
  follows: Record<string, MarkRow>;
  blocked_chats: Record<string, MarkRow>;
  blocked_creators: Record<string, MarkRow>;
  /** Reports of unfit content. */
  moderations: Record<string, Record<string, unknown>>;
  conversations: Record<string, ConversationRow>;
  messages: Record<string, ConversationMessage>;
  /** By the id of the message that they fill. */
  replies: Record<string, ReplyRow>;
  /** How often the chat server failed in the last ten minutes, by the failure's title. */
  chat_errors: Record<string, number>;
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
    creators: {},
    favorites: {},
    follows: {},
    blocked_chats: {},
    blocked_creators: {},
    moderations: {},
    conversations: {},
    messages: {},
    replies: {},
    chat_errors: {},
    abts: {},
    chat_abts: {},
  };
}

const byId = <T extends { id: string }>(rows: T[]) =>
  Object.fromEntries(structuredClone(rows).map((row) => [row.id, row]));

/** What a new server starts with; every call makes records of its own. */
export function createSeedState(): State {
  const favorites: State['favorites'] = {};
  for (const [row, creator] of seedCreators.entries()) {
    for (const [column, chat] of seedChats.entries()) {
      const likesIt = chat.user_id !== creator.id && (row * 5 + column * 3) % 4 > 0;
      if (likesIt) setMark(favorites, creator.id, chat.id, true);
    }
  }
  return { ...emptyState(), chats: byId(seedChats), creators: byId(seedCreators), favorites };
}
