/*
 * Exports the web app with Expo into a folder and returns the folder's absolute path, or skips the
 * export when a marker file there holds the current fingerprint. The fingerprint is a SHA-256 over
 * the listed sources and the public settings, taken before the build starts. The marker is written
 * last, after the Korean font is in place, so a run that fails midway never records the new
 * fingerprint.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

import { localSettings } from './localSettings';

const SOURCES = [
  'src',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
  '.env',
];
const FINGERPRINT = '.sources';

function addToHash(hash: ReturnType<typeof createHash>, path: string): void {
  // A source that does not exist, such as a missing `.env`, adds nothing to the hash; creating it
  // later changes the fingerprint.
  if (!existsSync(path)) return;
  if (statSync(path).isDirectory()) {
    // Sorted, so that the same files give the same hash whatever order the file system lists them
    // in.
    for (const name of readdirSync(path).sort()) addToHash(hash, join(path, name));
  } else {
    hash.update(path).update(readFileSync(path));
  }
}

/** The font has them without accents: Greek words would be set in two fonts. */
const GREEK_LETTERS = /U\+3[9a-c][0-9a-f](-3[9a-c][0-9a-f])?,/gi;

function addKoreanFont(folder: string): void {
  const source = dirname(require.resolve('@fontsource-variable/noto-sans-kr/index.css'));
  const target = join(folder, 'fonts/noto-sans-kr');
  cpSync(join(source, 'files'), join(target, 'files'), { recursive: true });
  const css = readFileSync(join(source, 'index.css'), 'utf8');
  // The pattern needs the comma after a range: `U+391-3a1,` is cut out, while a range that ends
  // its list stays.
  writeFileSync(join(target, 'index.css'), css.replaceAll(GREEK_LETTERS, ''));
}

type Environment = Record<string, string | undefined>;

function fingerprintOf(env: Environment): string {
  const hash = createHash('sha256');
  for (const path of SOURCES) addToHash(hash, path);
  // Only these variables count; a change to another one leads to no new build.
  const names = Object.keys(env).filter((name) => name.startsWith('EXPO_PUBLIC_'));
  for (const name of names.sort()) hash.update(`${name}=${env[name]}`);
  return hash.digest('hex');
}

/** Builds the web app into a folder, unless what is there came from the same sources and settings. */
export function buildWeb(folder: string, buildSettings: Environment = {}): string {
  // Later entries win: the caller's settings override the process environment, which overrides the
  // local settings.
  const env: Environment & { NODE_ENV: 'production' } = {
    ...localSettings(),
    ...process.env,
    ...buildSettings,
    NODE_ENV: 'production',
    EXPO_NO_TELEMETRY: '1',
  };
  const fingerprint = fingerprintOf(env);
  const marker = join(folder, FINGERPRINT);
  if (existsSync(marker) && readFileSync(marker, 'utf8') === fingerprint) return resolve(folder);

  console.info('Building the web app …');
  const expo = require.resolve('expo/bin/cli');
  // The output is held back and shown only in the error. Output beyond `maxBuffer` ends the child
  // with a null status, which also counts as a failure.
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [expo, 'export', '--platform', 'web', '--output-dir', folder],
    { env, encoding: 'utf8', maxBuffer: 64 * 1024 * 1024 },
  );
  if (status !== 0) throw new Error(`The web build failed.\n${stdout}\n${stderr}`);
  addKoreanFont(folder);
  writeFileSync(marker, fingerprint);
  return resolve(folder);
}
