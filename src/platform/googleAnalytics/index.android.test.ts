/*
 * Loads the module with an empty list of Firebase apps, where asking for analytics would throw,
 * and expects the calls to resolve without asking.
 */
import { getAnalytics } from '@react-native-firebase/analytics';

import { googleAnalytics } from '.';

jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(() => {
    throw new Error('No app');
  }),
}));

test("a build without the service's file stays quiet", async () => {
  await googleAnalytics.logEvent('opened', {});
  await googleAnalytics.setUserId('u1');
  await googleAnalytics.reset();
  expect(getAnalytics).not.toHaveBeenCalled();
});
