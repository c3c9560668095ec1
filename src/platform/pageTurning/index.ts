import type { PageTurning } from './types';

/** While a page turns, in milliseconds, the wheel turns no other. */
const TURN_TIME = 450;
/** So long without an event ends a movement of the wheel. */
const WHEEL_PAUSE = 150;
/** A flick is faster than this many pixels a millisecond, or longer than this part of a page. */
const FLICK_SPEED = 0.2;
const FLICK_LENGTH = 0.2;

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
  attach(pager) {
    const view = pager.getScrollableNode() as HTMLElement;
    const pageNow = () => Math.round(view.scrollTop / view.clientHeight);
    const goTo = (page: number) => pager.scrollTo({ y: page * view.clientHeight, animated: true });

    const turnsPage = createWheelFilter();
    function onWheel(event: WheelEvent) {
      if (event.ctrlKey || Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
      event.preventDefault();
      if (turnsPage(Math.abs(event.deltaY), event.timeStamp)) {
        goTo(pageNow() + Math.sign(event.deltaY));
      }
    }

    let start = { page: 0, top: 0 };
    let last = { top: 0, time: 0, speed: 0 };
    /** A flick that the browser may still take back. */
    let flick: { top: number; way: number } | undefined;

    function onTouchStart({ timeStamp }: TouchEvent) {
      const top = view.scrollTop;
      start = { page: pageNow(), top };
      last = { top, time: timeStamp, speed: 0 };
      flick = undefined;
    }
    function onTouchEnd() {
      const top = view.scrollTop;
      const moved = top - start.top;
      const isFast = Math.abs(last.speed) > FLICK_SPEED && last.speed * moved > 0;
      const isLong = Math.abs(moved) > view.clientHeight * FLICK_LENGTH;
      if (Math.abs(moved) > 10 && (isFast || isLong)) flick = { top, way: Math.sign(moved) };
    }
    function onScroll({ timeStamp }: Event) {
      const top = view.scrollTop;
      const time = timeStamp - last.time;
      if (time > 0) last = { top, time: timeStamp, speed: (top - last.top) / time };
      if (!flick || top === flick.top) return;
      if ((top - flick.top) * flick.way < 0) goTo(start.page + flick.way);
      flick = undefined;
    }

    view.addEventListener('wheel', onWheel, { passive: false });
    view.addEventListener('touchstart', onTouchStart, { passive: true });
    view.addEventListener('scroll', onScroll, { passive: true });
    view.addEventListener('touchend', onTouchEnd, { passive: true });
    return () => {
      view.removeEventListener('wheel', onWheel);
      view.removeEventListener('touchstart', onTouchStart);
      view.removeEventListener('scroll', onScroll);
      view.removeEventListener('touchend', onTouchEnd);
    };
  },
};
