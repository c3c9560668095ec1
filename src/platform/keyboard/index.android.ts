import {
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';

import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  Provider: KeyboardProvider,
  useHeight() {
    const { height } = useReanimatedKeyboardAnimation();
    return useDerivedValue(() => -height.get());
  },
  onChange(listener) {
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', (event) => listener(event.height)),
      KeyboardEvents.addListener('keyboardWillHide', () => listener(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
  dismiss: () => void KeyboardController.dismiss(),
};
