/**
 * Draws the seed's pictures and videos into `server/media/`.
 *
 *   npx tsx scripts/draw-media              everything (videos need ffmpeg)
 *   npx tsx scripts/draw-media pictures     only pictures
 *   npx tsx scripts/draw-media banners      only the banners
 *   npx tsx scripts/draw-media videos maren only videos whose path holds "maren"
 */
import path from 'node:path';
import { chromium, type Browser, type Page } from '@playwright/test';
import { creatorPictures } from '../../server/seed/pictures/creators';
import { peoplePictures } from '../../server/seed/pictures/people';
import { singlePictures } from '../../server/seed/pictures/singles';
import { worldPictures, worldPortraits } from '../../server/seed/pictures/worlds';
import { sketchPictures } from '../../server/seed/sketches';
import { ensureChromium } from '../chromium';
import { renderBanners } from './banners';
import { renderPicture, type PictureFile } from './renderPictures';
import { renderVideo } from './renderVideo';
import { FRAME_HEIGHT, WIDTH } from './scenes/sceneTypes';
import { VIDEOS } from './videos';

const MEDIA = path.resolve(__dirname, '../../server/media');
const PAGES = 4;

function pictureFiles(): PictureFile[] {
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
  const sketches = Object.entries(sketchPictures).flatMap(([chatId, pictures]) =>
    pictures.map((picture, index) => ({
      file: `chats/${chatId}/${index + 1}`,
      picture,
      modest: true,
    })),
  );
  return [...chats, ...characters, ...creators, ...people, ...sketches];
}

async function onPages<T>(
  browser: Browser,
  jobs: T[],
  work: (page: Page, job: T) => Promise<void>,
) {
  const waiting: T[] = [...jobs];
  const workers = Array.from({ length: PAGES }, async () => {
    const page = await browser.newPage({ viewport: { width: WIDTH, height: FRAME_HEIGHT } });
    for (let job = waiting.shift(); job !== undefined; job = waiting.shift()) await work(page, job);
  });
  await Promise.all(workers);
}

async function main() {
  const [kind = 'all', only = ''] = process.argv.slice(2);
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  try {
    if (kind === 'all' || kind === 'banners') {
      console.info(`${await renderBanners(await browser.newPage(), MEDIA)} banners drawn`);
    }
    if (kind === 'all' || kind === 'pictures') {
      const files = pictureFiles().filter(({ file }) => file.includes(only));
      await onPages(browser, files, (page, file) => renderPicture(page, MEDIA, file));
      console.info(`${files.length} pictures drawn`);
    }
    if (kind === 'all' || kind === 'videos') {
      for (const video of VIDEOS.filter(({ chatId }) => chatId.includes(only))) {
        await renderVideo(browser, MEDIA, video);
        console.info(`${video.chatId} filmed`);
      }
    }
  } finally {
    await browser.close();
  }
}

void main();
