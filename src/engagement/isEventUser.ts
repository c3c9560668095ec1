import { settings } from '@/settings';

/** Whether a creator is the account that runs events. */
export const isEventUser = (handle: string): boolean =>
  handle !== '' && handle === settings.eventCreatorHandle;
