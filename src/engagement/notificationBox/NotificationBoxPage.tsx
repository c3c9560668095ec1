/*
 * Frames the notification box without edges, because its header adds the top inset itself.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { NotificationBoxTemplate } from './NotificationBoxTemplate';

export function NotificationBoxPage() {
  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <NotificationBoxTemplate />
    </DefaultTemplate>
  );
}
