/*
 * Runs the real apiClient against a fake server and checks what becomes of requests whose token is
 * refused, whose user signs out, or whose stored data can't be read. Each test sets `answer`,
 * which decides by path and token what the server says. The adapter notes every request in `sent`
 * and turns the answer into a response or an error. The client's interceptors then renew tokens,
 * send again or give up. The tests share one device store, session and logout listener, so the
 * state is set anew before each of them.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { AuthEventEmitter, endSession, getAccessToken, storeTokens } from '@/core/auth/session';
import { deviceStore } from '@/platform/deviceStore';

import { apiClient } from './apiClient';

type Answer = number | 'no answer' | { status: number; body: unknown };

/**
 * May return a promise, which keeps a request open until the test lets it go.
 */
let answer: (path: string, token: string) => Answer | Promise<Answer>;
let sent: { path: string; token: string; headers: Record<string, unknown>; body: unknown }[];
const logout = jest.fn();
AuthEventEmitter.on('logout', logout);

/**
 * An adapter of one's own skips the status check that axios's adapters make, so it has to throw
 * for 400 and above itself. The error carries the response, because the client reads the status
 * and err_code from there.
 */
async function adapter(config: InternalAxiosRequestConfig) {
  const headers = config.headers.toJSON();
  // Empty when the request carries no Authorization header, as the renewal does.
  const token = String(headers.Authorization ?? '').replace('Bearer ', '');
  // Cuts a full address down to what follows "/api"; a path such as "/a" stays as it is.
  const path = (config.url ?? '').replace(/^.*\/api/, '');
  // Noted before the answer is awaited, so that requests still open or about to fail are in the
  // list too.
  sent.push({ path, token, headers, body: config.data });
  const given = await answer(path, token);
  // Has no response, which is how the client tells silence from a refusal.
  if (given === 'no answer') throw new AxiosError('Network Error', 'ERR_NETWORK', config);
  const { status, body } = typeof given === 'number' ? { status: given, body: {} } : given;
  const response = { status, data: body, statusText: '', headers: {}, config };
  if (status < 400) return response;
  throw new AxiosError(`Request failed with status code ${status}`, '', config, null, response);
}
// An instance copies the defaults when it is created, so setting the adapter on axios alone would
// not reach apiClient.
apiClient.defaults.adapter = adapter;
axios.defaults.adapter = adapter;

const renewed = (name: string) => ({
  status: 200,
  body: { item: { access_token: name, refresh_token: `${name}-refresh` } },
});
const paths = () => sent.map(({ path }) => path);
/**
 * Keeps the order of the requests, whichever settles first.
 */
const messages = async (requests: Promise<unknown>[]) =>
  (await Promise.allSettled(requests)).map((outcome) =>
    outcome.status === 'rejected' ? (outcome.reason as Error).message : 'done',
  );

/** Refuses every token but the new one. */
const refusingOldTokens =
  (refresh: () => Answer | Promise<Answer>, refusal: Answer = 401) =>
  (path: string, token: string) => {
    // Has to come before the token check: the renewal bears no token and would be refused like an
    // old one.
    if (path === '/auth/refresh') return refresh();
    return token === 'new' ? 200 : refusal;
  };

// The list and the logout count are emptied last, so that nothing the session calls cause is
// counted in a test.
beforeEach(async () => {
  await endSession();
  await storeTokens({ access_token: 'old', refresh_token: 'old-refresh' });
  sent = [];
  logout.mockClear();
});

