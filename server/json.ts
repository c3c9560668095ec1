export type JsonRecord = Record<string, unknown>;

export function isRecord(value: unknown): value is JsonRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The row with an id that a request names; names that every object has are no rows. */
export function rowOf<T>(rows: Record<string, T>, id: string): T | undefined {
  return Object.hasOwn(rows, id) ? rows[id] : undefined;
}

/** Changes `target` as a JSON merge patch says: null removes, records are merged, all else replaces. */
export function mergePatch(target: JsonRecord, patch: JsonRecord): void {
  for (const [key, value] of Object.entries(patch)) {
    if (key === '__proto__') continue;
    const before = target[key];
    if (value === null) delete target[key];
    else if (isRecord(value)) {
      const inner = isRecord(before) ? before : {};
      target[key] = inner;
      mergePatch(inner, value);
    } else target[key] = value;
  }
}
