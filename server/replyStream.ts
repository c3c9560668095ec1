/*
 * Streams one reply as server-sent events. The handler looks up the message and its row in
 * state.replies, lets a reply rule change that row, then polls writtenPart and sends what has been
 * added since the last pass. Once the text is whole, finishReply stores it before the closing
 * events are written. The row in state.replies is shared by all readers of the message, and its
 * absence means that the message has nothing left to reveal.
 */
import { Hono } from 'hono';
import { stream } from 'hono/streaming';
import type { StreamingApi } from 'hono/utils/stream';

import type { ApiEnv } from './answers';
import { now } from './clock';
import { requireConversation, requireMessage } from './conversationStore';
import { rowOf } from './json';
import { completionOf, finishReply, writtenPart } from './replyWriter';
import { type ReplyRule, wait } from './rules';
import type { LocalServer } from './server';

const TICK_MS = 40;
/** Without a pause between them, pieces arrive as one. */
const SPLIT_PAUSE_MS = 2;

function createWriter(body: StreamingApi, split?: number) {
  const encoder = new TextEncoder();
  return async (event: string | null, data: unknown) => {
    // Strings go out as they are, so the closing [DONE] arrives without JSON quotes.
    const json = typeof data === 'string' ? data : JSON.stringify(data);
    const bytes = encoder.encode(`${event ? `event: ${event}\n` : ''}data: ${json}\n\n`);
    const size = split ?? bytes.length;
    // The split counts bytes, not characters: with 10, an event of 25 bytes leaves as 10, 10 and
    // 5, and a letter of several bytes may be cut in two.
    for (let start = 0; start < bytes.length; start += size) {
      await body.write(bytes.subarray(start, start + size));
      if (split) await wait(SPLIT_PAUSE_MS);
    }
  };
}

/** The reply as it is being written; every reader gets it from its first word. */
export function replyStreamRoutes({ state, touch }: LocalServer) {
  return new Hono<ApiEnv>().get('/v2/conversations/:id/messages/:messageId/stream', (c) => {
    const conversation = requireConversation(state, c);
    const message = requireMessage(state, conversation, c.req.param('messageId'));
    const rule: ReplyRule = c.get('replyRule') ?? {};
    const reply = rowOf(state.replies, message.id);
    if (reply && (rule.text !== undefined || rule.pace !== undefined)) {
      reply.text = rule.text ?? reply.text;
      reply.ms_per_character = rule.pace ?? reply.ms_per_character;
      // Time reveals the text, so the clock starts anew; otherwise a changed text or pace would be
      // measured from the old start and might appear half written.
      reply.started_at = now(state);
    }

    c.header('Content-Type', 'text/event-stream');
    return stream(c, async (body) => {
      const write = createWriter(body, rule.split);
      const { id, parent_message_id } = message;
      await write('message_start', { id, parent_message_id });
      if (rule.error) {
        // Another error code ends the stream but keeps the row, so the reply can still be streamed
        // later. The status "failed" also lets startReply give a replacement its full warmth.
        if (rule.error === 'LLM_STREAM_ERROR') {
          message.status = 'failed';
          delete state.replies[id];
          touch();
        }
        await write('error', { err_code: rule.error });
        return;
      }
      await write('content_block_start', {});
      let sent = 0;
      while (!body.aborted) {
        const text = reply ? writtenPart(state, reply) : message.content;
        if (text.length > sent) {
          await write('content_block_delta', { delta: { text: text.slice(sent) } });
        }
        sent = text.length;
        if (!reply || text === reply.text) break;
        await wait(TICK_MS);
      }
      // The row stays when the reader leaves early, so another request or settleReplies can still
      // finish the reply.
      if (body.aborted) return;
      // Does nothing once the row is gone, so a second reader cannot raise the affection twice. It
      // has to precede completionOf, which reports the new affection and any notification.
      finishReply(state, id);
      touch();
      await write('completion_metadata', completionOf(state, conversation, reply && id));
      await write('message_stop', {});
      await write(null, '[DONE]');
    });
  });
}
