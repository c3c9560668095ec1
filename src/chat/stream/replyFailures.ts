import type { Failure } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';
import { outageKeys } from '@/core/outage/outageApi';
import { crashReports } from '@/platform/crashReports';

/** The outage alarm counts the server's refusals, and looks again after each. */
export function reportRefusal({ status = 0, message }: Failure): void {
  if (status >= 500) {
    crashReports.report(`Chat Server Error: ${message}`);
    void queryClient.refetchQueries({ queryKey: outageKeys.events });
  } else if (status >= 400) crashReports.report(`Chat Client Error: ${message}`);
}
