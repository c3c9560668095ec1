/*
 * Gives components one function that sends a moderation report. A failure is logged and still
 * rejects the returned promise, so callers have to handle it.
 */
import { useMutation } from '@tanstack/react-query';

import { logFailure } from '@/core/network/logFailure';

import { CharacterReportApi } from './CharacterReportApi';
import type { ModerationReport } from './moderationRecords';

export function useReportMutation() {
  const { mutateAsync } = useMutation({
    mutationFn: (report: ModerationReport) => CharacterReportApi.postCharacterReport(report),
    onError: (error) => logFailure('Sending a report failed', error),
  });
  return { mutateAsync };
}
