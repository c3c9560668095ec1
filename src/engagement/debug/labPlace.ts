import type { Size } from '@/design/frames/useMeasuredSize';
import { BottomTabHeight } from '@/design/layout';

export const LAB_BUTTON: Size = { width: 50, height: 50 / 1.2 };

const SIDE = 16;
const TOP = 64;
const BOTTOM = BottomTabHeight + 24;

/** Where the button may be dragged to: `bottom` is what the system's bar takes. */
export function labLimits(area: Size, bottom: number) {
  return {
    x: [SIDE, area.width - SIDE - LAB_BUTTON.width] as const,
    y: [TOP, area.height - bottom - BOTTOM - LAB_BUTTON.height] as const,
  };
}
