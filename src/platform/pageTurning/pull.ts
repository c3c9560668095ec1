/** So far, in pixels, a finger or the mouse moves before it pulls. */
const SLOP = 4;
/** Only the last part of a movement, in milliseconds, tells how fast it ends. */
const ENDING = 60;
/** A flick ends faster than this many pixels a millisecond; slower ones count from this part of a page. */
const FLICK_SPEED = 0.2;
const LONG_PULL = 0.12;

export interface Point {
  x: number;
  y: number;
  time: number;
}

/** One movement over a pager, from the first touch on. Forward is up, or to the left. */
export function createPull(axis: 'x' | 'y', start: Point) {
  const isUpright = axis === 'y';
  const trail = [start];
  let distance = 0;

  /** Leaves the last places and one before them: a slow machine tells of few. */
  function shorten(now: number) {
    while (trail[1] && now - trail[1].time >= ENDING) trail.shift();
  }

  return {
    /** Towards which page: 0 before it is clear, none if it goes across the pager. */
    move(to: Point): number | undefined {
      const [x, y] = [start.x - to.x, start.y - to.y];
      const across = Math.abs(isUpright ? x : y);
      distance = isUpright ? y : x;
      trail.push(to);
      shorten(to.time);
      if (Math.max(Math.abs(distance), across) < SLOP) return 0;
      return Math.abs(distance) > across ? Math.sign(distance) : undefined;
    },
    distance: () => distance,
    /** By how many pages it turns the pager when it ends now. */
    turns(now: number, pageLength: number): number {
      shorten(now);
      const [first = start, last = first] = [trail[0], trail.at(-1)];
      const speed = (first[axis] - last[axis]) / (now - first.time || 1);
      const way = Math.sign(distance);
      if (Math.abs(speed) > FLICK_SPEED) return Math.sign(speed) === way ? way : 0;
      return Math.abs(distance) > LONG_PULL * pageLength ? way : 0;
    },
  };
}
