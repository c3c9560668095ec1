import { queryOptions, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';
import { store } from '@/platform/store';
import { settings } from '@/settings';

import { ProductApi } from './ProductApi';
import { type Product, PurchaseChannel, type ServerProduct } from './productRecords';
import { resolveIapProductId } from './storeRecords';
import { isInUS } from './useVerifyUS';

export const productKeys = {
  products: ['products'] as const,
  iapProducts: ['iap-products'] as const,
};

/** Whoever cannot open the checkout page is not offered to pay there. */
const hasCheckout = settings.pages.checkout !== '';

const productsQuery = queryOptions({
  queryKey: productKeys.products,
  queryFn: async () =>
    ProductApi.getProducts({
      channel: PurchaseChannel.ANDROID_APP,
      isWeb: hasCheckout && (await isInUS()),
    }),
});

/** The packs as our server sells them, from the cache if they are there. */
export async function findProducts(): Promise<ServerProduct[]> {
  return (await queryClient.ensureQueryData(productsQuery)).items;
}

/** Leaves out what the store does not sell on this phone. */
async function getIapProducts(): Promise<Product[]> {
  const { items } = await queryClient.fetchQuery(productsQuery);
  if (items.length === 0) return [];
  const sold = await store.products(items.map(({ store_product_id }) => store_product_id));
  return sold
    .flatMap((iap) => {
      const id = resolveIapProductId(iap);
      const product = items.find(({ store_product_id }) => store_product_id === id);
      return product ? [{ ...product, iap }] : [];
    })
    .sort((a, b) => a.price - b.price);
}

/** The packs that can be bought, the cheapest first. */
export function useIapGetProducts() {
  return useQuery({ queryKey: productKeys.iapProducts, queryFn: getIapProducts });
}

/** After a purchase: the welcome offer is over then. */
export function refreshProducts(): void {
  void queryClient.invalidateQueries({ queryKey: productKeys.products });
  void queryClient.invalidateQueries({ queryKey: productKeys.iapProducts });
}
