/*
 * Fills the sheet that comes up when keps run short: a short row of packs, a way into the whole
 * shop, a buy button, an optional ad button and a way out. Products come from a query and are
 * narrowed by `offeredPacks`; the user's tap is kept as an id and turned back into a product on
 * each render. Nothing is paid for here, since buying only pushes the shop route with a tab and
 * perhaps a product id. The caller owns the sheet itself and the state of the ad, and hands both
 * in as callbacks and a flag.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { StatisticsEventName } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleRightOutline14 } from '@/design/icons/angle';
import { IcTimerOutline24 } from '@/design/icons/timer';
import { IcVideoOutline24 } from '@/design/icons/video';
import { ImageLoading } from '@/design/images/ImageLoading';
import { Typography } from '@/design/Typography';
import { ads } from '@/platform/ads';
import { getCurrencyLabel } from '@/wallet/currency';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { getFirstPurchaseBonusItem } from '@/wallet/products/firstPurchase';
import { useIapGetProducts } from '@/wallet/products/productQueries';
import { useCalcRemainTime } from '@/wallet/products/useCalcRemainTime';

import { offeredPacks } from './offeredPacks';
import { StoreCard } from './StoreCard';

/**
 * Display only: this number is not passed to `handleWatchAd`, so changing it alters the promise on
 * the button and not what an ad pays out.
 */
const AD_REWARD = 3;

/**
 * With `name` and `profileUrl` both present the chat's picture and name head the sheet; with only
 * one of them that block is left out.
 */
interface ShopNavigateBottomSheetProps {
  name?: string;
  profileUrl?: string;
  tags?: string[];
  chatId?: string;
  /** Logged with each choice. */
  eventName?: StatisticsEventName;
  /**
   * The sheet stays open on this press. Closing it after the reward is up to the caller.
   */
  handleWatchAd: () => void;
  /**
   * While true the ad button takes no presses and shows a spinner.
   */
  isAdLoading: boolean;
  closeSheet: () => void;
}

