import { createElement } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';

import type { Keyboard } from './types';

let target = 0;
const listeners = new Set<(height: number) => void>();

function moveTo(next: number) {
  target = next;
  listeners.forEach((listener) => listener(next));
}

KeyboardEvents.addListener('keyboardWillShow', (event) => moveTo(event.height));
KeyboardEvents.addListener('keyboardWillHide', () => moveTo(0));

export const keyboard: Keyboard = {
  AvoidingView: (props) => createElement(KeyboardAvoidingView, { automaticOffset: true, ...props }),
  useHeight() {
    const { height } = useReanimatedKeyboardAnimation();
    return useDerivedValue(() => -height.get());
  },
  onChange(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  getHeight: () => target,
  dismiss: () => void KeyboardController.dismiss(),
};
