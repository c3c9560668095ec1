/** What a message carries for the app. Texts by right, but that is the sender's promise. */
export type PushMessageData = Readonly<Record<string, unknown>>;

/** "provisional": they come, but without a sound. */
type MessagingPermission = 'authorized' | 'provisional' | 'denied';

/** Nothing when the message only has what the system shows. */
type Listener = (data: PushMessageData | undefined) => void;

/** Delivers messages to this device, whether the app runs or not. */
export interface Messaging {
  /** The name under which the device gets its messages; none in a build without the service. */
  token(): Promise<string | null>;
  onToken(listener: (token: string) => void): () => void;
  requestPermission(): Promise<MessagingPermission>;
  /** A message arrives while the app is in front. */
  onMessage(listener: Listener): void;
  /** A tap on a message brings the running app back. */
  onOpened(listener: Listener): void;
  /** The message whose tap started the app. */
  initial(): Promise<{ data?: PushMessageData } | null>;
  /**
   * A message arrives while nobody looks; the app may have no screen then, and the system puts it to
   * sleep again when the listener is done.
   */
  onMessageBehind(listener: (data: PushMessageData | undefined) => Promise<void>): void;
}
