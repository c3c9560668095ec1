/** Calls with characters. They are built, and not released. */
export interface VoiceCalls {
  isOn(): boolean;
}
