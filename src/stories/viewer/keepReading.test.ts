/*
 * Checks that a turned-down offer is stored and found again by a later mount of the hook, whatever
 * the device store held before.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { deviceStore } from '@/platform/deviceStore';

import { useKeepReadingDismissed } from './keepReading';

const KEY = 'keep_reading_dismissed_stories';
const open = async (storyId: string) => {
  const { result } = renderHook(() => useKeepReadingDismissed(storyId));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
};

test.each([null, '["a"]', 'no JSON', '{"a":1}'])(
  'a refused offer is remembered behind %j, once',
  async (stored) => {
    // A null row means that nothing is stored under the key, so the entry is removed, not set.
    if (stored === null) await deviceStore.removeItem(KEY);
    else await deviceStore.setItem(KEY, stored);
    const story = await open('b');
    expect(story.current.isDismissed).toBe(false);
    await act(() => story.current.dismissKeepReading());
    // The second refusal reads the list anew, finds 'b' in it and writes nothing, so '["a"]' ends
    // as '["a","b"]'.
    await act(() => story.current.dismissKeepReading());
    expect(story.current.isDismissed).toBe(true);
    expect(await deviceStore.getItem(KEY)).toBe(stored === '["a"]' ? '["a","b"]' : '["b"]');
    expect((await open('b')).current.isDismissed).toBe(true);
  },
);

test('no offer is made before the answers are known', () => {
  // With an empty id the effect returns before it reads, so the starting state stays.
  const { result } = renderHook(() => useKeepReadingDismissed(''));
  expect(result.current).toMatchObject({ isDismissed: true, isLoading: true });
});
