/*
 * Frames the waiting template and gives both screen edges the colour of the background, so that
 * the page is one even surface.
 */
import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MidNightCallWaitingTemplate } from './MidNightCallWaitingTemplate';

const color = colors.gray[8];

export function MidNightCallWaitingPage() {
  return (
    <DefaultTemplate
      topEdgeColor={color}
      bottomEdgeColor={color}
      style={{ backgroundColor: color }}
    >
      <MidNightCallWaitingTemplate />
    </DefaultTemplate>
  );
}
