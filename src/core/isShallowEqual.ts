/** Two records with the same values under the same names. */
export function isShallowEqual(one: object, other: object): boolean {
  const before = one as Record<string, unknown>;
  const entries = Object.entries(other);
  return (
    entries.length === Object.keys(one).length &&
    entries.every(([name, value]) => name in before && Object.is(before[name], value))
  );
}
