export interface BackButton {
  /**
   * The latest listener takes the press, and nothing behind it hears of it.
   * In the browser the Escape key plays the button.
   */
  onPress(listener: () => void): () => void;
}
