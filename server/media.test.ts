/*
 * Serves a temporary folder through the media routes and checks which file, byte range or status
 * comes back. Each picture holds its own name as text and the video ten digits, so a body shows
 * exactly what was picked. The served folder lies inside the temporary one, next to a file that no
 * address may reach.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { createMediaRoutes } from './media';

const outer = mkdtempSync(path.join(tmpdir(), 'media-'));
const app = createMediaRoutes('/media/', path.join(outer, 'media'));

beforeAll(() => {
  mkdirSync(path.join(outer, 'media/a'), { recursive: true });
  writeFileSync(path.join(outer, 'secret.srt'), 'secret');
  for (const name of ['1', '1.360x640', '1.360x360', '1.120x120', '10.120x120'])
    writeFileSync(path.join(outer, 'media/a', `${name}.webp`), name);
  writeFileSync(path.join(outer, 'media/a/clip.webm'), '0123456789');
});

afterAll(() => rmSync(outer, { recursive: true }));

// For 120 by 121 the small square is one pixel too low, so 360x360 wins with 129600 pixels against
// 230400. With `w` alone the ratio is NaN, which rules out squares. `10.120x120` must not pass for
// a size of `1`.
test.each([
  ['', '1'],
  ['?w=80&h=80', '1.120x120'],
  ['?w=120&h=121', '1.360x360'],
  ['?w=360&h=640', '1.360x640'],
  ['?w=80', '1.360x640'],
  ['?w=800&h=800', '1'],
  ['?w=many&h=-4', '1'],
])('1.webp%s is answered with the file %s', async (query, file) => {
  const answer = await app.request(`/media/a/1.webp${query}`);
  expect(answer.headers.get('content-type')).toBe('image/webp');
  expect(await answer.text()).toBe(file);
});

// The video has 10 bytes: `-2` starts at 10 - 2 = 8, and 99 is cut to 9.
test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=4-99', 206, '456789', 'bytes 4-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['bytes=0-1,4-5', 200, '0123456789', null],
])('range %s of a video', async (range, status, body, contentRange) => {
  const answer = await app.request('/media/a/clip.webm', { headers: { range } });
  expect(answer.status).toBe(status);
  expect(await answer.text()).toBe(body);
  expect(answer.headers.get('content-range')).toBe(contentRange);
});

test.each([
  '/media/..%2fsecret.srt',
  '/media/%2e%2e%2fsecret.srt',
  '/media/a/..%2f..%2fsecret.srt',
  '/media/%',
  '/media/a',
  '/media/a/%00.srt',
  '/media/a/2.webp',
])('%s is not found', async (address) => {
  expect((await app.request(address)).status).toBe(404);
});

test('an unchanged picture is not sent again', async () => {
  const etag = (await app.request('/media/a/1.webp')).headers.get('etag') ?? '';
  const again = await app.request('/media/a/1.webp', { headers: { 'if-none-match': etag } });
  expect(again.status).toBe(304);
});
