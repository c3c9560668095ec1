/*
 * Checks what reaches the Singular library, which is replaced by mocks, when an event is logged
 * and when the user changes.
 */
import { Singular } from 'singular-react-native';

import { attribution } from '.';

// Both keys are filled, since an empty one would keep the calls from reaching the library.
jest.mock('@/settings', () => ({
  settings: { singular: { apiKey: 'key', secretKey: 'secret', facebookAppId: '' } },
}));
jest.mock('singular-react-native', () => ({
  Singular: { eventWithArgs: jest.fn(), setCustomUserId: jest.fn(), unsetCustomUserId: jest.fn() },
}));

test('only plain values cross to the native side', () => {
  attribution.logEvent('opened', { chat: 'c1', missing: undefined, at: new Date(0) });
  expect(Singular.eventWithArgs).toHaveBeenCalledWith('opened', {
    chat: 'c1',
    at: '1970-01-01T00:00:00.000Z',
  });
});

test('signing out forgets the user', () => {
  attribution.setUserId('u1');
  expect(Singular.setCustomUserId).toHaveBeenCalledWith('u1');
  attribution.setUserId(null);
  expect(Singular.unsetCustomUserId).toHaveBeenCalledTimes(1);
});
