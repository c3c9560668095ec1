/*
 * Checks that download progress is passed on while a download runs and hidden afterwards, though
 * the library still holds 0.4 in both states.
 */
import { useUpdates } from 'expo-updates';

import { updates } from '.';

jest.mock('expo-updates', () => ({ isEnabled: true, useUpdates: jest.fn() }));

test('there is progress only while a download runs', () => {
  const state = jest.mocked(useUpdates);
  state.mockReturnValue({ isDownloading: true, downloadProgress: 0.4 } as never);
  expect(updates.useDownloadProgress()).toBe(0.4);
  state.mockReturnValue({ isDownloading: false, downloadProgress: 0.4 } as never);
  expect(updates.useDownloadProgress()).toBeUndefined();
});
