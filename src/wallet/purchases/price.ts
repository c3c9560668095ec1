/** A price in cents as the analytics want it: 499 gives "4.99" and 4.99. */
export function priceOf(cents: number) {
  const price = (cents / 100).toFixed(2);
  return { price, value: Number(price) };
}
