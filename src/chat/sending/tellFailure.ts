/*
 * Tells the user why a chat request failed: a 402 leads to an offer of keps, any other failure to
 * a crash report and an error toast.
 */
import { i18n } from '@/core/i18n/i18n';
import { failureOf } from '@/core/network/failure';
import { showToast } from '@/design/toasts/toast';
import { crashReports } from '@/platform/crashReports';

import { offerKeps } from './offerKeps';

const NOT_ENOUGH_KEPS = 402;

/** A message or a new reply that could not be asked for. */
export function tellFailure(error: unknown, conversationId: string): void {
  const { status } = failureOf(error);
  if (status === NOT_ENOUGH_KEPS) return offerKeps(conversationId);
  // No status means that no answer came, so the toast names the network; a 504 has one and gets
  // the general text.
  crashReports.report(`Chat request failed: ${status ?? 'no answer'}`);
  const reason = status === undefined ? 'chat.errors.networkLost' : 'chat.errors.streamingError';
  showToast({ type: 'customErrorToast', text1: i18n.t(reason) });
}
