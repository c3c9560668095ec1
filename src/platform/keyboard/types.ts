import type { ComponentType, ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface Keyboard {
  /** Stands once, near the root. */
  Provider: ComponentType<{ children: ReactNode }>;
  /** The part of the screen that the keyboard covers, as it moves. */
  useHeight(): SharedValue<number>;
  /** Told as the keyboard starts to move: its new height, 0 when it goes. */
  onChange: (listener: (height: number) => void) => () => void;
  /** What `onChange` told last. */
  getHeight: () => number;
  dismiss(): void;
}
