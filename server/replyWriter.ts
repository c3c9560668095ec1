import { affectionInfoOf, growAffection, stageNews } from './affection';
import { notFound } from './answers';
import { now } from './clock';
import {
  addMessage,
  type ConversationRow,
  type MessageRow,
  messagesOf,
  removeMessage,
} from './conversationStore';
import { rowOf } from './json';
import { balanceOf } from './ledger';
import { composeReply } from './replies/compose';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import { languageOf } from './words';

/** A reply that is being written: its text stands, and time reveals it. */
interface ReplyRow {
  conversation_id: string;
  text: string;
  started_at: number;
  ms_per_character: number;
  /** How much closer it brings the two; 0 for another version of a reply. */
  warmth: number;
}

declare module './state' {
  interface State {
    /** By the id of the message that they fill. */
    replies: Record<string, ReplyRow>;
  }
}
declareSlice('replies', () => ({}));

const MS_PER_CHARACTER = 9;

/** Begins to write the reply to a message, in place of an older version when there is one. */
export function startReply(
  { state, random }: LocalServer,
  conversation: ConversationRow,
  questionId: string,
  old?: MessageRow,
): MessageRow {
  const messages = messagesOf(state, conversation.id);
  const chat = rowOf(state.chats, conversation.chat_id) ?? notFound('chat');
  const { text, warmth } = composeReply({
    chat,
    persona: conversation.persona,
    messages: old ? messages.filter(({ seq }) => seq < old.seq) : messages,
    ...(old?.content && { unwanted: old.content }),
    random,
  });
  if (old) removeMessage(state, old.id);
  const message = addMessage(state, conversation.id, {
    role: 'assistant',
    status: 'pending',
    content: '',
    parent_message_id: questionId,
    ...(old && { seq: old.seq }),
  });
  state.replies[message.id] = {
    conversation_id: conversation.id,
    text,
    started_at: now(state),
    ms_per_character: MS_PER_CHARACTER,
    warmth: old && old.status !== 'failed' ? 0 : warmth,
  };
  return message;
}

/** How much of a reply has been written by now: whole words only. */
export function writtenPart(
  state: State,
  { text, started_at, ms_per_character }: ReplyRow,
): string {
  const length = ms_per_character > 0 ? (now(state) - started_at) / ms_per_character : Infinity;
  if (length >= text.length) return text;
  return text.slice(0, text.lastIndexOf(' ', length) + 1);
}

/** Possibly long ago: a reply that nobody watched is only finished when somebody asks again. */
const finishedAt = ({ text, started_at, ms_per_character }: ReplyRow) =>
  started_at + text.length * ms_per_character;

/** The reply stands: it may be read in the list, and the two have come a little closer. */
export function finishReply(state: State, messageId: string): void {
  const reply = rowOf(state.replies, messageId);
  const message = rowOf(state.messages, messageId);
  const conversation = reply && rowOf(state.conversations, reply.conversation_id);
  if (!reply || !message || !conversation) return;
  delete state.replies[messageId];
  message.status = 'completed';
  message.content = reply.text;
  message.created_at = new Date(finishedAt(reply)).toISOString();
  const { affection } = conversation;
  if (!growAffection(affection, reply.warmth, message.created_at)) return;
  const name = rowOf(state.chats, conversation.chat_id)?.name ?? '';
  addMessage(state, conversation.id, {
    role: 'system',
    type: 'notification',
    status: 'active',
    content: stageNews(name, affection.stage, languageOf(state, conversation.user_id)),
    parent_message_id: messageId,
  });
}

/** Finishes the replies that nobody watched being written. */
export function settleReplies(state: State): void {
  for (const [id, reply] of Object.entries(state.replies)) {
    if (writtenPart(state, reply) === reply.text) finishReply(state, id);
  }
}

/** What a finished reply has done to the conversation and to the user's balance. */
export function completionOf(state: State, conversation: ConversationRow, messageId = '') {
  return {
    affection_rate: conversation.affection.rate,
    affection_info: affectionInfoOf(
      conversation.affection,
      languageOf(state, conversation.user_id),
    ),
    total_point_amount: balanceOf(state, conversation.user_id, 'kep'),
    notification_messages: messagesOf(state, conversation.id).filter(
      (each) => each.type === 'notification' && each.parent_message_id === messageId,
    ),
  };
}
