import { type Description, pictureOf } from './describe';
import { draw } from './picture';
import { faceCuts, render, wholeCut } from './render';
import { randomFrom } from './svg';

const WIDTH = 540;

/** Draws what a text describes: the whole picture, and squares with the face. */
export async function describedPicture(description: Description, seed: string) {
  const picture = pictureOf(description, randomFrom(seed));
  const whole = wholeCut(WIDTH, '.png'); // as people save it
  const squares = faceCuts(picture).map((cut) => ({ ...cut, suffix: `${cut.suffix}.webp` }));
  const cuts = [whole, ...squares];
  const files = await render(draw(picture, seed), cuts, (image, cut) =>
    cut === whole ? image.png() : image.webp({ quality: 88 }),
  );
  return cuts.map(({ suffix }, index) => ({
    name: suffix,
    bytes: files[index] ?? Buffer.alloc(0),
  }));
}
