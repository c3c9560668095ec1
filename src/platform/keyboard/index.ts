/*
 * Joins the height that `localKeyboard` keeps to React Native's own way of dismissing a keyboard.
 */
import { Keyboard as SystemKeyboard } from 'react-native';

import { AvoidingView } from './AvoidingView';
import { getHeight, onChange, useHeight } from './localKeyboard';
import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  AvoidingView,
  useHeight,
  onChange,
  getHeight,
  dismiss: () => SystemKeyboard.dismiss(),
};
