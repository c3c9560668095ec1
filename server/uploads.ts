import { randomUUID } from 'node:crypto';
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { Hono } from 'hono';

import type { MediaProfile, MediaSource } from '@/core/records';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  notFound,
  refuse,
  requireUser,
  sendItem,
} from './answers';
import { rowOf } from './json';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

interface UploadRow extends MediaProfile {
  user_id: string;
}

declare module './state' {
  interface State {
    uploads: Record<string, UploadRow>;
  }
}
declareSlice('uploads', () => ({}));

const MAX_BYTES = 20 * 1024 * 1024;

/** Told by its first bytes: the name and type that come with a file may say anything. */
function extensionOf(bytes: Buffer): string | undefined {
  const starts = (hex: string, at = 0) => bytes.toString('hex', at, at + hex.length / 2) === hex;
  if (starts('ffd8ff')) return 'jpg';
  if (starts('89504e470d0a1a0a')) return 'png';
  if (starts('52494646') && starts('57454250', 8)) return 'webp';
  return undefined;
}

const shownOf = ({ user_id: _user, ...media }: UploadRow): MediaProfile => media;

/** Keeps the picture that a multipart request sends in its field "file". */
async function receivePicture(
  server: LocalServer,
  c: ApiContext,
  source?: MediaSource,
): Promise<MediaProfile> {
  const user = requireUser(c);
  const { file } = await c.req.parseBody().catch(() => badRequest('The form cannot be read.'));
  if (!(file instanceof File)) badRequest('Send the picture in the field "file".');
  if (file.size > MAX_BYTES) refuse(413, 'FILE_TOO_LARGE', 'This picture is too large.');
  const bytes = Buffer.from(await file.arrayBuffer());
  const extension = extensionOf(bytes);
  if (!extension) badRequest('This file is no JPEG, PNG or WebP picture.');

  const about = { id: randomUUID(), user_id: user.id, ...(source && { source }) };
  return keepPicture(server, about, [{ name: `.${extension}`, bytes }]);
}

/** The first file is the picture itself, the others are smaller sizes of it. */
export async function keepPicture(
  { state, uploadFolder }: LocalServer,
  about: Pick<UploadRow, 'id' | 'user_id' | 'source'>,
  files: { name: string; bytes: Buffer }[],
): Promise<MediaProfile> {
  const { id } = about;
  await mkdir(uploadFolder, { recursive: true });
  await Promise.all(
    files.map(({ name, bytes }) => writeFile(path.join(uploadFolder, id + name), bytes)),
  );
  const upload: UploadRow = { ...about, url: `/uploads/${id}${files[0]?.name}`, type: 'image' };
  state.uploads[id] = upload;
  return shownOf(upload);
}

/** The picture that a later request names by its id. */
export function requireUpload(state: State, user: UserRow, id: string): MediaProfile {
  const upload = rowOf(state.uploads, id);
  if (upload?.user_id !== user.id) notFound('picture');
  return shownOf(upload);
}

/** Where the app sends pictures, by what they are for. */
export function uploadRoutes(server: LocalServer) {
  const keep = (source?: MediaSource) => async (c: ApiContext) =>
    sendItem(c, await receivePicture(server, c, source));
  return new Hono<ApiEnv>()
    .post('/user/chat-medias', keep('chat_media'))
    .post('/user/character-medias', keep('character_media'))
    .post('/user/chat-comment-medias', keep('chat_comment_media'))
    .post('/creator/medias', keep());
}
