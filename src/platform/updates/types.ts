/** Over-the-air updates of the app's scripts. */
export interface Updates {
  /** Names the people whom this build is for; on "development" our own tools are shown. */
  channel: string | null;
  runtimeVersion: string | null;
  updateId: string | null;
  /** The scripts came with the installed package. */
  isEmbeddedLaunch: boolean;
  isEnabled: boolean;
  /** Whether a newer update waits. */
  check(): Promise<boolean>;
  download(): Promise<void>;
  /** Replaces the running app; the colour covers the screen meanwhile. */
  reload(backgroundColor: string): Promise<void>;
  /** 0 to 1 while a download runs, else nothing. */
  useDownloadProgress(): number | undefined;
}
