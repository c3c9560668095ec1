import { useQueryClient } from '@tanstack/react-query';

import { useRtl } from '@/core/i18n/direction';
import { isRtlLanguage } from '@/core/i18n/languages';
import { useTranslation } from '@/core/i18n/useTranslation';
import { showToast } from '@/design/toasts/toast';

import { LANGUAGE_CHANGED_TOAST_KEYS } from './languageChangedToast';

/** First elements of the cache keys whose answers depend on the language. */
const LANGUAGE_DEPENDENT_QUERIES = [
  'search',
  'creatorCharacters',
  'recommend-tags',
  'slotDelivery',
];

interface Options {
  onClose: () => void;
  withToast: boolean;
}

export function useLanguageSelect({ onClose, withToast }: Options) {
  const { i18n, changeLanguage } = useTranslation();
  const { isRtl, setRtl } = useRtl();
  const queryClient = useQueryClient();

  return async (code: string) => {
    const previous = i18n.language;
    await changeLanguage(code);
    if (code !== previous) {
      void queryClient.refetchQueries({
        predicate: ({ queryKey }) => LANGUAGE_DEPENDENT_QUERIES.includes(String(queryKey[0])),
      });
    }
    onClose();
    const toastKey = LANGUAGE_CHANGED_TOAST_KEYS[code];
    if (withToast && toastKey) {
      showToast({ type: 'customSuccessToast', text1: i18n.t(toastKey) });
    }
    if (isRtlLanguage(code) !== isRtl) setRtl(isRtlLanguage(code));
  };
}
