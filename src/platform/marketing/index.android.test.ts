/*
 * Checks the configured flag and the order of the steps inside `wipe`, with the settings and the
 * SDK mocked.
 */
import Braze from '@braze/react-native-sdk';

import { marketing } from '.';

jest.mock('@/settings', () => ({ settings: { braze: { apiKey: 'a-key', endpoint: '' } } }));
jest.mock('@braze/react-native-sdk', () => ({
  __esModule: true,
  default: { wipeData: jest.fn(), enableSDK: jest.fn() },
}));

test('a key without an endpoint is no configuration', () => {
  expect(marketing.isConfigured).toBe(false);
});

test('wiping switches the service off, so it is switched on again', () => {
  marketing.wipe();
  const [wiped] = jest.mocked(Braze.wipeData).mock.invocationCallOrder;
  const [enabled] = jest.mocked(Braze.enableSDK).mock.invocationCallOrder;
  // Jest numbers calls across all mocks, so the greater number is the later call. Had `wipeData`
  // not run, `Infinity` would make the test fail.
  expect(enabled).toBeGreaterThan(wiped ?? Infinity);
});
