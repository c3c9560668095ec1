/*
 * Tells the user through a CallBox with a single button that the call has ended, and leaves what
 * follows to onConfirm.
 */
import { useTranslation } from '@/core/i18n/useTranslation';

import { CallBox } from './CallBox';

/** The call is over. */
export function MidnightExitModal({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useTranslation();
  return (
    <CallBox
      title={t('midnightCall.callEnded')}
      text={t('midnightCall.callHasEnded')}
      buttons={[{ label: t('common.confirm'), onPress: onConfirm }]}
    />
  );
}
