import { links } from '@/platform/links';

/** These run scripts or reach what lies on the device. */
const REFUSED = new Set(['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent']);

/** Reads the scheme as a browser does, which skips blanks and control characters. */
function isOpenable(link: string): boolean {
  const [, scheme = ''] = /^([a-z][a-z0-9+.-]*):/i.exec(link.replace(/[\0-\x20]/g, '')) ?? [];
  return scheme !== '' && !REFUSED.has(scheme.toLowerCase());
}

/** Opens a link that came from elsewhere, wherever the system opens it; one that could harm stays shut. */
export async function openLink(link: string): Promise<void> {
  if (isOpenable(link)) await links.open(link);
}
