import axios from 'axios';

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
      return await axios.post(`${settings.ingestUrl}/v2/ingest`, batch);
    } catch (error) {
      console.error('Failed to post event', error instanceof Error ? error.message : error);
      throw error;
    }
  },
};
