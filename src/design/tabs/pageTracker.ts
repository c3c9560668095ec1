/**
 * Tells from a pager's scroll positions which page a person turned to: as soon as the page that was
 * let go passes the middle, not while the finger still decides.
 */
export function createPageTracker(firstPage: number) {
  let page = firstPage;
  let turningTo: number | undefined;
  let isTouched = false;
  let lastX: number | undefined;
  let tell: ((page: number) => void) | undefined;

  function select(next: number) {
    turningTo = undefined;
    if (next === page) return;
    page = next;
    tell?.(next);
  }

  return {
    getPage: () => page,
    listen(listener: (page: number) => void) {
      tell = listener;
      return () => {
        tell = undefined;
      };
    },
    touch: () => {
      isTouched = true;
      turningTo = undefined;
    },
    release: () => {
      isTouched = false;
    },
    /** The pager is about to be turned by code, which needs no telling. */
    turn(next: number) {
      page = next;
      turningTo = next;
    },
    scroll(x: number, pageWidth: number) {
      const nearest = Math.round(x / pageWidth);
      const distance = Math.abs(x - nearest * pageWidth);
      const isNearing = lastX !== undefined && distance < Math.abs(lastX - nearest * pageWidth);
      const isAtRest = distance < 1 && x === lastX;
      lastX = x;

      if (isAtRest) select(nearest);
      else if (turningTo === undefined && !isTouched && isNearing) select(nearest);
      else if (turningTo === nearest && distance < 1) turningTo = undefined;
    },
  };
}
