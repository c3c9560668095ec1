/*
 * Turns a link reported by the attribution service into a target, a referral code or both, and
 * stores them on the device. Resolving looks at the link alone; the session and the last opened
 * target then decide what is kept. Storage errors are logged here, so a failed write of the code
 * does not stop the target from being stored.
 */
import { getAccessToken } from '@/core/auth/session';
import { CONSTANTS } from '@/core/constants';
import type { AttributionLink } from '@/platform/attribution/types';
import { deviceStore } from '@/platform/deviceStore';

import { isLinkKind, type LinkTarget, SINGULAR_STORAGE_KEY } from './linkTargets';
import { splitValues } from './readLink';
import { storeTarget, wasJustOpened } from './storedTargets';

interface ResolvedLink {
  target?: LinkTarget;
  referralCode?: string;
}

function resolve({ deeplink = '', passthrough, isDeferred }: AttributionLink): ResolvedLink {
  const host = deeplink.replace(CONSTANTS.APP_SCHEME, '');
  if (isLinkKind(host)) {
    // " 7 , abc " gives the value "7" and the code "abc". Blank parts are dropped, so "," leaves
    // no value and the link leads nowhere.
    const [value, referralCode] = splitValues(passthrough ?? '');
    return value === undefined ? {} : { target: { kind: host, value }, referralCode };
  }
  // After an installation an invite link arrives as its bare code.
  const isCode = isDeferred === true && host !== 'help' && deeplink.trim() !== '';
  return isCode ? { referralCode: deeplink } : {};
}

/** Reads the links that the attribution service resolves. */
export const SingularLinkParser = {
  async parseDeeplink(params: AttributionLink): Promise<ResolvedLink> {
    const link = resolve(params);
    // Only someone new can have been referred.
    if (link.referralCode !== undefined && (await getAccessToken())) delete link.referralCode;
    return link;
  },

  /** Keeps what the link carries until a signed-in screen opens it. */
  async execute(params: AttributionLink): Promise<void> {
    if (!params.deeplink) {
      console.warn('Invalid params provided to SingularLinkParser.execute');
      return;
    }
    const { target, referralCode } = await SingularLinkParser.parseDeeplink(params);
    // Comes before the check on the target, because an invite's bare code has no target and would
    // be lost after it.
    if (referralCode !== undefined) {
      await deviceStore
        .setItem(SINGULAR_STORAGE_KEY.DDL, referralCode)
        .catch((error: unknown) => console.error('Failed to handle referrer link:', error));
    }
    // The system may have delivered the same link already; storing it again would open the screen
    // a second time.
    if (!target || wasJustOpened(target)) return;
    await storeTarget(target).catch((error: unknown) =>
      console.error(`Failed to handle ${target.kind} link:`, error),
    );
  },
};
