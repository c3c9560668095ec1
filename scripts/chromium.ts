import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium } from '@playwright/test';

import { environment } from '../server/environment';

// The first has no window to draw and takes a third of the time.
const SHELL = 'chromium-headless-shell';
const NAMES = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findProgram(names: string[]): string | undefined {
  const folders = (environment.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

/** The browser that the setting names, else one found on this machine. */
export function findChromium(): string | undefined {
  const named = environment.CHROMIUM_PATH;
  if (named) {
    if (!isProgram(named)) throw new Error(`CHROMIUM_PATH names no program: ${named}`);
    return named;
  }
  const own = chromium.executablePath();
  return findProgram(NAMES) ?? (existsSync(own) ? own : undefined);
}

function succeeds(command: string, args: string[]): boolean {
  return spawnSync(command, args, { stdio: 'inherit' }).status === 0;
}

/** Installs a browser where there is none: the system's package if we may, else a download. */
export function ensureChromium(): string {
  const found = findChromium();
  if (found) return found;
  console.info('Installing Chromium …');
  const mayInstall = process.getuid?.() === 0 && findProgram(['apt-get']) !== undefined;
  const isInstalled =
    mayInstall &&
    succeeds('apt-get', ['update', '-q']) &&
    succeeds('apt-get', ['install', '-qy', '--no-install-recommends', SHELL]);
  if (!isInstalled) {
    succeeds(process.execPath, [require.resolve('@playwright/test/cli'), 'install', 'chromium']);
  }
  const installed = findChromium();
  if (!installed) throw new Error('No Chromium could be installed: name one in CHROMIUM_PATH.');
  return installed;
}
