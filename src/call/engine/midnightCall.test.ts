/*
 * Runs the call engine against a fake recogniser, sound output and server under a fake clock, so
 * that a turn can be stepped through by the millisecond. The mocks keep the listeners that the
 * engine hands over in `voice` and `ears`, and the tests play the platform's part by calling them.
 * `startCall` opens a call and tries to enter it; `speak` and `hearAnswer` then carry a turn out
 * and back, and the tests look at the phase, the seconds used and what was posted. The captured
 * listeners are shared, so a helper acts on the call opened last.
 */
import { MidnightCallApi } from '@/call/MidnightCallApi';
import { CONSTANTS } from '@/core/constants';
import { sound } from '@/platform/sound';
import type { SoundListeners } from '@/platform/sound/types';
import { speechRecognition } from '@/platform/speechRecognition';
import type { SpeechListeners } from '@/platform/speechRecognition/types';

import { type CallOptions, createMidnightCall } from './midnightCall';

jest.mock('@/platform/sound', () => ({ sound: { play: jest.fn() } }));
jest.mock('@/platform/speechRecognition', () => ({
  speechRecognition: { listen: jest.fn(), start: jest.fn(), stop: jest.fn() },
}));
jest.mock('@/call/MidnightCallApi', () => ({ MidnightCallApi: { postMessage: jest.fn() } }));

const post = jest.mocked(MidnightCallApi.postMessage);
/**
 * The async form lets promises settle between timers, which a turn needs because its waits and
 * awaits follow one another.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

let voice: SoundListeners;
let ears: SpeechListeners;
const stopVoice = jest.fn();
const stopListening = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets recorded calls but keeps implementations, so the ones below are set again to undo
  // what a test replaced.
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(sound.play).mockImplementation((_, listeners) => {
    voice = listeners;
    return stopVoice;
  });
  jest.mocked(speechRecognition.listen).mockImplementation((listeners) => {
    ears = listeners;
    return stopListening;
  });
  // The end is reported from within the stop itself. That works because `stopSTT` stores its
  // resolver before it stops, and because an opened call has filled `ears`.
  jest.mocked(speechRecognition.stop).mockImplementation(() => ears.onEnd());
  answerWith(3000);
});

/**
 * `duration_ms` is the length the server reports; how long the voice really plays is up to
 * `hearAnswer`. With no delay no timer is set, so the reply comes without the clock moving.
 */
function answerWith(duration_ms: number, delay = 0) {
  const reply = { content: 'Good evening.', media: { audio: { url: '/a.wav', duration_ms } } };
  post.mockImplementation(async () => {
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    return reply;
  });
}

function startCall({
  balance = 1000,
  ...options
}: Partial<CallOptions> & { balance?: number } = {}) {
  const call = createMidnightCall({
    conversationId: 'c',
    sessionId: 's',
    isFree: false,
    ...options,
  });
  // Until it is opened a call counts as over and would drop its turns before sending. The balance
  // goes in before entering because a paid call is let in by it.
  const leave = call.open();
  const onTimeUp = jest.fn();
  call.onTimeUp(onTimeUp);
  call.setBalance(balance);
  call.enterMidnightCall();

  /** Holds for so many milliseconds and waits until the words were sent. */
  async function speak(ms: number, ...words: string[]) {
    call.startSpeaking();
    words.forEach((word) => ears.onResult(word));
    await pass(ms);
    // Not awaited, because its promise cannot settle until the fake clock moves on.
    void call.stopSpeaking();
    // 500 ms for the last word and 2000 ms before sending.
    await pass(2500);
  }
  async function hearAnswer(ms: number) {
    // This runs before the first await, so a test that holds on to the promise can look at the
    // state while the voice plays.
    voice.onPlaying();
    await pass(ms);
    voice.onDone();
  }
  // A function, since every change replaces the state object and a stored copy would go stale.
  const phase = () => call.getState().phase;
  const used = () => call.getState().usageTime;
  return { ...call, call, leave, onTimeUp, speak, hearAnswer, phase, used };
}

