import { skipToken, useQuery } from '@tanstack/react-query';

import { useQueryState } from '@/core/network/useQueryState';
import { ProductApi } from '@/wallet/products/ProductApi';

import { PurchaseStatus } from './purchaseRecords';

const ORDER_NUMBER_KEY = ['orderNumber'];
const READ_AGAIN = 2000;

/** The order by card that the shop waits for. */
export function useOrderNumber() {
  const [orderNumber, setOrderNumber] = useQueryState<string | null>({
    key: ORDER_NUMBER_KEY,
    initialValue: null,
  });
  return { orderNumber, setOrderNumber };
}

/** Reads an order until its bank has answered. */
export function useGetPurchase(orderNumber: string | null) {
  return useQuery({
    queryKey: ['purchase', orderNumber],
    queryFn: orderNumber ? () => ProductApi.getPurchase(orderNumber) : skipToken,
    refetchInterval: ({ state: { data } }) =>
      !data || data.item.status === PurchaseStatus.PENDING ? READ_AGAIN : false,
  });
}

/** The promotions of the option that is being paid for by card, for the checkout page. */
export const PROMOTION_ID_QUERY_KEY = ['promotionId'];
