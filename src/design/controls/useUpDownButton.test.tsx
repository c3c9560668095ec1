/*
 * Drives the hook through a small screen, with made-up scroll events and a fake clock. The cases
 * cover the threshold, a list following its own growth, the hiding delay and which end each button
 * leads to.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { useUpDownButton } from './useUpDownButton';

/**
 * Shared by all tests, so the test that counts its calls clears the mocks when it is done.
 */
const list = { scrollToEnd: jest.fn(), scrollToIndex: jest.fn() };

function Room(props: { isBottomAnchored?: boolean; inverted?: boolean }) {
  const { onScroll, renderScrollButtons } = useUpDownButton({
    ...props,
    listRef: { current: list },
  });
  return (
    <>
      <ScrollView testID="list" onScroll={onScroll} />
      {renderScrollButtons()}
    </>
  );
}

/**
 * The visible part is 1000 high, so with the default content of 3000 the very end is reached at
 * 2000.
 */
function scrollTo(y: number, height = 3000) {
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height },
      layoutMeasurement: { height: 1000 },
    },
  });
}

/**
 * The buttons stay mounted while hidden; the role query passes over them because their container
 * is then `aria-hidden`.
 */
const isShown = () => screen.queryAllByRole('button').length === 2;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Anchored at the bottom, 1600 leaves 3000 - 1000 - 1600 = 400 to the end, within the threshold of
// 500, while 1400 leaves 600. Otherwise the offset itself counts, and 500 is still near.
test.each([
  [false, 500, false],
  [false, 501, true],
  [true, 1600, false],
  [true, 1400, true],
])('anchored at the bottom: %s, scrolled to %d, shown: %s', (isBottomAnchored, y, shown) => {
  render(<Room isBottomAnchored={isBottomAnchored} />);
  scrollTo(y);
  expect(isShown()).toBe(shown);
});

test('a list on its way to what was added at its end shows no buttons', () => {
  render(<Room isBottomAnchored />);
  scrollTo(2000);
  // The content has grown to 4000, so offset 2000 is now 1000 from the end, beyond the threshold,
  // yet moving on downwards keeps the buttons away.
  for (const y of [2000, 2400, 3000]) {
    scrollTo(y, 4000);
    expect(isShown()).toBe(false);
  }
  // Going back from 3000 to 2400 ends the following, and 600 from the end is far enough to show
  // them.
  scrollTo(2400, 4000);
  expect(isShown()).toBe(true);
});

test('the buttons leave after three seconds, also while scrolling, and come back', () => {
  render(<Room />);
  // Three rounds of 999 make 2997 milliseconds, and the 3 after them complete the delay. Had a
  // scroll restarted the timer, the buttons would still be there.
  for (const y of [600, 700, 800]) {
    scrollTo(y);
    act(() => void jest.advanceTimersByTime(999));
  }
  expect(isShown()).toBe(true);
  act(() => void jest.advanceTimersByTime(3));
  expect(isShown()).toBe(false);
  scrollTo(900);
  expect(isShown()).toBe(true);
});

test.each([
  ['bottom-up', false, 'scrollToEnd', 'scrollToIndex'],
  ['top-down', true, 'scrollToIndex', 'scrollToEnd'],
] as const)('the ends of a %s list', (_, inverted, up, down) => {
  render(<Room inverted={inverted} />);
  scrollTo(600);
  fireEvent.press(screen.getByRole('button', { name: 'Top' }));
  expect(list[up]).toHaveBeenCalledTimes(1);
  expect(list[down]).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Newest' }));
  expect(list[down]).toHaveBeenCalledTimes(1);
  jest.clearAllMocks();
});
