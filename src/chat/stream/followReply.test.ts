/*
 * Runs followReply with fake timers against a mocked conversation API, with the real cache,
 * reveals and streaming flag. Two sources can finish a reply: its stream, set up with streams and
 * body, and the server's message list, which answers with stored. The tests play them against each
 * other through breaks, refusals and silence, and check what is shown, which trouble is reported
 * and how often the stream was opened.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { ConversationApi } from '@/chat/ConversationApi';
import { type ConversationMessage, MessageStatus } from '@/chat/conversationRecords';
import { cachedMessages, refreshMessages } from '@/chat/messageQueries';
import { ServerError } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';
import { localPlatform } from '@/platform/localPlatform';
import { PointApi } from '@/wallet/PointApi';
import { usePointBalances } from '@/wallet/pointQueries';

import { followReply, heedRecords, replyTroubles } from './followReply';
import { endReveal, reveals } from './reveal';
import { isStreaming } from './streamingState';

jest.mock('@/chat/ConversationApi');
const api = jest.mocked(ConversationApi);

const reply = {
  id: 'r',
  seq: 2,
  status: MessageStatus.PENDING,
  content: '',
} as ConversationMessage;
/**
 * The list mock reads this at each call, so changing it during a test is the server changing its
 * record of the reply.
 */
let stored: ConversationMessage;

/**
 * Each read takes the next chunk: a string arrives as bytes, an Error breaks the stream, and after
 * the last chunk the stream is closed. The chunks are shared by all readers of one body, so a body
 * that is opened again goes on where it stopped.
 */
const body = (...chunks: (string | Error)[]) => {
  const rest = [...chunks];
  const read = async () => {
    const chunk = rest.shift();
    if (chunk instanceof Error) throw chunk;
    return { done: chunk === undefined, value: chunk && new TextEncoder().encode(chunk) };
  };
  return { body: { getReader: () => ({ read }) } };
};
const delta = (text: string) =>
  `event: content_block_delta\ndata: ${JSON.stringify({ delta: { text } })}\n\n`;

/** The next answers of the stream address; the last one is repeated. */
function streams(...answers: (ReturnType<typeof body> | Error)[]) {
  let index = 0;
  api.getConversationMessageStreaming.mockImplementation(async () => {
    // With two answers the calls get the first, the second, the second and so on. An Error here
    // means that the stream cannot even be opened.
    const answer = answers[Math.min(index++, answers.length - 1)];
    if (answer instanceof Error) throw answer;
    return answer as never;
  });
}

const DONE = 'data: [DONE]\n\n';

const opened = () => api.getConversationMessageStreaming.mock.calls.length;
/**
 * Reads next after the paragraphs, so a test need not care which of the two holds a line.
 */
const shown = () => {
  const { paragraphs = [], next } = reveals.get('r') ?? {};
  return [...paragraphs, ...(next ? [next] : [])].map(({ text }) => text);
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Empties the array in place, because the platform goes on recording into the same one.
  localPlatform.calls.length = 0;
  stored = reply;
  api.getConversationMessages.mockImplementation(async () => ({ items: [stored] }));
  await refreshMessages('c');
});

afterEach(async () => {
  // A reading left over from a test would reach into the next one. The failed record and ten
  // seconds give it an end before the shared entries for 'r' are removed.
  stored = { ...reply, status: MessageStatus.FAILED };
  await jest.advanceTimersByTimeAsync(10_000);
  replyTroubles.set('r', undefined);
  endReveal('r');
  queryClient.clear();
});

