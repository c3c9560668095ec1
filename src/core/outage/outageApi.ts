/*
 * Reads error counts and posts warnings through the app's client, at paths taken from the
 * settings.
 */
import { apiClient } from '@/core/network/apiClient';
import { settings } from '@/settings';

export interface OutageEvents {
  data: { issue: string; title: string; 'count()': number }[];
}

const { eventsPath, warningPath } = settings.outage;

/**
 * `getEvents` does not check this itself, so it is for the caller to ask first.
 */
export const isOutageWatched = eventsPath !== '';

export const outageKeys = { events: ['sentry'] as const };

export const OutageApi = {
  /** The chat server's errors of the last ten minutes. */
  async getEvents(): Promise<OutageEvents> {
    const { data } = await apiClient.get<OutageEvents>(eventsPath);
    return data;
  },

  /** Reaches the operators' chat. */
  async postWarningMessage(content: string): Promise<void> {
    // Without a path this resolves and sends nothing, so success is no proof of delivery.
    if (warningPath !== '') await apiClient.post(warningPath, { content });
  },
};
