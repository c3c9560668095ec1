import { openLink } from '@/core/links/openLink';
import { settings } from '@/settings';

const { baseUrl } = settings.surveys;

/** `r` stands alone in a browser, `embed` fits into a page of ours. */
export function formAddress(kind: 'r' | 'embed', form: string, userId?: string): string {
  const user = userId === undefined ? '' : `?user_id=${encodeURIComponent(userId)}`;
  return `${baseUrl}/${kind}/${encodeURIComponent(form)}${user}`;
}

/** Outside the app. Whether a browser can be opened is not the user's concern. */
export function openForm(form: string, userId?: string): void {
  void openLink(formAddress('r', form, userId)).catch(() => undefined);
}
