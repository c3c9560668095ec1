import type { View } from 'react-native';

/** Where the keyboard of a browser and a screen reader are. */
export interface Focus {
  /**
   * Keeps them out of a view that stays mounted out of sight. Only a browser needs this; on the
   * phone the view's own `importantForAccessibility` does it.
   */
  setReachable(view: View, isReachable: boolean): void;
  /** Remembers the control that has it now; the answer gives it back. */
  save(): () => void;
  /** Moves it into a layer and keeps it there; the answer lets it out again. */
  moveInto(layer: View): () => void;
}
