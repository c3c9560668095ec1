interface DeviceLocale {
  /** For example "en-US". */
  languageTag: string;
  languageCode: string | null;
  regionCode: string | null;
}

/** What the device and the build say of themselves. */
export interface DeviceFacts {
  osVersion: string;
  appVersion: string;
  appBuildNumber: string;
  /** The version that over-the-air updates are matched to. */
  runtimeVersion: string;
  /** The over-the-air update channel; "development" shows the debug tools. */
  updateChannel: string;
  /** The system's own id of this device. */
  uniqueId(): Promise<string>;
  /** When the app was installed, in milliseconds since the epoch. */
  firstInstallTime(): Promise<number>;
  /** The user's preferred locales, best first. */
  locales(): DeviceLocale[];
  /** An IANA name. */
  timeZone(): string;
}
