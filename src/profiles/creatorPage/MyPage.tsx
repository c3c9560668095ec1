import { useAuthMe } from '@/core/auth/authQueries';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { CreatorDetailTemplate } from './CreatorDetailTemplate';

/** The signed-in user's own page, a tab of the app. */
export function MyPage() {
  const handle = useAuthMe().data?.handle ?? '';
  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <CreatorDetailTemplate handle={handle} />
    </DefaultTemplate>
  );
}
