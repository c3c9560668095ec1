import type { Size } from '@/design/frames/useMeasuredSize';

/** Which part of a tall picture a lower card shows. */
export interface FaceFocus {
  /** The share of what is cut off that is cut off above. */
  top: `${number}%`;
  /** How far a film, which is centred, has to reach below the card to show the same. */
  below: number;
}

/** Characters are drawn 9:20; the highest hats begin here, and chins end there. */
const RATIO = 20 / 9;
const HAT = 0.14;
const CHIN = 0.515;
const TABS = 32;

/** Characters have room above their heads, so a box not much taller than wide shows the face. */
const LOW = 36;
export const LOW_TOP = `${LOW}%` as const;
export const isTall = ({ width, height }: Size) => height > width * 1.6;

/** How far a film has to reach below such a box to show the same as the picture under it. */
export const belowLowBox = (size: Size) =>
  isTall(size) ? 0 : Math.round((size.width * RATIO - size.height) * (1 - (2 * LOW) / 100));

/** Moves faces up, out of the texts that cover the card's foot, as far as hats have room. */
export function faceFocus({ width, height }: Size, covered: number): FaceFocus {
  const picture = width * RATIO;
  const cut = Math.max(0, picture - height);
  const wanted = picture * CHIN - (height - covered);
  const lift = Math.max(0, Math.min(wanted, cut, picture * HAT - TABS));
  return {
    top: `${cut === 0 ? 0 : Math.round((lift / cut) * 100)}%`,
    below: Math.max(0, Math.round(cut - 2 * lift)),
  };
}
