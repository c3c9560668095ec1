/*
 * Listens for the referrer sign-up event and opens a sheet for it, at most once for each stored
 * day. The day is written before the sheet opens, so a second event later that day finds it and
 * does nothing.
 */
import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';

import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';
import { REFERRER_EVENT, ReferrerEventEmitter } from '@/wallet/referral/ReferrerEventEmitter';
import { ReferrerSignUp } from '@/wallet/referral/ReferrerSignUp';

const LAST_SHOWN = 'DayOnceReferrer';

async function isFirstToday(): Promise<boolean> {
  // Month and day as text: 5 March gives "0305".
  const today = dayjs(clock.now()).format('MMDD');
  if ((await deviceStore.getItem(LAST_SHOWN)) === today) return false;
  await deviceStore.setItem(LAST_SHOWN, today);
  return true;
}

/** Says once a day that somebody signed up with the user's code. */
export function ReferralNotice() {
  const sheet = useBottomSheet({ isHandle: true, zIndex: 20 });

  const show = useEffectEvent(async () => {
    // When the store can't be read or written, the answer is no and the sheet stays closed.
    if (await isFirstToday().catch(() => false)) sheet.openSheet();
  });
  useEffect(() => ReferrerEventEmitter.on(REFERRER_EVENT.REFERRER_SIGNUP, () => void show()), []);

  return sheet.renderBottomSheet({
    children: <ReferrerSignUp handleClose={() => void sheet.closeSheet()} />,
  });
}
