import { marketing } from '@/platform/marketing';

let isStarted = false;

/** The service, which is started by whoever needs it first; nothing when it does not run. */
export function runningBraze(): typeof marketing | undefined {
  if (!isStarted && marketing.isConfigured) {
    try {
      marketing.start();
      isStarted = true;
    } catch (error) {
      console.error('Failed to initialize Braze:', error);
    }
  }
  return isStarted ? marketing : undefined;
}

export function restartBraze(): void {
  if (!isStarted) return;
  marketing.wipe();
  isStarted = false;
  runningBraze();
}
