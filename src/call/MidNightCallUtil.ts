/*
 * Answers the call screens' questions about opening hours, waiting time, talk time for keps and
 * microphone access. The hours come from the shared clock, read in local time, and form one span
 * across midnight. The waiting time is in seconds, which the convert methods turn into text
 * through writeTime.
 */
import { CONSTANTS } from '@/core/constants';
import { i18n } from '@/core/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import { speechRecognition } from '@/platform/speechRecognition';

const OPENS = CONSTANTS.MIDNIGHT_CALL_ENTER_START_HOUR;
const CLOSES = CONSTANTS.MIDNIGHT_CALL_ENTER_UNTIL_HOUR;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Joins value and unit pairs: 1 h and 2 m give "01h 02m", or "01:02" with a colon and no units.
 */
function writeTime(parts: [value: number, unit: string][], separator: string, hasUnits: boolean) {
  return parts.map(([value, unit]) => twoDigits(value) + (hasUnits ? unit : '')).join(separator);
}

/** What every screen of a call needs to know about its hours, its price and the microphone. */
export const MidNightCallUtil = {
  /** From the evening until two at night, the first second of that hour included. */
  isMidnightCallTimeAvailable: (): boolean => {
    const now = new Date(clock.now());
    const hour = now.getHours();
    // In the closing hour only its first second counts; milliseconds are ignored, so 02:00:00.900
    // is still open.
    if (hour === CLOSES) return now.getMinutes() === 0 && now.getSeconds() === 0;
    // The span crosses midnight, so either side is enough; with "and" no hour would fit.
    return hour >= OPENS || hour < CLOSES;
  },

  /** Whole seconds until the next evening; a display without seconds is rounded up. */
  calculateTimeToMidnight: ({ isHHMM = false } = {}): number => {
    const now = new Date(clock.now());
    const opening = new Date(now);
    // Once today's opening has passed, the next is tomorrow's: at 23:00 that leaves 19 hours.
    // After midnight the date is already right.
    if (now.getHours() >= OPENS) opening.setDate(opening.getDate() + 1);
    opening.setHours(OPENS, 0, 0, 0);
    // With 30 seconds left, the added minute makes 90, shown as "00h 01m" instead of "00h 00m".
    return Math.floor((opening.getTime() - now.getTime()) / 1000) + (isHHMM ? 60 : 0);
  },

  // Rounded down, so keps that do not fill a second buy none.
  getSecondsFromKeps: (keps: number): number =>
    Math.floor(keps / CONSTANTS.MIDNIGHT_CALL_KEP_PER_SEC),

  // 18 becomes 6, while 12 and 0 stay as they are.
  convertHH24to12: (hour: number): number => (hour > 12 ? hour - 12 : hour),

  convertSecondsToHHMM: (seconds: number, separator = ' ', hasUnits = true): string => {
    const hours = Math.floor(seconds / 3600);
    const minutes = Math.floor((seconds % 3600) / 60);
    return writeTime(
      [
        [hours, 'h'],
        [minutes, 'm'],
      ],
      separator,
      hasUnits,
    );
  },

  // Minutes are not carried into hours: 3600 gives "60m 00s".
  convertSecondsToMMSS: (seconds: number, separator = ' ', hasUnits = true): string => {
    return writeTime(
      [
        [Math.floor(seconds / 60), 'm'],
        [seconds % 60, 's'],
      ],
      separator,
      hasUnits,
    );
  },

  checkAndRequestAudioPermissions: async (): Promise<boolean> => {
    try {
      const { granted, canAskAgain } = await speechRecognition.permission();
      // The system's question appears only if access is not yet granted and may still be asked
      // for.
      return granted || (canAskAgain && (await speechRecognition.requestPermission()));
    } catch (error) {
      // A failed check counts as a refusal, so callers need not catch anything.
      console.error('Permission Check Error:', error);
      return false;
    }
  },

  /** Says whether the user went to the settings. */
  showPermissionDeniedAlert: async (): Promise<boolean> => {
    const goes = await alerts.ask({
      title: i18n.t('permissions.audioPermissionTitle'),
      message: i18n.t('permissions.audioPermissionMessageAndroid'),
      cancel: i18n.t('common.cancel'),
      confirm: i18n.t('permissions.goToSettings'),
    });
    if (goes) speechRecognition.openSettings();
    return goes;
  },
};
