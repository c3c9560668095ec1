import { queryClient } from '@/core/network/queryClient';
import { outageKeys } from '@/core/outage/outageApi';
import { crashReports } from '@/platform/crashReports';

/** What the two platforms say when there is no network at all. */
const OFFLINE =
  /Internet connection appears to be offline|Unable to resolve host|Network is unreachable/;

export function isOffline({ message }: Error): boolean {
  const { navigator } = globalThis as { navigator?: { onLine?: boolean } };
  return navigator?.onLine === false || OFFLINE.test(message);
}

/** The outage alarm counts the server's refusals, and looks again after each. */
export function reportRefusal({ message }: Error): void {
  if (/\b5\d\d\b/.test(message)) {
    crashReports.report(`Chat Server Error: ${message}`);
    void queryClient.refetchQueries({ queryKey: outageKeys.events });
  } else if (/\b4\d\d\b/.test(message)) crashReports.report(`Chat Client Error: ${message}`);
}
