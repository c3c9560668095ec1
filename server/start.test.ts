/*
 * Tests the server over real HTTP: state across restarts, the choice of a port, failures on
 * demand, long addresses and requests from another origin. The tests start servers of their own,
 * mostly on port 0 so that they cannot collide, and close them at the end. State files live in one
 * temporary folder that is removed after the last test.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { startServer } from './start';

const folder = mkdtempSync(join(tmpdir(), 'local-server-'));
afterAll(() => rmSync(folder, { recursive: true }));

const json = (method: string, body: unknown) => ({
  method,
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(body),
});

test('keeps its state over a restart, until it is reset', async () => {
  // The inner folder does not exist yet, so this also covers that saving creates it.
  const options = { port: 0, stateFile: join(folder, 'state', 'state.json') };
  const first = await startServer(options);
  await fetch(`${first.url}/api/devices`, json('POST', { device_id: 'phone' }));
  // Closing writes a change that still waits for its timer; the next server reads the file at its
  // start, so this must be awaited.
  await first.close();

  const second = await startServer(options);
  expect(second.state.devices).toEqual({ phone: { device_id: 'phone' } });
  await fetch(`${second.url}/__local/reset`, { method: 'POST' });
  await second.close();

  // A third start is needed to show that the reset reached the file and not only the memory of the
  // second server.
  const third = await startServer(options);
  expect(third.state.devices).toEqual({});
  await third.close();
});

test('does not start anew over a state that it cannot read', async () => {
  // A folder in place of the file fails with an error other than ENOENT, the only one that counts
  // as a first start.
  await expect(startServer({ port: 0, stateFile: folder })).rejects.toThrow('EISDIR');
});

test('takes the address of a page that carries a whole world', async () => {
  const server = await startServer({ port: 0 });
  // Far above the 16 KB that Node allows for headers by default, so it passes only with the raised
  // limit.
  const { status } = await fetch(`${server.url}/api/preferences?data=${'x'.repeat(100_000)}`);
  expect(status).toBe(200);
  await server.close();
});

test('takes the next port when one is taken', async () => {
  const first = await startServer({ port: 0 });
  const second = await startServer({ port: first.port });
  // Not first.port + 1, because that one may be taken as well and the search then goes on.
  expect(second.port).toBeGreaterThan(first.port);
  await Promise.all([first.close(), second.close()]);
});

test('plays the failures that a rule asks for, as often as it says', async () => {
  const server = await startServer({ port: 0 });
  const rule = (body: unknown) => fetch(`${server.url}/__local/rules`, json('POST', body));
  const geo = () => fetch(`${server.url}/geo`);

  await rule({ path: '/ge*', status: 503, body: { err_code: 'BUSY' }, times: 1 });
  expect((await geo()).status).toBe(503);
  expect((await geo()).headers.get('x-user-country')).toBe('US');

  // With nothing sent at all, fetch itself fails. The cut after 5 further down lets the status and
  // headers through, so there only reading the body fails.
  await rule({ method: 'get', path: '/geo', cut: 0, times: 1 });
  await expect(geo()).rejects.toThrow();

  await rule({ path: '/api/*', cut: 5, times: 1 });
  const cut = await fetch(`${server.url}/api/auth/me`);
  await expect(cut.text()).rejects.toThrow();
  // An answer that was cut before it began is logged as 0, a later cut with its real status. The
  // calls that set the rules are not in the log.
  expect(server.requests.map(({ status }) => status)).toEqual([503, 200, 0, 401]);
  await server.close();
});

test('lets the app on another port send its headers and read the location', async () => {
  const server = await startServer({ port: 0 });
  const preflight = await fetch(`${server.url}/api/auth/me`, {
    method: 'OPTIONS',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-method': 'PATCH',
      'access-control-request-headers': 'abt_group,authorization,language_code',
    },
  });
  expect(preflight.headers.get('access-control-allow-headers')).toContain('language_code');
  expect(preflight.headers.get('access-control-allow-methods')).toContain('PATCH');

  // A browser hides an answer without this header from the page, so refusals need it too.
  const refused = await fetch(`${server.url}/api/auth/me`, {
    headers: { origin: 'http://localhost:8081' },
  });
  expect(refused.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  await server.close();
});
