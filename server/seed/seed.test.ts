/*
 * Checks the assembled seed data for consistency without starting a server or a database. The
 * media URLs are gathered once at load and compared with the files on disk; the other tests look
 * at ids, voices, feeds and opening messages. Several checks filter for offenders and expect an
 * empty list, so that a failure prints the offending ids or URLs themselves.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { seedComments } from './comments';
import { seedCommenters } from './comments/people';
import {
  allSeedChats,
  seedCreators,
  seedExplorationFeeds,
  seedExplorationTypes,
  seedSuggestedMessages,
  seedVoices,
} from './index';

/**
 * Optional lists fall back to an empty one, so a chat without posters, promos or characters adds
 * nothing. A promo adds its own URL and those of its subtitles.
 */
const mediaUrls = [
  ...allSeedChats.flatMap(({ chat_media, characters = [] }) => [
    ...chat_media.profiles,
    ...(chat_media.posters ?? []),
    ...(chat_media.promos ?? []).flatMap((promo) => [promo, ...(promo.subtitles ?? [])]),
    ...characters.flatMap(({ character_media }) => character_media?.profiles ?? []),
  ]),
  ...[...seedCreators, ...seedCommenters].flatMap(({ media }) => media?.profile ?? []),
  ...seedComments.flatMap(({ attachments }) => attachments),
].map(({ url }) => url);

test('every picture, video and subtitle that the seed names is there', () => {
  // Guards the next check, which would pass on an empty list if the gathering above stopped
  // finding anything.
  expect(mediaUrls.length).toBeGreaterThan(60);
  expect(mediaUrls.filter((url) => !existsSync(path.join(__dirname, '../media', url)))).toEqual([]);
});

test('no two chats or characters share an id', () => {
  const chatIds = allSeedChats.map(({ id }) => id);
  const characterIds = allSeedChats.flatMap(({ characters = [] }) =>
    characters.map(({ id }) => id),
  );
  // A set drops duplicates, so its size falls below the length as soon as one id repeats. Chats
  // and characters are compared separately, because a sketched chat gives its only character the
  // same id as itself.
  expect(new Set(chatIds).size).toBe(chatIds.length);
  expect(new Set(characterIds).size).toBe(characterIds.length);
  expect(characterIds.filter((id) => !seedVoices[id])).toEqual([]);
});

test('every feed holds known chats, each once', () => {
  const known = new Set(allSeedChats.map(({ id }) => id));
  for (const { sort_by } of seedExplorationTypes) {
    // A sort type without a feed becomes an empty list here and then fails the length check below,
    // instead of throwing.
    const feed = seedExplorationFeeds[sort_by] ?? [];
    expect(feed.filter((id) => !known.has(id))).toEqual([]);
    expect(new Set(feed).size).toBe(feed.length);
    expect(feed.length).toBeGreaterThan(0);
  }
});

test.each(allSeedChats.map((chat) => [chat.id, chat] as const))(
  '%s opens with narration and speech that close, and asks something at the end',
  (id, { messages = [] }) => {
    const opening = messages[0]?.content ?? '';
    // Markers must pair up within each paragraph, so an asterisk opened in one and closed in the
    // next fails twice. Only straight double quotes are counted.
    for (const paragraph of opening.split('\n\n')) {
      expect((paragraph.match(/\*/g) ?? []).length % 2).toBe(0);
      expect((paragraph.match(/"/g) ?? []).length % 2).toBe(0);
    }
    // A chat without messages has an empty opening and fails here, although it passes the pairing
    // checks above.
    expect(opening.split('\n\n').at(-1)).toContain('?');
    expect(seedSuggestedMessages[id]).toHaveLength(3);
  },
);
