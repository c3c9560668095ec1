import { newUuid } from '@/core/uuid';
import { deviceStore } from '@/platform/deviceStore';

const KEY = 'deviceId';

/** Nothing before the first start has made one, or when the device cannot be read. */
export function storedDeviceId(): Promise<string | null> {
  return deviceStore.getItem(KEY).catch(() => null);
}

async function findOrCreate(): Promise<string> {
  const stored = await deviceStore.getItem(KEY);
  if (stored) return stored;
  const deviceId = newUuid();
  await deviceStore.setItem(KEY, deviceId);
  return deviceId;
}

let lookup: Promise<string> | undefined;

/** The id that the app gives this device; it lasts as long as the app's stored data. */
export function getDeviceId(): Promise<string> {
  lookup ??= findOrCreate().finally(() => (lookup = undefined));
  return lookup;
}
