import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { draw, type Moment } from '../../server/drawing/picture';
import type { Picture } from '../../server/drawing/pictureRecords';
import { type Cut, faceCuts, render, wholeCut } from '../../server/drawing/render';

export interface PictureFile {
  /** Below the media folder, without an extension. */
  file: string;
  picture: Picture;
  /** Only the square around the face, for people shown in small circles. */
  square?: boolean;
  /** In a middling size that serves every card. */
  modest?: boolean;
  /** Only a small square. */
  preview?: boolean;
  /** What the chance details grow from; the file's name unless given. */
  seed?: string;
  moment?: Moment;
}

function cutsOf({ picture, square, modest, preview }: PictureFile): Cut[] {
  if (preview) return faceCuts(picture, [360]).map((cut) => ({ ...cut, suffix: '' }));
  const squares = faceCuts(picture);
  if (square) return squares.map((cut) => (cut.width === 360 ? { ...cut, suffix: '' } : cut));
  if (modest) return [wholeCut(540), ...squares];
  return [wholeCut(720), wholeCut(360, '.360x800'), ...squares];
}

/** Draws one picture and writes it in the sizes that the server offers. */
export async function renderPicture(folder: string, file: PictureFile) {
  const svg = draw(file.picture, file.seed ?? file.file, file.moment);
  const quality = file.modest ? 80 : 84;
  const cuts = cutsOf(file);
  const pictures = await render(svg, cuts, (image) => image.webp({ quality }));
  const target = path.join(folder, file.file);
  await mkdir(path.dirname(target), { recursive: true });
  await Promise.all(
    cuts.map(({ suffix }, index) =>
      writeFile(`${target}${suffix}.webp`, pictures[index] ?? Buffer.alloc(0)),
    ),
  );
}
