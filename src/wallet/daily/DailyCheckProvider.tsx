import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomTabHeight } from '@/design/layout';
import { useModal } from '@/design/modals/useModal';
import { useStorageState } from '@/design/storedState/useStorageState';
import { clock } from '@/platform/clock';
import { EligibilityStatus, FreeKepCode } from '@/wallet/promotions/promotionRecords';
import { usePromotion } from '@/wallet/promotions/promotionQueries';
import { useAlarm } from '@/wallet/promotions/useAlarm';

import { FreeKepsBanner } from './FreeKepsBanner';
import { getNextPSTMidnight } from './nextPstMidnight';

const SECOND = 1000;

/** In milliseconds since 1970; nothing for a time that is absent or can't be read. */
function getRenewalTimestamp(nextRenewalAt: string | null | undefined): number {
  return (nextRenewalAt && Date.parse(nextRenewalAt)) || 0;
}

/** Offers the day's reward over the tabs until it is collected or put off. */
export function DailyCheckProvider({ children }: { children: ReactNode }) {
  const { data, refetch } = usePromotion();
  const reward = data?.items.find(({ code }) => code === FreeKepCode.DAILY_CHECK_IN_FLAT);
  const [dismissedUntil, setDismissedUntil, isReading] = useStorageState({
    storageKeyName: 'dailyCheckInDismissedUntil',
    initialValue: 0,
  });
  const { setIsModal, renderModal } = useModal({
    style: styles.backdrop,
    childrenStyle: styles.content,
  });

  const now = clock.now();
  const isDismissed = dismissedUntil > now;
  const isEligible = reward?.eligibility_status === EligibilityStatus.ELIGIBLE;
  const renewsAt = getRenewalTimestamp(reward?.next_renewal_at);

  const showOrHide = useEffectEvent(() => {
    if (isDismissed) setIsModal(false);
    else if (isEligible) setIsModal(true);
  });
  useEffect(() => {
    if (!isReading) showOrHide();
  }, [isReading, isDismissed, reward]);

  const waitForRenewal = useEffectEvent(() => {
    if (!reward || isEligible || renewsAt === 0) return;
    setDismissedUntil(renewsAt);
    setIsModal(false);
  });
  useEffect(() => waitForRenewal(), [isEligible, renewsAt]);

  useAlarm(isDismissed ? dismissedUntil + SECOND : undefined, () => setDismissedUntil(0));
  useAlarm(renewsAt > now && (!isEligible || isDismissed) ? renewsAt + SECOND : undefined, () => {
    setDismissedUntil(0);
    void refetch();
  });

  function handleDismiss() {
    setIsModal(false);
    setDismissedUntil(renewsAt || getNextPSTMidnight(clock.now()));
  }

  return (
    <View style={styles.fill}>
      {children}
      {renderModal({
        children: (
          <FreeKepsBanner
            dailyCheckInReward={reward}
            onClose={handleDismiss}
            onHide={() => setIsModal(false)}
          />
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { paddingBottom: BottomTabHeight, backgroundColor: 'transparent' },
  content: { width: '100%', height: '100%' },
});
