import { Image } from 'react-native';

import kep from '@/assets/image/slot_kep.webp';
import present from '@/assets/image/slot_present.webp';
import santa from '@/assets/image/slot_santa.webp';
import snowman from '@/assets/image/slot_snowman.webp';
import socks from '@/assets/image/slot_socks.webp';
import tree from '@/assets/image/slot_tree.webp';

import { GameResultTier } from './gameRecords';

/** In the order in which they stand on a reel. */
export const TIERS: readonly GameResultTier[] = Object.values(GameResultTier);

const pictures = { 1: kep, 2: snowman, 3: socks, 4: present, 5: tree, 6: santa };

/** Where a tier's symbol stands among the others; an unknown tier shows the first. */
export const positionOf = (tier: string): number =>
  Math.max(
    0,
    TIERS.findIndex((each) => each === tier),
  );

export function GameSymbol({ tier, size }: { tier: string; size: number }) {
  const source = pictures[TIERS[positionOf(tier)] ?? GameResultTier.TIER_1];
  return <Image source={source} style={{ width: size, height: size }} aria-hidden />;
}
