/*
 * Turns a picture into a short looping video with sound. It draws every frame as a PNG into a
 * temporary folder, puts the soundtrack beside them and lets ffmpeg join both into `promo.webm`.
 * All motion follows from a time between 0 and 1, so frames can be drawn in any order.
 */
import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

import type { Motion } from '../../server/drawing/face';
import { draw } from '../../server/drawing/picture';
import { render, wholeCut } from '../../server/drawing/render';
import { inTurns } from './inTurns';
import { soundtrack } from './soundtrack';
import type { Video } from './videos';

/** Drawn; the film has twice as many, blended from them. */
const FRAMES_A_SECOND = 12;
const WIDTH = 432;
/**
 * Split at spaces before use, so no value in here may contain one.
 */
const ENCODING =
  '-c:v libvpx-vp9 -pix_fmt yuv420p -crf 39 -b:v 0 -row-mt 1 -g 96 -c:a libopus -b:a 48k -shortest';

/** Two blinks, hair that moves like breath, and a look to either side. */
function motionAt(time: number): Motion {
  // Each blink lasts 0.016 of the loop to either side of its middle. Over 96 frames the middles
  // fall exactly on frames 30 and 72, so the eyes do shut; the frames beside them are about 0.65
  // open.
  const shut = [0.3125, 0.75].map((blink) => Math.max(0, 1 - Math.abs(time - blink) / 0.016));
  const wave = Math.sin(time * 2 * Math.PI);
  return { eyesOpen: 1 - Math.max(...shut), sway: wave * 13, turn: wave * 0.14 };
}

/** Films a picture as a loop that ends where it begins and looks like the picture there. */
export async function renderVideo(media: string, { chatId, picture, seconds, tune }: Video) {
  const folder = await mkdtemp(path.join(tmpdir(), 'frames-'));
  const count = seconds * FRAMES_A_SECOND;
  // The time stops one frame short of 1, which would repeat frame 0 and make the loop stutter.
  const momentAt = (frame: number) => ({ time: frame / count, motions: [motionAt(frame / count)] });
  const seed = `chats/${chatId}/1`;
  try {
    const frames = Array.from({ length: count }, (_, frame) => frame);
    await inTurns(frames, async (frame) => {
      const svg = draw(picture, seed, momentAt(frame));
      const [drawn = ''] = await render(svg, [wholeCut(WIDTH)], (image) => image.png());
      // Four digits, to match the `%04d` that ffmpeg reads.
      await writeFile(path.join(folder, `${String(frame).padStart(4, '0')}.png`), drawn);
    });
    await writeFile(path.join(folder, 'sound.wav'), soundtrack(tune, seconds));
    execFileSync('ffmpeg', [
      ...['-y', '-loglevel', 'error', '-framerate', String(FRAMES_A_SECOND)],
      ...['-i', path.join(folder, '%04d.png'), '-i', path.join(folder, 'sound.wav')],
      ...['-vf', `minterpolate=fps=${FRAMES_A_SECOND * 2}:mi_mode=blend`],
      ...ENCODING.split(' '),
      path.join(media, 'chats', chatId, 'promo.webm'),
    ]);
  } finally {
    // Also runs when drawing or ffmpeg fails, so no frames are left behind.
    await rm(folder, { recursive: true });
  }
}
