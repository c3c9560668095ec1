/*
 * Checks the calling hours, the written times and the microphone questions of MidNightCallUtil.
 * The clock is set by hand for the hours, and localPlatform plays the user's part in the dialogs.
 */
import { localPlatform } from '@/platform/localPlatform';

import { MidNightCallUtil } from './MidNightCallUtil';

const { convertSecondsToHHMM, convertSecondsToMMSS } = MidNightCallUtil;

// setSystemTime works only with fake timers; void keeps the hook from returning a value.
beforeEach(() => void jest.useFakeTimers());

test.each([
  ['17:59:59', false],
  ['18:00:00', true],
  ['01:59:59', true],
  ['02:00:00.900', true],
  ['02:00:01', false],
  ['12:00:00', false],
])('at %s calls are open: %s', (time, isOpen) => {
  // Without a zone the time is read as local, like getHours in the code, so the cases hold
  // wherever they run.
  jest.setSystemTime(new Date(`2026-12-24T${time}`));
  expect(MidNightCallUtil.isMidnightCallTimeAvailable()).toBe(isOpen);
});

// Half a second before opening is rounded down to 0, while at 18:00:00 a full day lies ahead.
test.each([
  ['17:00:00', 3600],
  ['17:59:59.500', 0],
  ['18:00:00', 86_400],
  ['23:00:00', 19 * 3600],
  ['01:00:00', 17 * 3600],
])('at %s the next evening begins in %i s', (time, seconds) => {
  jest.setSystemTime(new Date(`2026-12-24T${time}`));
  expect(MidNightCallUtil.calculateTimeToMidnight()).toBe(seconds);
  expect(MidNightCallUtil.calculateTimeToMidnight({ isHHMM: true })).toBe(seconds + 60);
});

test('times are written with two digits or more', () => {
  expect(convertSecondsToHHMM(3725)).toBe('01h 02m');
  expect(convertSecondsToHHMM(3725, ':', false)).toBe('01:02');
  expect(convertSecondsToHHMM(360_000)).toBe('100h 00m');
  expect(convertSecondsToMMSS(3600)).toBe('60m 00s');
});

test('who refuses the microphone is asked whether to go to the settings', async () => {
  localPlatform.emit('speechRecognition', 'refuse');
  await expect(MidNightCallUtil.checkAndRequestAudioPermissions()).resolves.toBe(false);
  const wentThere = () => localPlatform.calls.some(({ call }) => call === 'openSettings');
  // The refusal goes first, because recorded calls stay: after a visit to the settings, wentThere
  // would remain true.
  for (const goes of [false, true]) {
    // Not awaited yet, as the promise settles only after the answer is emitted.
    const answer = MidNightCallUtil.showPermissionDeniedAlert();
    localPlatform.emit('alerts', 'answer', goes);
    await expect(answer).resolves.toBe(goes);
    expect(wentThere()).toBe(goes);
  }
});
