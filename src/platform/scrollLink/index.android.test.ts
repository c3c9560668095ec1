/*
 * Checks that attaching and ending do nothing, not even ask for the list's node.
 */
import type { View } from 'react-native';

import { scrollLink } from '.';

test('the phone moves header and list by itself', () => {
  const getScrollableNode = jest.fn();
  expect(() => scrollLink.attach({} as View, { getScrollableNode }, 300)()).not.toThrow();
  expect(getScrollableNode).not.toHaveBeenCalled();
});
