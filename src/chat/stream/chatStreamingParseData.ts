import { createParser, type EventSourceMessage } from 'eventsource-parser';

import type { AffectionInfo, ConversationMessage } from '@/chat/conversationRecords';
import { ServerError } from '@/core/network/failure';

import { parseStreamData, type ReplyStreamBatch } from './parseStreamData';

interface ByteReader {
  read(): Promise<{ done: boolean; value?: Uint8Array }>;
}

interface ReplyHandlers {
  /** The relationship has reached a new stage. */
  handleNotificationMessage(message: Partial<ConversationMessage>): void;
  handleAffectionInfo(info: AffectionInfo): void;
  handleAffectionRate(rate: number): void;
  handleTotalPointAmount(amount: number): void;
  contentHandler(text: string): void;
  /** Bytes have arrived, perhaps only such as keep the connection open. */
  onLife?(): void;
  /** The server has said all; it still has to close the stream. */
  onDone?(): void;
}

interface ReplyStreamOptions extends ReplyHandlers {
  res: { body: { getReader(): ByteReader } | null };
}

function dispatch(batch: ReplyStreamBatch, handlers: ReplyHandlers): void {
  if (batch.error !== undefined) throw new ServerError(batch.error, { code: batch.error });
  const notification = batch.notification_messages?.[0];
  if (notification) handlers.handleNotificationMessage(notification);
  if (batch.affection_info) handlers.handleAffectionInfo(batch.affection_info);
  if (batch.affection_rate) handlers.handleAffectionRate(batch.affection_rate);
  if (batch.total_point_amount) handlers.handleTotalPointAmount(batch.total_point_amount);
  if (batch.content) handlers.contentHandler(batch.content);
  if (batch.isDone) handlers.onDone?.();
}

/**
 * Hands a reply on as it arrives. Done once the server has closed the stream; fails when the
 * stream breaks or the server reports an error in it.
 */
export async function chatStreamingParseData({ res, ...handlers }: ReplyStreamOptions) {
  let events: EventSourceMessage[] = [];
  const parser = createParser({ onEvent: (event) => events.push(event) });
  // One decoder for the whole stream: a character may be split between two chunks.
  const decoder = new TextDecoder();
  const take = (text: string) => {
    parser.feed(text);
    const arrived = events;
    events = [];
    if (arrived.length > 0) dispatch(parseStreamData(arrived), handlers);
  };

  const reader = res.body?.getReader();
  for (;;) {
    const chunk = await reader?.read();
    if (!chunk || chunk.done) break;
    handlers.onLife?.();
    take(decoder.decode(chunk.value, { stream: true }));
  }
  take(`${decoder.decode()}\n\n`); // the last event may lack its empty line
}
