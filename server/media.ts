import { open, readdir, type FileHandle } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';

const CONTENT_TYPES: Record<string, string> = {
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webm': 'video/webm',
  '.mp4': 'video/mp4',
  '.wav': 'audio/wav',
  '.srt': 'application/x-subrip; charset=utf-8',
};

const typeOf = (file: string) => CONTENT_TYPES[path.extname(file).toLowerCase()];

/** The pictures, videos and subtitles that come with the server. */
export const MEDIA_FOLDER = path.join(__dirname, 'media');

/** The files of a folder, at addresses below `base`; `w` and `h` ask for a smaller picture. */
export function createMediaRoutes(base: string, folder: string): Hono {
  const app = new Hono();
  app.get(`${base}*`, async (context) => {
    const asked = fileOf(folder, context.req.path.slice(base.length));
    if (!asked || !typeOf(asked)) return context.notFound();
    const file = await nearestSize(
      asked,
      Number(context.req.query('w')),
      Number(context.req.query('h')),
    );
    const handle = await open(file).catch(() => null);
    if (!handle) return context.notFound();
    try {
      return await answer(handle, typeOf(file) ?? '', context.req.raw.headers);
    } finally {
      await handle.close();
    }
  });
  return app;
}

/** The file that an address names, or nothing when it would lie outside the folder. */
function fileOf(folder: string, address: string): string | null {
  try {
    const name = decodeURIComponent(address);
    const file = path.resolve(folder, name);
    return !name.includes('\0') && file.startsWith(path.resolve(folder) + path.sep) ? file : null;
  } catch {
    return null;
  }
}

/**
 * The smallest stored size of a picture that covers what was asked for. Small sizes lie beside
 * their picture, as `1.120x120.webp` beside `1.webp`; square ones show only the face.
 */
async function nearestSize(file: string, width: number, height: number): Promise<string> {
  if (!(width > 0) && !(height > 0)) return file;
  const { dir, name } = path.parse(file);
  const sizes = (await readdir(dir).catch(() => [])).flatMap((entry) => {
    const size = entry.startsWith(`${name}.`)
      ? /\.(\d+)x(\d+)$/.exec(path.parse(entry).name)
      : null;
    if (!size || !typeOf(entry)) return [];
    const [w, h] = [Number(size[1]), Number(size[2])];
    const covers = w >= (width || 0) && h >= (height || 0);
    // One measure alone scales the whole picture, and a tall card wants it too: no square for them.
    return covers && (w !== h || Math.max(width / height, height / width) < 1.5)
      ? [{ entry, area: w * h }]
      : [];
  });
  const best = sizes.sort((a, b) => a.area - b.area)[0];
  return best ? path.join(dir, best.entry) : file;
}

async function answer(handle: FileHandle, type: string, headers: Headers): Promise<Response> {
  const file = await handle.stat();
  const { size, mtimeMs } = file;
  if (!file.isFile()) return new Response(null, { status: 404 });
  const etag = `"${size.toString(36)}-${Math.round(mtimeMs).toString(36)}"`;
  const shared = { 'accept-ranges': 'bytes', 'cache-control': 'public, max-age=3600', etag };
  if (headers.get('if-none-match') === etag)
    return new Response(null, { status: 304, headers: shared });
  const range = rangeOf(headers.get('range'), size);
  if (range === 'outside') {
    return new Response(null, {
      status: 416,
      headers: { ...shared, 'content-range': `bytes */${size}` },
    });
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  const body = new Uint8Array(end - start + 1);
  await handle.read(body, 0, body.length, start);
  return new Response(body, {
    status: range ? 206 : 200,
    headers: {
      ...shared,
      'content-type': type,
      'content-length': String(body.length),
      ...(range && { 'content-range': `bytes ${start}-${end}/${size}` }),
    },
  });
}

/** A request for several ranges at once is answered with the whole file. */
function rangeOf(header: string | null, size: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return null;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start > end ? ('outside' as const) : { start, end };
}
