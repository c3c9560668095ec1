/*
 * Tests useUpdate against a mocked update service and a fake clock. The cases cover the ways in
 * which the app goes on without an update, the limit on waiting for the check, and a download that
 * ends in a restart. Promises are answered by hand where the order of events matters.
 */
import { act, renderHook } from '@testing-library/react-native';

import { updates } from '@/platform/updates';

import { useUpdate } from './useUpdate';

jest.mock('@/platform/updates', () => ({
  updates: {
    isEnabled: true,
    check: jest.fn(),
    download: jest.fn(),
    reload: jest.fn(),
    useDownloadProgress: jest.fn(),
  },
}));
const service = jest.mocked(updates);
const progress = jest.mocked(updates.useDownloadProgress);

const open = { isUpdateDone: true, isUpdateDownloading: false };
/**
 * Advancing by zero lets pending promise callbacks run while the hook's waits of 350 and 5000
 * milliseconds stay open.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also drops the mocks' return values, so each test sets up its own. isEnabled is a
  // plain value that the reset does not touch, hence the line after it.
  jest.resetAllMocks();
  service.isEnabled = true;
});
afterEach(() => jest.useRealTimers());

// The last column counts the logged errors: updates switched off or not available are ordinary
// outcomes, while a rejection is logged once.
test.each([
  ['updates are off', () => (service.isEnabled = false), 0],
  ['there is none', () => service.check.mockResolvedValue(false), 0],
  ['the check fails', () => service.check.mockRejectedValue(new Error('offline')), 1],
  [
    'the download fails',
    () => {
      service.check.mockResolvedValue(true);
      service.download.mockRejectedValue(new Error('offline'));
    },
    1,
  ],
])('the app goes on when %s', async (_when, prepare, logged) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  prepare();
  const { result } = renderHook(() => useUpdate());
  await settle();
  expect(result.current).toMatchObject(open);
  expect(service.reload).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledTimes(logged);
});

test('a check without an answer holds the first screen for five seconds at most', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let answer = (_isAvailable: boolean) => {};
  // Keeps the promise's resolve, so that the test can answer after the hook has stopped waiting.
  service.check.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useUpdate());
  await act(() => jest.advanceTimersByTimeAsync(4999));
  expect(result.current.isUpdateDone).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current).toMatchObject(open);

  answer(true); // too late: the person is in the app already
  await settle();
  expect(service.download).not.toHaveBeenCalled();
});

test('a download is shown to its end before the app restarts into it', async () => {
  let finish = () => {};
  service.check.mockResolvedValue(true);
  service.download.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const { result, rerender } = renderHook(() => useUpdate());
  await settle();

  // 0.37 is taken as it is, undefined keeps the last value, and 1.2 is clamped to 1.
  const shown = [0.37, undefined, 1.2].map((value) => {
    progress.mockReturnValue(value);
    rerender({});
    return result.current.updateProgress;
  });
  expect(shown).toEqual([0.37, 0.37, 1]);

  progress.mockReturnValue(undefined);
  finish();
  // The finished download starts the delay of 350 milliseconds; one millisecond before its end the
  // full bar still shows and nothing has restarted.
  await act(() => jest.advanceTimersByTimeAsync(349));
  expect(result.current).toEqual({
    isUpdateDone: false,
    isUpdateDownloading: true,
    updateProgress: 1,
  });
  expect(service.reload).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(service.reload).toHaveBeenCalledWith('#0F0F0F');
});
