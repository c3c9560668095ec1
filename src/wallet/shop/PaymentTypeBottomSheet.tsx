/*
 * Shows a pack with its payment options and carries the user's choice on to payment. The first
 * option is chosen to begin with, a tap on a row changes that, and the continue button hands the
 * choice to proceed. From there it goes either to the store, after which the sheet closes, or to
 * the card payment screen. One group never has to choose: for users outside the US with the
 * first-purchase bonus, an effect calls proceed with the first option.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { Linking, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { useAuthMe } from '@/core/auth/authQueries';
import { getDeviceId } from '@/core/device/deviceId';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { queryClient } from '@/core/network/queryClient';
import { quietly } from '@/core/quietly';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';
import {
  type PaymentOption,
  type Product,
  PurchaseChannel,
} from '@/wallet/products/productRecords';
import { resolveIapProductId } from '@/wallet/products/storeRecords';
import { useVerifyUS } from '@/wallet/products/useVerifyUS';
import { PROMOTION_ID_QUERY_KEY } from '@/wallet/purchases/cardOrders';
import { priceOf } from '@/wallet/purchases/price';
import { buyInStore, useIsBuying } from '@/wallet/purchases/storePurchase';
import { settings } from '@/settings';

import { PaymentMethodItem } from './PaymentMethodItem';
import { PointItem } from './PointItem';

/**
 * Taken off the sheet's greatest height: in a window 800 high the content gets at most 800 * 0.75
 * - 20 = 580.
 */
const HANDLE = 20;
/**
 * Both the height of the gradient over the list's lower edge and the padding below the last row,
 * so that this row can be scrolled clear of the gradient. The two must stay equal.
 */
const FADE = 20;

interface PaymentTypeBottomSheetProps {
  selectedProduct: Product;
  onClose: () => void;
  isFirstPurchaseBonus: boolean;
}

/** How to pay for a pack. */
export function PaymentTypeBottomSheet({
  selectedProduct: product,
  onClose,
  isFirstPurchaseBonus,
}: PaymentTypeBottomSheetProps) {
  const { t, currentLanguage } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const isUS = useVerifyUS();
  const userId = useAuthMe().data?.id;
  const options = product.payment_options ?? [];
  // Undefined when the product has no options; proceed then returns at once.
  const [chosen, setChosen] = useState(options[0]);
  const isBuying = useIsBuying();
  // Here anything but an outright true for isUS counts as no bonus, even an answer that is still
  // open. isDecided below needs an outright false instead, so an open answer changes a text but
  // starts no purchase.
  const hasNoBonus = !isFirstPurchaseBonus && isUS !== true;
  const faq = settings.pages.faq(currentLanguage);

  // Without an option or a user id nothing is logged or bought. The tap is logged before the two
  // ways part, so both are counted alike.
  function proceed(option: PaymentOption | undefined) {
    if (!option || userId === undefined) return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CONTINUE_SELECTED_PAYMENT_METHOD,
      properties: {
        method: option.provider,
        channel: option.channel,
        price: priceOf(product.price).price,
        productId: option.id,
      },
    });
    const promotionIds = option.promotions?.map(({ id }) => id) ?? [];
    // Every channel but the web one is paid in the store. The sheet stays until the purchase
    // promise resolves, and the return keeps the card steps below from running as well.
    if (option.channel !== PurchaseChannel.WEB) {
      void buyInStore(resolveIapProductId(product.iap), userId, promotionIds).then(onClose);
      return;
    }
    // The promotion ids travel to the card order through the query cache, not through the route's
    // parameters. They are written before the push, so that the next screen finds them. A pack
    // without promotions writes null, which replaces whatever an earlier pack left there.
    queryClient.setQueryData(PROMOTION_ID_QUERY_KEY, promotionIds.length > 0 ? promotionIds : null);
    router.push({
      pathname: SCREENS.SHOP_STRIPE,
      params: { priceId: product.id, provider: option.provider },
    });
  }

  // There is nothing to choose: the welcome offer goes straight to the store.
  const isDecided = isUS === false && isFirstPurchaseBonus && userId !== undefined;
  // As an effect event it sees the latest product and user without being a dependency. The effect
  // runs again only when isDecided changes, so a re-render or a reloaded product doesn't start
  // another purchase.
  const proceedAtOnce = useEffectEvent(() => proceed(options[0]));
  useEffect(() => {
    if (isDecided) proceedAtOnce();
  }, [isDecided]);

  // The id is escaped because it goes into a query string: "a&b" becomes "a%26b" and stays one
  // value. The address must have no query of its own, since the question mark is added here.
  async function openFaq() {
    const deviceId = await getDeviceId();
    await Linking.openURL(`${faq}?source_device_id=${encodeURIComponent(deviceId)}`);
  }

  return (
    <View
      style={[styles.sheet, { maxHeight: height * 0.75 - HANDLE, paddingBottom: bottom || 16 }]}
    >
      <PointItem
        name={product.name}
        sale={product.sale_rate}
        iap={product.iap}
        promotion={product.best_promotion}
        style={styles.product}
      />
      <Typography variant="heading3" role="heading">
        {t('shop.selectPaymentMethod')}
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.caption}>
        {t('shop.earnBonusKepsDescription')}
      </Typography>
      <View role="radiogroup" style={styles.options}>
        <ScrollView nestedScrollEnabled contentContainerStyle={styles.list}>
          {options.map((option) => (
            <PaymentMethodItem
              key={option.id}
              data={option}
              value={chosen}
              setValue={setChosen}
              bestPromotion={product.best_promotion}
            />
          ))}
        </ScrollView>
        <LinearGradient colors={[`${colors.gray[6]}00`, colors.gray[6]]} style={styles.fade} />
      </View>
      {hasNoBonus && faq !== '' && (
        <Radius20Button
          backgroundColor="transparent"
          textColor={colors.white[60]}
          textVariant="button2"
          onPress={() => void quietly('Failed to open the questions:', openFaq)}
          style={styles.button}
        >
          {t('shop.seeHowToEarnBonusKeps')}
        </Radius20Button>
      )}
      <Radius20Button
        backgroundColor={colors.iap.red}
        disabled={isBuying || userId === undefined}
        onPress={() => proceed(chosen)}
        style={styles.button}
      >
        {t(hasNoBonus ? 'shop.continueWithoutBonusKeps' : 'common.continue')}
      </Radius20Button>
      <Radius20Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        onPress={onClose}
        style={styles.button}
      >
        {t('common.cancel')}
      </Radius20Button>
    </View>
  );
}

/**
 * The options may shrink, so when the sheet reaches its greatest height the list scrolls and the
 * buttons below stay in view. The fade ignores touches, which lets a tap reach the row beneath it.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  product: { marginBottom: 16, paddingHorizontal: 0, backgroundColor: 'transparent' },
  caption: { marginTop: 4, marginBottom: 12 },
  options: { flexShrink: 1 },
  list: { gap: 8, paddingBottom: FADE },
  fade: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: FADE,
    pointerEvents: 'none',
  },
  button: { minHeight: 46 },
});
