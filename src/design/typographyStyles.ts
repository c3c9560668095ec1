import { Platform, type TextStyle } from 'react-native';

const percentToLetterSpacing = (percent: number, size: number) => (size * percent) / 100;

// Letters that our fonts lack (Japanese, Arabic) come from the system; a browser has to be told.
const fallback = Platform.OS === 'web' ? ', sans-serif' : '';

const face = (fontFamily: string, fontSize: number, spacingPercent?: number) => ({
  fontFamily: fontFamily + fallback,
  fontSize,
  ...(spacingPercent !== undefined && {
    letterSpacing: percentToLetterSpacing(spacingPercent, fontSize),
  }),
});

const styles = {
  display: face('Montserrat-ExtraBold', 32, -2),
  heading1: face('Montserrat-Bold', 28, -2),
  heading2: face('Montserrat-Bold', 22, -2),
  heading3: face('Montserrat-Bold', 18, -2),
  profile1: face('Montserrat-Bold', 20, -1),
  profile2: face('Montserrat-Bold', 16, -1),
  profile3: face('Montserrat-SemiBold', 15, -1),
  body1: face('PlusJakartaSans-SemiBold', 16),
  body2: face('PlusJakartaSans-Medium', 16),
  caption: face('PlusJakartaSans-Medium', 14),
  smallCaption: face('PlusJakartaSans-Medium', 12),
  listCell: face('PlusJakartaSans-Bold', 16),
  chat: { ...face('PlusJakartaSans-Medium', 14), lineHeight: 18 },
  bio: face('PlusJakartaSans-MediumItalic', 12),
  button1: face('PlusJakartaSans-Bold', 16),
  button2: face('PlusJakartaSans-Bold', 14),
};

export type TypographyVariant = keyof typeof styles;

type VariantStyle = Pick<TextStyle, 'fontFamily' | 'fontSize' | 'letterSpacing' | 'lineHeight'>;

export const AiChatTypographyStyle: Readonly<Record<TypographyVariant, VariantStyle>> = styles;
