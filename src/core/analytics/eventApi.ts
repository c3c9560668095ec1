import axios from 'axios';

import { inBackground } from '@/core/network/apiClient';
import { logFailure } from '@/core/network/logFailure';
import { settings } from '@/settings';

import type { SuggestEvent } from './suggestRecords';

export interface SuggestBatch {
  session_id: string;
  user_id?: string;
  geo_country?: string;
  language: string;
  page_name: string;
  events: SuggestEvent[];
}

/** The ingest server is not the app's own: it gets no token and none of the app's headers. */
export const eventApi = {
  async postEvent(batch: SuggestBatch): Promise<unknown> {
    try {
      return await axios.post(`${settings.ingestUrl}/v2/ingest`, batch, inBackground);
    } catch (error) {
      logFailure('Failed to post event', error);
      throw error;
    }
  },
};
