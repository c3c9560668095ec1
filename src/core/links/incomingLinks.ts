import { router } from 'expo-router';

import { getAccessToken } from '@/core/auth/session';

import { linkKinds, type LinkTarget } from './linkTargets';
import { isAppLink, isShortLink, readAppLink, readHelpLink, readShortLink } from './readLink';
import { forgetTarget, noteOpened, storeHelpTarget, storeTarget } from './storedTargets';

export function openTarget(target: LinkTarget): void {
  noteOpened(target);
  router.navigate(linkKinds[target.kind].href(target.value));
}

/** The link that started the app waits until a signed-in screen opens it. */
export async function doInitialDeeplink(link: string): Promise<void> {
  const help = readHelpLink(link);
  if (help) return storeHelpTarget(help.id);
  const target = isAppLink(link) ? readAppLink(link) : isShortLink(link) && readShortLink(link);
  if (target) await storeTarget(target);
}

/** A link that arrives while the app runs is followed at once, or dropped without a user. */
export async function parseDeeplink(link: string): Promise<void> {
  if (!(await getAccessToken())) return;
  const target = isShortLink(link) ? readShortLink(link) : readAppLink(link);
  if (!target || target.value.trim() === '') return;
  openTarget(target);
  await forgetTarget(target);
}
