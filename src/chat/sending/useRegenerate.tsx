/*
 * Gives the chat its two ways to ask for a new version of a reply. A request by the user passes a
 * sheet that names the price, unless the user is free or has confirmed a price before; a request
 * after an error skips the sheet. Both end in regenerateReply, with different reasons.
 */
import { ConversationRegenerateReason } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { usePlainStorageState } from '@/design/storedState/usePlainStorageState';

import { findRegenerable, regenerateReply } from './regenerateReply';

function logChoice(action: 'regenerate' | 'back') {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_CHAT_REGENERATE_MODAL,
    properties: { action },
  });
}

/** The first new version that a user pays for names its price before it is asked for. */
export function useRegenerate(conversationId: string, price: number) {
  const { t } = useTranslation();
  const { data: user } = useAuthMe();
  // Stored as a string, and set to 'true' when the user confirms, not when the sheet opens. Going
  // back leaves it unset, so the sheet appears again next time.
  const [isPriceKnown, setPriceKnown] = usePlainStorageState({
    storageKeyName: 'isRegenerateSheetOpened',
    initialValue: undefined,
  });
  const sheet = useBottomSheetV2({
    isHandle: true,
    isKeyboardAvoidingView: false,
    onPressBackground: () => logChoice('back'),
  });

  const regenerate = () =>
    void regenerateReply(conversationId, ConversationRegenerateReason.user_trigger);

  function handleRegenerate() {
    // Checked before the sheet opens, so that no price is named when there is nothing to
    // regenerate.
    if (!findRegenerable(conversationId)) return;
    // While the user is not loaded, is_free is undefined and the user is treated as a paying one.
    if (user?.is_free || isPriceKnown === 'true') return regenerate();
    StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_REGENERATE_MODAL });
    sheet.openSheet();
  }

  function confirm() {
    setPriceKnown('true');
    regenerate();
    void sheet.closeSheet();
    logChoice('regenerate');
  }

  function goBack() {
    logChoice('back');
    void sheet.closeSheet();
  }

  return {
    handleRegenerate,
    // Returns the result of regenerateReply, whereas handleRegenerate discards it.
    handleErrorRegenerate: () =>
      regenerateReply(conversationId, ConversationRegenerateReason.system_error),
    renderRefreshPointBottomSheet: () =>
      sheet.renderBottomSheet({
        children: (
          <DefaultBottomSheet
            title={t('regenerateBottomSheet.title', { point: price })}
            description={t('regenerateBottomSheet.description', { point: price })}
            descriptionColor={`${colors.additional.negativeNoti}E5`}
            buttonLabel={t('regenerateBottomSheet.regenerate')}
            onSubmit={confirm}
            closeButtonLabel={t('regenerateBottomSheet.goBack')}
            onClose={goBack}
          />
        ),
      }),
  };
}
