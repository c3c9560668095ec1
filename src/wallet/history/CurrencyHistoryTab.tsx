/*
 * Lists point entries under three filter tabs, page by page. The chosen tab's currency code goes
 * into the history query, whose loaded pages are flattened into one list. Reaching the end of the
 * list asks for the next page.
 */
import { LegendList } from '@legendapp/list/react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { usePointHistory } from '@/wallet/pointQueries';

import { UsageItem } from './UsageItem';

/**
 * The code doubles as query filter and as selection mark: `undefined` stands for all currencies,
 * and matches the initial state, so the first tab starts selected.
 */
const filters = [
  { label: 'history.tabAll', code: undefined },
  { label: 'history.tabKeps', code: CurrencyCode.KEP },
  { label: 'history.tabChats', code: CurrencyCode.MESSAGE },
] as const;

/**
 * Defined outside the component to keep one identity; a function made on each render would count
 * as a new component and remount every separator.
 */
const Gap = () => <View style={styles.gap} />;

/** What came in and what was spent. */
export function CurrencyHistoryTab() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState<CurrencyCode>();
  // Each code has its own cache entry, so going back to an earlier tab can show its pages at once.
  const history = usePointHistory(chosen);
  const entries = history.data?.pages.flatMap(({ items }) => items) ?? [];

  // The tabs and placeholders sit in the list header, so they scroll with the entries and remain
  // there when the list is empty. The placeholders appear during a first load without data, not
  // while further pages arrive.
  return (
    <LegendList
      data={entries}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <UsageItem
          title={item.name}
          usagePoint={item.total_amount}
          createdAt={item.created_at}
          expiredAt={item.expired_at}
          currencyCode={item.currency_code}
        />
      )}
      ItemSeparatorComponent={Gap}
      estimatedItemSize={88}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
      onEndReached={() => {
        // The end can be reached again while a request is still running. Waiting for `isFetching`
        // keeps a next page from colliding with a refetch of the pages already loaded.
        if (history.hasNextPage && !history.isFetching) void history.fetchNextPage();
      }}
      ListHeaderComponent={
        <>
          <View role="tablist" style={styles.filters}>
            {filters.map(({ label, code }) => (
              <Touchable
                key={label}
                role="tab"
                aria-selected={code === chosen}
                onPress={() => setChosen(code)}
                style={[styles.filter, code === chosen && styles.chosen]}
              >
                <Typography
                  variant="button2"
                  color={code === chosen ? colors.black[100] : colors.white[60]}
                >
                  {t(label)}
                </Typography>
              </Touchable>
            ))}
          </View>
          {history.isLoading &&
            [1, 2, 3, 4, 5].map((key) => (
              <Skeleton key={key} height={78} borderRadius={10} style={styles.loading} />
            ))}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  filters: { flexDirection: 'row', gap: 8, padding: 16 },
  filter: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.white[20],
    borderRadius: 22,
  },
  chosen: { borderColor: colors.white[100], backgroundColor: colors.white[100] },
  gap: { height: 8 },
  loading: { marginHorizontal: 16, marginBottom: 16 },
});
