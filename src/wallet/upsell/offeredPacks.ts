import type { Product } from '@/wallet/products/productRecords';

const USUAL = ['1300', '2600', '4100'];
/** Whoever has never bought may start smaller. */
const FOR_BEGINNERS = ['520', '1300', '2600'];

/** Up to three packs, in the order given. With two or more, the second is the one recommended. */
export function offeredPacks(products: readonly Product[], hasWelcomeOffer: boolean) {
  const names = hasWelcomeOffer ? FOR_BEGINNERS : USUAL;
  const packs = products.filter(({ name }) => names.includes(name));
  return { packs, best: packs[1], preselected: packs[1] ?? packs[0] };
}
