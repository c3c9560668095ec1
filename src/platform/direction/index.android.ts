/*
 * Passes a wished direction on to the system; `isRtl` and the styles keep what was read at load,
 * whatever is requested since.
 */
import { I18nManager } from 'react-native';

import type { Direction } from './types';

export const direction: Direction = {
  isRtl: I18nManager.isRTL,
  request(isRtl) {
    I18nManager.allowRTL(isRtl);
    I18nManager.forceRTL(isRtl);
  },
  rootProps: { style: { direction: I18nManager.isRTL ? 'rtl' : 'ltr' } },
  ltrProps: { style: { direction: 'ltr' } },
  textAlign: (align) => align, // the system swaps left and right itself
};