test('a turn is heard, sent with its length, and answered; only speech is counted', async () => {
  const { call, speak, hearAnswer, phase, used } = startCall();
  call.startSpeaking();
  expect(phase()).toBe('user_speaking');
  ears.onResult('hello');
  ears.onResult(' there');
  // 2700 ms hold two whole seconds, so 2000 is what gets sent.
  await pass(2700);
  void call.stopSpeaking();
  await pass(500);
  expect(phase()).toBe('user_voice_sent');
  expect(post).not.toHaveBeenCalled();
  await pass(2000);
  expect(post).toHaveBeenCalledWith('c', {
    session_id: 's',
    action: 'next',
    message: { role: 'user', content_type: 'audio', content: 'hello there' },
    media_duration_ms: 2000,
  });
  expect(phase()).toBe('processing');
  const playing = hearAnswer(3050);
  expect(call.getState()).toMatchObject({
    phase: 'ai_speaking',
    currentAIMessage: 'Good evening.',
  });
  await playing;
  // Two seconds spoken and three heard. The reported 3000 ms leave no remainder to charge.
  expect([phase(), used()]).toEqual(['ready', 5]);

  // 900 ms make no whole second, so the word is dropped and a single space goes out in its place.
  await speak(900, 'hm'); // too short to be meant
  expect(post.mock.lastCall?.[1]).toMatchObject({
    message: { content: ' ' },
    media_duration_ms: 0,
  });
});

test('the parts of a second that the clock drops are charged once they make a whole one', async () => {
  const { speak, hearAnswer, used } = startCall();
  const counts: number[] = [];
  for (const length of [3400, 2800, 1900]) {
    answerWith(length);
    await speak(0);
    await hearAnswer(length);
    counts.push(used());
  }
  // The first answer counts 3 and carries 400 ms. The second counts 2, and 400 + 800 make one more
  // with 200 left. The third counts 1, and 200 + 900 make one more with 100 left: 3, 6, 8.
  expect(counts).toEqual([3, 3 + 2 + 1, 3 + 2 + 1 + 1 + 1]);
});

test('two taps make one turn, and words of the last one are not sent again', async () => {
  const { call, speak, hearAnswer } = startCall();
  await speak(1000, 'first');
  await hearAnswer(0);
  // The failed start is caught and the turn goes on. The mock never reports a start, so only the
  // clearing in `startSTT` keeps "first" out of this turn.
  jest.mocked(speechRecognition.start).mockImplementationOnce(() => {
    throw new Error('busy');
  });
  call.startSpeaking();
  await pass(1000);
  void call.stopSpeaking();
  // The phase is still `user_speaking`, so this press is ignored, and the release after it finds
  // the turn already released.
  call.startSpeaking();
  void call.stopSpeaking();
  await pass(5000);
  expect(post).toHaveBeenCalledTimes(2);
  expect(post.mock.lastCall?.[1].message.content).toBe(' ');
});

test('the words come at last when the service never says that it has ended', async () => {
  jest.mocked(speechRecognition.stop).mockReturnValue();
  const { speak } = startCall();
  await speak(1000, 'hello');
  // After the release come 500 ms for the last word, 1000 ms until the recogniser is given up and
  // 2000 ms before sending: 3500 in all, of which `speak` has waited 2500.
  await pass(1000);
  expect(post.mock.lastCall?.[1].message.content).toBe('hello');
});

// Times count from the release: 300 falls within the 500 ms for the last word, 1000 within the
// 2000 ms before sending, and 2500 is when the post goes out, with its reply a second away.
test.each([
  ['while it is heard', 300, 0],
  ['before it is sent', 1000, 0],
  ['while the answer is on its way', 2500, 1],
])('nothing of a turn goes on when the screen is left %s', async (_, ms, posts) => {
  const { call, leave } = startCall();
  answerWith(3000, 1000);
  call.startSpeaking();
  await pass(1000);
  void call.stopSpeaking();
  await pass(ms);
  leave();
  await pass(60_000);
  expect(post).toHaveBeenCalledTimes(posts);
  expect(sound.play).not.toHaveBeenCalled();
  // In the first case it is leaving that stops the recogniser; in the others the turn had done so
  // after 500 ms.
  expect(speechRecognition.stop).toHaveBeenCalled();
  expect(stopListening).toHaveBeenCalled();
});

