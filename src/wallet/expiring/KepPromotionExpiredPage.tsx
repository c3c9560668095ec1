/*
 * Frames the list of expiring grants as a page without a bottom edge.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { KepPromotionExpiredTemplate } from './KepPromotionExpiredTemplate';

export function KepPromotionExpiredPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <KepPromotionExpiredTemplate />
    </DefaultTemplate>
  );
}
