/*
 * Draws text in a named variant, whose size, line height and letter spacing single props can
 * replace.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';

import { direction } from '@/platform/direction';

import { colors } from './colors';
import { AiChatTypographyStyle, type TypographyVariant } from './typographyStyles';

export interface TypographyProps extends TextProps {
  variant: TypographyVariant;
  color?: string;
  align?: TextStyle['textAlign'];
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
}

export function Typography({
  variant,
  color = colors.white[100],
  align = 'left',
  fontSize,
  lineHeight,
  letterSpacing,
  style,
  ...rest
}: TypographyProps) {
  const base = AiChatTypographyStyle[variant] as
    (typeof AiChatTypographyStyle)[TypographyVariant] | undefined;
  // The types rule this out, so it catches variants that reach here unchecked, before
  // `base.fontSize` would fail with a less telling error.
  if (!base) throw new Error(`[RN] Invalid typography variant [${variant}]`);

  // Later styles win: the variant, then the props, then the caller's `style`, which can override
  // even color and alignment. A `textAlign` given there does not pass through `direction`.
  return (
    <Text
      {...rest}
      style={[
        base,
        {
          fontSize: fontSize ?? base.fontSize,
          lineHeight: lineHeight ?? base.lineHeight,
          letterSpacing: letterSpacing ?? base.letterSpacing,
          color,
          textAlign: direction.textAlign(align),
        },
        style,
      ]}
    />
  );
}