/** What to do when the keps are not enough: buy some, watch an ad, or not now. */
export function ShopNavigateBottomSheet({
  name,
  profileUrl,
  tags,
  chatId,
  eventName,
  handleWatchAd,
  isAdLoading,
  closeSheet,
}: ShopNavigateBottomSheetProps) {
  const { t } = useTranslation();
  // Until the query has data the list is empty: no offer line and no packs are drawn, yet the
  // buttons still work and lead to the shop without a product.
  const products = useIapGetProducts().data ?? [];
  // Its presence decides two things, the smaller range of packs just below and the line that says
  // when the offer ends.
  const welcomeOffer = getFirstPurchaseBonusItem(products);
  // With products named 520, 1300, 2600 and 4100, a welcome offer gives 520, 1300, 2600 with 1300
  // as best; without the offer it is 1300, 2600, 4100 with 2600 as best.
  const { packs, best, preselected } = offeredPacks(products, welcomeOffer !== undefined);
  // Undefined until the user taps a card. Holding the id and not the product keeps the choice when
  // a refetch brings new objects for the same packs.
  const [chosenId, setChosenId] = useState<string>();
  // Falls back when nothing was tapped or when the tapped pack is no longer offered. With no packs
  // at all this is undefined, and the buy button then opens the shop without a product.
  const selected = packs.find(({ id }) => id === chosenId) ?? preselected;

  // `tab` has to be the value of an entry in `shopTabs`. The link for more options leaves out
  // `productId`, while the buy button passes the selected pack's.
  function navigateToShop(tab: string, productId?: string) {
    if (eventName) {
      StatisticsFactory.getInstance().logEvent({
        event: eventName,
        properties: { action: 'get' },
      });
    }
    // A push leaves the current screen beneath the shop, so going back returns to it. The sheet is
    // closed as well because it lies over the screens and is not part of the route.
    router.push({ pathname: SCREENS.SHOP, params: { tags, chatId, tab, productId } });
    closeSheet();
  }

  // Best and selected are found by identity, which works because both are elements of `packs`
  // itself. With a single pack `best` is undefined, so that card is preselected but carries no
  // tag.
  return (
    <View testID="shop-navigate-bottom-sheet-root" style={styles.sheet}>
      {profileUrl && name ? (
        <View style={styles.chat}>
          <ImageLoading size={80} url={mediaUrl(profileUrl, { width: 80, height: 80 })} />
          <Typography variant="profile2" numberOfLines={1}>
            {name}
          </Typography>
        </View>
      ) : null}
      <Typography variant="heading2" align="center" role="heading">
        {t('shop.needMoreKeps')}
      </Typography>
      {welcomeOffer && <OfferEnd time={welcomeOffer.promotion_expired_at} />}
      {packs.length > 0 && (
        <View role="radiogroup" style={styles.packs}>
          {packs.map((product) => (
            <StoreCard
              key={product.id}
              product={product}
              isBest={product === best}
              isSelected={product === selected}
              onSelect={() => setChosenId(product.id)}
            />
          ))}
        </View>
      )}
      <Touchable
        testID="shop-navigate-bottom-sheet-more-options"
        onPress={() => navigateToShop('purchase')}
        style={styles.more}
      >
        <Typography variant="caption" color={colors.white[60]}>
          {t('shop.moreStoreOptions')}
        </Typography>
        <IcAngleRightOutline14 color={colors.white[60]} />
      </Touchable>
      <Radius20Button
        testID="shop-navigate-bottom-sheet-buy-button"
        onPress={() => navigateToShop('purchase', selected?.id)}
        backgroundColor={colors.iap.red}
        style={styles.button}
      >
        {t('shop.buyMoreKepsShort')}
      </Radius20Button>
      {ads.unitId !== '' && <WatchAdButton onPress={handleWatchAd} isBusy={isAdLoading} />}
      <Radius20Button
        testID="shop-navigate-bottom-sheet-not-now"
        onPress={closeSheet}
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        style={styles.button}
      >
        {t('shop.notNow')}
      </Radius20Button>
    </View>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: the countdown hook needs a
 * time, and there is one only when an offer exists. State changes in that hook also re-render just
 * this line and not the cards.
 */
function OfferEnd({ time }: { time: string }) {
  const { t } = useTranslation();
  const { formatTime } = useCalcRemainTime(time);
  return (
    <View style={styles.offer}>
      <Typography variant="caption" color={colors.iap.red}>
        {t('shop.firstPurchaseOfferEndsIn')}
      </Typography>
      <IcTimerOutline24 size={12} color={colors.iap.red} />
      <Typography variant="caption" color={colors.iap.red}>
        {formatTime}
      </Typography>
    </View>
  );
}

/**
 * Disabled while busy, so a second tap can't ask for another ad. The spinner replaces the visible
 * words, which is why the label is also given as `aria-label`.
 */
function WatchAdButton({ onPress, isBusy }: { onPress: () => void; isBusy: boolean }) {
  const { t } = useTranslation();
  // Takes the amount so that the word can agree with the number shown beside it.
  const unit = getCurrencyLabel(t, CurrencyCode.MESSAGE, AD_REWARD);

  // The minimum height in `styles.button` holds in both states, which keeps the buttons below from
  // jumping when the words give way to the spinner.
  return (
    <Touchable
      disabled={isBusy}
      aria-busy={isBusy}
      aria-label={t('shop.watchAd')}
      onPress={onPress}
      style={[styles.button, styles.ad]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.white[100]} />
      ) : (
        <>
          <IcVideoOutline24 size={20} />
          <Typography variant="button1">{t('shop.watchAd')}</Typography>
          <View style={styles.reward}>
            <Typography variant="smallCaption">
              {t('shop.plusBubbles', { count: AD_REWARD, unit })}
            </Typography>
          </View>
        </>
      )}
    </Touchable>
  );
}

/**
 * The top margin of 24 on `packs` leaves room for the tag that `StoreCard` places 12 above its own
 * edge.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 12, paddingHorizontal: 16 },
  chat: { alignItems: 'center', gap: 8, marginBottom: 16 },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginTop: 4,
  },
  packs: { flexDirection: 'row', gap: 8, marginTop: 24 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: 44,
    marginTop: 4,
  },
  button: { minHeight: 46, marginTop: 8 },
  ad: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.white[10],
  },
  reward: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.iap.red,
  },
});
