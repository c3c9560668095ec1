export interface SpeechListeners {
  onStart: () => void;
  /** The next piece of what was said. */
  onResult: (text: string) => void;
  onEnd: () => void;
}

/** Turns what is said into text, on the device. */
export interface SpeechRecognition {
  /** Whether the microphone may be used, and whether it is worth asking. */
  permission(): Promise<{ granted: boolean; canAskAgain: boolean }>;
  requestPermission(): Promise<boolean>;
  /** Opens the app's page in the system's settings. */
  openSettings(): void;
  listen(listeners: SpeechListeners): () => void;
  /** Hears until it is stopped; the language is one like "en-US". */
  start(language: string): void;
  /** The last words may still come, and then the end. */
  stop(): void;
}
