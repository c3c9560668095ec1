interface PermissionTexts {
  title: string;
  message: string;
  later: string;
  cancel: string;
  confirm: string;
}

/** What the system lets the app show outside its own screens. */
export interface Notifications {
  /** People can silence a channel; its name stands in the system's settings. */
  createChannel(id: string, name: string): Promise<void>;
  /** Whether notifications may be shown now; asks nobody. */
  isAllowed(): Promise<boolean>;
  /** Asks, unless the answer is known; the texts explain why to those who once said no. */
  requestPermission(texts: PermissionTexts): Promise<boolean>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
}
