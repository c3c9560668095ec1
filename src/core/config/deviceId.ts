import { newUuid } from '@/core/uuid';
import { deviceStore } from '@/platform/deviceStore';

async function findOrCreate(): Promise<string> {
  const stored = await deviceStore.getItem('deviceId');
  if (stored) return stored;
  const deviceId = newUuid();
  await deviceStore.setItem('deviceId', deviceId);
  return deviceId;
}

let lookup: Promise<string> | undefined;

/** The id that the app gives this device; it lasts as long as the app's stored data. */
export function getDeviceId(): Promise<string> {
  lookup ??= findOrCreate().finally(() => (lookup = undefined));
  return lookup;
}
