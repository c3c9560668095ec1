import { STORAGE_KEYS } from '@/core/constants';
import { deviceFacts } from '@/platform/deviceFacts';
import { deviceStore } from '@/platform/deviceStore';

import { compareVersions } from './compareVersions';
import { DEFAULT_UI_LANGUAGE, resolveUILanguageCode } from './languages';

const FIRST_INSTALL_TIME_KEY = '@first_install_time';
const FIRST_VERSION_WITH_INSTALL_CHECK = '1.3.17';

type InstallStatus = 'new_install' | 'reinstall' | 'normal';

function isReinstallDetectionSupported(): boolean {
  return compareVersions(deviceFacts.runtimeVersion, FIRST_VERSION_WITH_INSTALL_CHECK) === 1;
}

/** Tells a re-install, whose device data may come from a backup, from an ordinary start. */
async function checkInstallStatus(): Promise<InstallStatus> {
  const installedAt = String(await deviceFacts.firstInstallTime());
  const recorded = await deviceStore.getItem(FIRST_INSTALL_TIME_KEY);
  if (recorded === installedAt) return 'normal';
  await deviceStore.setItem(FIRST_INSTALL_TIME_KEY, installedAt);
  return recorded === null ? 'new_install' : 'reinstall';
}

function getSystemLanguage(): string {
  return resolveUILanguageCode(deviceFacts.locales()[0]?.languageCode ?? DEFAULT_UI_LANGUAGE);
}

/** The language to start in: the stored one, or after an installation the device's. */
export async function detectLanguage(): Promise<string> {
  // Runs at every start: the first one writes the record that lets a choice last.
  const status = isReinstallDetectionSupported() ? await checkInstallStatus() : 'normal';
  const stored = await deviceStore.getItem(STORAGE_KEYS.APP_LANGUAGE);
  return stored && status === 'normal' ? stored : getSystemLanguage();
}

export async function storeAppLanguage(language: string): Promise<void> {
  try {
    await deviceStore.setItem(STORAGE_KEYS.APP_LANGUAGE, language);
  } catch (error) {
    console.error('Error saving language:', error);
  }
}

export async function getAppLanguage(): Promise<string | null> {
  try {
    return await deviceStore.getItem(STORAGE_KEYS.APP_LANGUAGE);
  } catch (error) {
    console.error('Error getting app language:', error);
    return null;
  }
}
