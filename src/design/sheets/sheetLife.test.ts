/*
 * Exercises the sheet state machine without React, on fake timers. The lives share module-level
 * sets of leaving and waiting sheets, so what one test leaves behind could hold up the next; each
 * sheet made here is therefore registered and unmounted afterwards.
 */
import { CLOSE_TIME, createSheetLife } from './sheetLife';

const unmounts: (() => void)[] = [];

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // `splice(0)` empties the list while handing out its entries. This runs before the real timers
  // return, so that a pending close is cleared on the same fake clock that started it.
  unmounts.splice(0).forEach((unmount) => unmount());
  jest.useRealTimers();
});

function createSheet(onClosed = jest.fn()) {
  const sheet = createSheetLife();
  const unmount = sheet.attach(onClosed);
  unmounts.push(unmount);
  return { ...sheet, onClosed, unmount };
}

it('opens the next sheet only once the first has gone, in whichever order it is asked', () => {
  const first = createSheet();
  const second = createSheet();

  first.open();
  void first.close();
  second.open();
  expect([first.isOpen(), second.isOpen()]).toEqual([true, false]);
  jest.advanceTimersByTime(CLOSE_TIME);
  expect([first.isOpen(), second.isOpen()]).toEqual([false, true]);

  // Here the next sheet is asked first. It shows at once, and the close in the same handler puts
  // it back to closed and waiting.
  first.open();
  void second.close();
  expect([first.isOpen(), second.isOpen()]).toEqual([false, true]);
  jest.advanceTimersByTime(CLOSE_TIME);
  expect([first.isOpen(), second.isOpen()]).toEqual([true, false]);
});

it('lets a sheet open above one that stays', async () => {
  const below = createSheet();
  const above = createSheet();
  below.open();
  // Lets the microtask run that forgets `below` as just opened; otherwise closing `above` would
  // put `below` back as well.
  await Promise.resolve();
  above.open();
  void above.close();
  expect([below.isOpen(), above.isOpen()]).toEqual([true, true]);
  jest.advanceTimersByTime(CLOSE_TIME);
  expect([below.isOpen(), above.isOpen()]).toEqual([true, false]);
});

it('tells its owner once, however often it is closed', async () => {
  // The owner closes again from inside its own callback, while the ending still exists, so it gets
  // the same promise and starts no second ending.
  const sheet = createSheet(jest.fn(() => void sheet.close()));
  sheet.open();
  const closes = [sheet.close(), sheet.close()];
  jest.advanceTimersByTime(CLOSE_TIME * 3);
  await Promise.all(closes);
  expect(sheet.onClosed).toHaveBeenCalledTimes(1);
  expect(sheet.isOpen()).toBe(false);
});

it('opens again after a close that has not ended yet', () => {
  const sheet = createSheet();
  sheet.open();
  void sheet.close();
  sheet.open();
  expect(sheet.isClosing()).toBe(true);
  jest.advanceTimersByTime(CLOSE_TIME);
  expect([sheet.isOpen(), sheet.isClosing()]).toEqual([true, false]);
});

it('leaves nobody waiting when its page goes away', async () => {
  const sheet = createSheet();
  const next = createSheet();
  sheet.open();
  const closed = sheet.close();
  next.open();
  // Unmounting ends the close early: the promise resolves, the waiting sheet comes up, and the
  // owner isn't told.
  sheet.unmount();
  await closed;
  expect(next.isOpen()).toBe(true);
  expect(sheet.onClosed).not.toHaveBeenCalled();
});
