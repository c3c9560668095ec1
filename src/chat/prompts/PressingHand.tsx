/*
 * Draws the hand as one SVG path; the view box has the same 60 by 66 as the drawn size, so one
 * path unit is one layout unit.
 */
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/design/colors';

const HAND =
  'M22 8c0-3.3 2.2-6 5-6s5 2.7 5 6v17c1-1.6 2.6-2.5 4.5-2.5 2.3 0 4.2 1.5 4.8 3.5.9-.9 2.1-1.5 3.5-1.5 2.2 0 4.1 1.4 4.8 3.4.8-.6 1.8-.9 2.9-.9 2.8 0 5 2.2 5 5V46c0 10-8 18-18 18h-4c-6 0-10.6-2.6-14-7.400L9.6 39.500c-1.7-2.5-1.2-5.6 1-7.2 2.2-1.6 5.2-1.2 7 .9L22 38Z';

export function PressingHand() {
  return (
    <Svg width={60} height={66} viewBox="0 0 60 66">
      <Path d={HAND} fill={colors.white[100]} stroke={colors.black[100]} strokeWidth={2} />
    </Svg>
  );
}
