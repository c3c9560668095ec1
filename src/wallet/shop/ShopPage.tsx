import { useLocalSearchParams } from 'expo-router';

import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { ShopTemplate } from './ShopTemplate';

export function ShopPage() {
  const { tab } = useLocalSearchParams<{ tab?: string }>();
  return (
    <DefaultTemplate showBottomEdge={false}>
      {/* A link to another tab may come while the shop is open. */}
      <ShopTemplate key={tab} />
    </DefaultTemplate>
  );
}
