import { useState } from 'react';

import { useStorageState } from '@/design/storedState/useStorageState';

/** The hints that a user gets once: two at the first visit, one more at the first action. */
export function useComposerTour() {
  const [step, setStep, isStepLoading] = useStorageState({
    storageKeyName: 'tutorialTooltip',
    initialValue: 0,
  });
  const [isActionKnown, setActionKnown, isActionLoading] = useStorageState({
    storageKeyName: 'actionStorageTooltip',
    initialValue: false,
  });
  const [isFreeChatKnown, setFreeChatKnown, isFreeChatLoading] = useStorageState({
    storageKeyName: 'freeChatTooltipDismissed',
    initialValue: false,
  });
  const [isActionAsked, setActionAsked] = useState(false);

  return {
    isActionHintVisible: !isStepLoading && (step === 0 || isActionAsked),
    isSuggestionHintVisible: !isStepLoading && step === 1,
    isFreeChatHintDue: !isFreeChatLoading && !isFreeChatKnown,
    dismissFreeChatHint: () => !isFreeChatKnown && setFreeChatKnown(true),
    dismissSuggestionHint: () => setStep((current) => current + 1),
    /** The first press explains the button; true once it may do its work. */
    mayUseAction() {
      if (!isActionKnown && !isActionLoading) setActionAsked(true);
      return isActionKnown;
    },
    /** True when the hint stood in for a press of the button. */
    dismissActionHint() {
      if (step === 0) {
        setStep(1);
        return false;
      }
      setActionKnown(true);
      setActionAsked(false);
      return true;
    },
  };
}
