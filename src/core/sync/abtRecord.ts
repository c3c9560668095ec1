import { storedRecord } from '@/core/device/storedRecord';

export const AbtStatus = { ACTIVE: 'active', INACTIVE: 'inactive' } as const;
export type AbtStatus = (typeof AbtStatus)[keyof typeof AbtStatus];

/** Where a user or a device stands in an A/B test. */
export interface AbtRecord {
  /** The group's letter. */
  group: string;
  status: AbtStatus;
}

/** The A/B group that this device counts in, if any. */
export async function activeAbtGroup(): Promise<string | undefined> {
  const record = await storedRecord<AbtRecord>('abt');
  return record?.status === AbtStatus.ACTIVE ? record.group : undefined;
}
