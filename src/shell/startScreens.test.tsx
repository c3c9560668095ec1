/*
 * Checks the two start screens on fake timers: the update percentage counts up instead of jumping,
 * and the splash reports its end once, or not at all if it was unmounted first. Time moves only
 * through pass.
 */
import { act, render, screen } from '@testing-library/react-native';

import { StartupSplash } from './StartupSplash';
import { Updating } from './Updating';

/**
 * Inside act, so that what the timers change is rendered before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the update screen counts on from the number it shows', () => {
  const { rerender } = render(<Updating progress={0.2} />);
  // Copes with children given as one string or in pieces: '20%' and [20, '%'] both yield 20.
  const shown = () => Number(/\d+/.exec(String(screen.getByText(/%$/).props.children))?.[0]);
  expect(screen.getByText('20%')).toBeTruthy();

  rerender(<Updating progress={0.6} />);
  pass(150);
  const midway = shown();
  expect(midway).toBeGreaterThan(30);
  expect(midway).toBeLessThan(50);

  // More than the whole, so the count has to stop at 100. One frame later it must not have fallen
  // below where it stood midway.
  rerender(<Updating progress={1.2} />);
  pass(16);
  expect(shown()).toBeGreaterThanOrEqual(midway);
  pass(320);
  expect(screen.getByText('100%')).toBeTruthy();
});

test('the splash ends once, and never when it has gone before', () => {
  const onFinish = jest.fn();
  render(<StartupSplash onFinish={onFinish} />);
  pass(1600);
  expect(onFinish).not.toHaveBeenCalled();
  pass(3000);
  expect(onFinish).toHaveBeenCalledTimes(1);

  const { unmount } = render(<StartupSplash onFinish={onFinish} />);
  pass(1600);
  unmount();
  pass(3000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});
