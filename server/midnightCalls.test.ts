import { CONSTANTS } from '@/core/constants';

import { speak } from './speech';
import { createTestClient } from './testClient';

jest.mock('./speech', () => ({ speak: jest.fn() }));
/**
 * The mock above also replaces the module for the server, so the real function has to be fetched
 * separately.
 */
const { speak: speakAloud } = jest.requireActual<typeof import('./speech')>('./speech');

const MINUTE = 60_000;

/** Removes the sounds that a test has made. */
let removeSounds = () => {};
beforeEach(() => {
  // A fixed 3400 ms makes prices predictable. Setting it before each test also undoes the real
  // voice that the first one switches on.
  jest.mocked(speak).mockResolvedValue({ data: new Uint8Array(), durationMs: 3400 });
});
afterEach(() => removeSounds());

async function startCalls(keps = 100) {
  const client = createTestClient();
  // Set before the first request, so that the cleanup also runs when a later step of the setup
  // fails.
  removeSounds = client.end;
  const user = await client.signIn();
  const { request } = user;
  const { state } = client;
  // Calls are off by default, and the conversation would then say nothing of them.
  state.call_offer.is_on = true;
  const [persona] = (await request('GET', '/user/personas')).body.items;
  const body = { chat_id: 'maren-voss', persona_id: persona.id };
  const { id, midnight_call } = (await request('POST', '/conversations', body)).body.item;
  const rest = { user_id: user.userId, name: '', total_amount: 0, created_at: '' };
  // Replaces all entries, so the balance is exactly `keps`.
  state.points = { a: { ...rest, id: 'a', currency_code: 'kep', left: keps } };

  const base = `/conversations/${id}/midnight-call`;
  // Moves the server's clock forward instead of waiting.
  const pass = (ms: number) => void (state.clock.shift_ms += ms);
  const open = async () =>
    (await request('POST', `${base}/sessions`, { time_zone: 'Europe/Paris' })).body.item;
  const say = (session_id: string, seconds: number, content = 'hello how was your day') =>
    request('POST', `${base}/messages`, {
      session_id,
      action: 'next',
      message: { role: 'user', content_type: 'audio', content },
      media_duration_ms: seconds * 1000,
    });
  const end = (callId: string) => request('POST', `${base}/sessions/${callId}/end`);
  const statusOf = async (callId: string) =>
    (await request('GET', `${base}/sessions/${callId}`)).body.item.status;
  const balance = async () => (await request('GET', '/user/point')).body.item.current_amount;
  const isFree = async () =>
    (await request('GET', `/conversations/${id}`)).body.item.midnight_call.is_free;
  // The `end` given here ends a call and hides the client's own, which `removeSounds` still holds.
  return { ...client, midnight_call, pass, open, say, end, statusOf, balance, isFree };
}

test(
  'a character greets and answers with a voice, in words that can be heard',
  async () => {
    jest.mocked(speak).mockImplementation(speakAloud);
    const { app, midnight_call, open, say, statusOf } = await startCalls();
    expect(midnight_call).toEqual({ is_free: true });
    const { id, status, first_message } = await open();
    expect(status).toBe('ready');
    expect(first_message.content).toContain('Robin');

    const { content, media } = (await say(id, 3)).body.item;
    expect(content).not.toMatch(/[*"]/);
    expect(await statusOf(id)).toBe('active');
    expect(media.audio.duration_ms).toBeGreaterThan(500);
    for (const url of [first_message.url, `/media${media.audio.url}`]) {
      const sound = await app.request(url);
      expect(sound.headers.get('content-type')).toBe('audio/wav');
      // A WAV file begins with these four letters.
      expect(Buffer.from(await sound.arrayBuffer()).toString('latin1', 0, 4)).toBe('RIFF');
    }
    // Even when nothing was understood, the character says something.
    expect((await say(id, 0, ' ')).body.item.content).toMatch(/\w/);
  },
  MINUTE,
);

test('the first minute is free, and a call that goes on is paid by the second', async () => {
  const { open, say, end, balance, isFree, pass } = await startCalls();
  const first = await open();
  // One second of free time is left for the answer. The rest of the answer is not charged, because
  // the user did not speak beyond the minute.
  await say(first.id, CONSTANTS.MIDNIGHT_CALL_FREE_TIME - 1);
  pass(MINUTE); // the answer goes on after the free minute
  await end(first.id);
  expect([await balance(), await isFree()]).toEqual([100, false]);

  const second = await open();
  const { audio } = (await say(second.id, 10)).body.item.media;
  // Only the part of the last answer that has had time to play is charged, so the clock must move
  // before the call ends.
  pass(MINUTE);
  await end(second.id);
  await end(second.id);
  // An answer of 3400 ms makes 13.4 s, rounded down to 13: 26 keps, leaving 74. The second `end`
  // finds the call over and charges nothing.
  expect(await balance()).toBe(100 - 2 * (10 + Math.floor(audio.duration_ms / 1000)));
});

test('a call that the app never ended is ended and charged', async () => {
  const { open, say, end, statusOf, balance, pass, state } = await startCalls(30);
  const free = await open();
  await say(free.id, 5);
  const paid = await open(); // takes the place of the one before
  expect((await say(free.id, 5)).status).toBe(409);
  await say(paid.id, 12);
  // Calls count as lost after more than ten minutes of silence. Nine are too few; the next eleven
  // are enough even when counted from the status request.
  pass(9 * MINUTE);
  expect(await statusOf(paid.id)).toBe('active');
  pass(11 * MINUTE);
  // 12 s of speech and 3.4 s of answer give 15 full seconds at 2 keps, which is the whole balance
  // of 30. Reading the balance is enough to have the lost call settled.
  expect(await balance()).toBe(0); // not less than nothing
  expect(await statusOf(paid.id)).toBe('completed');
  expect((await end(paid.id)).status).toBe(200);
  // The call within the free minute left no entry, and ending the settled one again added none.
  expect(Object.values(state.points).filter(({ name }) => name === 'Midnight call')).toHaveLength(
    1,
  );

  const unpaid = await open();
  await say(unpaid.id, 40);
  // The balance is 0 and the free minute is gone, so going on is refused.
  expect((await say(unpaid.id, 1)).status).toBe(402);
});
