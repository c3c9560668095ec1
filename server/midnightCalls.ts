/*
 * Holds spoken calls inside a conversation: opening a session yields a greeting as sound, each
 * message brings the user's words as text and gets a written answer with its sound, and a last
 * request ends the call. Calls live in `state.midnight_calls`, their sounds as files in one folder
 * per user. Routes that name a session go through `requireCall`, which ties the call to the
 * conversation in the address. A session has to be opened first, because messages are answered
 * only for a stored call that is still alive.
 */
import { randomUUID } from 'node:crypto';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { Hono } from 'hono';

import {
  isSessionAlive,
  type MidnightCallReply,
  type MidnightCallSession,
} from '@/call/midnightCallRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { CONSTANTS } from '@/core/constants';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  refuse,
  requireUser,
  sendItem,
  textField,
} from './answers';
import { now } from './clock';
import { type ConversationRow, requireConversation } from './conversationStore';
import { isRecord, rowOf } from './json';
import { balanceOf } from './ledger';
import {
  type CallRow,
  callerOf,
  type CallTurn,
  endCall,
  endCallsOf,
  midnightCallOf,
  priceOf,
} from './midnightCallStore';
import { composeSpokenReply } from './replies/speak';
import type { Caller } from './seed/callers';
import type { LocalServer } from './server';
import { speak } from './speech';

/**
 * Upper bound for the speech length a client may claim for one turn: ten minutes, in milliseconds.
 */
const LONGEST_SPEECH_MS = 600_000;

/**
 * Picks the fields the app may see; the turns, the owner and `is_free` stay on the server.
 */
const shownOf = ({ id, status, first_message }: CallRow): MidnightCallSession => ({
  id,
  status,
  first_message,
});

/** A talk on the telephone knows nothing of the written one. */
function messagesOf(call: CallRow, heard: string): ConversationMessage[] {
  // `seq` doubles as the id, so ids are unique only within one list.
  const message = (role: 'user' | 'assistant', content: string, seq: number) => ({
    id: `${seq}`,
    conversation_id: call.conversation_id,
    parent_message_id: '',
    seq,
    role,
    type: 'conversation' as const,
    status: 'active' as const,
    content_type: 'text' as const,
    content,
    score: 0,
    created_at: '',
  });
  // Each turn takes two numbers after the greeting's 0: turn 0 gets 1 and 2, turn 1 gets 3 and 4.
  // With two turns `said.length` is 4, so the new words below get 5.
  const said = call.turns.flatMap((turn, index) => [
    message('user', turn.heard, index * 2 + 1),
    message('assistant', turn.answer, index * 2 + 2),
  ]);
  return [
    message('assistant', call.first_message.content, 0),
    ...said,
    message('user', heard, said.length + 1),
  ];
}

