/*
 * Frames the menu as a screen to go back from; the entries are those of MoreTemplate, which the
 * tab shows too.
 */
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MoreTemplate } from './MoreTemplate';

export function MorePage() {
  return (
    <DefaultTemplate bottomEdgeColor={colors.black[100]}>
      <BackButtonHeader />
      <MoreTemplate />
    </DefaultTemplate>
  );
}
