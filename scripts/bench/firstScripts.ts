/*
 * Adds up the Brotli sizes of those scripts, each compressed by itself, in units of 1024 bytes:
 * 1,300,000 bytes give 1270.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';

/** The scripts that index.html names are loaded before the first screen. */
export function firstScriptsInKilobytes(webRoot: string): number {
  const html = readFileSync(join(webRoot, 'index.html'), 'utf8');
  const scripts = [...html.matchAll(/<script[^>]+src="([^"]+)"/g)].flatMap(([, src]) => src ?? []);
  // Otherwise a page without scripts would pass for one of 0 KB.
  if (scripts.length === 0) throw new Error(`${webRoot}/index.html names no script`);
  const bytes = scripts.reduce(
    (sum, src) => sum + brotliCompressSync(readFileSync(join(webRoot, src))).length,
    0,
  );
  return Math.round(bytes / 1024);
}
