/*
 * Decides on each render whether the daily reward covers the tabs, from the promotion data, a
 * stored time until which it is put off, and the offer last tapped away. Two alarms bring about
 * the changes that only the passing of time causes: the end of a postponement and the renewal of
 * the reward. Closing the banner is stored, while tapping beside it is kept in memory alone.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomTabHeight } from '@/design/layout';
import { ModalLayer } from '@/design/modals/ModalLayer';
import { useStorageState } from '@/design/storedState/useStorageState';
import { clock } from '@/platform/clock';
import {
  EligibilityStatus,
  FreeKepCode,
  type Promotion,
} from '@/wallet/promotions/promotionRecords';
import { usePromotion } from '@/wallet/promotions/promotionQueries';
import { useAlarm } from '@/wallet/promotions/useAlarm';

import { FreeKepsBanner } from './FreeKepsBanner';
import { getNextPSTMidnight } from './nextPstMidnight';
import { TabsCoveredContext } from './TabsCoveredContext';

const SECOND = 1000;

/** In milliseconds since 1970; 0 for a time that is absent or can't be read. */
function getRenewalTimestamp(nextRenewalAt: string | null | undefined): number {
  // Date.parse gives NaN for unreadable text, and the fallback turns that into 0 as well.
  return (nextRenewalAt && Date.parse(nextRenewalAt)) || 0;
}

/** Offers the day's reward over the tabs until it is collected or put off. */
export function DailyCheckProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, refetch } = usePromotion();
  const reward = data?.items.find(({ code }) => code === FreeKepCode.DAILY_CHECK_IN_FLAT);
  const [dismissedUntil, setDismissedUntil, isReading] = useStorageState({
    storageKeyName: 'dailyCheckInDismissedUntil',
    initialValue: 0,
  });
  /** Tapped away: it comes back as soon as the server says something new of it. */
  const [hidden, setHidden] = useState<Promotion>();

  const now = clock.now();
  const isDismissed = dismissedUntil > now;
  const isEligible = reward?.eligibility_status === EligibilityStatus.ELIGIBLE;
  // While the stored time is still being read nothing is offered; otherwise a reward already put
  // off could flash up. The comparison with hidden is by object identity.
  const isOffered = !isReading && !isDismissed && isEligible && reward !== hidden;
  const renewsAt = getRenewalTimestamp(reward?.next_renewal_at);

  // The clock is consulted only during a render, so without this alarm the offer could stay away
  // after its time. The extra second makes sure the moment has passed.
  useAlarm(isDismissed ? dismissedUntil + SECOND : undefined, () => setDismissedUntil(0));
  // A reward that is eligible and not put off needs no refetch at renewal, since it can be
  // collected already.
  const isWaiting = renewsAt > now && (!isEligible || isDismissed);
  useAlarm(isWaiting ? renewsAt + SECOND : undefined, () => void refetch());

  // Without a known renewal time the offer is put off until the next midnight computed for the
  // west coast.
  const dismiss = () => setDismissedUntil(renewsAt || getNextPSTMidnight(clock.now()));

  return (
    <View style={styles.fill}>
      <TabsCoveredContext value={isReading || isLoading || isOffered}>
        {children}
      </TabsCoveredContext>
      {isOffered && (
        <ModalLayer
          onDismiss={() => setHidden(reward)}
          style={styles.backdrop}
          childrenStyle={styles.content}
        >
          <FreeKepsBanner
            dailyCheckInReward={reward}
            onClose={dismiss}
            onHide={() => setHidden(reward)}
          />
        </ModalLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { paddingBottom: BottomTabHeight, backgroundColor: 'transparent' },
  content: { width: '100%', height: '100%' },
});
