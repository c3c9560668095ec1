import type { ComponentType } from 'react';

export interface CrashReports {
  start(): void;
  /** Crashes of a screen are reported with what led to them. */
  wrapRoot(root: ComponentType): ComponentType;
  /** Null forgets the user. */
  setUser(userId: string | null): void;
  /** An error that was dealt with but that we want to count. */
  report(message: string): void;
}
