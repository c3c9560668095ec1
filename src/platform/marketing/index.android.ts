/*
 * Hands the marketing calls to the Braze SDK, with the key and endpoint read from the settings
 * once, as the module loads.
 */
import Braze from '@braze/react-native-sdk';

import { settings } from '@/settings';

import type { Marketing } from './types';

const { apiKey, endpoint } = settings.braze;

export const marketing: Marketing = {
  isConfigured: apiKey !== '' && endpoint !== '',
  start: () => Braze.initialize(apiKey, endpoint),
  logEvent: (name, properties) => Braze.logCustomEvent(name, properties),
  changeUser: (userId) => Braze.changeUser(userId),
  wipe() {
    Braze.wipeData();
    // `wipeData` leaves the SDK disabled, so this has to come second; the other order would end
    // with it off.
    Braze.enableSDK();
  },
  registerPushToken: (token) => Braze.registerPushToken(token),
  flush: () => Braze.requestImmediateDataFlush(),
};
