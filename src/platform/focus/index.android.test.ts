/*
 * Opens a layer and expects the system to be sent a focus event for it, and leaving to be
 * harmless.
 */
import { AccessibilityInfo, type View } from 'react-native';

import { focus } from '.';

test('the screen reader moves into a layer that opens', () => {
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const layer = {} as View;
  const leave = focus.moveInto(layer);
  expect(send).toHaveBeenCalledWith(layer, 'focus');
  expect(leave).not.toThrow();
});