describe('an expired token', () => {
  // The first refusal, of /a, starts the renewal and marks that request with _retry. /b and /c
  // find it running and wait for the same one. That makes three requests, one renewal at index 3,
  // and three repeats.
  test('is renewed once for many requests; whoever waited goes first', async () => {
    answer = refusingOldTokens(() => renewed('new'));
    const outcomes = await messages(
      ['/a', '/b', '/c'].map((path) => apiClient.post(path, { path })),
    );
    expect(outcomes).toEqual(['done', 'done', 'done']);
    expect(paths()).toEqual(['/a', '/b', '/c', '/auth/refresh', '/b', '/c', '/a']);
    expect(sent[3]?.headers).not.toHaveProperty('Authorization');
    // A repeated request already holds its body as JSON text. Encoding it again would put the text
    // in quotes.
    expect(sent.slice(4).map(({ body }) => body)).toEqual(
      ['/b', '/c', '/a'].map((path) => JSON.stringify({ path })),
    );
    expect(await deviceStore.getItem('refreshToken')).toBe('new-refresh');
  });

  // A 403 without the code FORBIDDEN counts as a refused token. The repeat of /a still has its
  // _retry mark, so the second 403 goes to the caller instead of starting another renewal.
  test('is renewed again only for requests that did not start the renewal', async () => {
    answer = (path) => (path === '/auth/refresh' ? renewed('new') : 403);
    expect(await messages([apiClient.get('/a')])).toEqual(['Request failed with status code 403']);
    expect(paths()).toEqual(['/a', '/auth/refresh', '/a']);
  });

  // Only a renewal that the server refuses emits a logout, and just one for both waiting requests.
  // Both fail with the renewal's error: the 502 row shows that message, not their own 401.
  test.each([
    ['refused', 401, 'Request failed with status code 401', 1],
    ['not answered', 'no answer', 'Network Error', 0],
    ['met by a broken server', 502, 'Request failed with status code 502', 0],
    ['answered by a hotel login page', { status: 200, body: '<html>' }, 'no tokens', 0],
  ] as const)('whose renewal is %s', async (_name, refresh, message, logouts) => {
    answer = refusingOldTokens(() => refresh);
    const outcomes = await messages(['/a', '/b'].map((path) => apiClient.get(path)));
    expect(outcomes).toEqual([expect.stringContaining(message), expect.stringContaining(message)]);
    expect(logout).toHaveBeenCalledTimes(logouts);
    expect(await getAccessToken()).toBe('old');

    // A failed renewal must not be kept, or no later request could get new tokens.
    answer = refusingOldTokens(() => renewed('new'));
    expect(await messages([apiClient.get('/a')])).toEqual(['done']);
  });

  test('without a refresh token ends the session', async () => {
    await deviceStore.removeItem('refreshToken');
    answer = refusingOldTokens(() => renewed('new'));
    expect(await messages([apiClient.get('/a')])).toEqual(['No refresh token available']);
    expect(logout).toHaveBeenCalledTimes(1);
  });

  test('renewed after the sign-out brings nobody back', async () => {
    let finishRenewal: (answer: Answer) => void = () => undefined;
    answer = refusingOldTokens(() => new Promise((resolve) => (finishRenewal = resolve)));
    const waiting = messages(['/a', '/b'].map((path) => apiClient.get(path)));
    // The adapter calls `answer` in the same step that notes the path, so finishRenewal is set
    // once the loop ends. The loop lets only promises go on: it would never end if a step before
    // the renewal needed a timer.
    while (!paths().includes('/auth/refresh')) await Promise.resolve();
    await endSession();
    // Someone else has signed in before the renewal ends. Its tokens belong to the former session
    // and must not replace these.
    await storeTokens({ access_token: 'next user', refresh_token: 'next-refresh' });
    finishRenewal(renewed('new'));
    expect(await waiting).toEqual(['Signed out', 'Signed out']);
    expect(await getAccessToken()).toBe('next user');
    expect(await deviceStore.getItem('refreshToken')).toBe('next-refresh');
  });
});

test('an answer that comes after the sign-out reaches nobody', async () => {
  // The session ends while the request is under way, so even a 200 no longer matches the session
  // it was sent in.
  answer = async () => {
    await endSession();
    return 200;
  };
  expect(await messages([apiClient.get('/a')])).toEqual(['Signed out']);
});

// New tokens would not help against these: the code names another reason, the 401 answers a
// sign-in, or the status is neither 401 nor 403. The single path in the list proves that no
// renewal was tried.
test.each([
  ['/me', 403, 'FORBIDDEN'],
  ['/me', 401, 'ACCOUNT_DELETED'],
  ['/auth/signin/google', 401, 'INVALID_ID_TOKEN'],
  ['/me', 402, undefined],
])('%s refused with %s %s goes to the caller', async (path, status, err_code) => {
  answer = () => ({ status, body: { err_code } });
  expect(await messages([apiClient.post(path, {})])).toEqual([
    expect.stringContaining(`${status}`),
  ]);
  expect(paths()).toEqual([path]);
});

test('whose token the device cannot read can still sign in', async () => {
  // The store is shared, so the spy has to be taken off again for the header tests to read from
  // it.
  const read = jest.spyOn(deviceStore, 'getItem').mockRejectedValue(new Error('locked'));
  answer = () => 200;
  expect(await messages([apiClient.post('/auth/signin/google', {})])).toEqual(['done']);
  expect(sent[0]?.headers).not.toHaveProperty('Authorization');
  read.mockRestore();
});

describe('headers', () => {
  const headersWith = async (stored: Record<string, string>) => {
    for (const [key, value] of Object.entries(stored)) await deviceStore.setItem(key, value);
    answer = () => 200;
    await apiClient.get('/a');
    return sent.at(-1)?.headers;
  };
  afterEach(() => deviceStore.removeItems(['userLocation', 'deviceId']));

  // The "ã" fits in Latin-1 and goes out unchanged. The Korean letters don't, so each becomes its
  // three UTF-8 bytes, percent-encoded.
  test('say where the device is, in letters that a header can hold', async () => {
    const location = JSON.stringify({ country: 'BR', region: 'São Paulo', city: '서울' });
    const headers = await headersWith({ userLocation: location, deviceId: 'id-1' });
    expect(headers).toMatchObject({
      Authorization: 'Bearer old',
      'X-Country': 'BR',
      'X-Country-Region': 'São Paulo',
      'X-City': '%EC%84%9C%EC%9A%B8',
      'X-Device-ID': 'id-1',
      'X-Language-Code': 'en',
      language_code: 'en',
      'X-OS': 'android',
    });
  });

  // "null" is valid JSON but holds no record to read a status from, so it needs its own row beside
  // the broken one. An unreadable location leaves X-City empty and does not stop the request.
  test.each([
    ['{"group":"b","status":"active"}', 'b'],
    ['{"group":"b","status":"inactive"}', undefined],
    ['{broken', undefined],
    ['null', undefined],
  ])('with the A/B record %s', async (abt, group) => {
    const headers = await headersWith({ abt, userLocation: '{broken' });
    expect(headers?.abt_group).toBe(group);
    expect(headers?.['X-City']).toBe('');
  });
});
