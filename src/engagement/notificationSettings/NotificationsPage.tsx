/*
 * Wraps the notification settings in the app's page frame, without its bottom edge.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { NotificationsTemplate } from './NotificationsTemplate';

export function NotificationsPage() {
  return (
    <DefaultTemplate showBottomEdge={false}>
      <NotificationsTemplate />
    </DefaultTemplate>
  );
}
