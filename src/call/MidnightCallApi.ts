/*
 * Sends the requests of a midnight call: one opens a session in a conversation, others read or end
 * it by its id, and one posts a message and brings the reply. The methods unwrap the answer's
 * item, and a failed request rejects to the caller.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

import type {
  MidnightCallMessage,
  MidnightCallReply,
  MidnightCallSession,
} from './midnightCallRecords';

/** Else a dead network would hold the line for ever. */
const REPLY_TIMEOUT = 30_000;

export const MidnightCallApi = {
  async createSession(conversationId: string, body: { time_zone: string }) {
    const { data } = await apiClient.post<ItemAnswer<MidnightCallSession>>(
      path`/conversations/${conversationId}/midnight-call/sessions`,
      body,
    );
    return data.item;
  },

  // Ending is a POST to an address of its own, not a deletion, and sends no body.
  async endSession(conversationId: string, sessionId: string) {
    const { data } = await apiClient.post<ItemAnswer<unknown>>(
      path`/conversations/${conversationId}/midnight-call/sessions/${sessionId}/end`,
    );
    return data.item;
  },

  async getSession(conversationId: string, sessionId: string) {
    const { data } = await apiClient.get<ItemAnswer<MidnightCallSession>>(
      path`/conversations/${conversationId}/midnight-call/sessions/${sessionId}`,
    );
    return data.item;
  },

  // Only this request sets its own timeout, as its answer carries the reply; after 30 seconds the
  // promise rejects.
  async postMessage(conversationId: string, body: MidnightCallMessage) {
    const { data } = await apiClient.post<ItemAnswer<MidnightCallReply>>(
      path`/conversations/${conversationId}/midnight-call/messages`,
      body,
      { timeout: REPLY_TIMEOUT },
    );
    return data.item;
  },
};
