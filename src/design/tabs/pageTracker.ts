/**
 * Tells from a pager's scroll positions which page a person turned to: as soon as the page that was
 * let go is near enough, not while the finger still decides. `reach` is the part of a page that may
 * still be out of sight.
 */
export function createPageTracker(firstPage: number, reach = 0.5) {
  let page = firstPage;
  let turningTo: number | undefined;
  /** Where the page that was let go is on its way to, where that is known. */
  let aim: number | undefined;
  let isTouched = false;
  let last: { place: number; isOnPage: boolean } | undefined;
  let seen: typeof last;
  let tell: ((page: number) => void) | undefined;

  function select(next: number) {
    turningTo = undefined;
    if (next === aim) aim = undefined; // others are only passed on the way
    if (next === page) return;
    page = next;
    tell?.(next);
  }
  function touch() {
    isTouched = true;
    turningTo = undefined;
  }

  return {
    getPage: () => page,
    aim: () => aim ?? page,
    listen(listener: (page: number) => void) {
      tell = listener;
      return () => {
        tell = undefined;
      };
    },
    touch,
    release: () => {
      isTouched = false;
    },
    /** Like a touch; a page on its way counts as reached. */
    grab(): number {
      touch();
      if (aim !== undefined) select(aim);
      return page;
    },
    letGo(next: number) {
      isTouched = false;
      turningTo = undefined;
      aim = next;
    },
    /** The pager is about to be turned by code, which needs no telling. */
    turn(next: number) {
      page = next;
      turningTo = next;
      aim = undefined;
    },
    scroll(place: number, pageLength: number) {
      const nearest = Math.round(place / pageLength);
      const distance = Math.abs(place - nearest * pageLength);
      const isNearing = last && distance < Math.abs(last.place - nearest * pageLength);
      const isOnPage = distance < 1;
      const isAtRest = isOnPage && place === last?.place;
      last = { place, isOnPage };

      if (isAtRest && (aim ?? nearest) === nearest) select(nearest);
      else if (turningTo === undefined && !isTouched && isNearing && distance <= reach * pageLength)
        select(nearest);
      else if (turningTo === nearest && isOnPage) turningTo = undefined;
    },
    /** Whether it has stood still since the last time it was asked. */
    isStill(): boolean {
      const isStill = !isTouched && last?.isOnPage === true && last === seen;
      seen = last;
      return isStill;
    },
  };
}
