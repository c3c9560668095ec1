/*
 * Starts the system's feedback and returns at once, without telling whether it was felt.
 */
import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
} from 'expo-haptics';
import { Vibration } from 'react-native';

import type { Haptics } from './types';

/**
 * A rejection that nobody catches would be reported as unhandled; here it ends quietly, and `void`
 * leaves callers nothing to wait for.
 */
const play = (feedback: Promise<void>) => void feedback.catch(() => undefined);

export const haptics: Haptics = {
  tick: () => play(performAndroidHapticsAsync(AndroidHaptics.Clock_Tick)),
  impact: () => play(impactAsync(ImpactFeedbackStyle.Medium)),
  success: () => play(notificationAsync(NotificationFeedbackType.Success)),
  vibrate: (pattern) => Vibration.vibrate(pattern),
};
