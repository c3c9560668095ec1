/*
 * Reports the end of a change as a translated toast.
 */
import type { TranslationKey } from '@/core/i18n/catalogues';
import { i18n } from '@/core/i18n/i18n';
import { showToast } from '@/design/toasts/toast';

/**
 * Keeps what follows the prefix, so `character.comments.commentPinned` allows `commentPinned`, and
 * other keys don't compile.
 */
type CommentText<Key = TranslationKey> = Key extends `character.comments.${infer Name}`
  ? Name
  : never;

export function tell(type: 'customSuccessToast' | 'customErrorToast', text: CommentText): void {
  showToast({ type, text1: i18n.t(`character.comments.${text}`) });
}

/** Says how a change ended, and answers whether it went well. */
export async function tellOutcome(
  change: Promise<unknown>,
  success: CommentText,
  failure: CommentText,
): Promise<boolean> {
  try {
    await change;
  } catch {
    // The error stops here: callers get false, not a rejection.
    tell('customErrorToast', failure);
    return false;
  }
  tell('customSuccessToast', success);
  return true;
}
