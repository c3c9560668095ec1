/*
 * Renders the banners to WebP files with a page that the caller provides. Each banner is a small
 * HTML document: a picture at the right, a gradient in the banner's colour over it, and two lines
 * of text on top. The page takes a screenshot of it and then encodes that itself.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from '@playwright/test';
import type { Picture } from '../../server/drawing/pictureRecords';
import { singlePictures } from '../../server/seed/pictures/singles';
import { sketchPictures } from '../../server/seed/sketches';
import { draw } from '../../server/drawing/picture';

const WIDTH = 1236;
const HEIGHT = 360;
const FONTS = path.resolve(__dirname, '../../public/fonts');

interface Banner {
  id: string;
  title: string;
  text: string;
  /** Whose first picture stands at its end. */
  chatId: string;
  /**
   * Must be a hex colour of six digits, because html appends 00 to make it transparent: #2b1440
   * becomes #2b144000.
   */
  colour: string;
}

const BANNERS: Banner[] = [
  {
    id: 'vampires',
    title: 'Open after dark',
    text: 'Vampires with good manners, mostly',
    chatId: 'lucien-marrow',
    colour: '#2b1440',
  },
  {
    id: 'help',
    title: 'New here?',
    text: 'Questions and answers in two minutes',
    chatId: 'june-okonjo',
    colour: '#7a3b1e',
  },
  {
    id: 'welcome',
    title: 'Say something first',
    text: 'They have been waiting to hear it',
    chatId: 'wren-ashdown',
    colour: '#143524',
  },
  {
    id: 'keps',
    title: 'More to say?',
    text: 'Keps keep the conversation going',
    chatId: 'sethrax',
    colour: '#4a1426',
  },
];

/**
 * The gradient covers the picture fully up to 48% of the width, about 593 pixels, and lets it
 * through completely from 72%, about 890.
 */
async function html({ title, text, chatId, colour }: Banner): Promise<string> {
  // The single pictures take precedence over the sketches. A chat with an empty list fails just
  // like an unknown one.
  const picture: Picture | undefined = (singlePictures[chatId] ?? sketchPictures[chatId])?.[0];
  if (!picture) throw new Error(`${chatId} has no picture for a banner`);
  const font = (await readFile(path.join(FONTS, 'Montserrat-ExtraBold-latin.woff2'))).toString(
    'base64',
  );
  return `<style>@font-face{font-family:M;src:url(data:font/woff2;base64,${font})}
    body{margin:0;font-family:M;color:#fff}div{position:absolute}</style>
    <div style="width:${WIDTH}px;height:${HEIGHT}px;overflow:hidden;background:${colour}">
      <div style="right:-20px;top:-262px;zoom:0.72">${draw(picture, `banners/${chatId}`)}</div>
      <div style="inset:0;background:linear-gradient(90deg,${colour} 48%,${colour}00 72%)"></div>
      <div style="left:64px;top:96px;font-size:68px;letter-spacing:-2px;white-space:nowrap">${title}</div>
      <div style="left:66px;top:196px;width:560px;font-size:32px;opacity:.8">${text}</div>
    </div>`;
}

/**
 * Changes the page's viewport and content and leaves both that way. The result is the number of
 * banners written.
 */
export async function renderBanners(page: Page, folder: string): Promise<number> {
  await page.setViewportSize({ width: WIDTH, height: HEIGHT });
  // Also creates the folder itself if needed, and does not mind if it already exists.
  await mkdir(path.join(folder, 'banners'), { recursive: true });
  for (const banner of BANNERS) {
    await page.setContent(await html(banner));
    // The title must not be captured before its font is ready.
    await page.evaluate(() => document.fonts.ready.then(() => undefined));
    // The banner fills the viewport with an opaque colour, so no transparent background is asked
    // for.
    const shot = await page.screenshot({ type: 'png' });
    const webp = await page.evaluate(async (source) => {
      const image = new Image();
      image.src = `data:image/png;base64,${source}`;
      await image.decode();
      const canvas = new OffscreenCanvas(image.width, image.height);
      canvas.getContext('2d')?.drawImage(image, 0, 0);
      const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.85 });
      // A plain array, because the result is serialised on its way out of the page.
      return Array.from(new Uint8Array(await blob.arrayBuffer()));
    }, shot.toString('base64'));
    await writeFile(path.join(folder, 'banners', `${banner.id}.webp`), Buffer.from(webp));
  }
  return BANNERS.length;
}
