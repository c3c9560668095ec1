import { StyleSheet } from 'react-native';
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { direction } from '@/platform/direction';

import { colors } from '../colors';

export interface IconProps extends SvgProps {
  color?: string;
  /** Width and height. Without it the icon has the size in its name. */
  size?: number;
}

interface Drawing {
  /** Drawn as a line whose weight suits the size. */
  line?: string;
  solid?: string;
  /** A notification mark, in its own colour. */
  mark?: string;
  /** The icon points along the line of text, so it turns around with it. */
  points?: boolean;
  color?: string;
  grid?: number;
}

/** Makes an icon from a drawing on the 24-unit grid. */
export function icon(defaultSize: number, drawing: Drawing) {
  const { line, solid, mark, points, grid = 24 } = drawing;

  return function Icon({
    color = drawing.color ?? colors.white[100],
    size,
    style,
    ...rest
  }: IconProps) {
    const width = size ?? rest.width ?? defaultSize;
    const height = size ?? rest.height ?? defaultSize;
    const turn = points && direction.isRtl ? `matrix(-1 0 0 1 ${grid} 0)` : undefined;

    return (
      <Svg
        viewBox={`0 0 ${grid} ${grid}`}
        fill="none"
        aria-hidden={rest['aria-label'] === undefined}
        {...rest}
        width={width}
        height={height}
        style={[styles.icon, style]}
      >
        {solid && <Path d={solid} fill={color} fillRule="evenodd" transform={turn} />}
        {line && (
          <Path
            d={line}
            stroke={color}
            strokeWidth={lineWidth(Number(width) || defaultSize)}
            strokeLinecap="round"
            strokeLinejoin="round"
            transform={turn}
          />
        )}
        {mark && <Path d={mark} fill={colors.gradient.ff008a} />}
      </Svg>
    );
  };
}

const styles = StyleSheet.create({
  icon: { flexShrink: 0 }, // a browser would squeeze it in a full row
});

/** Thins out more slowly than the icon shrinks: 1.75 points at 24, 1.375 at 12. */
function lineWidth(size: number) {
  return 24 / size + 0.75;
}
