import type { ComponentType } from 'react';

export interface CrashReports {
  start(): void;
  /** Crashes of a screen are reported with what led to them. */
  wrapRoot(root: ComponentType): ComponentType;
  /** Null forgets the user. */
  setUser(userId: string | null): void;
  /** An error that was dealt with but that we want to count. */
  report(message: string): void;
  /** Ends the app as a fault in its native part would, to see whether that is reported. */
  crash(): void;
}
