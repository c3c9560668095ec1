/*
 * Wraps Mixpanel's client in the app's own interface. The token is read at each call of
 * `createClient`, and a caller gets the client only after its `init` has finished, so no event can
 * be tracked before that.
 */
import { Mixpanel } from 'mixpanel-react-native';

import { settings } from '@/settings';

import type { ProductAnalytics } from './types';

export const productAnalytics: ProductAnalytics = {
  async createClient() {
    if (settings.mixpanelToken === '') return undefined;
    const trackAutomaticEvents = false;
    const client = new Mixpanel(settings.mixpanelToken, trackAutomaticEvents);
    await client.init();
    return {
      track: (event, properties) => client.track(event, properties),
      registerSuperProperties: (properties) => client.registerSuperProperties(properties),
      identify: (userId) => client.identify(userId),
      // Numbers in a profile belong to Mixpanel's people object, not to the client itself.
      increment: (property, amount) => client.getPeople().increment(property, amount),
      reset: () => client.reset(),
      flush: () => client.flush(),
    };
  },
};
