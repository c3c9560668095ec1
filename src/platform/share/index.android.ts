/*
 * Opens the system's sheet, for a text through React Native and for a picture through
 * expo-sharing.
 */
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  async open(message) {
    const { action, activityType } = await Share.share({ message });
    if (action === Share.dismissedAction) return { action: 'dismissed' };
    // Spreading a missing target adds no key at all.
    return { action: 'shared', ...(activityType && { target: activityType }) };
  },
  openPicture: ({ uri, title }) =>
    shareAsync(uri, { mimeType: 'image/png', UTI: 'public.png', dialogTitle: title }),
};
