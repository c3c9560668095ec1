/*
 * Shows how a payout ended: a success toast with the formatted amount in its text, or an error
 * toast with a fixed text.
 */
import { i18n } from '@/core/i18n/i18n';
import { formatAmount } from '@/design/format/formatNumber';
import { showToast } from '@/design/toasts/toast';

export function tellCollected(keps: number): void {
  const amount = formatAmount(keps);
  showToast({
    type: 'customSuccessToast',
    text1: i18n.t('christmasRoulette.collectedKeps', { amount }),
  });
}

export function tellNotCollected(): void {
  showToast({ type: 'customErrorToast', text1: i18n.t('christmasRoulette.failedToCollect') });
}
