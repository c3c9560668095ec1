/*
 * Fills the shared typed confirmation with the texts for deleting an account; the request is run
 * by whoever passes onRemove.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { TypedConfirmForm } from '@/design/sheets/TypedConfirmForm';

interface Props {
  /**
   * Comes from the caller, as the request outlasts the press that confirmed it.
   */
  isRemoving: boolean;
  onClose: () => void;
  onRemove: () => void;
}

/** Deletes the account. */
export function UserWithdrawForm({ isRemoving, onClose, onRemove }: Props) {
  const { t } = useTranslation();
  return (
    <TypedConfirmForm
      title={t('account.permanentlyDelete')}
      description={t('account.dataWarning')}
      buttonTitle={t('account.deleteAccount')}
      isRunning={isRemoving}
      onConfirm={onRemove}
      onClose={onClose}
    />
  );
}
