/*
 * Passes attribution data to the Singular library on Android. Unless both keys are set, no method
 * calls the library, so callers need no check of their own.
 */
import { Singular, SingularAndroidPurchase, SingularConfig } from 'singular-react-native';

import { settings } from '@/settings';

import type { Attribution } from './types';

const { apiKey, secretKey, facebookAppId } = settings.singular;
const isConfigured = apiKey !== '' && secretKey !== '';

export const attribution: Attribution = {
  start({ userId, onLink }) {
    if (!isConfigured) return;
    const config = new SingularConfig(apiKey, secretKey).withSingularLink(onLink);
    // The optional parts must be in the config before `init` receives it.
    if (facebookAppId !== '') config.withFacebookAppId(facebookAppId);
    if (userId !== null) config.withCustomUserId(userId);
    Singular.init(config);
  },
  // Going through JSON drops undefined values and turns a `Date` into its ISO text, as in
  // '1970-01-01T00:00:00.000Z'.
  logEvent(name, properties) {
    // Only JSON values can cross to the native side.
    const args = JSON.parse(JSON.stringify(properties)) as Record<string, string>;
    if (isConfigured) Singular.eventWithArgs(name, args);
  },
  setUserId(userId) {
    if (!isConfigured) return;
    if (userId === null) Singular.unsetCustomUserId();
    else Singular.setCustomUserId(userId);
  },
  logPurchase(name, { price, currency, receiptDetail, signature }) {
    if (!isConfigured) return;
    Singular.inAppPurchase(
      name,
      new SingularAndroidPurchase(price, currency, receiptDetail, signature),
    );
  },
};