test('a session that has ended stays ended, whatever was under way', async () => {
  const { call, speak, phase, used } = startCall();
  await speak(1000);
  voice.onPlaying();
  await pass(1000);
  call.updateState('completed');
  expect(stopVoice).toHaveBeenCalled();
  await pass(10_000);
  // One second spoken and one heard; the ten that follow add nothing.
  expect([phase(), used()]).toEqual(['disconnected', 2]);
  call.startSpeaking();
  expect(phase()).toBe('disconnected');
});

test('a voice that never starts: the greeting is skipped, an answer is a failure', async () => {
  const { call, speak, phase } = startCall({ greetingUrl: 'https://example.com/hi.wav' });
  call.playGreeting();
  expect(phase()).toBe('greeting');
  // Ten seconds is the limit for a sound to start. The greeting treats a failure like its end,
  // while an answer ends the call with an error.
  await pass(10_000);
  expect(phase()).toBe('ready');
  await speak(1000);
  await pass(10_000);
  expect(call.getState()).toMatchObject({ phase: 'error', error: 'Failed to process message' });
});

test('a voice that gets stuck gives the turn back', async () => {
  const { speak, phase } = startCall();
  await speak(1000);
  voice.onPlaying();
  // The limit is the reported 3000 ms plus 5000 for pauses, so the voice is given up at 8000.
  await pass(7000);
  expect(phase()).toBe('ai_speaking');
  await pass(1000);
  expect(phase()).toBe('ready');
  expect(stopVoice).toHaveBeenCalled();
});

test('a free call has a minute; extended, it has what the balance buys', async () => {
  const { call, speak, hearAnswer, phase, onTimeUp } = startCall({ isFree: true, balance: 41 });
  const total = () => call.getState().totalChargeTime;
  expect(total()).toBe(CONSTANTS.MIDNIGHT_CALL_FREE_TIME);
  // The hold outlasts the free minute, and only the 60 seconds that there were are counted.
  await speak(70_000, 'a long story');
  expect(post.mock.lastCall?.[1].media_duration_ms).toBe(60_000);
  await hearAnswer(3000);
  expect(onTimeUp).toHaveBeenCalledTimes(1);
  call.startSpeaking();
  expect([phase(), onTimeUp.mock.calls.length]).toEqual(['ready', 2]);

  expect(call.extendTime()).toBe(true);
  // 41 keps buy 20 whole seconds on top of the free 60.
  expect([total(), call.getState().isEffectivelyFree]).toEqual([80, false]);
  call.setBalance(41);
  call.setBalance(141);
  // Only the 100 keps gained count, for 50 seconds more.
  expect(total()).toBe(130);
  call.setBalance(0);
  call.setBalance(40);
  // The fall to 0 takes nothing away, and the rise to 40 adds 20 seconds.
  expect(total()).toBe(150);
});

test('extending in mid-turn adds time and leaves the turn alone', async () => {
  const { call, speak, hearAnswer, phase, used } = startCall({ isFree: true, balance: 100 });
  await speak(1000);
  call.extendTime();
  expect(phase()).toBe('processing');
  const playing = hearAnswer(3000);
  expect(phase()).toBe('ai_speaking');
  await playing;
  // The clock must stand still between turns.
  const before = used();
  await pass(5000);
  expect([phase(), used()]).toEqual(['ready', before]);
});

// A second costs two keps and odd ones buy nothing: 45 give 22 seconds. Entry takes 20 keps, but a
// free call asks for none.
test.each([
  [false, 19, false, 9],
  [false, 20, true, 10],
  [false, 45, true, 22],
  [true, 0, true, 60],
])('free: %s, with %i keps: may call: %s, for %i s', (isFree, balance, mayEnter, total) => {
  const { call } = startCall({ isFree, balance });
  expect(call.enterMidnightCall()).toBe(mayEnter);
  expect(call.getState().totalChargeTime).toBe(total);
});
