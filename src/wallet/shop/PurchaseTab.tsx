/*
 * Lists the packs for sale and, while there is a Christmas game, puts its banner and roulette card
 * above them. Buying is left to the parent, which gets the product through onBuy. A spin starts in
 * the card with handleRouletteSpin and ends in showResult, which opens the screen with the
 * outcome. The card also opens the sheet of prizes, which is rendered outside the scrolling list.
 */
import { router, useNavigation } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '@/core/navigation/screens';
import { Skeleton } from '@/design/images/Skeleton';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { AutoRollingBanner } from '@/wallet/games/AutoRollingBanner';
import { ChristmasRouletteCard } from '@/wallet/games/ChristmasRouletteCard';
import { PrizeListBottomSheetContent } from '@/wallet/games/PrizeListBottomSheetContent';
import { type Spin, useChristmasEvent } from '@/wallet/games/useChristmasEvent';
import { useIapGetProducts } from '@/wallet/products/productQueries';
import type { Product } from '@/wallet/products/productRecords';

import { PointItem } from './PointItem';

/**
 * The number of grey rows that hold the place of the packs while they load. They never change
 * order, so the index will do as their key.
 */
const ROWS = 5;

export function PurchaseTab({ onBuy }: { onBuy: (product: Product) => void }) {
  const { data: products, isLoading } = useIapGetProducts();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { christmasGame, bannerItems, ticketCount, ticketCost, handleRouletteSpin } =
    useChristmasEvent();
  // The hook gives back both the opener, which goes to the card, and the renderer, which has to be
  // called below for the sheet to appear.
  const prizes = useBottomSheetV2({
    isHandle: true,
    isKeyboardAvoidingView: false,
    style: styles.prizes,
  });

  // Passes the outcome on as route parameters, which are strings: a reward of 50 travels as "50".
  function showResult({ resultTier, rewardAmount, session }: Spin) {
    // Whoever has gone on gets the prize when the shop is next in front.
    if (!christmasGame || !navigation.isFocused()) return;
    router.push({
      pathname: SCREENS.ROULETTE_SPIN,
      params: {
        resultTier,
        rewardAmount: String(rewardAmount),
        sessionId: session.id,
        gameId: christmasGame.id,
      },
    });
  }

  // Comes after all the hooks, which must run on every render. If loading ends without products,
  // the page below is drawn with no packs in it.
  if (isLoading) {
    return (
      <View style={[styles.list, styles.loading]}>
        {Array.from({ length: ROWS }, (_, row) => (
          <Skeleton key={row} height={77} borderRadius={10} />
        ))}
      </View>
    );
  }
  return (
    <>
      {christmasGame && <AutoRollingBanner items={bannerItems ?? []} />}
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}>
        {christmasGame && (
          <ChristmasRouletteCard
            ticketCount={ticketCount}
            ticketCost={ticketCost}
            onSpin={handleRouletteSpin}
            onSpinComplete={showResult}
            onSeeAllPrizes={prizes.openSheet}
          />
        )}
        {products?.map((product) => (
          <PointItem
            key={product.id}
            name={product.name}
            sale={product.sale_rate}
            iap={product.iap}
            promotion={product.best_promotion}
            onPressPurchase={() => onBuy(product)}
          />
        ))}
      </ScrollView>
      {prizes.renderBottomSheet({ children: <PrizeListBottomSheetContent /> })}
    </>
  );
}

/**
 * While loading, the second style overrides the gap of the first: 16 between the rows instead of
 * 8.
 */
const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  loading: { gap: 16 },
  prizes: { start: 16, end: 16, bottom: 28, borderRadius: 12 },
});
