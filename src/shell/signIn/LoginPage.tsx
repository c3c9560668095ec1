/*
 * Frames the sign-in screen with both template edges off, since LoginTemplate applies the
 * safe-area insets itself.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { LoginTemplate } from './LoginTemplate';

export function LoginPage() {
  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <LoginTemplate />
    </DefaultTemplate>
  );
}
