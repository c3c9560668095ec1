/*
 * Lets the feedback call reject and expects `tick` to catch it. As `tick` returns nothing to wait
 * for, a spy on `catch` gives hold of the handled promise.
 */
import { performAndroidHapticsAsync } from 'expo-haptics';

import { haptics } from '.';

jest.mock('expo-haptics', () => ({
  AndroidHaptics: { Clock_Tick: 'clock-tick' },
  performAndroidHapticsAsync: jest.fn(),
}));

test('a device without a motor stays still', async () => {
  const missing = Promise.reject(new Error('no motor'));
  const caught = jest.spyOn(missing, 'catch');
  jest.mocked(performAndroidHapticsAsync).mockReturnValueOnce(missing);
  haptics.tick();
  await expect(caught.mock.results[0]?.value).resolves.toBeUndefined();
});
