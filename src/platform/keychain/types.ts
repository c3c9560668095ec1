/** Texts that the system keeps apart from the app's own data. */
export interface Keychain {
  get(service: string, userName: string): Promise<string | null>;
  set(service: string, userName: string, value: string): Promise<void>;
}
