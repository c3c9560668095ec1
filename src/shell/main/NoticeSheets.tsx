/*
 * Shows two notices from support: one to a blocked user, one to the single account named in the
 * settings. Both are decided in one effect whenever the user changes, and a user who fits both
 * gets both. The second is also limited by a count kept on the device; the first has no limit.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthMe } from '@/core/auth/authQueries';
import { UserStatus } from '@/core/auth/authRecords';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { deviceStore } from '@/platform/deviceStore';
import { settings } from '@/settings';

const NOTICE_COUNT = 'isReplySheetOpened';
/**
 * Counts 0, 1 and 2 let the notice through and are stored as 1, 2 and 3; the fourth attempt finds
 * 3 and is refused.
 */
const MOST_NOTICES = 3;

const { supportEmail, unreachableAccount } = settings;

/** Counts before it shows, so that a sheet that is swiped away counts as well. */
async function mayShowNotice(): Promise<boolean> {
  // Nothing stored, or text that is no number, counts as 0.
  const count = Number(await deviceStore.getItem(NOTICE_COUNT)) || 0;
  if (count >= MOST_NOTICES) return false;
  await deviceStore.setItem(NOTICE_COUNT, String(count + 1));
  return true;
}

/** What support has to say to a single account. The texts are the same in every language. */
export function NoticeSheets() {
  const { data: user } = useAuthMe();
  const { bottom } = useSafeAreaInsets();
  // The higher zIndex puts this sheet above the other when both are open.
  const blocked = useBottomSheet({ isHandle: true, zIndex: 70 });
  const unreachable = useBottomSheet({ isHandle: true, zIndex: 60 });

  const show = useEffectEvent(async () => {
    if (user?.status === UserStatus.BLOCKED) blocked.openSheet();
    // Comes after the blocked check, since this return ends the whole function. An empty id in the
    // settings matches nobody.
    if (unreachableAccount.id === '' || user?.id !== unreachableAccount.id) return;
    // If the device store fails, the notice stays hidden, because its limit could not be kept.
    if (await mayShowNotice().catch(() => false)) unreachable.openSheet();
  });
  // `void` drops the promise, which React would otherwise take for a cleanup function.
  useEffect(() => void show(), [user]);

  return (
    <>
      {blocked.renderBottomSheet({
        children: (
          <DefaultBottomSheet
            title="Please Contact Us"
            description={`Hello, we detected unusual activity. Please review and reply to ${supportEmail}. Thank you.`}
            buttonLabel="Got it"
            buttonStyle={{ marginBottom: bottom || 16 }}
            onSubmit={() => void blocked.closeSheet()}
          />
        ),
      })}
      {unreachable.renderBottomSheet({
        children: (
          <DefaultBottomSheet
            title="⚠️ Attention Please ⚠️"
            description={`Please contact us at ${supportEmail}. We were unable to send a reply to ${unreachableAccount.email}`}
            buttonLabel="Got it"
            buttonStyle={{ marginBottom: bottom || 16 }}
            onSubmit={() => void unreachable.closeSheet()}
          />
        ),
      })}
    </>
  );
}
