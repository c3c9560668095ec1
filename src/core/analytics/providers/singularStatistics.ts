/*
 * Reports events, users and purchases to the attribution service. The user id is also kept in the
 * device store, because the service is given it at its start, before anyone has called setUserId
 * in that run.
 */
import { STORAGE_KEYS } from '@/core/constants';
import { SingularLinkParser } from '@/core/links/SingularLinkParser';
import { quietly } from '@/core/quietly';
import { attribution } from '@/platform/attribution';
import { deviceStore } from '@/platform/deviceStore';

import { nothing, type Provider, StatisticsProvider } from './provider';

/**
 * Every purchase is logged under this one name, whatever the product.
 */
const PURCHASE_EVENT = '__iap__';

export const singularStatistics: Provider = {
  name: StatisticsProvider.SINGULAR,
  init: () =>
    quietly('Failed to initialize Singular:', async () => {
      // Has to be read before start, which takes the id as an option.
      const userId = await deviceStore.getItem(STORAGE_KEYS.SINGULAR_USER_ID);
      attribution.start({ userId, onLink: (link) => void SingularLinkParser.execute(link) });
    }),
  logEvent: (event, properties) =>
    quietly('Failed to log Singular event:', () => attribution.logEvent(event, properties)),
  reset: () =>
    quietly('Failed to reset Singular user ID:', async () => {
      attribution.setUserId(null);
      // Without this the next start would hand over the id of the user who has left.
      await deviceStore.removeItem(STORAGE_KEYS.SINGULAR_USER_ID);
    }),
  setUserId: (userId) =>
    quietly('Failed to set Singular user ID:', async () => {
      attribution.setUserId(userId);
      await deviceStore.setItem(STORAGE_KEYS.SINGULAR_USER_ID, userId);
    }),
  flush: nothing,
  // The transaction id and the product id are not passed on.
  async logPurchase({ price, currency, receiptDetail, signature }) {
    try {
      attribution.logPurchase(PURCHASE_EVENT, { price, currency, receiptDetail, signature });
    } catch {
      // The purchase itself has succeeded; nobody is waiting for this.
    }
  },
};
