function parts(version: unknown): number[] {
  return (typeof version === 'string' ? version : '').split('.').map((part) => Number(part) || 0);
}

/** 1 when `a` is at least `b`, 0 when it is older. */
export function compareVersions(a: unknown, b: unknown): 0 | 1 {
  const left = parts(a);
  const right = parts(b);
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : 0;
  }
  return 1;
}
