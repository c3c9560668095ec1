import { createPull } from './pull';
import type { PageTurning } from './types';

/** While a page turns, in milliseconds, the wheel turns no other. */
const TURN_TIME = 450;
/** So long without an event ends a movement of the wheel. */
const WHEEL_PAUSE = 150;

const KEYS = {
  x: { ArrowRight: 1, ArrowLeft: -1 },
  y: { ArrowDown: 1, ArrowUp: -1, PageDown: 1, PageUp: -1 },
};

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

const isTyping = (target: EventTarget | null) =>
  target instanceof Element && target.closest('input, textarea, [role="slider"]') !== null;

/** The click that ends a drag of the mouse presses nothing. */
function swallowClick() {
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

export const pageTurning: PageTurning = {
  attach(pager, axis, hand) {
    const node = pager.getScrollableNode() as HTMLElement | undefined;
    if (!node) return () => undefined; // a unit test has no page
    const view = node;
    const isUpright = axis === 'y';
    const side = isUpright ? 'top' : 'left';
    const keys: Partial<Record<string, number>> = KEYS[axis];
    // The browser would pull against the hand.
    view.style.scrollSnapType = 'none';
    view.style.touchAction = isUpright ? 'none' : 'pan-y';

    const placeOf = (element: Element) => (isUpright ? element.scrollTop : element.scrollLeft);
    const lengthOf = (element: Element) => (isUpright ? element.clientHeight : element.clientWidth);
    const roomOf = (element: Element) =>
      (isUpright ? element.scrollHeight : element.scrollWidth) - lengthOf(element);
    const canScroll = (element: Element, way: number) =>
      way < 0 ? placeOf(element) > 1 : placeOf(element) < roomOf(element) - 1;

    /** Something in the page itself takes the movement. */
    function isTakenInside(target: EventTarget | null, way: number): boolean {
      let element = target instanceof Element ? target : null;
      for (; element && element !== view; element = element.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(element);
        const isScroller = /auto|scroll/.test(isUpright ? overflowY : overflowX);
        if (isScroller && canScroll(element, way)) return true;
      }
      return false;
    }

    function moveTo(place: number, behavior: ScrollBehavior) {
      view.scroll({ [side]: place, behavior }); // `scrollTo` is the scroll view's own here
    }
    function turnTo(page: number) {
      const last = Math.round(roomOf(view) / lengthOf(view));
      const next = Math.min(Math.max(page, 0), last);
      hand.letGo(next);
      moveTo(next * lengthOf(view), 'smooth');
    }

    let pull: ReturnType<typeof createPull> | undefined;
    let held: { page: number; place: number } | undefined;

    function start(
      target: EventTarget | null,
      { clientX: x, clientY: y }: Touch | MouseEvent,
      time: number,
    ) {
      held = undefined;
      pull = isTyping(target) ? undefined : createPull(axis, { x, y, time });
    }
    function follow(event: Event, { clientX: x, clientY: y }: Touch | MouseEvent) {
      const way = pull?.move({ x, y, time: event.timeStamp });
      if (!pull || (way === 0 && !held)) return;
      if (!held) {
        const isOurs = way && !event.defaultPrevented && !isTakenInside(event.target, way);
        const page = isOurs ? hand.grab() : undefined;
        if (page !== undefined && canScroll(view, way ?? 0)) held = { page, place: placeOf(view) };
        else {
          // What goes across the pager, or past its end, is left to those around it.
          if (page !== undefined) hand.letGo(page);
          pull = undefined;
          return;
        }
      }
      if (event.cancelable) event.preventDefault();
      moveTo(held.place + pull.distance(), 'instant');
    }
    function end(time: number) {
      const turns = pull?.turns(time, lengthOf(view)) ?? 0;
      const page = held?.page;
      pull = held = undefined;
      if (page !== undefined) turnTo(page + turns);
    }

    function onTouchStart(event: TouchEvent) {
      const [finger, second] = event.touches;
      if (!finger || second) return;
      start(event.target, finger, event.timeStamp);
      // They go on at the element under the finger, also once the page has let go of it.
      const { target } = finger;
      const listeners = new AbortController();
      const { signal } = listeners;
      function onMove(move: Event) {
        const [moved] = (move as TouchEvent).touches;
        if (moved) follow(move, moved);
      }
      function onEnd({ timeStamp }: Event) {
        listeners.abort();
        end(timeStamp);
      }
      target.addEventListener('touchmove', onMove, { signal, passive: false });
      target.addEventListener('touchend', onEnd, { signal });
      target.addEventListener('touchcancel', onEnd, { signal });
    }
    function onMouseDown(event: MouseEvent) {
      if (event.button !== 0) return;
      start(event.target, event, event.timeStamp);
      const onMouseMove = (move: MouseEvent) => follow(move, move);
      const onMouseUp = ({ timeStamp }: MouseEvent) => {
        window.removeEventListener('mousemove', onMouseMove);
        if (held) swallowClick();
        end(timeStamp);
      };
      window.addEventListener('mousemove', onMouseMove);
      window.addEventListener('mouseup', onMouseUp, { once: true });
    }
    /** A mouse that pulls selects no text and drags no picture. */
    const onSelect = (event: Event) => {
      if (pull) event.preventDefault();
    };

    const turnsPage = createWheelFilter();
    function onWheel(event: WheelEvent) {
      const { deltaX, deltaY, ctrlKey, target, timeStamp } = event;
      const [along, across] = isUpright ? [deltaY, deltaX] : [deltaX, deltaY];
      if (ctrlKey || Math.abs(across) >= Math.abs(along)) return;
      if (isTakenInside(target, along)) return;
      event.preventDefault();
      if (turnsPage(Math.abs(along), timeStamp)) turnTo(hand.grab() + Math.sign(along));
    }
    function onKeyDown(event: KeyboardEvent) {
      const way = keys[event.key];
      const isForOther = event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey;
      const isHidden = view.closest('[inert]') !== null || view.getClientRects().length === 0;
      if (!way || event.repeat || isForOther || isHidden || isTyping(event.target)) return;
      event.preventDefault();
      turnTo(hand.grab() + way);
    }
    /** Whatever else moved it, such as a drag that began in a list: it never rests between two pages. */
    function onScrollEnd() {
      const place = hand.aim() * lengthOf(view);
      if (!held && Math.abs(placeOf(view) - place) > 1) moveTo(place, 'smooth');
    }

    const listeners = new AbortController();
    const { signal } = listeners;
    view.addEventListener('touchstart', onTouchStart, { signal, passive: true });
    // Without it a browser would not wait for the one that `onTouchStart` adds.
    view.addEventListener('touchmove', () => undefined, { signal, passive: false });
    view.addEventListener('mousedown', onMouseDown, { signal });
    view.addEventListener('selectstart', onSelect, { signal });
    view.addEventListener('dragstart', onSelect, { signal });
    view.addEventListener('wheel', onWheel, { signal, passive: false });
    view.addEventListener('scrollend', onScrollEnd, { signal });
    document.addEventListener('keydown', onKeyDown, { signal });
    return () => listeners.abort();
  },
};
