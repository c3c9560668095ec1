/** What the made-up store sells, in US cents. The local server sells the same. */
export const LOCAL_PACKS = [
  { id: 'keps_100', title: '100 keps', price: 99 },
  { id: 'keps_520', title: '520 keps', price: 499 },
  { id: 'keps_1300', title: '1,300 keps', price: 999 },
  { id: 'keps_2600', title: '2,600 keps', price: 1799 },
  { id: 'keps_4100', title: '4,100 keps', price: 2499 },
  { id: 'keps_520_welcome', title: '520 keps, welcome offer', price: 249 },
  { id: 'keps_1300_welcome', title: '1,300 keps, welcome offer', price: 499 },
  { id: 'keps_2600_welcome', title: '2,600 keps, welcome offer', price: 899 },
] as const;

export type LocalPack = (typeof LOCAL_PACKS)[number];

export const priceText = (cents: number) => `$${(cents / 100).toFixed(2)}`;
