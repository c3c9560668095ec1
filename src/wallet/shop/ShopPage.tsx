import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { ShopTemplate } from './ShopTemplate';

export function ShopPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <ShopTemplate />
    </DefaultTemplate>
  );
}
