/*
 * Finds the tracking id in the keychain or, failing that, takes the system's id and tries to keep
 * it there.
 */
import { deviceFacts } from '@/platform/deviceFacts';
import { keychain } from '@/platform/keychain';

/**
 * Service and user name together locate the entry: with either changed, an id kept earlier is not
 * found.
 */
const SERVICE = 'vantrel_service';
const USER_NAME = 'vantrel-user';

async function findOrCreate(): Promise<string> {
  try {
    const stored = await keychain.get(SERVICE, USER_NAME);
    if (stored) return stored;
    const trackingId = await deviceFacts.uniqueId();
    await keychain.set(SERVICE, USER_NAME, trackingId);
    return trackingId;
  } catch (error) {
    console.error('🔴 Keychain error:', error);
    return deviceFacts.uniqueId();
  }
}

let lookup: Promise<string> | undefined;

/** The system's id of this device, looked up once a run. */
export function getTrackingId(): Promise<string> {
  // The promise stays after it settles, so a locked keychain is read and logged once.
  return (lookup ??= findOrCreate());
}
