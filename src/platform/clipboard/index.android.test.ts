/*
 * Checks that both ways in which the library can fail reach the caller as a rejection.
 */
import { setStringAsync } from 'expo-clipboard';

import { clipboard } from '.';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

test('a text that could not be copied is a failure', async () => {
  jest.mocked(setStringAsync).mockRejectedValueOnce(new Error('no clipboard'));
  await expect(clipboard.copy('a text')).rejects.toThrow('no clipboard');
  expect(setStringAsync).toHaveBeenCalledWith('a text');

  // Here the library doesn't throw but answers false.
  jest.mocked(setStringAsync).mockResolvedValueOnce(false);
  await expect(clipboard.copy('a text')).rejects.toThrow();
});
