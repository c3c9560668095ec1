/*
 * Exports the web app into a folder and weighs the scripts its index.html loads. The build has to
 * be finished before the weighing, which reads only the files on disk.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';

/** Builds the web app as it ships, without the splash. */
export function buildWeb(outputDir: string, routesRoot?: string): void {
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', outputDir], {
    env: {
      ...process.env,
      EXPO_PUBLIC_SPLASH: 'off',
      ...(routesRoot && { ROUTES_ROOT: routesRoot }),
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

/** The scripts that index.html names are loaded before the first screen. */
export function firstScriptsInKilobytes(outputDir: string): number {
  const html = readFileSync(join(outputDir, 'index.html'), 'utf8');
  const scripts = [...html.matchAll(/<script[^>]+src="([^"]+)"/g)].flatMap(
    (match) => match[1] ?? [],
  );
  // Without this check a page with no script tags would weigh 0 kB and look like a very good
  // result.
  if (scripts.length === 0) {
    throw new Error(
      `${outputDir}/index.html names no script (${readdirSync(outputDir).join(', ')})`,
    );
  }
  // Each script is compressed by itself. With join, a src such as /a.js still lands inside
  // outputDir.
  const bytes = scripts.reduce(
    (sum, src) => sum + brotliCompressSync(readFileSync(join(outputDir, src))).length,
    0,
  );
  return Math.round(bytes / 1024);
}
