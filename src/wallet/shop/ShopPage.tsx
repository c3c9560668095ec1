import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { StyleSheet } from 'react-native';

import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { ReachableView } from '@/design/frames/ReachableView';

import { ShopTemplate } from './ShopTemplate';

export function ShopPage() {
  const { tab } = useLocalSearchParams<{ tab?: string }>();
  const isFocused = useIsFocused();
  return (
    <DefaultTemplate showBottomEdge={false}>
      {/* The games lie over the shop and let it show through. */}
      <ReachableView isReachable={isFocused} style={styles.shop}>
        {/* A link to another tab may come while the shop is open. */}
        <ShopTemplate key={tab} />
      </ReachableView>
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ shop: { flex: 1 } });
