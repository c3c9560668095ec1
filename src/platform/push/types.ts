/** The service that delivers push messages. */
export interface Push {
  start(): void;
  /** The id under which this device gets its messages, once it has one. */
  subscriptionId(): Promise<string | null>;
  requestPermission(): Promise<boolean>;
  /** Ties the device's messages to a user. */
  signIn(userId: string): void;
  signOut(): void;
  /**
   * Hears of the messages that arrive while the app is open, by the data that they carry.
   * A listener that answers true shows the message itself, so no banner comes.
   */
  onMessage(listener: (data: Record<string, unknown>) => boolean): () => void;
}
