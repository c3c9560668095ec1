import type { EventSourceMessage } from 'eventsource-parser';

import type { AffectionInfo, ConversationMessage } from '@/chat/conversationRecords';

/** What the events of one piece of the stream say together. */
export interface ReplyStreamBatch {
  isDone?: boolean;
  /** The server could not write the reply. */
  error?: string;
  id?: string;
  parent_message_id?: string;
  /** All new text, in order. */
  content?: string;
  affection_rate?: number;
  affection_info?: AffectionInfo | null;
  /** The user's new balance in keps. */
  total_point_amount?: number;
  notification_messages?: Partial<ConversationMessage>[] | null;
}

interface StreamData extends ReplyStreamBatch {
  delta?: { text?: string };
  err_code?: string;
}

function parseJson(data: string): StreamData {
  try {
    const value: unknown = JSON.parse(data);
    return typeof value === 'object' && value !== null ? value : {};
  } catch (error) {
    // The data is what two people say to each other: none of it belongs in a log.
    console.warn(`Unreadable reply event (${data.length} characters)`, (error as Error).name);
    return {};
  }
}

const completionFields = [
  'affection_rate',
  'affection_info',
  'total_point_amount',
  'notification_messages',
] as const;

function addEvent(batch: ReplyStreamBatch, event: string, data: StreamData): void {
  switch (event) {
    case 'message_start':
      if (data.id) batch.id = data.id;
      if (data.parent_message_id) batch.parent_message_id = data.parent_message_id;
      break;
    case 'content_block_delta':
      if (data.delta?.text) batch.content = (batch.content ?? '') + data.delta.text;
      break;
    case 'completion_metadata':
      for (const field of completionFields) {
        if (field in data) Object.assign(batch, { [field]: data[field] });
      }
      break;
    case 'error':
      batch.error = data.err_code ?? 'UNKNOWN';
      break;
    case 'content_block_start':
    case 'message_stop':
      break;
    default:
      Object.assign(batch, data);
  }
}

export function parseStreamData(events: readonly EventSourceMessage[]): ReplyStreamBatch {
  const batch: ReplyStreamBatch = {};
  for (const { event = '', data } of events) {
    if (data.trim() === '[DONE]') return { ...batch, isDone: true };
    if (data.trim() !== '') addEvent(batch, event, parseJson(data));
  }
  return batch;
}
