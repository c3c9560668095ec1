/*
 * Sets the list of followed creators in the standard frame, with the bottom edge switched off.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { FollowingListTemplate } from './FollowingListTemplate';

export function FollowingListPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <FollowingListTemplate />
    </DefaultTemplate>
  );
}
