import type { PageTurning } from './types';

/** While a page turns, in milliseconds, the wheel turns no other. */
const TURN_TIME = 450;
/** So long without an event ends a movement of the wheel. */
const WHEEL_PAUSE = 150;
/** A flick is faster than this many pixels a millisecond, or longer than this part of a page. */
const FLICK_SPEED = 0.2;
const FLICK_LENGTH = 0.2;
/** A finger that moves less, in pixels, only taps. */
const TAP_SLOP = 15;

/** Answers whether a wheel event is to turn the page. */
function createWheelFilter() {
  let turnedAt = -Infinity;
  let last = { size: 0, time: 0 };

  return (size: number, time: number): boolean => {
    // A trackpad goes on by itself for a while, ever more slowly.
    const isFadingOut = size < last.size && time - last.time < WHEEL_PAUSE;
    last = { size, time };
    if (isFadingOut || time - turnedAt < TURN_TIME) return false;
    turnedAt = time;
    return true;
  };
}

export const pageTurning: PageTurning = {
  attach(pager, axis) {
    const view = pager.getScrollableNode() as HTMLElement | undefined;
    if (!view) return () => undefined; // a unit test has no page
    const isUpright = axis === 'y';
    /** Of two distances, the one along the pager and the one across it. */
    const sort = (x: number, y: number) => (isUpright ? ([y, x] as const) : ([x, y] as const));
    const place = () => (isUpright ? view.scrollTop : view.scrollLeft);
    const length = () => (isUpright ? view.clientHeight : view.clientWidth);
    const pageNow = () => Math.round(place() / length());
    const goTo = (page: number) => pager.scrollTo({ [axis]: page * length(), animated: true });

    const turnsPage = createWheelFilter();
    function onWheel(event: WheelEvent) {
      const [along, across] = sort(event.deltaX, event.deltaY);
      if (event.ctrlKey || Math.abs(across) >= Math.abs(along)) return;
      event.preventDefault();
      if (turnsPage(Math.abs(along), event.timeStamp)) goTo(pageNow() + Math.sign(along));
    }

    let start = { page: 0, place: 0, x: 0, y: 0, time: 0 };
    /** A flick that the browser may still take back. */
    let flick: { way: number; progress: number } | undefined;

    function onTouchStart({ touches: [finger], timeStamp }: TouchEvent) {
      if (!finger) return;
      const { clientX: x, clientY: y } = finger;
      start = { page: pageNow(), place: place(), x, y, time: timeStamp };
      flick = undefined;
    }
    function onTouchEnd({ changedTouches: [finger], timeStamp }: TouchEvent) {
      if (!finger) return;
      const [along, across] = sort(start.x - finger.clientX, start.y - finger.clientY);
      const distance = Math.abs(along);
      if (distance < TAP_SLOP || distance < Math.abs(across)) return;
      const isFast = distance / (timeStamp - start.time) > FLICK_SPEED;
      const isLong = distance / length() > FLICK_LENGTH;
      if (isFast || isLong) flick = { way: Math.sign(along), progress: 0 };
    }
    function onScroll() {
      if (!flick) return;
      const progress = (place() - start.place) * flick.way;
      const isGoingBack = progress < flick.progress;
      flick.progress = progress;
      if (isGoingBack) goTo(start.page + flick.way);
      if (isGoingBack || progress > length() / 2) flick = undefined;
    }

    view.addEventListener('wheel', onWheel, { passive: false });
    view.addEventListener('touchstart', onTouchStart, { passive: true });
    view.addEventListener('touchend', onTouchEnd, { passive: true });
    view.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      view.removeEventListener('wheel', onWheel);
      view.removeEventListener('touchstart', onTouchStart);
      view.removeEventListener('touchend', onTouchEnd);
      view.removeEventListener('scroll', onScroll);
    };
  },
};
