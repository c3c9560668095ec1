/*
 * Shows that a component reading one id follows that entry alone, up to the sign-out.
 */
import { act, renderHook } from '@testing-library/react-native';

import { endSession } from '@/core/auth/session';

import { entryStore, useEntry } from './entryStore';

test('an entry on screen changes with its store, and goes when its user signs out', async () => {
  const store = entryStore<string>();
  const { result } = renderHook(() => useEntry(store, 'a'));
  act(() => store.set('b', 'other'));
  expect(result.current).toBeUndefined();
  act(() => store.set('a', 'draft'));
  expect(result.current).toBe('draft');
  // The store hooked its clearing to the sign-out when it was made, so ending the session is
  // enough.
  await act(endSession);
  expect(result.current).toBeUndefined();
});
