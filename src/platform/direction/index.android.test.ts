/*
 * Asks for right to left and back again, with both system calls replaced by spies, and expects
 * each to receive both wishes in order.
 */
import { I18nManager } from 'react-native';

import { direction } from '.';

test('the system is allowed to mirror before it is told to, and can be told back', () => {
  const allow = jest.spyOn(I18nManager, 'allowRTL').mockReturnValue();
  const force = jest.spyOn(I18nManager, 'forceRTL').mockReturnValue();
  direction.request(true);
  direction.request(false);
  expect(allow.mock.calls).toEqual([[true], [false]]);
  expect(force.mock.calls).toEqual([[true], [false]]);
});
