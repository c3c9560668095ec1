import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MoreTemplate } from './MoreTemplate';

export function MorePage() {
  return (
    <DefaultTemplate bottomEdgeColor={undefined}>
      <BackButtonHeader />
      <MoreTemplate />
    </DefaultTemplate>
  );
}
