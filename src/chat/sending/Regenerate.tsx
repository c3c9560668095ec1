/*
 * Waits for the room's regenerate event and asks for a new reply, either at once or after a bottom
 * sheet that names the price. Free users and those whose stored flag is 'true' skip the sheet.
 * Only confirming sets the flag, so going back means that the sheet appears again next time.
 */
import { ConversationRegenerateReason } from '@/chat/conversationRecords';
import { useRoomEvent } from '@/chat/roomEvents';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { usePlainStorageState } from '@/design/storedState/usePlainStorageState';

import { findRegenerable, regenerateReply } from './regenerateReply';
import { useReplyPrice } from './replyPrice';

function logChoice(action: 'regenerate' | 'back') {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_CHAT_REGENERATE_MODAL,
    properties: { action },
  });
}

/** Another version of the newest reply; the first one that a user pays for names its price before. */
export function Regenerate({ conversationId }: { conversationId: string }) {
  const { t } = useTranslation();
  const price = useReplyPrice(conversationId);
  const { data: user } = useAuthMe();
  const [isPriceKnown, setPriceKnown] = usePlainStorageState({
    storageKeyName: 'isRegenerateSheetOpened',
    initialValue: undefined,
  });
  const sheet = useBottomSheetV2({
    isHandle: true,
    isKeyboardAvoidingView: false,
    // A tap beside the sheet is logged like the back button.
    onPressBackground: () => logChoice('back'),
  });

  // The promise can be dropped, because regenerateReply catches a failed request and tells the
  // user itself.
  const regenerate = () =>
    void regenerateReply(conversationId, ConversationRegenerateReason.user_trigger);

  useRoomEvent(conversationId, 'regenerate', () => {
    // Checked before the sheet opens, so that no price is shown for a reply that can't be
    // replaced. regenerateReply checks again, since things may change while the sheet is open.
    if (!findRegenerable(conversationId)) return;
    // Until the user has loaded, is_free is undefined and the stored flag alone decides. The flag
    // is kept as text, hence the comparison with 'true'.
    if (user?.is_free || isPriceKnown === 'true') return regenerate();
    StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_REGENERATE_MODAL });
    sheet.openSheet();
  });

  function confirm() {
    // Set without waiting for the request: the price has been seen even if the regeneration then
    // fails.
    setPriceKnown('true');
    regenerate();
    void sheet.closeSheet();
    logChoice('regenerate');
  }

  function goBack() {
    logChoice('back');
    void sheet.closeSheet();
  }

  return sheet.renderBottomSheet({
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
  });
}
