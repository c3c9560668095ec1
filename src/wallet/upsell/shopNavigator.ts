import type { Properties } from '@/core/analytics/providers/provider';
import type { StatisticsEventName } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { authKeys } from '@/core/auth/authQueries';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { i18n } from '@/core/i18n/i18n';
import { queryClient } from '@/core/network/queryClient';
import type { ItemsAnswer } from '@/core/records';
import { showToast } from '@/design/toasts/toast';
import { Emitter } from '@/emitter';
import { getCurrencyBalanceAmount } from '@/wallet/currency';
import { type CurrencyBalance, CurrencyCode, type PointBalance } from '@/wallet/currencyRecords';
import { pointKeys, refreshBalances, spendable } from '@/wallet/pointQueries';

export interface ShopNavigatorOptions {
  /** The chat's, shown above the offers together with its picture, a path of the media server. */
  name?: string;
  profileUrl?: string;
  /** Handed on to the shop. */
  tags?: string[];
  chatId?: string;
  openEventName?: StatisticsEventName;
  clickEventName?: StatisticsEventName;
  /** Goes with the analytics events. */
  property?: Properties;
}

const requests = new Emitter<{ open: [options: ShopNavigatorOptions] }>();

export const onOpenShopNavigator = (open: (options: ShopNavigatorOptions) => void) =>
  requests.on('open', open);

/**
 * Offers every way to get keps, over the screen in front. For whatever the user can't pay for: an
 * answer that came late asks its `markHere` first.
 */
export function openShopNavigator(options: ShopNavigatorOptions = {}): void {
  requests.emit('open', options);
}

/** What is known to be out of date says nothing. */
function cached<T>(queryKey: readonly unknown[]): T | undefined {
  const state = queryClient.getQueryState<T>(queryKey);
  return state?.isInvalidated ? undefined : state?.data;
}

function canPay(price: number): boolean {
  if (queryClient.getQueryData<AuthMeUser>(authKeys.userInfo)?.is_free) return true;
  const balances = cached<ItemsAnswer<CurrencyBalance>>(pointKeys.balances(spendable))?.items;
  const point = cached<PointBalance>(pointKeys.point(CurrencyCode.KEP, false));
  const keps = balances
    ? getCurrencyBalanceAmount(balances, CurrencyCode.KEP)
    : (point?.item.current_amount ?? 0);
  return getCurrencyBalanceAmount(balances, CurrencyCode.MESSAGE) > 0 || keps >= price;
}

/**
 * For a message that the server refused for want of keps. Says whether the balances that the app
 * knows would do all the same: it then only tells the user and asks for them anew.
 */
export function handleCheckPoint(checkPoint: number, options: ShopNavigatorOptions = {}): boolean {
  if (canPay(checkPoint)) {
    showToast({ type: 'customErrorToast', text1: i18n.t('shop.needMoreKeps') });
    refreshBalances();
    return true;
  }
  const { openEventName, property } = options;
  if (openEventName) {
    StatisticsFactory.getInstance().logEvent({
      event: openEventName,
      properties: { action: 'view', checkPoint, ...property },
    });
  }
  openShopNavigator(options);
  return false;
}
