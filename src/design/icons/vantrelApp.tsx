/*
 * Fills a square with a diagonal gradient and lays a white shape over it, whose inner figure the
 * even-odd fill leaves open. The colours are fixed, which is why the props leave out `color`.
 */
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { colors } from '../colors';

import type { IconProps } from './icon';

/** The app's launcher icon. */
export function IcVantrelApp({ size = 36, ...rest }: Omit<IconProps, 'color'>) {
  // The gradient is found by its id, so the id and the `url(#…)` must change together. A `width`
  // or `height` among the props wins over `size`.
  return (
    <Svg viewBox="0 0 24 24" width={size} height={size} {...rest}>
      <Defs>
        <LinearGradient id="vantrelApp" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.primary.pinkLight} />
          <Stop offset="1" stopColor={colors.gradient.c841f3} />
        </LinearGradient>
      </Defs>
      <Path fill="url(#vantrelApp)" d="M0 0h24v24H0z" />
      <Path
        fill="#fff"
        fillRule="evenodd"
        d="M6.23 6.09h11.49a2.11 2.11 0 0 1 1.77 3.25l-5.72 8.86a2.1 2.1 0 0 1-3.54.01L4.46 9.35A2.11 2.11 0 0 1 6.23 6.1m3.1 4.36c0 1.5 1.87 2.65 2.67 3.2.8-.55 2.67-1.7 2.67-3.2 0-.85-.65-1.5-1.43-1.5-.5 0-.94.25-1.24.65-.29-.4-.74-.65-1.24-.65-.78 0-1.43.65-1.43 1.5"
      />
    </Svg>
  );
}
