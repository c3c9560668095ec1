/*
 * Reads balances, point history and point lists through the shared query cache. Each key starts
 * with one of four fixed words, followed by its filters, so one refresh can reach every variant of
 * a query. A known KEP balance can also be written straight into the cache, where `usePoint` and
 * `getKeps` find it.
 */
import { useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';

import { CurrencyCode, type PointBalance } from './currencyRecords';
import { PointApi } from './PointApi';

export const spendable: readonly CurrencyCode[] = [CurrencyCode.KEP, CurrencyCode.MESSAGE];

export const pointKeys = {
  allPoints: ['myPoint'],
  point: (code: CurrencyCode, hasExpiredAt: boolean) => ['myPoint', code, hasExpiredAt],
  allBalances: ['pointBalances'],
  // The order of the codes counts: the same codes in another order make a second cache entry.
  balances: (codes: readonly CurrencyCode[]) => ['pointBalances', codes.join(',')],
  allHistory: ['pointHistory'],
  history: (code?: CurrencyCode) => ['pointHistory', code ?? 'all'],
  allLists: ['pointsList'],
  list: (code?: CurrencyCode, hasExpiredAt?: boolean) => ['pointsList', code, hasExpiredAt],
};

/** After anything that the user paid for or was given. */
export function refreshBalances(): void {
  // Matching is by prefix, so this covers every currency and both expiry variants. Queries in use
  // refetch now, the others when next used.
  void queryClient.invalidateQueries({ queryKey: pointKeys.allPoints });
  void queryClient.invalidateQueries({ queryKey: pointKeys.allBalances });
  void queryClient.invalidateQueries({ queryKey: pointKeys.allHistory });
  void queryClient.invalidateQueries({ queryKey: pointKeys.allLists });
}

/** The server names the new balance with each reply. */
export function updateKepBalance(current_amount: number): void {
  // Touches the entry without expiry data. If no balance is cached, the updater returns
  // `undefined` and the cache stays as it is, so no partial record is created.
  queryClient.setQueryData<PointBalance>(
    pointKeys.point(CurrencyCode.KEP, false),
    (balance) => balance && { ...balance, item: { ...balance.item, current_amount } },
  );
}

/**
 * Shared by the hook and `getKeps`, so both use the same key and request.
 */
const point = (code: CurrencyCode, hasExpiredAt: boolean) => ({
  queryKey: pointKeys.point(code, hasExpiredAt),
  queryFn: () => PointApi.getPoints(code, hasExpiredAt),
});

export function usePoint(code: CurrencyCode = CurrencyCode.KEP, hasExpiredAt = false) {
  return useQuery(point(code, hasExpiredAt));
}

/** The balance, outside a component. */
export const getKeps = () => queryClient.ensureQueryData(point(CurrencyCode.KEP, false));

export function usePointBalances(codes = spendable) {
  return useQuery({
    queryKey: pointKeys.balances(codes),
    queryFn: () => PointApi.getPointBalances({ currency_codes: codes }),
  });
}

export function usePointHistory(code?: CurrencyCode) {
  return useInfiniteCursor({
    queryKey: pointKeys.history(code),
    // `params` here also carries the page size and the filter given below; a filter that changes
    // the answer has to be in the key too.
    queryFn: (params) => PointApi.getPointHistory(params),
    params: { page_size: 10, currency_code: code },
    meta: { subjects: null },
    keepPreviousData: true,
  });
}

export function usePointsList({
  currencyCode,
  hasExpiredAt,
  enabled,
}: { currencyCode?: CurrencyCode; hasExpiredAt?: boolean; enabled?: boolean } = {}) {
  // Refetches on each mount while enabled, even if the cached pages still count as fresh.
  return useInfiniteCursor({
    queryKey: pointKeys.list(currencyCode, hasExpiredAt),
    queryFn: (params) => PointApi.getPointsList(params),
    params: { page_size: 20, currency_code: currencyCode, has_expired_at: hasExpiredAt },
    meta: { subjects: null },
    enabled,
    refetchOnMount: 'always',
  });
}
