import { Platform, type TextStyle } from 'react-native';

const percentToLetterSpacing = (percent: number, size: number) => (size * percent) / 100;

// Letters that our fonts lack (Japanese, Arabic) come from the system; a browser has to be told.
const fallback = Platform.OS === 'web' ? ", 'Noto Sans KR Variable', sans-serif" : '';

const WEIGHTS = {
  'Montserrat-ExtraBold': '800',
  'Montserrat-Bold': '700',
  'Montserrat-SemiBold': '600',
  'PlusJakartaSans-Bold': '700',
  'PlusJakartaSans-SemiBold': '600',
  'PlusJakartaSans-Medium': '500',
  'PlusJakartaSans-MediumItalic': '500',
} as const;
type Font = keyof typeof WEIGHTS;

// Android leaves room for the tallest letter of a font, a quarter more than a line has in a browser.
const tight: TextStyle = Platform.OS === 'android' ? { includeFontPadding: false } : {};

/** For a style of its own; the weight is for letters that come from another font. */
export const font = (name: Font) => ({
  fontFamily: name + fallback,
  fontWeight: WEIGHTS[name],
  ...tight,
});

const face = (name: Font, fontSize: number, spacingPercent?: number) => ({
  ...font(name),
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

type VariantStyle = Pick<
  TextStyle,
  'fontFamily' | 'fontWeight' | 'fontSize' | 'letterSpacing' | 'lineHeight'
>;

export const AiChatTypographyStyle: Readonly<Record<TypographyVariant, VariantStyle>> = styles;
