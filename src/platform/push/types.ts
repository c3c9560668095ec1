/** The service that delivers push messages. */
export interface Push {
  start(): void;
  /** The id under which this device gets its messages, once it has one. */
  subscriptionId(): Promise<string | null>;
  requestPermission(): Promise<boolean>;
  /** Ties the device's messages to a user. */
  signIn(userId: string): void;
  signOut(): void;
}
