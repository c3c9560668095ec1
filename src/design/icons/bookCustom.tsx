/*
 * An open book drawn without `icon()`, so its colour comes from `stroke` and its line does not
 * adapt to the size.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '../colors';

/** Heavier than the set's own book, to stand beside small text. */
export function IcBookOutline20Custom({ stroke = colors.white[100], ...rest }: SvgProps) {
  // The 20-unit grid is stretched to 24 points, so the line of 2 comes out 2.4 thick.
  return (
    <Svg width={24} height={24} viewBox="0 0 20 20" fill="none" {...rest}>
      <Path
        d="M10 5C8.6 3.95 6.3 3.6 3.5 3.6a1 1 0 0 0-1 1v8.9a1 1 0 0 0 1 1c2.8 0 5.1.4 6.5 1.3 1.4-.9 3.7-1.3 6.5-1.3a1 1 0 0 0 1-1V4.6a1 1 0 0 0-1-1c-2.8 0-5.1.35-6.5 1.4Zm0 0v10.8"
        stroke={stroke}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
