export interface Marketing {
  /** Whether the build carries the service's key and endpoint. */
  isConfigured: boolean;
  start(): void;
  logEvent(name: string, properties: Record<string, unknown>): void;
  changeUser(userId: string): void;
  /** Forgets everything on this device; the service then has to be started again. */
  wipe(): void;
  /** Where the service reaches this device. */
  registerPushToken(token: string): void;
  flush(): void;
}
