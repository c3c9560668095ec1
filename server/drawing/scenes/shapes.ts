/*
 * Builds the SVG strings that scenes are put together from: fills, lamps, blurred lights, hills,
 * stars and falling things. Positions and sizes come from the generator passed in, so the order of
 * the calls to `random` decides the picture. The moving shapes also take a time from 0 to 1.
 * Gradients are only referred to by id, so their definitions must stand in the same SVG.
 */
import { between, glow, round, times, verticalGradient, type Random } from '../svg';
import { HEIGHT, WIDTH } from './sceneTypes';

/**
 * Covers more than the scene: x from -60 to 780 and y from -200 to 1340.
 */
export const fill = (colour: string) =>
  `<rect x="-60" y="-200" width="${WIDTH + 120}" height="${HEIGHT + 260}" fill="${colour}"/>`;

/**
 * Spreads the colours evenly, three of them at 0, 0.5 and 1. It needs at least two, as one would
 * divide 0 by 0.
 */
export const sky = (...colours: string[]) =>
  verticalGradient(
    'sky',
    colours.map((colour, index) => [index / (colours.length - 1), colour]),
  );

export const skyFill = fill('url(#sky)');

export const lamp = (x: number, y: number, radius: number, glowId: string, core = '#fff6dc') =>
  `<circle cx="${x}" cy="${y}" r="${radius * 5}" fill="url(#${glowId})"/><circle cx="${x}" cy="${y}" r="${radius}" fill="${core}"/>`;

/** Lights out of focus. */
export function bokeh(
  random: Random,
  colours: string[],
  count: number,
  top: number,
  bottom: number,
  size = 30,
) {
  return times(count, (index) => {
    // Colours repeat in turn; an empty list gives white.
    const colour = colours[index % colours.length] ?? '#ffffff';
    const radius = round(between(random, size * 0.35, size));
    const [x, y] = [round(random() * WIDTH), round(between(random, top, bottom))];
    const opacity = round(between(random, 2, 6)) / 10;
    return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" opacity="${opacity}"/><circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="2.5" opacity="${opacity}"/>`;
  });
}

interface Fall {
  /** Whole screens in one loop, so that the end meets the beginning. */
  rounds: number;
  sway: number;
  draw: (x: number, y: number, depth: number) => string;
}

export function falling(random: Random, time: number, count: number, { rounds, sway, draw }: Fall) {
  const reach = HEIGHT + 120;
  return times(count, () => {
    const depth = random();
    // A whole number of rounds closes the loop, so depth may add one round but no fraction. A
    // negative `rounds` makes things rise.
    const speed = rounds > 0 ? rounds + Math.round(depth) : rounds;
    const start = random() * reach;
    // The second remainder brings negative values back into range: start 100, speed -1 and time
    // 0.5 give -600, then 800, so y is 740.
    const y = ((((start + time * speed * reach) % reach) + reach) % reach) - 60;
    const x = random() * WIDTH + Math.sin((time + random()) * 2 * Math.PI) * sway;
    return draw(round(x), round(y), depth);
  });
}

export function stars(random: Random, time: number, count: number, bottom = HEIGHT) {
  return times(count, () => {
    const twinkle = 0.55 + 0.45 * Math.sin((time + random()) * 2 * Math.PI);
    // Cubing keeps most stars small: 0.5 gives a radius of about 1.2, while the limit is 4.2.
    const size = random() ** 3 * 3.4 + 0.8;
    return `<circle cx="${round(random() * WIDTH)}" cy="${round(random() * bottom)}" r="${round(size)}" fill="#fff" opacity="${round(twinkle * 10) / 10}"/>`;
  });
}

/** A jagged or rolling line of hills, roofs or trees with everything below it filled. */
export function ridge(random: Random, y: number, height: number, colour: string, steps = 7) {
  let path = `M-40,${HEIGHT}L-40,${y}`;
  const stride = (WIDTH + 80) / steps;
  for (let step = 0; step < steps; step += 1) {
    const x = -40 + step * stride;
    // The control point lies above the base line and the end close to it, so each step makes one
    // hump.
    path += `Q${round(x + stride / 2)},${round(y - between(random, 0.2, 1) * height)} ${round(x + stride)},${round(y + between(random, -0.2, 0.2) * height)}`;
  }
  return `<path d="${path}L${WIDTH + 40},${HEIGHT}Z" fill="${colour}"/>`;
}

export const warmGlow = glow('warm', '#ffb45a', 0.85);
export const coolGlow = glow('cool', '#a9d4ff', 0.8);
