/*
 * Frames the list of blocks without a bottom edge; the template pads the bottom itself.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { ManageBlocksTemplate } from './ManageBlocksTemplate';

export function ManageBlocksPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <ManageBlocksTemplate />
    </DefaultTemplate>
  );
}
