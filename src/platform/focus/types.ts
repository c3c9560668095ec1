import type { View } from 'react-native';

/** Where the keyboard of a browser and a screen reader are. */
export interface Focus {
  /** Remembers the control that has it now; the answer gives it back. */
  save(): () => void;
  /** Moves it into a layer and keeps it there; the answer lets it out again. */
  moveInto(layer: View): () => void;
}
