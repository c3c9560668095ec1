/*
 * Shares through the browser's own sheet and has a way out where that is missing or fails: a text
 * goes to the clipboard, a picture is downloaded. The request is recorded first, and for a text
 * the outcome as well.
 */
import { clipboard } from '@/platform/clipboard';
import { recordCall } from '@/platform/localPlatform';

import type { ShareOutcome, ShareSheet } from './types';

const browser = (globalThis as { navigator?: Partial<Navigator> }).navigator;

async function hand(message: string): Promise<ShareOutcome> {
  if (browser?.share) {
    try {
      await browser.share({ text: message });
      return { action: 'shared' };
    } catch (error) {
      // The user closed the sheet, so nothing may be copied behind their back. Other errors fall
      // through to the clipboard.
      if (error instanceof Error && error.name === 'AbortError') return { action: 'dismissed' };
    }
  }
  await clipboard.copy(message);
  return { action: 'copied' };
}

async function handPicture(uri: string, fileName: string, title: string): Promise<void> {
  const picture = await (await fetch(uri)).blob();
  const files = [new File([picture], fileName, { type: 'image/png' })];
  // A browser may share texts but not files, so it is asked about these very files.
  if (browser?.canShare?.({ files })) {
    try {
      await browser.share?.({ files, title });
      return;
    } catch (error) {
      // Closing the sheet counts as finished; any other error leads on to the download.
      if (error instanceof Error && error.name === 'AbortError') return;
    }
  }
  const link = document.createElement('a');
  Object.assign(link, { href: uri, download: fileName }).click();
}

/** The browser's own sheet; where there is none, the text is copied. */
export const shareSheet: ShareSheet = {
  async open(message) {
    recordCall('share', 'open', message);
    const outcome = await hand(message);
    recordCall('share', outcome.action);
    return outcome;
  },
  async openPicture({ uri, fileName, title }) {
    recordCall('share', 'openPicture', fileName);
    await handPicture(uri, fileName, title);
  },
};
