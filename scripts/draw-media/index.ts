/**
 * Draws the seed's pictures and videos into `server/media/`, and the app's own.
 *
 *   npx tsx scripts/draw-media              everything (videos need ffmpeg)
 *   npx tsx scripts/draw-media pictures     only pictures
 *   npx tsx scripts/draw-media banners      only the banners
 *   npx tsx scripts/draw-media styles       only what stands for the styles of generated pictures
 *   npx tsx scripts/draw-media videos maren only videos whose path holds "maren"
 */
import path from 'node:path';

import { chromium } from '@playwright/test';

import { ImageStyle } from '@/characters/pictures/generationRecords';

import { creatorPictures } from '../../server/seed/pictures/creators';
import { peoplePictures } from '../../server/seed/pictures/people';
import { singlePictures } from '../../server/seed/pictures/singles';
import { worldPictures, worldPortraits } from '../../server/seed/pictures/worlds';
import { sketchPictures } from '../../server/seed/sketches';
import { ensureChromium } from '../chromium';
import { renderBanners } from './banners';
import { inTurns } from './inTurns';
import { renderPicture, type PictureFile } from './renderPictures';
import { renderVideo } from './renderVideo';
import { firstPicture, VIDEOS } from './videos';

/**
 * Both folders are found from this script's own place, so the working directory doesn't matter.
 */
const MEDIA = path.resolve(__dirname, '../../server/media');
const APP_IMAGES = path.resolve(__dirname, '../../src/assets/image');

/**
 * Gathers the seed's pictures under the paths that they get in the media folder. The path also
 * seeds the chance details, as no entry here sets a `seed`, so renaming a file changes its drawing
 * a little.
 */
function pictureFiles(): PictureFile[] {
  // Numbers start at 1, as in `chats/maren-voss/1`. `renderVideo` uses that same path as its seed,
  // so a film matches the first picture. For a chat in both records the world's pictures win,
  // being spread last.
  const chats = Object.entries({ ...singlePictures, ...worldPictures }).flatMap(
    ([chatId, pictures]) =>
      pictures.map((picture, index) => ({ file: `chats/${chatId}/${index + 1}`, picture })),
  );
  const characters = Object.entries(worldPortraits).map(([id, picture]) => ({
    file: `characters/${id}`,
    picture,
  }));
  const creators = Object.entries(creatorPictures).map(([handle, picture]) => ({
    file: `creators/${handle}`,
    picture,
    square: true,
  }));
  const people = Object.entries(peoplePictures).map(([handle, picture]) => ({
    file: `people/${handle}`,
    picture,
    square: true,
  }));
  // These share the `chats/` folder with the first group, so a chat id in both would have two
  // drawings writing to the same files.
  const sketches = Object.entries(sketchPictures).flatMap(([chatId, pictures]) =>
    pictures.map((picture, index) => ({
      file: `chats/${chatId}/${index + 1}`,
      picture,
      modest: true,
    })),
  );
  return [...chats, ...characters, ...creators, ...people, ...sketches];
}

/** The same person in each. */
const styleFiles: PictureFile[] = Object.values(ImageStyle).map((style) => ({
  file: style,
  picture: { ...firstPicture('maren-voss'), style },
  seed: 'styles',
  preview: true,
}));

async function drawBanners() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  // Closes the browser when the drawing fails too, as an open one could keep the process alive.
  const count = await renderBanners(await browser.newPage(), MEDIA).finally(() => browser.close());
  console.info(`${count} banners drawn`);
}

/**
 * A kind that matches none of the four names draws nothing. `only` narrows pictures by their path
 * and videos by their chat id; banners and styles ignore it.
 */
async function main() {
  const [kind = 'all', only = ''] = process.argv.slice(2);
  const isAsked = (name: string) => kind === 'all' || kind === name;
  if (isAsked('banners')) await drawBanners();
  if (isAsked('styles')) await inTurns(styleFiles, (file) => renderPicture(APP_IMAGES, file));
  if (isAsked('pictures')) {
    const files = pictureFiles().filter(({ file }) => file.includes(only));
    await inTurns(files, (file) => renderPicture(MEDIA, file));
    console.info(`${files.length} pictures drawn`);
  }
  // Comes after the pictures because `renderVideo` writes into `chats/<id>` without creating it,
  // while `renderPicture` does create it. The films go one by one, since each already draws
  // several frames at once.
  if (isAsked('videos')) {
    for (const video of VIDEOS.filter(({ chatId }) => chatId.includes(only))) {
      await renderVideo(MEDIA, video);
      console.info(`${video.chatId} filmed`);
    }
  }
}

void main();
