/**
 * Everything the server knows: maps by id that hold plain JSON. Each resource declares its own
 * slice in its own file, its type with `declare module './state'` and its rows with `declareSlice`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the resources fill it
export interface State {}

const seeds = new Map<keyof State, () => object>();

/** A new server starts with what `seed` returns. */
export function declareSlice<Name extends keyof State>(name: Name, seed: () => State[Name]): void {
  seeds.set(name, seed);
}

/** What a new server starts with; every call makes records of its own. */
export function createSeedState(): State {
  const slices = [...seeds].map(([name, seed]) => [name, structuredClone(seed())]);
  return Object.fromEntries(slices) as State;
}

export function byId<T extends { id: string }>(rows: T[]): Record<string, T> {
  return Object.fromEntries(rows.map((row) => [row.id, row]));
}
