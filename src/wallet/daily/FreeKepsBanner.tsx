/*
 * Draws the daily reward card over a shaded area and lets the user collect it, put it off or hide
 * it. Collecting claims the promotion, reports success in a toast and then refreshes the offers;
 * the banner never closes itself, but leaves that to its parent, which sees the new data. The
 * close button and the link to the free offers put the reward off, while a tap outside the card or
 * the back action merely hides it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleRightOutline14 } from '@/design/icons/angle';
import { IcCloseOutline24 } from '@/design/icons/close';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { backButton } from '@/platform/backButton';
import { formatCurrencyAmount, getRewardCurrencyCode } from '@/wallet/currency';
import { CurrencyIcon } from '@/wallet/CurrencyIcon';
import type { Promotion } from '@/wallet/promotions/promotionRecords';
import { refreshOffers, usePromotionMutation } from '@/wallet/promotions/promotionQueries';

const USUAL_AMOUNT = 5;

interface FreeKepsBannerProps {
  dailyCheckInReward: Promotion;
  /** Puts the offer off until it renews. */
  onClose: () => void;
  /** Hides it for now. */
  onHide: () => void;
}

export function FreeKepsBanner({ dailyCheckInReward, onClose, onHide }: FreeKepsBannerProps) {
  const { t } = useTranslation();
  // The default applies only when the server sends no amount at all; an amount of 0 is shown as 0.
  const { id, amount = USUAL_AMOUNT, currency_code } = dailyCheckInReward;
  // Normalised once, so that the icon and the text show the same currency; an unknown code appears
  // as keps in both.
  const currency = getRewardCurrencyCode(currency_code);
  const reward = formatCurrencyAmount(t, amount, currency);
  const { mutateAsync: claimOffer } = usePromotionMutation();

  // The button is disabled while this runs, so one tap can't be followed by a second claim for the
  // same promotion.
  const { run: onCollect, isRunning } = useOneAtATime(async () => {
    try {
      await claimOffer({ id });
      showToast({ type: 'customSuccessToast', text1: t('dailyKep.earnedReward', { reward }) });
    } catch (error) {
      logFailure('Failed to collect the daily reward', error);
    }
    // Runs after a failed claim too, since the offer on screen may be out of date. Awaiting it
    // keeps the button busy until the refresh is done.
    await refreshOffers();
  });

  // The effect below subscribes only once, and this wrapper lets it still call the latest onHide
  // rather than the one from the first render.
  const hide = useEffectEvent(onHide);
  useEffect(() => backButton.onEscape(() => hide()), []);

  function openFreeOffers() {
    // The offer is put off before the navigation, so that it doesn't cover the shop's free tab.
    onClose();
    router.push({ pathname: SCREENS.SHOP, params: { tab: 'free' } });
  }

  // The order of the children matters: the full-size Pressable lies beneath the card and the link,
  // so it receives only the taps that miss them. The shade takes no touches at all.
  return (
    <View style={styles.area}>
      <LinearGradient
        colors={['transparent', colors.black[100]]}
        locations={[0, 0.85]} // the link stands on plain black
        style={[StyleSheet.absoluteFill, styles.shade]}
      />
      <Pressable
        style={StyleSheet.absoluteFill}
        accessible={false}
        tabIndex={-1}
        onPress={onHide}
      />
      <View style={styles.card} testID="daily-check-in">
        <LinearGradient
          colors={[colors.gradient.c841f3, colors.primary.pink]}
          style={styles.picture}
        >
          <CurrencyIcon currencyCode={currency} size={30} />
        </LinearGradient>
        <Touchable aria-label={t('common.close')} onPress={onClose} style={styles.close}>
          <IcCloseOutline24 size={20} color={colors.white[60]} />
        </Touchable>
        <Typography variant="heading3" align="center">
          {t('dailyKep.dailyCheckInReward')}
        </Typography>
        <Radius100Button onPress={onCollect} disabled={isRunning} style={styles.collect}>
          {isRunning ? (
            <ActivityIndicator size="small" color={colors.white[100]} />
          ) : (
            t('dailyKep.collectReward', { reward })
          )}
        </Radius100Button>
      </View>
      <Touchable onPress={openFreeOffers} style={styles.more}>
        <Typography variant="caption">{t('dailyKep.getMoreFreeReward')}</Typography>
        <IcAngleRightOutline14 />
      </Touchable>
    </View>
  );
}

/**
 * The picture is 56 high and starts 25 above the card, so 31 of it lies inside. The card's top
 * padding of 43 leaves 12 below it, the same as the gap between the other items; change these
 * numbers together.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 16 },
  shade: { pointerEvents: 'none' },
  card: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 43,
    paddingBottom: 20,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.gray[6],
  },
  picture: {
    position: 'absolute',
    top: -25,
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 18,
  },
  close: { position: 'absolute', top: 0, end: 0, padding: 12 },
  collect: { minHeight: 34, paddingHorizontal: 20 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: 8,
    paddingHorizontal: 12,
  },
});
