/*
 * Checks that the skeleton hides the picture until the first load or error, and does not return
 * for a new url.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ImageLoading } from './ImageLoading';

// String names stand in for both components, so `find` can look them up by type.
jest.mock('expo-image', () => ({ Image: 'Picture' }));
jest.mock('./Skeleton', () => ({ Skeleton: 'Skeleton' }));

const setIsLoaded = jest.fn();
const find = (type: string) => screen.UNSAFE_queryAllByType(type as never)[0];
const imageOf = (url: string) => <ImageLoading size={56} url={url} setIsLoaded={setIsLoaded} />;

test.each([
  ['onLoad', 1],
  ['onError', 0],
])('the skeleton goes with the first %s and stays away', (event, reports) => {
  render(imageOf('a.png'));
  expect(find('Skeleton')).toBeDefined();
  expect(find('Picture')).toHaveStyle({ opacity: 0 });

  fireEvent(find('Picture') as never, event);
  expect(find('Skeleton')).toBeUndefined();
  expect(find('Picture')).not.toHaveStyle({ opacity: 0 });
  // An error ends the skeleton too, but is not reported as loaded.
  expect(setIsLoaded).toHaveBeenCalledTimes(reports);

  screen.rerender(imageOf('b.png'));
  expect(find('Skeleton')).toBeUndefined();
  // Both rows share this mock: the call made by onLoad must be gone before the onError row expects
  // 0.
  setIsLoaded.mockClear();
});
