import { getRandomValues } from 'expo-crypto';

import { deviceStore } from '@/platform/deviceStore';

/** A UUID of version 7: the time first, then chance. */
function newDeviceId(): string {
  const time = Date.now().toString(16).padStart(12, '0');
  const random = Array.from(getRandomValues(new Uint8Array(10)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  const variant = ((parseInt(random.charAt(3), 16) & 3) | 8).toString(16);
  const digits = `${time}7${random.slice(0, 3)}${variant}${random.slice(4, 19)}`;
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

async function findOrCreate(): Promise<string> {
  const stored = await deviceStore.getItem('deviceId');
  if (stored) return stored;
  const deviceId = newDeviceId();
  await deviceStore.setItem('deviceId', deviceId);
  return deviceId;
}

let lookup: Promise<string> | undefined;

/** The id that the app gives this device; it lasts as long as the app's stored data. */
export function getDeviceId(): Promise<string> {
  lookup ??= findOrCreate().finally(() => (lookup = undefined));
  return lookup;
}
