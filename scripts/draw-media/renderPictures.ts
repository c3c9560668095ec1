import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { Page } from '@playwright/test';
import type { Picture } from '../../server/seed/pictures/pictureRecords';
import { draw, FACE_CUT, GROUP_CUT, type Moment } from './picture';
import { FRAME_HEIGHT, WIDTH } from './scenes/sceneTypes';

export interface PictureFile {
  /** Below the media folder, without an extension. */
  file: string;
  picture: Picture;
  /** Only the square around the face, for people shown in small circles. */
  square?: boolean;
  /** In a middling size that serves every card. */
  modest?: boolean;
  /** What the chance details grow from; the file's name unless given. */
  seed?: string;
  moment?: Moment;
}

interface Cut {
  suffix: string;
  width: number;
  height: number;
  from: { x: number; y: number; width: number; height: number };
}

function cutsOf({ picture, square, modest }: PictureFile): Cut[] {
  const whole = { x: 0, y: 0, width: WIDTH, height: FRAME_HEIGHT };
  const face = picture.people.length === 1 ? FACE_CUT : GROUP_CUT;
  const squares = [360, 120].map((size) => ({
    suffix: square && size === 360 ? '' : `.${size}x${size}`,
    width: size,
    height: size,
    from: face,
  }));
  if (square) return squares;
  if (modest) return [{ suffix: '', width: 540, height: 1200, from: whole }, ...squares];
  return [
    { suffix: '', width: WIDTH, height: FRAME_HEIGHT, from: whole },
    { suffix: '.360x800', width: 360, height: 800, from: whole },
    ...squares,
  ];
}

/** Draws one picture and writes it in the sizes that the server offers. */
export async function renderPicture(page: Page, folder: string, file: PictureFile) {
  // No larger than the largest cut needs it.
  const scale = file.square ? 0.6 : file.modest ? 0.75 : 1;
  await page.setViewportSize({ width: WIDTH * scale, height: FRAME_HEIGHT * scale });
  const svg = draw(file.picture, file.seed ?? file.file, file.moment);
  await page.setContent(
    `<style>body{margin:0;overflow:hidden}svg{display:block;width:100vw;height:100vh}</style>${svg}`,
  );
  const shot = (await page.screenshot({ type: 'png', timeout: 0 })).toString('base64');
  const encoded = await page.evaluate(
    async ([source, cuts, quality, drawn]) => {
      const image = new Image();
      image.src = `data:image/png;base64,${source}`;
      await image.decode();
      return Promise.all(
        cuts.map(async ({ width, height, from }) => {
          const canvas = new OffscreenCanvas(width, height);
          const context = canvas.getContext('2d');
          if (!context) throw new Error('No canvas to scale the picture on');
          context.imageSmoothingQuality = 'high';
          const [x, y, w, h] = [from.x, from.y, from.width, from.height].map((at) => at * drawn);
          context.drawImage(image, x ?? 0, y ?? 0, w ?? 0, h ?? 0, 0, 0, width, height);
          const blob = await canvas.convertToBlob({ type: 'image/webp', quality });
          return Array.from(new Uint8Array(await blob.arrayBuffer()));
        }),
      );
    },
    [shot, cutsOf(file), file.modest ? 0.8 : 0.84, scale] as const,
  );
  const target = path.join(folder, file.file);
  await mkdir(path.dirname(target), { recursive: true });
  await Promise.all(
    cutsOf(file).map(({ suffix }, index) =>
      writeFile(`${target}${suffix}.webp`, Buffer.from(encoded[index] ?? [])),
    ),
  );
}
