/*
 * Checks that each of the two device ids is looked up once and stays the same. The device id goes
 * through the real module and the device store, while the tracking id runs against a spied
 * keychain in a fresh copy of its module for each case.
 */
import { deviceFacts } from '@/platform/deviceFacts';
import { deviceStore } from '@/platform/deviceStore';
import { keychain } from '@/platform/keychain';

import { getDeviceId } from './deviceId';

/** As in a new run of the app. */
function trackingIdOfNewRun() {
  let getTrackingId: () => Promise<string> = () => Promise.reject(new Error());
  // trackingId.ts keeps its lookup in a module variable, so without a fresh copy the first case
  // would answer for the others.
  jest.isolateModules(() => {
    // The fresh copy must get the very objects that the spies sit on.
    jest.doMock('@/platform/keychain', () => ({ keychain }));
    jest.doMock('@/platform/deviceFacts', () => ({ deviceFacts }));
    ({ getTrackingId } = jest.requireActual<typeof import('./trackingId')>('./trackingId'));
  });
  return getTrackingId;
}

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(deviceFacts, 'uniqueId').mockResolvedValue('system-id');
});

test('the device id is made once, also when asked for twice at the start', async () => {
  // The second call comes before the first lookup settles and shares its promise.
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  // The 7 that opens the third group marks a version 7 UUID.
  expect(first).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-7[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  // By now the lookup has been cleared, so the third call reads the store again.
  expect([second, await getDeviceId(), await deviceStore.getItem('deviceId')]).toEqual(
    Array(3).fill(first),
  );
});

test.each([
  ['holds an id', async () => 'kept-id', 'kept-id', 0],
  ['is empty', async () => null, 'system-id', 1],
  ['cannot be read', () => Promise.reject(new Error('locked')), 'system-id', 0],
])('a keychain that %s', async (_name, read, expected, writes) => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const get = jest.spyOn(keychain, 'get').mockImplementation(read);
  const set = jest.spyOn(keychain, 'set').mockResolvedValue();
  const getTrackingId = trackingIdOfNewRun();
  expect(await Promise.all([getTrackingId(), getTrackingId()])).toEqual([expected, expected]);
  expect(await getTrackingId()).toBe(expected);
  expect([get.mock.calls.length, set.mock.calls.length]).toEqual([1, writes]);
  // Of the cases that end in 'system-id', the empty keychain writes once and logs nothing; the
  // locked one writes nothing and logs once.
  expect(logged).toHaveBeenCalledTimes(expected === 'system-id' && writes === 0 ? 1 : 0);
});
