import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Properties } from '@/core/analytics/providers/provider';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAppState } from '@/core/device/appState';
import { showToast } from '@/design/toasts/toast';
import { getRewardCurrencyCode } from '@/wallet/currency';
import { refreshBalances } from '@/wallet/pointQueries';
import { EligibilityStatus, type Promotion } from '@/wallet/promotions/promotionRecords';

interface Claim {
  promotion: Promotion;
  /** Said once the server has given the reward. */
  message: string;
  extraProperties?: Properties;
}

export type HandleClaim = (claim: Claim) => void;

export function logClaim(
  { name, amount, currency_code }: Pick<Promotion, 'name' | 'amount' | 'currency_code'>,
  extraProperties?: Properties,
): void {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_GET_FREE_KEP,
    properties: {
      name,
      amount,
      currency_code: getRewardCurrencyCode(currency_code),
      ...extraProperties,
    },
  });
}

/**
 * Remembers the last offer that the user claimed. The reward may come from elsewhere, as after a
 * survey, so it is announced when the list says that the offer is taken and the user is back.
 */
export function useClaims(promotions: readonly Promotion[] | undefined): HandleClaim {
  const pending = useRef<{ id: string; message: string }>(undefined);
  const [isInFront, setInFront] = useState(true);
  useAppState({ onChange: (state) => setInFront(state === 'active') });

  const settle = useEffectEvent(() => {
    const claim = pending.current;
    const claimed = claim && promotions?.find(({ id }) => id === claim.id);
    if (!isInFront || !claimed) return;
    if (claimed.eligibility_status === EligibilityStatus.ELIGIBLE) return;
    pending.current = undefined;
    showToast({ type: 'customSuccessToast', text1: claim.message });
    refreshBalances();
  });
  useEffect(() => settle(), [isInFront, promotions]);

  const handleClaimFreeKep: HandleClaim = ({ promotion, message, extraProperties }) => {
    logClaim(promotion, extraProperties);
    pending.current = { id: promotion.id, message };
  };

  return handleClaimFreeKep;
}
