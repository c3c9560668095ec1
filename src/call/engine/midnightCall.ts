import { MidnightCallApi } from '@/call/MidnightCallApi';
import {
  isSessionAlive,
  MidnightCallPhase,
  MidnightCallSessionStatus,
} from '@/call/midnightCallRecords';
import { logFailure } from '@/core/network/logFailure';
import { mediaUrl } from '@/core/network/mediaUrl';
import { Emitter } from '@/emitter';

import { type CallTime, createCallTime } from './callTime';
import { createSoundPlayer } from './soundPlayer';
import { createSoundToText } from './soundToText';

const {
  ENTRY,
  GREETING,
  READY,
  USER_SPEAKING,
  USER_VOICE_SENT,
  PROCESSING,
  AI_SPEAKING,
  TIME_UP,
  INSUFFICIENT_KEPS,
  DISCONNECTED,
  ERROR,
} = MidnightCallPhase;

/** People let go before they have quite finished. */
const LAST_WORD = 500;
const ACKNOWLEDGED = 2000;

export interface CallOptions {
  conversationId: string;
  sessionId: string;
  greetingUrl?: string;
  /** As it was when the session was made; the server's record may change in mid-call. */
  isFree: boolean;
}

export interface CallState extends CallTime {
  phase: MidnightCallPhase;
  error?: string;
  /** What the character is saying. */
  currentAIMessage: string;
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * One call from its greeting to its end. The user holds to speak; each turn is heard, sent, and
 * answered with a voice. Nothing of it goes on once the call is over.
 */
export function createMidnightCall({
  conversationId,
  sessionId,
  greetingUrl,
  isFree,
}: CallOptions) {
  const events = new Emitter<{ change: []; timeUp: [] }>();
  const player = createSoundPlayer();
  const recogniser = createSoundToText();
  const time = createCallTime(isFree, (next) => change(next));
  let state: CallState = { phase: ENTRY, currentAIMessage: '', ...time.get() };
  let session: MidnightCallSessionStatus = MidnightCallSessionStatus.READY;
  let isOpen = false;
  let spokenFrom = 0;
  let isReleased = false;
  /** The parts of a second of the answers so far, which the clock drops. */
  let carried = 0;

  function change(next: Partial<CallState>) {
    state = { ...state, ...next };
    events.emit('change');
  }

  const isIn = (...phases: MidnightCallPhase[]) => phases.includes(state.phase);
  const isOver = () => !isOpen || isIn(DISCONNECTED, ERROR);

  function stopAll() {
    time.stopUsingTime();
    player.stop();
    recogniser.stop();
  }

  function end(phase: typeof DISCONNECTED | typeof ERROR, error?: string) {
    stopAll();
    change({ phase, error });
  }

  function triggerTimeUp() {
    // With the session alive one may go on as soon as there are keps.
    if (isIn(READY) && !isSessionAlive(session)) change({ phase: TIME_UP });
    events.emit('timeUp');
  }

  function finishAnswer(length: number) {
    time.stopUsingTime();
    const hasTime = time.hasEnoughTime();
    carried += length % 1000;
    time.use(Math.floor(carried / 1000));
    carried %= 1000;
    change({ phase: READY });
    if (!hasTime) triggerTimeUp();
  }

  const failTurn = () => end(ERROR, 'Failed to process message');

  async function answer(content: string, seconds: number) {
    const { content: reply, media } = await MidnightCallApi.postMessage(conversationId, {
      session_id: sessionId,
      action: 'next',
      message: { role: 'user', content_type: 'audio', content: content || ' ' },
      media_duration_ms: seconds * 1000,
    });
    if (isOver()) return;
    const { url, duration_ms } = media.audio;
    player.playAudio({
      url: mediaUrl(url),
      length: duration_ms,
      onStart() {
        change({ phase: AI_SPEAKING, currentAIMessage: reply });
        time.startUsingTime();
      },
      onDone: () => finishAnswer(duration_ms),
      onFailure: failTurn,
    });
  }

  return {
    getState: () => state,
    subscribe: (listener: () => void) => events.on('change', listener),
    /** The user needs more time than there is. */
    onTimeUp: (listener: () => void) => events.on('timeUp', listener),
    setBalance: (balance: number) => time.setBalance(balance),
    triggerTimeUp,

    /** Returns what ends it, whatever is going on. */
    open(): () => void {
      isOpen = true;
      const close = recogniser.open();
      return () => {
        isOpen = false;
        stopAll();
        close();
      };
    },

    enterMidnightCall(): boolean {
      const isAllowed = time.canEnter();
      change({ phase: isAllowed ? READY : INSUFFICIENT_KEPS });
      return isAllowed;
    },

    playGreeting(): void {
      if (!greetingUrl) return;
      change({ phase: GREETING });
      const finish = () => change({ phase: READY });
      player.playAudio({ url: greetingUrl, onDone: finish, onFailure: finish });
    },

    startSpeaking(): void {
      if (!isIn(READY)) return;
      if (!time.hasEnoughTime()) return triggerTimeUp();
      spokenFrom = state.usageTime;
      isReleased = false;
      change({ phase: USER_SPEAKING });
      recogniser.startSTT();
      time.startUsingTime();
    },

    async stopSpeaking(): Promise<void> {
      if (!isIn(USER_SPEAKING) || isReleased) return;
      isReleased = true;
      time.stopUsingTime();
      const seconds = state.usageTime - spokenFrom;
      await wait(LAST_WORD);
      const heard = await recogniser.stopSTT();
      if (isOver()) return;
      change({ phase: USER_VOICE_SENT });
      await wait(ACKNOWLEDGED);
      if (isOver()) return;
      change({ phase: PROCESSING });
      try {
        await answer(seconds > 0 ? heard : '', seconds);
      } catch (error) {
        if (isOver()) return;
        logFailure('A turn of the call failed', error);
        failTurn();
      }
    },

    /** While somebody speaks or is about to, it only adds time. */
    extendTime(): boolean {
      const isExtended = time.extend();
      if (isIn(READY, TIME_UP, INSUFFICIENT_KEPS)) {
        change({ phase: isExtended ? READY : INSUFFICIENT_KEPS });
        if (!isExtended) events.emit('timeUp');
      }
      return isExtended;
    },

    /** Follows what the server says of the session. */
    updateState(status: MidnightCallSessionStatus): void {
      session = status;
      if (isSessionAlive(status)) {
        if (isIn(TIME_UP)) change({ phase: READY });
      } else if (status === MidnightCallSessionStatus.COMPLETED) {
        if (!isIn(DISCONNECTED)) end(DISCONNECTED);
      } else if (status === MidnightCallSessionStatus.FAILED) {
        if (!isIn(ERROR)) end(ERROR);
      } else {
        console.warn('unknown session status', status);
      }
    },
  };
}
