/*
 * Puts the referral template into the default frame without its bottom edge, as the template
 * leaves that space itself.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { EarnUpToKepsTemplate } from './EarnUpToKepsTemplate';

export function EarnUpToKepsPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <EarnUpToKepsTemplate />
    </DefaultTemplate>
  );
}
