/**
 * Draws the art of the games into `src/assets/image/`:
 *
 *   npx tsx scripts/draw-games
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { ensureChromium } from '../chromium';
import { VOLUMES } from './material';
import { DEFINITIONS as SYMBOL_COLOURS, MISTLETOE, SYMBOLS } from './symbols';
import { LIGHTS } from './lights';
import { BOARD, BORDER, DEFINITIONS as WHEEL_COLOURS, POINTER, SPIN_BOARD } from './wheel';

/**
 * Resolved from this script's folder, so the working directory does not matter.
 */
const IMAGES = path.resolve(__dirname, '../../src/assets/image');
const FONT = path.resolve(__dirname, '../../public/fonts/Montserrat-ExtraBold-latin.woff2');

/**
 * Both shapes and colours are SVG markup. The colours go into the defs, where the shapes find them
 * by id, and the name becomes the file name.
 */
interface Drawing {
  name: string;
  shapes: string;
  colours: string;
  /** The grid it is drawn on. */
  grid: readonly [width: number, height: number];
  /** Pixels for each unit of the grid. */
  scale: number;
}

/**
 * The size in pixels is grid times scale: a symbol is 100 × 2 = 200 wide, the wheel's board 320 ×
 * 3 = 960. The lights bring their own grid and colours, so only the scale is added to them.
 */
const DRAWINGS: Drawing[] = [
  ...Object.entries(SYMBOLS).map(([name, shapes]) => ({
    name: `slot_${name}`,
    shapes,
    colours: SYMBOL_COLOURS,
    grid: [100, 100] as const,
    scale: 2,
  })),
  { name: 'mistletoe', shapes: MISTLETOE, colours: SYMBOL_COLOURS, grid: [116, 36], scale: 3 },
  ...LIGHTS.map((light) => ({ ...light, scale: 3 })),
  ...(
    [
      ['wheel_board', BOARD, 320],
      ['wheel_spin_board', SPIN_BOARD, 300],
      ['wheel_border', BORDER, 290],
      ['wheel_gold_pointer', POINTER, 80],
    ] as const
  ).map(([name, shapes, size]) => ({
    name,
    shapes,
    colours: WHEEL_COLOURS,
    grid: [size, size] as const,
    scale: 3,
  })),
];

/**
 * Puts the drawing into the page as inline SVG, takes a screenshot of it and lets the same page
 * turn that into WebP.
 */
async function render(page: Page, font: string, drawing: Drawing): Promise<Buffer> {
  const { shapes, colours, scale } = drawing;
  const [width, height] = drawing.grid;
  // The viewport is exactly as large as the picture, so the screenshot needs no cropping.
  await page.setViewportSize({ width: width * scale, height: height * scale });
  // The font is embedded as data, so the page has nothing to fetch for it.
  await page.setContent(`<style>@font-face{font-family:M;src:url(data:font/woff2;base64,${font})}
    body{margin:0;background:transparent}svg{display:block;font-family:M}</style>
    <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * scale}"
      height="${height * scale}"><defs>${colours}${VOLUMES}</defs>${shapes}</svg>`);
  // Without this wait the labels could be captured in a fallback font. The promise ends in
  // undefined because the font set itself is of no use outside the page.
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
  // Leaves the parts that no shape covers transparent.
  const shot = await page.screenshot({ type: 'png', omitBackground: true });
  // Playwright hands over a PNG, so a canvas in the page does the encoding. The bytes travel as
  // base64 on the way in and as a plain array of numbers on the way out, since arguments and
  // results are serialised.
  const webp = await page.evaluate(async (source) => {
    const image = new Image();
    image.src = `data:image/png;base64,${source}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height);
    canvas.getContext('2d')?.drawImage(image, 0, 0);
    const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.88 });
    return Array.from(new Uint8Array(await blob.arrayBuffer()));
  }, shot.toString('base64'));
  return Buffer.from(webp);
}

async function main() {
  const font = (await readFile(FONT)).toString('base64');
  const browser = await chromium.launch({
    executablePath: ensureChromium(),
    args: ['--disable-gpu'],
  });
  // The browser is closed even when a drawing fails, and pictures written before that stay on
  // disk.
  try {
    const page = await browser.newPage();
    await mkdir(IMAGES, { recursive: true });
    // One at a time, because all drawings share one page and each replaces the content of the
    // last.
    for (const drawing of DRAWINGS) {
      const file = path.join(IMAGES, `${drawing.name}.webp`);
      await writeFile(file, await render(page, font, drawing));
    }
    console.info(`${DRAWINGS.length} pictures drawn`);
  } finally {
    await browser.close();
  }
}

void main();
