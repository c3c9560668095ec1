/*
 * Stores conversations and their messages as flat rows in two slices of the state, and builds from
 * them the records that are sent out. A request first finds its conversation, which checks the
 * owner, and then a message within it. Order within a conversation comes from `seq`, while the
 * list of conversations is ordered by the time of the last words. Details of the chat, marks and
 * suggestions are looked up at each reading and not stored with the row.
 */
import { randomUUID } from 'node:crypto';

import type { Persona } from '@/characters/personas/personaRecords';
import type { Conversation, ConversationMessage, ResponseMode } from '@/chat/conversationRecords';

import { type Affection, affectionInfoOf } from './affection';
import { type ApiContext, forbidden, notFound, requireUser } from './answers';
import { isBlocked } from './chatCatalogue';
import { timestamp } from './clock';
import { creatorWithId } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark } from './marks';
import { callerOf, midnightCallOf } from './midnightCallStore';
import { seedSuggestedMessages } from './seed';
import { declareSlice, type State } from './state';
import { languageOf } from './words';

/**
 * Of the chat only the id is kept, so a renamed chat shows its new name, whereas the persona stays
 * as stored.
 */
export interface ConversationRow {
  id: string;
  user_id: string;
  chat_id: string;
  name: string;
  /** As it was when the conversation began. */
  persona: Persona;
  response_mode: ResponseMode;
  affection: Affection;
  created_at: string;
}

export type MessageRow = ConversationMessage & { seq: number };

declare module './state' {
  interface State {
    conversations: Record<string, ConversationRow>;
    messages: Record<string, MessageRow>;
  }
}
declareSlice('conversations', () => ({}));
declareSlice('messages', () => ({}));

/** The price of one reply in each mode, in keps. */
export const RESPONSE_MODES: NonNullable<Conversation['response_mode_infos']> = [
  { mode: 'basic', required_point: 5 },
  { mode: 'deep', required_point: 15 },
];

/**
 * An unknown id gives "not found" and another user's conversation "forbidden".
 */
export function requireConversation(state: State, c: ApiContext): ConversationRow {
  const conversation = rowOf(state.conversations, c.req.param('id') ?? '');
  if (!conversation) notFound('conversation');
  if (conversation.user_id !== requireUser(c).id) forbidden();
  return conversation;
}

/** A conversation's messages, the oldest first. */
export function messagesOf(state: State, conversationId: string): MessageRow[] {
  return Object.values(state.messages)
    .filter((message) => message.conversation_id === conversationId)
    .sort((a, b) => a.seq - b.seq);
}

export function requireMessage(
  state: State,
  conversation: ConversationRow,
  messageId: string,
): MessageRow {
  const message = rowOf(state.messages, messageId);
  // One comparison covers two cases: no such message, and a message that belongs to another
  // conversation.
  if (message?.conversation_id !== conversation.id) notFound('message');
  return message;
}

/**
 * Role, status and content must be given; the other fields may be given to replace the defaults of
 * `addMessage`.
 */
type NewMessage = Pick<ConversationMessage, 'role' | 'status' | 'content'> & Partial<MessageRow>;

/** Adds a message at the end, or where `seq` says. */
export function addMessage(state: State, conversationId: string, message: NewMessage): MessageRow {
  // In an empty conversation the message gets `seq` 1 and an empty parent; after one with `seq` 4
  // it gets 5 and that message as parent. The caller's fields are spread last and win, so a new
  // version of a reply can take the old one's `seq`. A field passed as undefined would also wipe
  // its default.
  const last = messagesOf(state, conversationId).at(-1);
  const added: MessageRow = {
    id: randomUUID(),
    conversation_id: conversationId,
    parent_message_id: last?.id ?? '',
    seq: (last?.seq ?? 0) + 1,
    type: 'conversation',
    content_type: 'text',
    score: 0,
    created_at: timestamp(state),
    ...message,
  };
  state.messages[added.id] = added;
  // Counts each added message, and `removeMessage` takes nothing back. Without a conversation row
  // the chat id is undefined and nothing is counted.
  countTalk(state, state.conversations[conversationId]?.chat_id, 'conversation_message_count');
  return added;
}

/** What is said to a chat stands on its card. */
export function countTalk(
  state: State,
  chatId = '',
  counter: 'conversation_count' | 'conversation_message_count',
): void {
  const statistics = rowOf(state.chats, chatId)?.statistics;
  if (statistics) statistics[counter] += 1;
}

export function removeMessage(state: State, messageId: string): void {
  delete state.messages[messageId];
  // A reply's record is kept under its message's id and has to go with it. For a message without
  // one this does nothing.
  delete state.replies[messageId];
}

/** The newest words that were said; a reply that is still being written has none yet. */
function lastMessageOf(state: State, conversationId: string) {
  // Searches from the end, passing over notification cards and empty replies, so a pending answer
  // leaves the user's question as the last words.
  const message = messagesOf(state, conversationId).findLast(
    ({ type, content }) => type === 'conversation' && content !== '',
  );
  if (!message) return null;
  const { content, created_at, status } = message;
  return { content, created_at, status };
}

/** The user's conversations, the newest activity first. */
export function conversationsOf(state: State, userId: string): Conversation[] {
  return Object.values(state.conversations)
    .filter((conversation) => conversation.user_id === userId)
    .filter(({ chat_id }) => {
      const chat = rowOf(state.chats, chat_id);
      // Conversations whose chat is gone or blocked are left out of the list, but their rows stay.
      return chat && !isBlocked(state, userId, chat);
    })
    .map((conversation) => {
      const last_message = lastMessageOf(state, conversation.id);
      // A conversation without any words yet is placed by the time it began.
      return {
        ...conversationFor(state, conversation),
        last_message,
        updated_at: last_message?.created_at ?? conversation.created_at,
        is_voice_call_enabled: callerOf(state, conversation.chat_id) !== undefined,
      };
    })
    .sort((a, b) => b.updated_at.localeCompare(a.updated_at));
}

/**
 * Also works when the chat no longer exists: its name, handle, tags and pictures then come out
 * empty. `conversationsOf` adds the fields that need the messages or the caller.
 */
export function conversationFor(state: State, row: ConversationRow): Conversation {
  const chat = rowOf(state.chats, row.chat_id);
  return {
    id: row.id,
    name: row.name,
    chat: {
      id: row.chat_id,
      name: chat?.name ?? '',
      tags: chat?.tags ?? [],
      handle: creatorWithId(state, chat?.user_id ?? '')?.handle ?? '',
      media: { profiles: chat?.chat_media.profiles ?? [] },
      sub_title: chat?.sub_title,
      biography: chat?.biography,
      intro: chat?.intro,
    },
    persona: row.persona,
    response_mode: row.response_mode,
    response_mode_infos: RESPONSE_MODES,
    affection_rate: row.affection.rate,
    affection_info: affectionInfoOf(row.affection, languageOf(state, row.user_id)),
    suggested_messages: rowOf(seedSuggestedMessages, row.chat_id) ?? [],
    is_chat_favorite: hasMark(state.favorites, row.user_id, row.chat_id),
    midnight_call: midnightCallOf(state, row.user_id, row.chat_id),
  };
}
