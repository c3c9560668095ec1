/*
 * Feeds hand-made byte chunks to chatStreamingParseData and compares the handler calls, their
 * order and the error it ends with. Chunk borders matter: what arrives in one chunk is handed on
 * as one batch, while an event or a character may be spread over several.
 */
import { chatStreamingParseData } from './chatStreamingParseData';

const encode = (text: string) => new TextEncoder().encode(text);

/**
 * A string goes in as it is, which allows data that is not JSON. The empty line at the end is what
 * closes an event.
 */
const block = (event: string, data: unknown) =>
  `event: ${event}\ndata: ${typeof data === 'string' ? data : JSON.stringify(data)}\n\n`;
const delta = (text: string) => block('content_block_delta', { delta: { text } });

/** Plays the chunks and notes the calls, in order. */
async function read(chunks: Uint8Array[]) {
  const calls: [string, unknown][] = [];
  const note = (name: string) => (value: unknown) => void calls.push([name, value]);
  const rest = [...chunks];
  const reader = {
    read: () => {
      const value = rest.shift();
      return Promise.resolve({ done: value === undefined, value });
    },
  };
  // The failure is turned into a value, so a test can check both the error and the calls made
  // before it.
  const failure = await chatStreamingParseData({
    res: { body: { getReader: () => reader } },
    handleNotificationMessage: note('notification'),
    handleAffectionInfo: note('info'),
    handleAffectionRate: note('rate'),
    handleTotalPointAmount: note('total'),
    contentHandler: note('text'),
  }).then(
    () => undefined,
    (error: Error) => error.message,
  );
  const text = calls.flatMap(([name, value]) => (name === 'text' ? [value] : [])).join('');
  return { calls, text, failure };
}

/**
 * Holds characters of two, three and four bytes, and an emoji made of three code points. Spreading
 * the string gives each code point its own delta, so that emoji arrives in three events.
 */
const reply = '*She smiles — ☕ ready.*\n\n"Grüß dich, 友達! 👩‍🚀"';
const whole = [
  block('message_start', { id: 'm2', parent_message_id: 'm1' }),
  ...[...reply].map(delta),
  block('completion_metadata', { affection_rate: 12.5, total_point_amount: 90 }),
  block('message_stop', {}),
  'data: [DONE]\n\n',
].join('');

test('a reply arrives whole wherever the network cuts it, also inside a character', async () => {
  const bytes = encode(whole);
  // Size 1 cuts every multi-byte character apart; the last size delivers the whole stream at once.
  for (const size of [1, 2, 3, 7, 64, bytes.length]) {
    const chunks = Array.from({ length: Math.ceil(bytes.length / size) }, (_, index) =>
      bytes.slice(index * size, (index + 1) * size),
    );
    const { text, calls, failure } = await read(chunks);
    expect(failure).toBeUndefined();
    expect(text).toBe(reply);
    expect(calls).toContainEqual(['total', 90]);
  }
});

test('the events of one chunk are handed on together, the text last', async () => {
  const metadata = {
    affection_rate: 40,
    affection_info: { label: 'Friend', affection_rate: 40, affection_phase: 'friend' },
    total_point_amount: 7,
    notification_messages: [{ id: 'n1', content: 'Friends now' }, { id: 'n2' }],
  };
  // The metadata stands between 'b' and 'c', yet the text comes out once, as 'abc', after the
  // other calls. The empty delta adds nothing, and of the two notifications the first alone is
  // handed on.
  const chunk = delta('a') + delta('') + delta('b') + block('completion_metadata', metadata);
  const { calls } = await read([encode(chunk + delta('c'))]);
  expect(calls).toEqual([
    ['notification', metadata.notification_messages[0]],
    ['info', metadata.affection_info],
    ['rate', 40],
    ['total', 7],
    ['text', 'abc'],
  ]);
});

// The error is thrown before any handler is called for its batch, so neither 'half' nor 'more'
// comes out, and the chunk with 'later' is never read.
test.each([
  ['an error event drops the text beside it', delta('half') + block('error', { err_code: 'X' })],
  ['an error event ends the reading', block('error', { err_code: 'X' }) + delta('more')],
])('%s', async (_, chunk) => {
  const { text, failure } = await read([encode(chunk), encode(delta('later'))]);
  expect({ text, failure }).toEqual({ text: '', failure: 'X' });
});

test('what follows [DONE] in the same chunk is ignored', async () => {
  const { text } = await read([encode(`${delta('all')}data: [DONE]\n\n${delta(' and more')}`)]);
  expect(text).toBe('all');
});

test('an event without its closing empty line still counts at the end', async () => {
  // Trimming removes the closing empty line, so the parser holds the event back until the empty
  // line added at the end of the stream releases it.
  const { text } = await read([encode(delta('all').trimEnd())]);
  expect(text).toBe('all');
});

test('an unreadable event is skipped, and none of it reaches the log', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // The JSON breaks off inside a string. The event after it must still be read, and the one
  // warning must not quote the broken data.
  const { text } = await read([encode(`data: {"a secret\n\n${delta('on')}`)]);
  expect(text).toBe('on');
  expect(log).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  log.mockRestore();
});
