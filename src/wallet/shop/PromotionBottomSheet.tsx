/*
 * Presents the welcome offer with the time that is left and two answers. Accepting opens the shop
 * on its purchase tab and then reports the answer, while declining or closing just reports it.
 * Nothing is remembered here: the parent learns of each answer through onAnswer and has to take
 * the sheet away itself.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { IcGiftOutline24 } from '@/design/icons/gift';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { Typography } from '@/design/Typography';
import { useFirstPurchasePromotion } from '@/wallet/products/firstPurchase';
import { useCalcRemainTime } from '@/wallet/products/useCalcRemainTime';

interface PromotionBottomSheetProps {
  /** The user has answered: the offer is not made again on this device. */
  onAnswer: () => void;
}

/** Offers the first packs at a special price. The texts are the same in every language. */
export function PromotionBottomSheet({ onAnswer }: PromotionBottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { firstPurchaseBonusItem } = useFirstPurchasePromotion();
  // The item may be absent, and the hook then gets undefined. It is called all the same, since
  // hooks must run in the same order on every render.
  const { formatTime } = useCalcRemainTime(firstPurchaseBonusItem?.promotion_expired_at);

  // Going to the shop counts as an answer even if nothing is bought there. The flag is the text
  // 'true' and not a boolean, as route parameters are carried as strings.
  function openShop() {
    router.push({
      pathname: SCREENS.SHOP,
      params: { tab: 'purchase', isFirstPromotion: 'true' },
    });
    onAnswer();
  }

  return (
    <DefaultBottomSheet
      image={
        <View style={styles.tile}>
          <IcGiftOutline24 size={32} color={colors.iap.red} />
        </View>
      }
      title="Get Your Welcome Discount"
      description={
        <>
          <Typography variant="caption" color={colors.white[60]} style={styles.text}>
            Enjoy special prices and exclusive bonus rewards—available only within 24 hours of
            signing up.
          </Typography>
          <Typography variant="button1" color={colors.iap.red} style={styles.time}>
            ends in {formatTime}
          </Typography>
        </>
      }
      buttonLabel="Get limited offer"
      onSubmit={openShop}
      submitBackgroundColor={colors.iap.red}
      closeButtonLabel="Not now"
      onClose={onAnswer}
      style={{ paddingBottom: bottom }}
    />
  );
}

/**
 * The 33 added to the red is a hexadecimal alpha: 0x33 is 51, and 51 / 255 is 20% opacity. This
 * works only while the colour is written as six hexadecimal digits.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    marginBottom: 16,
    borderRadius: 32,
    backgroundColor: `${colors.iap.red}33`,
  },
  text: { marginTop: 4 },
  time: { marginTop: 12, fontVariant: ['tabular-nums'] },
});
