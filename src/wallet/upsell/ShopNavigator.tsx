/*
 * Waits for requests from `openShopNavigator`, stores the options of the latest one and shows them
 * in a bottom sheet. It also holds the state of the rewarded ad, so that an earned reward closes
 * the sheet. It has to be mounted for a request to have any effect on screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { Properties } from '@/core/analytics/providers/provider';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { keyboard } from '@/platform/keyboard';
import { RewardedAdState } from '@/wallet/ads/adRecords';
import { useRewardedAd } from '@/wallet/ads/useRewardedAd';

import { onOpenShopNavigator, type ShopNavigatorOptions } from './shopNavigator';
import { ShopNavigateBottomSheet } from './ShopNavigateBottomSheet';

/** The one sheet of `openShopNavigator`. */
export function ShopNavigator() {
  // Each request replaces the options whole, so nothing of an earlier chat is left over in the
  // next one.
  const [options, setOptions] = useState<ShopNavigatorOptions>({});
  const { adState, showAd } = useRewardedAd();
  const { name, profileUrl, tags, chatId, clickEventName, property } = options;

  function logNo(properties?: Properties) {
    if (!clickEventName) return;
    StatisticsFactory.getInstance().logEvent({
      event: clickEventName,
      properties: { action: 'not', ...properties },
    });
  }

  const sheet = useBottomSheetV2({ isHandle: true, onPressBackground: () => logNo(property) });

  // An effect event sees the current `sheet` although the subscription below is made only once.
  const open = useEffectEvent((next: ShopNavigatorOptions) => {
    setOptions(next);
    keyboard.dismiss();
    sheet.openSheet();
  });
  // What the subscription returns becomes the effect's cleanup.
  useEffect(() => onOpenShopNavigator((next) => open(next)), []);

  // The user has what they wanted, and goes on where they were.
  const close = useEffectEvent(() => void sheet.closeSheet());
  // Calls `close` directly and so logs no 'not' event.
  useEffect(() => {
    if (adState === RewardedAdState.REWARDED) close();
  }, [adState]);

  // Any state but `IDLE` counts as loading, `REWARDED` included.
  return sheet.renderBottomSheet({
    children: (
      <ShopNavigateBottomSheet
        name={name}
        profileUrl={profileUrl}
        tags={tags}
        chatId={chatId}
        eventName={clickEventName}
        handleWatchAd={showAd}
        isAdLoading={adState !== RewardedAdState.IDLE}
        closeSheet={() => {
          logNo();
          void sheet.closeSheet();
        }}
      />
    ),
  });
}
