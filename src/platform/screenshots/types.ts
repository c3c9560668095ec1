/**
 * Tells a listener of screenshots until the function it returns is called.
 */
export interface Screenshots {
  onTaken(listener: () => void): () => void;
}
