/** The device's way into the network. Whether the server answers is another matter. */
export interface Network {
  isConnected(): boolean;
  /** Tells that there is a way again after there was none. */
  onReturn(listener: () => void): () => void;
}
