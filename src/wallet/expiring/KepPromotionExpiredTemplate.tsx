/*
 * Lists the grants of one currency that have an expiry, loading further pages as the user scrolls.
 * The currency comes from the route and drives both queries: one for the total in the heading, one
 * for the rows. The sum that lapses today is worked out here from the loaded rows and shown only
 * when it is above zero.
 */
import { LegendList } from '@legendapp/list/react-native';
import { useLocalSearchParams } from 'expo-router';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { Typography } from '@/design/Typography';
import { clock } from '@/platform/clock';
import { getCurrencyLabel, normalizeCurrencyCode } from '@/wallet/currency';
import { usePoint, usePointsList } from '@/wallet/pointQueries';

import { getExpiringToday } from './expiringToday';
import { FreeKepRow } from './FreeKepRow';

/** The gifts of one currency that lapse some day, and how much of them today. */
export function KepPromotionExpiredTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const params = useLocalSearchParams<{ currencyCode?: string }>();
  // The route parameter may be missing or unknown, and then the page shows keps. "bubble" becomes
  // "message", so both names lead to the same queries.
  const code = normalizeCurrencyCode(params.currencyCode);
  // Reads 0 until the balance has loaded, so the heading can be drawn at once.
  const held = usePoint(code, true).data?.item.current_amount ?? 0;
  const list = usePointsList({ currencyCode: code, hasExpiredAt: true });
  // Joins the pages fetched so far into one array, which feeds both the rows and today's sum.
  const grants = list.data?.pages.flatMap(({ items }) => items) ?? [];
  const expiringToday = getExpiringToday(grants, clock.now());

  // The bottom inset is added to the list's padding, so the last row can scroll clear of the
  // system bar while the list itself reaches the screen's edge.
  return (
    <>
      <BackButtonHeader />
      <LegendList
        data={grants}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <FreeKepRow item={item} />}
        estimatedItemSize={66}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
        onEndReachedThreshold={0.5}
        onEndReached={() => {
          // The list can report its end more than once, so a page already on its way must not be
          // requested again.
          if (list.hasNextPage && !list.isFetchingNextPage) void list.fetchNextPage();
        }}
        ListHeaderComponent={
          <View style={styles.header}>
            <Typography variant="heading1" role="heading">
              {t('kepPromotionExpired.titleCount', {
                count: held,
                unit: getCurrencyLabel(t, code, held),
              })}
            </Typography>
            {expiringToday > 0 && (
              <Typography variant="body1" color={colors.iap.red}>
                {t('kepPromotionExpired.expiringTodayCount', { count: expiringToday })}
              </Typography>
            )}
            <Typography variant="caption" color={colors.white[60]}>
              {t('kepPromotionExpired.useBeforeExpireUnit', { unit: getCurrencyLabel(t, code) })}
            </Typography>
          </View>
        }
        ListFooterComponent={
          list.isFetchingNextPage ? <ActivityIndicator color={colors.white[60]} /> : null
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: { gap: 4, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
});
