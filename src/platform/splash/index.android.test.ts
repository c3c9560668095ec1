/*
 * Checks that keeping the Android splash screen handles a rejected call to the system, so that the
 * failure does not surface as an unhandled rejection.
 */
import { preventAutoHideAsync } from 'expo-splash-screen';

import { splash } from '.';

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn() }));

test('the app starts also when the system has taken its splash screen away', async () => {
  const gone = Promise.reject(new Error('gone'));
  // What the spied catch returns is the handled promise, and that one has to resolve.
  const caught = jest.spyOn(gone, 'catch');
  jest.mocked(preventAutoHideAsync).mockReturnValueOnce(gone);
  splash.keep();
  await expect(caught.mock.results[0]?.value).resolves.toBeUndefined();
});
