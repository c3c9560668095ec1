/*
 * Posts a finished report to `/moderations` and returns the response body; a failed request
 * rejects to the caller.
 */
import { apiClient } from '@/core/network/apiClient';

import type { ModerationReport } from './moderationRecords';

export const CharacterReportApi = {
  async postCharacterReport(report: ModerationReport): Promise<unknown> {
    const { data } = await apiClient.post<unknown>('/moderations', report);
    return data;
  },
};
