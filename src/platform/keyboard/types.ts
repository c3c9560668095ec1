import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface KeyboardAvoidingProps extends ViewProps {
  /** How the room is made: each ends the same, the last moves long lists smoothest. */
  behavior?: 'height' | 'padding' | 'translate-with-padding';
  /** Room to keep free above the keyboard. */
  keyboardVerticalOffset?: number;
  enabled?: boolean;
}

export interface Keyboard {
  /** Keeps its content above the keyboard, wherever on the screen it stands. */
  AvoidingView: ComponentType<KeyboardAvoidingProps>;
  /** The part of the screen that the keyboard covers, as it moves. */
  useHeight(): SharedValue<number>;
  /** Told as the keyboard starts to move: its new height, 0 when it goes. */
  onChange: (listener: (height: number) => void) => () => void;
  /** What `onChange` told last. */
  getHeight: () => number;
  dismiss(): void;
}
