/*
 * Builds ids from the clock and ten random bytes, so ids of different milliseconds sort by time as
 * text.
 */
import { getRandomValues } from 'expo-crypto';

import { clock } from '@/platform/clock';

/** A UUID of version 7: the time first, then chance. */
export function newUuid(): string {
  // Padded to 12 hex digits, since the fixed positions below depend on it.
  const time = clock.now().toString(16).padStart(12, '0');
  const random = Array.from(getRandomValues(new Uint8Array(10)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  // Keeps two random bits and sets the top ones to 10: f becomes b, 4 becomes 8.
  const variant = ((parseInt(random.charAt(3), 16) & 3) | 8).toString(16);
  const digits = `${time}7${random.slice(0, 3)}${variant}${random.slice(4, 19)}`;
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}
