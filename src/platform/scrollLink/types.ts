import type { View } from 'react-native';

export interface ScrollLink {
  /**
   * Moves a view up exactly as far as a list is scrolled, `distance` at most. Only a browser needs
   * it, since it scrolls ahead of scripts: a phone moves both in the same frame. The answer ends it.
   */
  attach(view: View, list: { getScrollableNode(): unknown }, distance: number): () => void;
}
