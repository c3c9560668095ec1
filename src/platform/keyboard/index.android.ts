/*
 * Tells the keyboard's height in two ways: as an animated value that follows the controller
 * library, and as a plain number that the will-show and will-hide events bring through `moveTo`.
 */
import { createElement } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';

import { Emitter } from '@/emitter';

import type { Keyboard } from './types';

let target = 0;
const changes = new Emitter<{ height: [number] }>();

function moveTo(next: number) {
  // Stored before the emit, so a listener that calls `getHeight` already reads the new height.
  target = next;
  changes.emit('height', next);
}

KeyboardEvents.addListener('keyboardWillShow', (event) => moveTo(event.height));
KeyboardEvents.addListener('keyboardWillHide', () => moveTo(0));

export const keyboard: Keyboard = {
  AvoidingView: (props) => createElement(KeyboardAvoidingView, { automaticOffset: true, ...props }),
  useHeight() {
    const { height } = useReanimatedKeyboardAnimation();
    // The library counts upwards movement as negative, so the sign is turned: -300 becomes 300.
    return useDerivedValue(() => -height.get());
  },
  onChange: (listener) => changes.on('height', listener),
  getHeight: () => target,
  dismiss: () => void KeyboardController.dismiss(),
};
