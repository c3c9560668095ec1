/*
 * Builds a two-button question from translated texts and hands it to CallBox. It keeps no state
 * and ends nothing itself: each button just runs the callback that its parent passed in.
 */
import { useTranslation } from '@/core/i18n/useTranslation';

import { CallBox } from './CallBox';

interface MidnightCallEndModalProps {
  onEnd: () => void;
  onContinue: () => void;
}

/** Asks before a call is ended that can't be taken up again. */
export function MidnightCallEndModal({ onEnd, onContinue }: MidnightCallEndModalProps) {
  const { t } = useTranslation();
  return (
    <CallBox
      title={t('midnightCall.endTheCall')}
      text={t('midnightCall.endTheCallDescription')}
      buttons={[
        { label: t('midnightCall.endNow'), onPress: onEnd },
        { label: t('midnightCall.continueCall'), isPlain: true, onPress: onContinue },
      ]}
    />
  );
}
