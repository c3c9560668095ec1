import { localPlatform, onLocalEvent } from '@/platform/localPlatform';

import type { Links } from './types';

// Read at once: the first navigation takes it out of the address.
const { search = '' } = (globalThis as { location?: Location }).location ?? {};
const started = new URLSearchParams(search).get('link');

/** The browser's address may carry the link that "started" the app: /?link=vantrelapp%3A%2F%2F... */
export const links: Links = {
  initial: () => Promise.resolve(started),
  onLink: (listener) => onLocalEvent('links', 'open', listener),
  async open(link) {
    if (link.startsWith('vantrelapp:')) localPlatform.emit('links', 'open', link);
    else window.open(link, '_blank', 'noopener');
  },
};
