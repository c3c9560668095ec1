/*
 * Changes the app's language and carries the choice on to the event log, the translated queries,
 * the customer chat, the user's profile and the layout direction. The function handed out starts
 * these steps without making the caller wait, and logs a failure. After the slow steps a run
 * compares the current language with its own code, so a choice that was overtaken stops before it
 * closes the sheet or shows a toast.
 */
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { isSignedIn } from '@/core/auth/session';
import { getDeviceId } from '@/core/device/deviceId';
import { useRtl } from '@/core/i18n/direction';
import { isRtlLanguage } from '@/core/i18n/languages';
import { useTranslation } from '@/core/i18n/useTranslation';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';
import { updateUserLanguage } from '@/engagement/customerChat/channelTalk';

import { usePatchUserProfile } from '../userQueries';
import { LANGUAGE_CHANGED_TOAST_KEYS } from './languageChangedToast';

async function logLanguageChange(source: string, target: string): Promise<void> {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.CHANGE_LANGUAGE,
    properties: { device_id: await getDeviceId(), source, target },
  });
}

interface Options {
  onClose: () => void;
  withToast: boolean;
}

export function useLanguageSelect({ onClose, withToast }: Options) {
  const { i18n, changeLanguage } = useTranslation();
  const { isRtl, setRtl } = useRtl();
  const { mutateAsync: patchUserProfile } = usePatchUserProfile();

  async function select(code: string): Promise<void> {
    const previous = i18n.language;
    const isReplaced = () => i18n.language !== code; // another one was chosen meanwhile
    // A device that does not tell its id is never in the user's way.
    if (code !== previous) await logLanguageChange(previous, code).catch(() => undefined);
    await changeLanguage(code);
    if (isReplaced()) return;
    // Choosing the current language again skips the event and the refetch, but still closes the
    // sheet.
    if (code !== previous) {
      // Comes after changeLanguage, so that the texts are asked for in the new language.
      void queryClient.refetchQueries({ predicate: ({ meta }) => meta?.isTranslated === true });
    }
    void updateUserLanguage(code);
    // If this is refused, the closing, the toast and the change of direction are skipped, though
    // the language itself has changed.
    if (isSignedIn()) await patchUserProfile({ language_code: code });
    if (isReplaced()) return;
    onClose();
    const toastKey = LANGUAGE_CHANGED_TOAST_KEYS[code];
    if (withToast && toastKey) showToast({ type: 'customSuccessToast', text1: i18n.t(toastKey) });
    // From 'en' to 'ko' both sides are false and the direction is left alone; from 'en' to 'ar'
    // they differ and it is turned.
    if (isRtlLanguage(code) !== isRtl) setRtl(isRtlLanguage(code));
  }

  return (code: string) =>
    void select(code).catch((error: unknown) => logFailure('Language change', error));
}
