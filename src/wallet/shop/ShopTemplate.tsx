/*
 * Puts the shop together: header, banner, tabs, the content of the current tab and the payment
 * sheet. A pack gets to the sheet in two ways, from a tab through onBuy or from the link's
 * productId once the products have loaded. Both ways pass through openSheet, which logs the tap
 * and opens the sheet. Card payments are followed by useCardOrder, which can close the sheet, and
 * a cover lies over the page while either kind of payment is under way.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useOnAppActive } from '@/core/device/appState';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { TabsV2 } from '@/design/tabs/TabsV2';
import { Typography } from '@/design/Typography';
import { BANNER_SLOT } from '@/discovery/banners/BannerApi';
import { useSlotDelivery } from '@/discovery/banners/bannerQueries';
import { SlotBanner } from '@/discovery/banners/SlotBanner';
import { LeftPrizes } from '@/wallet/games/LeftPrizes';
import { refreshBalances } from '@/wallet/pointQueries';
import { useFirstPurchasePromotion } from '@/wallet/products/firstPurchase';
import { useIapGetProducts } from '@/wallet/products/productQueries';
import { type Product, PurchaseChannel } from '@/wallet/products/productRecords';
import { isInUS } from '@/wallet/products/useVerifyUS';
import { priceOf } from '@/wallet/purchases/price';
import { useIsBuying } from '@/wallet/purchases/storePurchase';
import { useCardOrder } from '@/wallet/purchases/useCardOrder';

import { PaymentTypeBottomSheet } from './PaymentTypeBottomSheet';
import { ShopHeader } from './ShopHeader';
import { shopTabs } from './shopTabs';

/**
 * The country has to be waited for, so openSheet starts this without awaiting it and the sheet
 * opens at once.
 */
async function logTapGet(product: Product): Promise<void> {
  const isUS = await isInUS();
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_GET_PURCHASE,
    properties: {
      isUS,
      productId: product.id,
      channel: PurchaseChannel.ANDROID_APP,
      price: priceOf(product.price).price,
    },
  });
}

export function ShopTemplate() {
  const { t } = useTranslation();
  const params = useLocalSearchParams<{
    tab?: string;
    /** Of a pack whose payment sheet opens at once. */
    productId?: string;
    /** The chat that the user came from. */
    chatId?: string;
    /**
     * A parameter given once is a string, and a repeated one is an array. Wrapping and flattening
     * makes a list of both: "a" becomes ["a"], and ["a", "b"] stays as it is.
     */
    tags?: string | string[];
    from?: string;
  }>();
  const { productId, chatId, tags } = params;
  // Adds a line of text at the top and hides the tabs, so the user stays on the tab that the link
  // asked for.
  const isFromCall = params.from === 'midnightCall';
  // Needs both the chat and its tags; with one of them missing, the events are sent without a
  // chat.
  const suggestEvent =
    chatId && tags
      ? { page_name: SCREENS.SHOP, event: aboutChat({ id: chatId, tags: [tags].flat() }) }
      : undefined;

  // A link may ask the open shop for another tab.
  const [change, setChange] = useState({ asked: params.tab, tab: params.tab });
  // A tap is remembered together with the tab that the link asked for at that time. If the link
  // asked for A and the user taps B, B is shown as long as the link still says A. When it changes
  // to C, the remembered A no longer matches and C is shown. With neither a tap nor a link it is
  // 'purchase'.
  const tab = (change.asked === params.tab ? change.tab : params.tab) ?? 'purchase';
  // An unknown tab name finds nothing, and the shop is drawn without content below its tabs.
  const Content = shopTabs.find(({ value }) => value === tab)?.Content;
  const { data: products } = useIapGetProducts();
  const banner = useSlotDelivery(BANNER_SLOT.STORE_TOP).data?.item;
  const { isFirstPurchaseBonus } = useFirstPurchasePromotion();
  const [picked, setPicked] = useState<Product>();
  const linked = products?.find(({ id }) => id === productId);
  // A pack picked by hand goes before the linked one, which the address may still name.
  const product = picked ?? linked;
  const isBuying = useIsBuying();
  const sheet = useBottomSheet({ isHandle: true });
  const isWaiting = useCardOrder({ suggestEvent, onRead: () => void sheet.closeSheet() });

  // Reads the chat's details at the moment of logging, while the effect's empty list keeps it to
  // one run per mount.
  const logView = useEffectEvent(() =>
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_SHOP,
      properties: {},
      suggestEvent,
    }),
  );
  useEffect(() => logView(), []);
  // Balances can change while the app is in the background, so they are read again on return.
  useOnAppActive(refreshBalances);

  function changeTab(next: string) {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SHOP,
      properties: { tab: next },
    });
    setChange({ asked: params.tab, tab: next });
  }

  // Doesn't say which pack to show: the sheet renders product, so the caller must see to it that
  // product is the one passed here.
  function openSheet(next: Product) {
    void logTapGet(next);
    sheet.openSheet();
  }

  const openLinked = useEffectEvent(() => {
    if (linked) openSheet(linked);
  });
  // The effect hangs on the id and not on the object. Reloaded products bring a new object for the
  // same pack, which would otherwise open the sheet again after the user had closed it. Until the
  // products are there the id is undefined and nothing opens.
  const linkedId = linked?.id;
  useEffect(() => {
    if (linkedId) openLinked();
  }, [linkedId]);

  return (
    <>
      {isFromCall && (
        <Typography variant="caption" align="center" style={styles.call}>
          {t('shop.shopFreely')}
        </Typography>
      )}
      <ShopHeader title={t('shop.title')} />
      {/* Leaving the tab ends a spin as well. */}
      <LeftPrizes key={tab} />
      {banner && <SlotBanner delivery={banner} />}
      {!isFromCall && (
        <TabsV2
          tabs={shopTabs.map(({ value, label }) => ({ value, label: t(label) }))}
          value={tab}
          onChangeTab={changeTab}
        />
      )}
      {Content && (
        <Content
          onBuy={(next) => {
            // Without this the sheet would show the linked pack, or not be rendered at all if
            // there is none.
            setPicked(next);
            openSheet(next);
          }}
        />
      )}
      {product &&
        sheet.renderBottomSheet({
          children: (
            <PaymentTypeBottomSheet
              selectedProduct={product}
              onClose={() => void sheet.closeSheet()}
              isFirstPurchaseBonus={isFirstPurchaseBonus}
            />
          ),
        })}
      {(isBuying || isWaiting) && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={colors.white[100]} />
        </View>
      )}
    </>
  );
}

/**
 * The cover fills the page and lies above it, so it also catches the taps that would start
 * something else during a payment.
 */
const styles = StyleSheet.create({
  call: { padding: 8, backgroundColor: colors.white[10] },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black[60],
  },
});
