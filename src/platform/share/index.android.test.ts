/*
 * Checks how the answers of React Native's `Share` become the app's own outcome. Each answer is
 * queued for one call, so the order of the lines matters.
 */
import { Share } from 'react-native';

import { shareSheet } from '.';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

test('the outcome tells whether the text went out, and where to if the system knows', async () => {
  const share = jest.spyOn(Share, 'share');
  share.mockResolvedValueOnce({ action: Share.dismissedAction });
  await expect(shareSheet.open('a text')).resolves.toEqual({ action: 'dismissed' });
  // A target of null must leave the key out, as callers may take its presence for an answer.
  share.mockResolvedValueOnce({ action: Share.sharedAction, activityType: null });
  await expect(shareSheet.open('a text')).resolves.toEqual({ action: 'shared' });
  share.mockResolvedValueOnce({ action: Share.sharedAction, activityType: 'mail' });
  await expect(shareSheet.open('a text')).resolves.toEqual({ action: 'shared', target: 'mail' });
  expect(share).toHaveBeenCalledWith({ message: 'a text' });
});
