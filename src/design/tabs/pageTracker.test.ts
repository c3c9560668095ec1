/*
 * Feeds the tracker scroll positions by hand and checks which pages it tells its listener about.
 * Pages are 400 long and the default reach is half a page, so a page can be selected from 200
 * away.
 */
import { createPageTracker } from './pageTracker';

const WIDTH = 400;

function createPager(firstPage = 0) {
  const tracker = createPageTracker(firstPage);
  const selected: number[] = [];
  tracker.listen((page) => selected.push(page));
  // The tracker's methods work on closure variables, not on `this`, so they can be spread into a
  // new object.
  return {
    ...tracker,
    selected,
    move: (...positions: number[]) => positions.forEach((x) => tracker.scroll(x, WIDTH)),
  };
}

it('selects the next page once the finger is off and the page passes the middle', () => {
  const pager = createPager();
  pager.touch();
  pager.move(0, 150, 260);
  expect(pager.selected).toEqual([]);
  pager.release();
  // Now 120 from page 1, after 140: nearer than before and within reach, with the finger off.
  pager.move(280);
  expect(pager.selected).toEqual([1]);
  pager.move(350, 400, 400);
  expect(pager.selected).toEqual([1]);
});

it('stays when a page that was pulled past the middle is thrown back', () => {
  const pager = createPager();
  pager.touch();
  pager.move(0, 150, 260);
  pager.release();
  // At 230 page 1 is still the nearest, but its distance grew from 140 to 170, so it is not
  // selected.
  pager.move(230, 90, 0, 0);
  expect(pager.selected).toEqual([]);
});

it('says nothing about pages that it is turned past by code', () => {
  const pager = createPager();
  pager.turn(3);
  pager.move(0, 250, 400, 700, 1000, 1200, 1200);
  expect(pager.selected).toEqual([]);

  pager.turn(0);
  pager.move(1100, 900);
  // The touch ends the turn by code, so page 2 counts as the person's choice.
  pager.touch();
  pager.move(880);
  pager.release();
  pager.move(820, 800, 800);
  expect(pager.selected).toEqual([2]);
});

it('goes on from the page that it is on its way to when it is taken hold of again', () => {
  const pager = createPager();
  pager.grab();
  pager.move(0, 60);
  pager.letGo(1);
  pager.move(100, 150);
  expect(pager.selected).toEqual([]);
  expect(pager.grab()).toBe(1);
  pager.letGo(2);
  pager.move(300, 390, 450); // past page 1
  expect(pager.grab()).toBe(2);
  expect(pager.selected).toEqual([1, 2]);

  pager.turn(0); // a loop starts over under the hand
  pager.letGo(1);
  pager.move(100, 300, 400);
  expect(pager.selected).toEqual([1, 2, 1]);

  pager.letGo(2);
  pager.turn(0); // a tap on a tab meanwhile
  expect([pager.aim(), pager.grab()]).toEqual([0, 0]);
});
