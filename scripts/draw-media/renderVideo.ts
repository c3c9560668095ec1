import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

import type { Motion } from '../../server/drawing/face';
import { draw } from '../../server/drawing/picture';
import { render, wholeCut } from '../../server/drawing/render';
import { inTurns } from './inTurns';
import { renderPicture } from './renderPictures';
import { soundtrack } from './soundtrack';
import type { Video } from './videos';

/** Drawn; the film has six times as many, blended from them. */
const FRAMES_A_SECOND = 4;
const WIDTH = 432;
const ENCODING =
  '-c:v libvpx-vp9 -pix_fmt yuv420p -crf 31 -b:v 0 -row-mt 1 -g 48 -c:a libopus -b:a 48k -shortest';

/** Two blinks, on frames that are drawn, and hair that moves like breath. */
function motionAt(time: number): Motion {
  const shut = [0.3125, 0.75].map((blink) => Math.max(0, 1 - Math.abs(time - blink) / 0.014));
  return { eyesOpen: 1 - Math.max(...shut), sway: Math.sin(time * 2 * Math.PI) * 13 };
}

/** Films a picture as a loop that ends where it begins, with its first frame as the poster. */
export async function renderVideo(media: string, { chatId, picture, seconds, tune }: Video) {
  const folder = await mkdtemp(path.join(tmpdir(), 'frames-'));
  const count = seconds * FRAMES_A_SECOND;
  const momentAt = (frame: number) => ({ time: frame / count, motions: [motionAt(frame / count)] });
  const seed = `chats/${chatId}/1`;
  try {
    const frames = Array.from({ length: count }, (_, frame) => frame);
    await inTurns(frames, async (frame) => {
      const svg = draw(picture, seed, momentAt(frame));
      const [drawn = ''] = await render(svg, [wholeCut(WIDTH)], (image) => image.png());
      await writeFile(path.join(folder, `${String(frame).padStart(4, '0')}.png`), drawn);
    });
    await writeFile(path.join(folder, 'sound.wav'), soundtrack(tune, seconds));
    await renderPicture(media, {
      file: `chats/${chatId}/poster`,
      picture,
      seed,
      moment: momentAt(0),
    });
    execFileSync('ffmpeg', [
      ...['-y', '-loglevel', 'error', '-framerate', String(FRAMES_A_SECOND)],
      ...['-i', path.join(folder, '%04d.png'), '-i', path.join(folder, 'sound.wav')],
      ...['-vf', `minterpolate=fps=${FRAMES_A_SECOND * 6}:mi_mode=blend`],
      ...ENCODING.split(' '),
      path.join(media, 'chats', chatId, 'promo.webm'),
    ]);
  } finally {
    await rm(folder, { recursive: true });
  }
}
