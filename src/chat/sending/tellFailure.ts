import { i18n } from '@/core/i18n/i18n';
import { failureOf } from '@/core/network/failure';
import { showToast } from '@/design/toasts/toast';
import { crashReports } from '@/platform/crashReports';

const NOT_ENOUGH_KEPS = 402;

/** Nothing when the server did not answer at all. */
export function statusOf(error: unknown): number | undefined {
  return failureOf(error).status;
}

function reasonOf(status: number | undefined) {
  if (status === NOT_ENOUGH_KEPS) return i18n.t('shop.needMoreKeps');
  return status === undefined
    ? i18n.t('chat.errors.networkLost')
    : i18n.t('chat.errors.streamingError');
}

/** A message or a new reply that could not be asked for. */
export function tellFailure(error: unknown): void {
  const status = statusOf(error);
  if (status !== NOT_ENOUGH_KEPS) {
    crashReports.report(`Chat request failed: ${status ?? 'no answer'}`);
  }
  showToast({ type: 'customErrorToast', text1: reasonOf(status) });
}
