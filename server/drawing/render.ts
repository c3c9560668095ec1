import type { Sharp } from 'sharp';

import { FACE_CUT, GROUP_CUT } from './picture';
import type { Picture } from './pictureRecords';
import { FRAME_HEIGHT, WIDTH } from './scenes/sceneTypes';

/** A part of a drawing, and how large its picture gets. */
export interface Cut {
  /** What comes behind the name of the picture's file. */
  suffix: string;
  width: number;
  height: number;
  from: { x: number; y: number; width: number; height: number };
}

const WHOLE = { x: 0, y: 0, width: WIDTH, height: FRAME_HEIGHT };

export const wholeCut = (width: number, suffix = ''): Cut => ({
  suffix,
  width,
  height: Math.round((width * FRAME_HEIGHT) / WIDTH),
  from: WHOLE,
});

/** The squares that small round pictures show: the face, or the faces. */
export const faceCuts = ({ people }: Picture, sizes = [360, 120]): Cut[] =>
  sizes.map((size) => ({
    suffix: `.${size}x${size}`,
    width: size,
    height: size,
    from: people.length === 1 ? FACE_CUT : GROUP_CUT,
  }));

/** Turns a drawing into pictures, off the server's own thread. */
export async function render(
  svg: string,
  cuts: Cut[],
  encode: (picture: Sharp, cut: Cut) => Sharp,
): Promise<Buffer[]> {
  // A large library: whoever asks for no picture does without it.
  const { default: sharp } = await import('sharp');
  const scale = Math.max(...cuts.map(({ width, from }) => width / from.width));
  const { data, info } = await sharp(Buffer.from(svg), { density: 72 * scale })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  return Promise.all(
    cuts.map((cut) => {
      const area = {
        left: Math.round(cut.from.x * scale),
        top: Math.round(cut.from.y * scale),
        width: Math.min(width, Math.round(cut.from.width * scale)),
        height: Math.min(height, Math.round(cut.from.height * scale)),
      };
      const part = sharp(data, { raw: { width, height, channels } }).extract(area);
      return encode(part.resize(cut.width, cut.height), cut).toBuffer();
    }),
  );
}
