import { type AbtRecord, AbtStatus } from '@/core/sync/abtRecord';
import { apiClient } from '@/core/network/apiClient';
import { sentToken } from '@/core/network/requestHeaders';
import type { ItemAnswer } from '@/core/records';

/** The server-wide state of the outage alarm. */
export const FailureAlertStatus = {
  /** Armed: nothing is wrong. */
  standby: 'standby',
  /** An outage is declared until the errors are few again. */
  on: 'on',
  off: 'off',
  /** Declared by the operators, and ended only by them. */
  forced_on: 'forced_on',
} as const;
export type FailureAlertStatus = (typeof FailureAlertStatus)[keyof typeof FailureAlertStatus];

export interface NamedAbtEntry extends AbtRecord {
  name: string;
}

export interface AppSyncItem {
  /** Keps that this sync has granted. */
  daily_point?: number;
  tokens?: { refresh_token?: string };
  abts?: NamedAbtEntry[];
  config?: {
    failure_alert_status?: FailureAlertStatus;
    media_generation_image_cost?: number;
    multi_chat_max_character_count?: number;
  };
}

export const AppApi = {
  /** With the access token that the answered request carried. */
  async appSync(params: { time_zone: string }): Promise<AppSyncItem & { accessToken: string }> {
    const { data, config } = await apiClient.get<ItemAnswer<AppSyncItem>>('/app/sync', { params });
    return { ...data.item, accessToken: sentToken(config) };
  },

  async postAppSyncStatus(body: { failure_alert_status: FailureAlertStatus }): Promise<void> {
    await apiClient.post('/app/config', body);
  },
};

export const abtApi = {
  async getAbt(): Promise<ItemAnswer<Partial<Record<string, AbtRecord>>>> {
    const { data } =
      await apiClient.get<ItemAnswer<Partial<Record<string, AbtRecord>>>>('/app/abt');
    return data;
  },
};

/** Whether the user is in a group of a test. Without an answer nobody is in any. */
export function checkAbtCondition(
  abts: NamedAbtEntry[] | undefined,
  name: string,
  group: string,
  status: AbtStatus = AbtStatus.ACTIVE,
): boolean {
  return !!abts?.some(
    (entry) => entry.name === name && entry.group === group && entry.status === status,
  );
}

/** The explore tab is hidden, and what leads there leads to the search tab. */
export const isLandingToSearchAbt = (abts?: NamedAbtEntry[]) =>
  checkAbtCondition(abts, 'landing_to_search_abt', 'b');

/** Characters show a short video where they have one. */
export const isChatShortformAbt = (abts?: NamedAbtEntry[]) =>
  checkAbtCondition(abts, 'chat_profile_short_form', 'b');
