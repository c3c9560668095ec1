/*
 * Readies Chromium and then builds the web app without its splash, unless WEB_ROOT is set.
 */
import { ensureChromium } from '../scripts/chromium';
import { buildWeb } from '../scripts/webBuild';
import { TEST_BUILD } from './testBuild';

export default function prepare() {
  ensureChromium();
  if (!process.env.WEB_ROOT) buildWeb(TEST_BUILD, { EXPO_PUBLIC_SPLASH: 'off' });
}
