/*
 * Asks the reader to confirm a purchase at the given price in keps. Both buttons close the sheet,
 * but only the confirming one calls onConfirm first.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';

interface StoryPurchaseConfirmBottomSheetProps {
  purchasePoint: number;
  onConfirm: () => void;
  closeSheet: () => void;
}

export function StoryPurchaseConfirmBottomSheet({
  purchasePoint,
  onConfirm,
  closeSheet,
}: StoryPurchaseConfirmBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <DefaultBottomSheet
      title={t('story.purchaseConfirm.title')}
      description={t('story.purchaseConfirm.description', { keps: purchasePoint })}
      buttonLabel={t('story.purchaseConfirm.continue')}
      submitBackgroundColor={colors.primary.pink}
      onSubmit={() => {
        // Nothing waits for what onConfirm starts, so the sheet closes at once and any progress
        // has to be shown elsewhere.
        onConfirm();
        closeSheet();
      }}
      closeButtonLabel={t('story.purchaseConfirm.cancel')}
      onClose={closeSheet}
    />
  );
}
