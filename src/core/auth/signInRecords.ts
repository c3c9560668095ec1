/**
 * Shapes of what the app and its server exchange about sign-ins, devices and app openings.
 */
export type SignInProvider = 'google' | 'apple';

/**
 * The caller of signIn supplies the account fields; signIn adds the device id, place and time
 * zone.
 */
export interface SnsLoginRequest {
  provider_account_id: string;
  name?: string;
  email: string;
  id_token: string;
  device_id?: string;
  country?: string;
  region?: string;
  city?: string;
  timezone: string;
}

export interface SnsLoginResult {
  access_token: string;
  /**
   * When it is absent, storeTokens leaves the stored refresh token as it is.
   */
  refresh_token?: string;
  user_id?: string;
  /** This sign-in created the account. */
  is_signed_up: boolean;
}

export interface DeviceIdentity {
  os_family: 'android';
  app_version: string;
  app_build_number: string;
  device_id: string;
  tracking_id: string;
  /**
   * From here on deviceIdentity omits a key that has no value.
   */
  fcm_token?: string;
  onesignal_subscription_id?: string;
  country?: string;
  region?: string;
  city?: string;
}

export interface DeviceRegistration extends DeviceIdentity {
  os_version: string;
  timezone: string;
}

export interface AppEventRequest {
  name: 'app_open';
  device_id: string;
  /** ISO 8601 in UTC. */
  evented_at: string;
  device: DeviceIdentity;
}
