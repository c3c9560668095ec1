export interface BackButton {
  /**
   * The latest listener takes the press, and nothing behind it hears of it.
   * In the browser the Escape key plays the button.
   */
  onPress(listener: () => void): () => void;
  /** Hears only the key, for a layer that the phone's button does not close. */
  onEscape(listener: () => void): () => void;
}
