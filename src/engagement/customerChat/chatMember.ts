/*
 * Collects what support sees about the user from the account, the stored location, the balance and
 * the referral status. The reads run side by side, and what is missing is replaced by an empty
 * string or 0, so the profile has the same fields for everyone.
 */
import { getUser } from '@/core/auth/authQueries';
import { storedLocation } from '@/core/network/geoApi';
import { mediaUrl } from '@/core/network/mediaUrl';
import type { ChatMember } from '@/platform/customerChat/types';
import { getKeps } from '@/wallet/pointQueries';
import { getReferralStatus } from '@/wallet/referral/referralQueries';

/** Whoever needs help is let in without the facts that our own server is slow to tell. */
const PATIENCE = 3000;

/**
 * A failed answer counts as undefined, just like a late one. The request itself is not cancelled;
 * its result is ignored.
 */
function inTime<T>(answer: Promise<T>): Promise<T | undefined> {
  const late = new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), PATIENCE));
  return Promise.race([answer.catch(() => undefined), late]);
}

/** What support is told about the signed-in user. */
export async function readChatMember(): Promise<ChatMember> {
  // Started together, the three limited reads cost 3 seconds at worst, not 9.
  const [user, location, keps, referral] = await Promise.all([
    inTime(getUser()),
    storedLocation(),
    inTime(getKeps()),
    inTime(getReferralStatus()),
  ]);
  const picture = user?.media?.profile?.url;
  // Without a user the memberId is empty, and the sign-in then skips the tags. An amount of 12345
  // is passed on as 123.45.
  return {
    memberId: user?.id ?? '',
    profile: {
      name: user?.nickname ?? '',
      mobileNumber: user?.handle ?? '', // the column that support searches by
      avatarUrl: picture ? mediaUrl(picture) : '',
      language: user?.language_code ?? '',
      gender: user?.gender ?? '',
      accountProvider: user?.account_provider ?? '',
      handle: user?.handle ?? '',
      country: location?.country ?? '',
      province: location?.region ?? '',
      city: location?.city ?? '',
      kepBalance: keps?.item.current_amount ?? 0,
      referralCode: referral?.referral_code ?? '',
      signedUpAt: user?.created_at ?? '',
      purchaseAmount: (user?.activity_status?.net_purchase_amount ?? 0) / 100,
    },
  };
}
