/** The photos of the device; the app adds to them and sees none. */
export interface PhotoLibrary {
  /** Asks the user, if the system wants that. */
  mayAdd(): Promise<boolean>;
  /** Downloads a picture and adds it under this name. */
  add(url: string, fileName: string): Promise<void>;
}
