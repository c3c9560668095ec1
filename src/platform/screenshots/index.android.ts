/*
 * Passes screenshot events on from expo-screen-capture, and wraps the subscription's removal in a
 * function.
 */
import { addScreenshotListener } from 'expo-screen-capture';

import type { Screenshots } from './types';

export const screenshots: Screenshots = {
  onTaken(listener) {
    const subscription = addScreenshotListener(listener);
    return () => subscription.remove();
  },
};
