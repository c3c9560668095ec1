import { isSessionAlive, MidnightCallSessionStatus } from '@/call/midnightCallRecords';
import { CONSTANTS } from '@/core/constants';

import { now } from './clock';
import { rowOf } from './json';
import { balanceOf, payKeps } from './ledger';
import { type Caller, callers } from './seed/callers';
import { declareSlice, type State } from './state';

/** The user says something, the character answers. */
export interface CallTurn {
  /** Empty when nothing was understood. */
  heard: string;
  answer: string;
  spoken_ms: number;
  answer_ms: number;
  answered_at: number;
}

export interface CallRow {
  id: string;
  user_id: string;
  conversation_id: string;
  status: MidnightCallSessionStatus;
  /** Its first minute costs nothing. */
  is_free: boolean;
  first_message: { url: string; content: string };
  turns: CallTurn[];
  /** When the app last asked for it. */
  asked_at: number;
}

declare module './state' {
  interface State {
    midnight_calls: Record<string, CallRow>;
    /** Only an app that has calls is offered any; its `?calls=on` says so. */
    call_offer: { is_on: boolean };
  }
}
declareSlice('midnight_calls', () => ({}));
declareSlice('call_offer', () => ({ is_on: false }));

/** Without a word from the app for so long, it was closed in mid-call. */
const LOST_AFTER_MS = 600_000;

const callsOf = (state: State, userId: string): CallRow[] =>
  Object.values(state.midnight_calls).filter((call) => call.user_id === userId);

/** Nobody when this character takes no calls. */
export const callerOf = (state: State, chatId: string): Caller | undefined =>
  state.call_offer.is_on ? rowOf(callers, chatId) : undefined;

/** What a conversation says of calls. */
export function midnightCallOf(state: State, userId: string, chatId: string) {
  if (!callerOf(state, chatId)) return undefined;
  return { is_free: callsOf(state, userId).every(({ turns }) => turns.length === 0) };
}

/**
 * In keps. The app stops the user, not the character, when the time is up: so a free call costs
 * something only once the user has gone on speaking after its minute.
 */
export function priceOf(state: State, { is_free, turns }: CallRow): number {
  let free = is_free ? CONSTANTS.MIDNIGHT_CALL_FREE_TIME * 1000 : 0;
  let paid = 0;
  for (const [index, { spoken_ms, answer_ms, answered_at }] of turns.entries()) {
    const isExtended = free === 0 || spoken_ms > free;
    const isLast = index === turns.length - 1;
    const heard_ms = isLast ? Math.min(answer_ms, now(state) - answered_at) : answer_ms;
    for (const ms of [spoken_ms, heard_ms]) {
      const covered = Math.min(free, ms);
      free -= covered;
      if (isExtended) paid += ms - covered;
    }
  }
  return Math.floor(paid / 1000) * CONSTANTS.MIDNIGHT_CALL_KEP_PER_SEC;
}

/** Charges the time used. */
export function endCall(
  state: State,
  call: CallRow,
  status: MidnightCallSessionStatus = MidnightCallSessionStatus.TERMINATED,
): void {
  if (!isSessionAlive(call.status)) return;
  const user = rowOf(state.users, call.user_id);
  if (user) {
    const amount = Math.min(priceOf(state, call), balanceOf(state, user.id, 'kep'));
    payKeps(state, user, 'Midnight call', amount, `call ${call.id}`);
  }
  call.status = status;
}

/** Nobody can be in two calls. */
export function endCallsOf(state: State, userId: string): void {
  for (const call of callsOf(state, userId)) endCall(state, call);
}

/** Ends the calls that the app can no longer end itself. */
export function settleCalls(state: State): void {
  for (const call of Object.values(state.midnight_calls)) {
    const last = call.turns.at(-1);
    const busyUntil = Math.max(call.asked_at, last ? last.answered_at + last.answer_ms : 0);
    if (now(state) - busyUntil > LOST_AFTER_MS) {
      endCall(state, call, MidnightCallSessionStatus.COMPLETED);
    }
  }
}
