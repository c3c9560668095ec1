/*
 * Lists the offers that give free currency, under headings, below a summary of the messages
 * already held. The offers are filtered by what the build supports, grouped by label, and each is
 * drawn by renderOffer according to its kind. One claim handler from useClaims is shared by the
 * streak card and by the actions of the other offers, while the ad offer goes through
 * useRewardedAd instead. Coming back to the app fetches the list again, which is also what lets a
 * remembered claim be announced.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOnAppActive } from '@/core/device/appState';
import type { Translate } from '@/core/i18n/i18n';
import { useTranslation } from '@/core/i18n/useTranslation';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { IcCalendarOutline24 } from '@/design/icons/calendar';
import { IcDiscordFill24 } from '@/design/icons/discord';
import { IcGiftOutline24 } from '@/design/icons/gift';
import type { IconProps } from '@/design/icons/icon';
import { IcVideoOutline24 } from '@/design/icons/video';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { ads } from '@/platform/ads';
import { settings } from '@/settings';
import { RewardedAdState } from '@/wallet/ads/adRecords';
import { useRewardedAd } from '@/wallet/ads/useRewardedAd';
import { FreeKepCode, type Promotion } from '@/wallet/promotions/promotionRecords';
import { usePromotion } from '@/wallet/promotions/promotionQueries';
import { getValidityPeriodText } from '@/wallet/promotions/validity';

import { DailyKep } from './DailyKep';
import { FreeKepItem } from './FreeKepItem';
import { HeldMessages } from './HeldMessages';
import { useClaims } from './useClaims';
import { useOfferActions } from './useOfferActions';

/**
 * Kinds that are not listed here, surveys among them, get the bubble icon in renderOffer.
 */
const icons: Readonly<Record<string, ComponentType<IconProps>>> = {
  [FreeKepCode.DAILY_CHECK_IN_FLAT]: IcCalendarOutline24,
  [FreeKepCode.AD_REWARED]: IcVideoOutline24,
  [FreeKepCode.DISCORD]: IcDiscordFill24,
  [FreeKepCode.FRIEND_INVITE]: IcGiftOutline24,
};

/** A survey may bear any code; what ends one day is a survey. */
const kindOf = ({ code, end_at }: Promotion) => (end_at ? 'survey' : code);

/** Some builds have no ads or no community. */
function isOffered(promotion: Promotion): boolean {
  // The kind is tested rather than the code, so a survey that bears the code of an ad or of the
  // community is still offered.
  const kind = kindOf(promotion);
  if (kind === FreeKepCode.AD_REWARED) return ads.unitId !== '';
  return kind !== FreeKepCode.DISCORD || settings.pages.community !== '';
}

/** By their own heading or by how long they last, in the order of the server. */
function groupOffers(promotions: readonly Promotion[], t: Translate) {
  // A Map keeps the order in which labels first appear. Offers labelled A, B, A become A with the
  // first and third, then B with the second. As labels are unique here, they can serve as React
  // keys.
  const groups = new Map<string, Promotion[]>();
  for (const promotion of promotions) {
    // Durations are grouped by their text, not by their seconds, so two offers share a group
    // whenever their periods read the same.
    const label = promotion.group_label ?? getValidityPeriodText(promotion.expire_in_seconds, t);
    groups.set(label, [...(groups.get(label) ?? []), promotion]);
  }
  return [...groups];
}

export function FreeCurrencyTab() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data, isLoading, refetch } = usePromotion();
  const { adState, showAd } = useRewardedAd();
  // This takes the whole list, before isOffered filters it, so a claim is looked up among all the
  // offers that the server sent.
  const handleClaimFreeKep = useClaims(data?.items);
  const actionOf = useOfferActions(handleClaimFreeKep);
  // The user may have answered a survey or joined the community meanwhile. The new list shows the
  // outcome, and useClaims checks its pending claim against it.
  useOnAppActive(() => void refetch());

  function renderOffer(promotion: Promotion) {
    const kind = kindOf(promotion);
    const icon = icons[kind] ?? IcBubbleOutline24;
    // The streak card claims by itself, so it gets the handler directly and not an action from
    // actionOf.
    if (kind === FreeKepCode.DAILY_CHECK_IN) {
      return <DailyKep key={promotion.id} data={promotion} onClaimFreeKep={handleClaimFreeKep} />;
    }
    // The item shows as busy in any ad state but idle, so the button can't be pressed again while
    // an ad is under way.
    if (kind === FreeKepCode.AD_REWARED) {
      return (
        <FreeKepItem
          key={promotion.id}
          data={promotion}
          icon={icon}
          onPress={async () => showAd()}
          hint={t('ad.reward.unavailableHint')}
          isLoading={adState !== RewardedAdState.IDLE}
        />
      );
    }
    const isDaily = kind === FreeKepCode.DAILY_CHECK_IN_FLAT;
    // For other kinds this is false, and spreading false adds nothing, so they keep the texts of
    // the server. The action below gets the unchanged promotion, so the log receives the name from
    // the server and not the translated one.
    const texts = isDaily && {
      name: t('shop.dailyCheck'),
      description: t('shop.dailyCheckDescription'),
    };
    return (
      <FreeKepItem
        key={promotion.id}
        data={{ ...promotion, ...texts }}
        icon={icon}
        onPress={actionOf(promotion)}
      />
    );
  }

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
      <HeldMessages />
      {isLoading && [1, 2, 3].map((key) => <Skeleton key={key} height={140} borderRadius={16} />)}
      {groupOffers(data?.items.filter(isOffered) ?? [], t).map(([label, promotions]) => (
        <View key={label} style={styles.group}>
          <Typography variant="heading3" role="heading">
            {label}
          </Typography>
          {promotions.map(renderOffer)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  group: { gap: 8 },
});
