import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Skeleton } from '@/design/images/Skeleton';
import { useIapGetProducts } from '@/wallet/products/productQueries';
import type { Product } from '@/wallet/products/productRecords';

import { PointItem } from './PointItem';

const ROWS = 5;

export function PurchaseTab({ onBuy }: { onBuy: (product: Product) => void }) {
  const { data: products, isLoading } = useIapGetProducts();
  const { bottom } = useSafeAreaInsets();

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
    <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}>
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
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  loading: { gap: 16 },
});
