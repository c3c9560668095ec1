/*
 * Signs a user in with what the provider returned. The stored device id, the place and the time
 * zone go along with the request, and the tokens in the answer are stored before the caller sees
 * the result.
 */
import { storedDeviceId } from '@/core/device/deviceId';
import { storedLocation } from '@/core/network/geoApi';
import { deviceFacts } from '@/platform/deviceFacts';

import { AuthApi } from './AuthApi';
import { storeTokens } from './session';
import type { SignInProvider, SnsLoginRequest, SnsLoginResult } from './signInRecords';

type Credentials = Pick<SnsLoginRequest, 'provider_account_id' | 'name' | 'email' | 'id_token'>;

/** Exchanges what the provider knows of the user for a session of ours. */
export async function signIn(
  provider: SignInProvider,
  credentials: Credentials,
): Promise<SnsLoginResult> {
  // Both are only read here: a device that has no id yet signs in without one.
  const [deviceId, location] = await Promise.all([storedDeviceId(), storedLocation()]);
  const result = await AuthApi.postSnsLogin(provider, {
    ...credentials,
    ...(deviceId && { device_id: deviceId }),
    ...(location && { country: location.country, region: location.region, city: location.city }),
    timezone: deviceFacts.timeZone(),
  });
  // A failed write rejects signIn too, so a caller that gets a result can count on stored tokens.
  await storeTokens(result);
  return result;
}
