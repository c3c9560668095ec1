/*
 * Picks the icon of a currency: a bubble drawn for about the wanted size, or the kep for every
 * other code, a missing one included.
 */
import { colors } from '@/design/colors';
import {
  IcBubbleFill12,
  IcBubbleFill14,
  IcBubbleFill16,
  IcBubbleFill20,
  IcBubbleFill24,
} from '@/design/icons/bubble';
import { SvgIcKepFill20 } from '@/design/icons/kep';

import { isBubbleCurrency } from './currency';

interface CurrencyIconProps {
  currencyCode?: string | null;
  color?: string;
  size?: number;
}

/**
 * Must stay in ascending order, as the first entry that is large enough wins: 13 takes the 14
 * icon. Infinity catches all sizes above 20.
 */
const bubbles = [
  { upTo: 12, Icon: IcBubbleFill12 },
  { upTo: 14, Icon: IcBubbleFill14 },
  { upTo: 16, Icon: IcBubbleFill16 },
  { upTo: 20, Icon: IcBubbleFill20 },
  { upTo: Infinity, Icon: IcBubbleFill24 },
];

export function CurrencyIcon({
  currencyCode,
  color = colors.white[100],
  size = 20,
}: CurrencyIconProps) {
  const bubble = isBubbleCurrency(currencyCode) && bubbles.find(({ upTo }) => size <= upTo);
  const Icon = bubble ? bubble.Icon : SvgIcKepFill20;
  return <Icon size={size} color={color} />;
}