/** Calls with a character: each turn comes as text and goes back as sound. */
export function midnightCallRoutes({ state, uploadFolder, random }: LocalServer) {
  const base = '/conversations/:id/midnight-call';

  /** Where the sounds of a user's call lie, until they make the next one. */
  const folderOf = (userId: string) => path.join('calls', userId);

  /** Names the sound as the app finds it below the address of all media. */
  async function record(userId: string, text: string, caller: Caller) {
    // The sound is made before the disk is touched, so a failure here leaves no file behind.
    const { data, durationMs } = await speak(text, caller);
    const folder = folderOf(userId);
    const file = path.join(folder, `${randomUUID()}.wav`);
    // Opening a call removes this folder, so it has to be made anew; `recursive` also lets later
    // turns pass when it is already there.
    await mkdir(path.join(uploadFolder, folder), { recursive: true });
    await writeFile(path.join(uploadFolder, file), data);
    return { url: `/uploads/${file}`, duration_ms: durationMs };
  }

  const requireCaller = ({ chat_id }: ConversationRow): Caller =>
    callerOf(state, chat_id) ?? refuse(409, 'NO_CALLS', 'This character takes no calls.');

  function requireCall(c: ApiContext, id: string): CallRow {
    const conversation = requireConversation(state, c);
    const call = rowOf(state.midnight_calls, id);
    // An unknown id and a call of another conversation end alike, in "not found", so the answer
    // does not tell which it was.
    if (call?.conversation_id !== conversation.id) notFound('call');
    // Every request that names the call renews this time, even a plain read or one that is refused
    // further on.
    call.asked_at = now(state);
    return call;
  }

  return new Hono<ApiEnv>()
    .post(`${base}/sessions`, async (c) => {
      const user = requireUser(c);
      const conversation = requireConversation(state, c);
      const caller = requireCaller(conversation);
      textField(await bodyOf(c), 'time_zone', 100);
      const content = caller.greeting.replace('{name}', conversation.persona.name);
      // The order matters: older calls end before their sounds are deleted, and the new greeting
      // is recorded only after the deletion, which would otherwise take it along.
      endCallsOf(state, user.id);
      // `force` lets a user's very first call pass, when there is no folder yet.
      await rm(path.join(uploadFolder, folderOf(user.id)), { recursive: true, force: true });
      const { url } = await record(user.id, content, caller);
      const call: CallRow = {
        id: randomUUID(),
        user_id: user.id,
        conversation_id: conversation.id,
        status: 'ready',
        is_free: midnightCallOf(state, user.id, conversation.chat_id)?.is_free ?? false,
        first_message: { url: `${new URL(c.req.url).origin}/media${url}`, content },
        turns: [],
        asked_at: now(state),
      };
      // Stored only once the greeting's file is written: if that fails no new call exists, though
      // the older ones have already ended.
      state.midnight_calls[call.id] = call;
      return sendItem(c, shownOf(call));
    })
    .get(`${base}/sessions/:callId`, (c) =>
      sendItem(c, shownOf(requireCall(c, c.req.param('callId')))),
    )
    .post(`${base}/sessions/:callId/end`, (c) => {
      const call = requireCall(c, c.req.param('callId'));
      endCall(state, call);
      return sendItem(c, shownOf(call));
    })
    .post(`${base}/messages`, async (c) => {
      const { session_id, action, message, media_duration_ms: spoken_ms } = await bodyOf(c);
      const call = requireCall(c, typeof session_id === 'string' ? session_id : '');
      const conversation = requireConversation(state, c);
      const chat = rowOf(state.chats, conversation.chat_id) ?? notFound('chat');
      const heard = isRecord(message) ? textField(message, 'content', 3000).trim() : '';
      if (action !== 'next') badRequest('"action" must be "next".');
      // Both ends are allowed: 0 and 600000 pass, -1 and 600001 do not.
      if (typeof spoken_ms !== 'number' || !(spoken_ms >= 0 && spoken_ms <= LONGEST_SPEECH_MS)) {
        badRequest('"media_duration_ms" must say how long the user has spoken.');
      }
      if (!isSessionAlive(call.status)) refuse(409, 'CALL_ENDED', 'This call has ended.');
      // The app counts the time too, in whole seconds: it may be a little behind.
      const credit = balanceOf(state, call.user_id, 'kep') + CONSTANTS.MIDNIGHT_CALL_ENTRY_KEP;
      // A price equal to the credit still passes. With a balance of 5 the price may reach 5 plus
      // the entry amount; one above that is refused. The price is worked out before this turn is
      // added, and users marked `is_free` skip the comparison.
      if (!requireUser(c).is_free && priceOf(state, call) > credit) {
        refuse(402, 'INSUFFICIENT_BALANCE', 'You do not have enough keps.');
      }
      const caller = requireCaller(conversation);
      const { persona } = conversation;
      // The new words are not among the turns yet, so they go in separately; pushing the turn
      // before this would make them appear twice.
      const answer = composeSpokenReply(
        { chat, persona, messages: messagesOf(call, heard), random },
        caller,
      );
      const audio = await record(call.user_id, answer, caller);
      const turn: CallTurn = {
        heard,
        answer,
        spoken_ms,
        answer_ms: audio.duration_ms,
        answered_at: now(state),
      };
      call.turns.push(turn);
      // Another request may have ended the call while the sound was being made. Without this
      // second look the late answer would bring an ended call back to life; the turn itself is
      // kept either way.
      if (isSessionAlive(call.status)) call.status = 'active';
      return sendItem<MidnightCallReply>(c, { content: answer, media: { audio } });
    });
}
