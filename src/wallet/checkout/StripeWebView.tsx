/*
 * Hosts the checkout web page and talks with it through messages. When the page says it is ready,
 * it is sent the price, token, promotions and device id; when it reports an order or a wish to go
 * back, the order number or null is stored and the screen is left. Refs hold the paid and left
 * flags, since they steer later messages and needn't cause a render.
 */
import { router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { getDeviceId } from '@/core/device/deviceId';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { queryClient } from '@/core/network/queryClient';
import { quietly } from '@/core/quietly';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { TalkingPage } from '@/platform/talkingPage';
import type { PageMessage, TalkingPageHandle } from '@/platform/talkingPage/types';
import { settings } from '@/settings';
import { ProductProvider } from '@/wallet/products/productRecords';
import { PROMOTION_ID_QUERY_KEY, useOrderNumber } from '@/wallet/purchases/cardOrders';

import { readCheckoutMessage } from './checkoutMessages';

const WHITE = '#FFFFFF'; // as the page itself

function leave(): void {
  // There may be no screen to go back to, and then the shop takes this one's place.
  if (router.canGoBack()) router.back();
  else router.replace(SCREENS.SHOP);
}

interface StripeWebViewProps {
  priceId: string;
  provider: string;
  token: string;
}

/** The web site's page that takes the payment. It gets what it needs to create the order. */
export function StripeWebView({ priceId, provider, token }: StripeWebViewProps) {
  const { t } = useTranslation();
  const { setOrderNumber } = useOrderNumber();
  const page = useRef<TalkingPageHandle>(null);
  const isPaid = useRef(false);
  const hasLeft = useRef(false);
  const [isLoading, setIsLoading] = useState(true);
  const isPaypal = provider === ProductProvider.PAYPAL;
  const edgeColor = isPaypal ? colors.black[100] : WHITE;

  // The promotion ids belong to this one checkout. Dropping them on unmount keeps the next
  // purchase from picking them up.
  useEffect(() => () => queryClient.removeQueries({ queryKey: PROMOTION_ID_QUERY_KEY }), []);

  async function configure(siteOrigin: string) {
    const promotionIds = queryClient.getQueryData(PROMOTION_ID_QUERY_KEY);
    const device_id = await getDeviceId();
    const configuration = {
      priceId,
      token,
      apiUrl: `${settings.apiUrl}/api/purchases`,
      promotionIds,
      stripePublishableKey: settings.stripeKey,
      provider,
      device_id,
    };
    page.current?.post(JSON.stringify(configuration), siteOrigin);
  }

  function end(orderNumber: string | null) {
    // Only the first ending counts. A second message would overwrite the order number and navigate
    // back one screen too many.
    if (hasLeft.current) return;
    hasLeft.current = true;
    void setOrderNumber(orderNumber);
    leave();
  }

  function hear({ text, origin }: PageMessage) {
    const message = readCheckoutMessage(text);
    if (message?.kind === 'goBack') end(null);
    if (message?.kind === 'ordered') end(message.orderNumber);
    // Once the address has shown a successful payment, a page that reports ready again gets no
    // configuration and so can't start another order.
    if (message?.kind !== 'ready' || isPaid.current) return;
    const siteOrigin = new URL(settings.pages.checkout).origin;
    // The configuration carries the access token, so it is sent only in answer to the checkout's
    // own origin, and the same origin is passed on to post.
    if (origin !== siteOrigin) return;
    void quietly('Failed to configure the checkout:', () => configure(siteOrigin));
  }

  return (
    <DefaultTemplate topEdgeColor={edgeColor} bottomEdgeColor={WHITE}>
      {!isPaypal && <StatusBar style="dark" />}
      {isPaypal && <BackButtonHeader />}
      <TalkingPage
        ref={page}
        address={settings.pages.checkout}
        title={t('shop.webPayment')}
        onLoad={() => setIsLoading(false)}
        onMessage={hear}
        onAddress={(address) => {
          if (address.includes('?payment_success=true')) isPaid.current = true;
        }}
      />
      {isLoading && (
        <ActivityIndicator size="large" color={colors.primary.pink} style={styles.spinner} />
      )}
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, pointerEvents: 'none' },
});
