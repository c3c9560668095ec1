/*
 * Gathers runtime and build values into titled rows and turns single values into text. The rows
 * are filled once, when the module is first loaded, so later changes to their sources do not show.
 */
import { updates } from '@/platform/updates';
import { settings } from '@/settings';

export const NOT_SET = '미설정';

type Value = string | boolean | null | undefined;

/**
 * Only null, undefined and the empty string count as not set; `false` is a real value and comes
 * out as "false".
 */
export function formatEnvironmentValue(value: Value): string {
  return value == null || value === '' ? NOT_SET : String(value);
}

/** Addresses and names only; nothing here may be a secret. */
export const ENVIRONMENT: { title: string; rows: Record<string, Value> }[] = [
  {
    title: 'Runtime',
    rows: {
      __DEV__,
      channel: updates.channel,
      runtimeVersion: updates.runtimeVersion,
      updateId: updates.updateId,
      isEmbeddedLaunch: updates.isEmbeddedLaunch,
    },
  },
  {
    title: 'Build',
    rows: {
      ...settings.build,
      NODE_ENV: process.env.NODE_ENV,
      API_URL: `${settings.apiUrl}/api`,
      MEDIA_URL: settings.mediaUrl,
      SUGGEST_API_URL: settings.ingestUrl,
    },
  },
];
