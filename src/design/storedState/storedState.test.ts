/*
 * Checks how the two stored-state hooks reconcile what the device store holds with what the screen
 * sets. Each test seeds the store, renders a hook, lets the read finish, then compares the hook's
 * value with the stored text. The order matters: a change made before the read ends takes another
 * path than one made after it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { deviceStore } from '@/platform/deviceStore';

import { usePlainStorageState } from './usePlainStorageState';
import { useStorageState } from './useStorageState';

/**
 * An empty async `act` is enough to let the pending read settle and its state updates apply.
 */
const loaded = () => act(async () => undefined);

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('a counter goes on from its stored value', async () => {
  await deviceStore.setItem('exploreOnboarding', '2');
  const { result } = renderHook(() =>
    useStorageState({ storageKeyName: 'exploreOnboarding', initialValue: 0 }),
  );
  expect(result.current).toEqual([0, expect.any(Function), true]);
  await loaded();
  expect(result.current).toEqual([2, expect.any(Function), false]);

  // Both changes run before a redraw, yet each starts from the latest value: 2 becomes 3, then 4.
  act(() => {
    result.current[1]((seen) => seen + 1);
    result.current[1]((seen) => seen + 1);
  });
  expect(result.current[0]).toBe(4);
  expect(await deviceStore.getItem('exploreOnboarding')).toBe('4');
});

// Null and text that fails to parse end up the same way: there is no usable stored value, so the
// initial one is written over it.
test.each([
  ['an absent', null],
  ['an unreadable', '{oops'],
])('%s value gives way to the initial one', async (_, text) => {
  if (text) await deviceStore.setItem('hint', text);
  const { result } = renderHook(() =>
    useStorageState({ storageKeyName: 'hint', initialValue: { isEnabled: true } }),
  );
  await loaded();
  expect(result.current[0]).toEqual({ isEnabled: true });
  expect(await deviceStore.getItem('hint')).toBe('{"isEnabled":true}');
});

test('a store that cannot be read keeps what it holds', async () => {
  await deviceStore.setItem('hint', '5');
  // Fails one read only, so the check at the end reaches the real store. A failed read yields
  // undefined rather than null, and that difference keeps the initial value from overwriting the
  // 5.
  jest.spyOn(deviceStore, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const { result } = renderHook(() => useStorageState({ storageKeyName: 'hint', initialValue: 0 }));
  await loaded();
  expect(result.current).toEqual([0, expect.any(Function), false]);
  expect(await deviceStore.getItem('hint')).toBe('5');
});

test('a value set while loading is stored, unless the store holds another', async () => {
  const hook = () =>
    renderHook(() => useStorageState({ storageKeyName: 'hint', initialValue: 0 })).result;
  const first = hook();
  act(() => first.current[1](7));
  await loaded();
  expect(await deviceStore.getItem('hint')).toBe('7');

  const second = hook();
  // The store already holds 7 from the first hook, so the 8 set during loading is dropped once the
  // read ends.
  act(() => second.current[1](8));
  await loaded();
  expect(second.current[0]).toBe(7);
});

test('reading the access token never brings back one that a refresh or sign-out replaced', async () => {
  await deviceStore.setItem('accessToken', 'old');
  const { result } = renderHook(() =>
    usePlainStorageState({ storageKeyName: 'accessToken', initialValue: undefined }),
  );
  // The read has already begun, so the hook still ends up with "old" although the store is now
  // empty.
  await deviceStore.removeItem('accessToken');
  await loaded();
  expect(result.current[0]).toBe('old');
  // Changes the screen's value only: writes under this key are skipped, so the store stays empty.
  act(() => result.current[1]('mine'));
  expect(await deviceStore.getItem('accessToken')).toBeNull();
});

test('a plain text is stored only when it is set', async () => {
  const { result } = renderHook(() =>
    usePlainStorageState({ storageKeyName: 'note', initialValue: 'a' }),
  );
  await loaded();
  // Unlike the JSON hook, this one doesn't store its initial value.
  expect(await deviceStore.getItem('note')).toBeNull();
  // The quote mark shows that the text is stored as it is; JSON would add quotes and a backslash.
  act(() => result.current[1]('b"c'));
  expect(await deviceStore.getItem('note')).toBe('b"c');
});
