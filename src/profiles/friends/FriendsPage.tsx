/*
 * Sets the friends screen in the standard frame without a bottom edge; its list of friends pads
 * itself by the bottom inset.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { FriendsTemplate } from './FriendsTemplate';

export function FriendsPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <FriendsTemplate />
    </DefaultTemplate>
  );
}
