/*
 * Offers the first-purchase promotion in a sheet once the bonus is known to apply and no answer is
 * stored on the device. A press on the background or an answer inside the sheet stores one, and
 * from then on the sheet stays shut.
 */
import { useEffect, useEffectEvent } from 'react';

import { quietly } from '@/core/quietly';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { deviceStore } from '@/platform/deviceStore';
import { useFirstPurchasePromotion } from '@/wallet/products/firstPurchase';
import { PromotionBottomSheet } from '@/wallet/shop/PromotionBottomSheet';

const ANSWERED = 'PromotionBottomSheet';

const remember = () =>
  void quietly('Failed to keep an answer:', () => deviceStore.setItem(ANSWERED, 'true'));

/** Offers the welcome discount until the user answers; dragging the sheet away is no answer. */
export function WelcomeOffer() {
  const { isFirstPurchaseBonus } = useFirstPurchasePromotion();
  // A press on the background counts as an answer, unlike a drag.
  const sheet = useBottomSheet({ isHandle: true, zIndex: 40, onPressBackground: remember });

  const offer = useEffectEvent(async () => {
    // A failed read turns into 'unknown', which isn't null, so someone who may have answered
    // already isn't asked again.
    const answer = await deviceStore.getItem(ANSWERED).catch(() => 'unknown');
    if (answer === null) sheet.openSheet();
  });
  useEffect(() => {
    if (isFirstPurchaseBonus) void offer();
  }, [isFirstPurchaseBonus]);

  return sheet.renderBottomSheet({
    children: (
      <PromotionBottomSheet
        onAnswer={() => {
          remember();
          void sheet.closeSheet();
        }}
      />
    ),
  });
}