test('a reply is read once, and stands when the server has said all', async () => {
  // The line break makes two paragraphs, and the second is cut between the chunks: 'Tw' and 'o.'
  // must come out as 'Two.'.
  streams(body(delta('One.\nTw'), delta('o.'), DONE));
  // The cached message can therefore become active through the stream alone.
  api.getConversationMessages.mockReturnValue(new Promise(() => {})); // a list that never comes
  followReply('c', 'r');
  followReply('c', 'r');
  // The flag is on as soon as followReply returns, before the stream has been opened.
  expect(isStreaming('c')).toBe(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(opened()).toBe(1);
  expect(isStreaming('c')).toBe(false);
  expect(cachedMessages('c')[0]).toMatchObject({ status: 'active', content: 'One.\nTwo.' });
  expect(shown()).toEqual(['One.', 'Two.']);
});

test('a reply changes the balances on screen', async () => {
  const balancesOf = (message: number) => ({
    items: [{ currency_code: 'message', available_amount: message }],
  });
  const getBalances = jest.spyOn(PointApi, 'getPointBalances').mockResolvedValue(balancesOf(30));
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(QueryClientProvider, { client: queryClient }, children);
  const { result, unmount } = renderHook(() => usePointBalances(), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(result.current.data).toEqual(balancesOf(30));

  // Changed after the first reading, so 29 can reach the screen only if the balances are read
  // again.
  getBalances.mockResolvedValue(balancesOf(29));
  streams(body(delta('Hello.')));
  followReply('c', 'r');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current.data).toEqual(balancesOf(29));
  unmount();
});

test('a broken stream is read again from its start, without doubled text', async () => {
  // The second stream starts over with 'One.', which must replace the text already shown and not
  // follow it. It is opened between 999 and 1099 milliseconds after the start.
  streams(body(delta('One.\nTwo'), new Error('broken')), body(delta('One.\nTwo.'), DONE));
  followReply('c', 'r');
  await jest.advanceTimersByTimeAsync(999);
  expect(opened()).toBe(1);
  await jest.advanceTimersByTimeAsync(100);
  expect(opened()).toBe(2);
  expect(shown()).toEqual(['One.', 'Two.']);
});

test('a reply that the server finished while the stream was broken is taken from its list', async () => {
  streams(new Error('broken'));
  followReply('c', 'r');
  // The only stream opened broke before any text, so what is shown must come from this record. An
  // inactive reply counts as finished here.
  stored = { ...reply, status: MessageStatus.INACTIVE, content: 'All of it.' };
  await jest.advanceTimersByTimeAsync(1000);
  expect(opened()).toBe(1);
  expect(shown()).toEqual(['All of it.']);
});

// An attempt that fails with an error is reported each time, which makes four reports; a stream
// that closes without a word uses up its attempts too, but reports nothing.
test.each([
  [
    'refused',
    new ServerError('503 Service Unavailable', { status: 503 }),
    'Chat Server Error: 503 Service Unavailable',
  ],
  ['empty', body(), undefined],
])(
  'a stream that stays %s ends after four attempts, and the flag is off',
  async (_, answer, report) => {
    streams(answer);
    followReply('c', 'r');
    await jest.advanceTimersByTimeAsync(10_000);
    expect(opened()).toBe(4);
    expect(replyTroubles.get('r')).toBe('help-center');
    expect(isStreaming('c')).toBe(false);
    const reports = localPlatform.calls.filter(({ call }) => call === 'report');
    expect(reports.map(({ args }) => args[0])).toEqual(report ? Array(4).fill(report) : []);

    // Following the reply again removes the old trouble at once, before the new attempt has had a
    // result.
    followReply('c', 'r');
    expect(replyTroubles.get('r')).toBeUndefined();
  },
);

test('a reply that the server gives up on is not read again', async () => {
  streams(body(delta('Half a'), 'event: error\ndata: {"err_code":"LLM_STREAM_ERROR"}\n\n'));
  followReply('c', 'r');
  // The record confirms the error from the stream, so there is no second attempt, and the half
  // that was already revealed is removed.
  stored = { ...reply, status: MessageStatus.FAILED };
  await jest.advanceTimersByTimeAsync(5000);
  expect(opened()).toBe(1);
  expect(cachedMessages('c')[0]?.status).toBe(MessageStatus.FAILED);
  expect(reveals.get('r')).toBeUndefined();
});

test('without a network the user is told at once; after a reconnect it is tried for longer', async () => {
  streams(new Error('fetch failed: Unable to resolve host "api"'));
  followReply('c', 'r');
  await jest.advanceTimersByTimeAsync(0);
  expect(replyTroubles.get('r')).toBe('network-lost');
  // The same error no longer shows a trouble 2.5 seconds into the second call, because that call
  // keeps trying. The count of four covers both calls.
  followReply('c', 'r');
  await jest.advanceTimersByTimeAsync(2500);
  expect(replyTroubles.get('r')).toBeUndefined();
  expect(opened()).toBe(4);
});

test('the record of a reply ends every attempt to read it, whenever it comes', async () => {
  // Opens but never delivers, closes or fails, so only the list can end the waiting.
  const never = { body: { getReader: () => ({ read: () => new Promise(() => {}) }) } };
  api.getConversationMessageStreaming.mockResolvedValue(never as never);
  followReply('c', 'r');
  await jest.advanceTimersByTimeAsync(4000);
  stored = { ...reply, status: MessageStatus.COMPLETED, content: 'All of it.' };
  expect(isStreaming('c')).toBe(true);
  // The record changed after 4 seconds, and a little over one more second is enough for it to be
  // noticed: the list is read even while a stream is open.
  await jest.advanceTimersByTimeAsync(1100);
  expect(isStreaming('c')).toBe(false);
  expect(shown()).toEqual(['All of it.']);
});

test('half a reply and its trouble give way to the record', async () => {
  streams(body(delta('All\nof'), new Error('fetch failed: Network is unreachable')));
  // With the list failing as well, the half reply and its trouble stay until a record can be had.
  api.getConversationMessages.mockRejectedValue(new Error('Network Error'));
  followReply('c', 'r');
  await jest.advanceTimersByTimeAsync(100);
  expect(replyTroubles.get('r')).toBe('network-lost');

  const whole = { ...reply, status: MessageStatus.COMPLETED, content: 'All\nof it.' };
  api.getConversationMessages.mockResolvedValue({ items: [whole] });
  // The record must be in the cache first, since heedRecords is given no more than the
  // conversation's id. The text then shows 'All' once, and 'of' has become 'of it.'.
  await refreshMessages('c');
  heedRecords('c');
  await jest.advanceTimersByTimeAsync(500);
  expect(replyTroubles.get('r')).toBeUndefined();
  expect(shown()).toEqual(['All', 'of it.']);
});
