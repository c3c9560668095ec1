/*
 * Checks that without an app id no call reaches OneSignal, while the questions still get plain
 * answers: no permission, and no subscription id.
 */
import { OneSignal } from 'react-native-onesignal';

import { push } from '.';

jest.mock('@/settings', () => ({ settings: { oneSignalAppId: '' } }));
jest.mock('react-native-onesignal', () => ({
  OneSignal: { initialize: jest.fn(), login: jest.fn() },
}));

test('a build without an id for the service stays quiet', async () => {
  push.start();
  push.signIn('u1');
  expect([await push.requestPermission(), await push.subscriptionId()]).toEqual([false, null]);
  expect(OneSignal.initialize).not.toHaveBeenCalled();
  expect(OneSignal.login).not.toHaveBeenCalled();
});
