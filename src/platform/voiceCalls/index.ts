import { onLocalEvent } from '@/platform/localPlatform';
import { settings } from '@/settings';

import type { VoiceCalls } from './types';

const KEY = 'voiceCalls';
const { location, localStorage } = globalThis as { location?: Location; localStorage?: Storage };

let isOn = localStorage?.getItem(KEY) === 'on';

/** The local server offers calls only to an app that has them. */
function tellServer(): void {
  const body = JSON.stringify({ call_offer: { is_on: isOn } });
  void fetch(`${settings.apiUrl}/__local/state`, { method: 'PATCH', body }).catch(() => undefined);
}

function turn(next: 'on' | 'off'): void {
  isOn = next === 'on';
  localStorage?.setItem(KEY, next);
  tellServer();
}

/** The browser's address may switch them on, as /?calls=on does; it holds until /?calls=off. */
const asked = new URLSearchParams(location?.search).get('calls');
if (asked === 'on' || asked === 'off') turn(asked);
else if (isOn) tellServer(); // which may have started anew
onLocalEvent('voiceCalls', 'turn', turn);

export const voiceCalls: VoiceCalls = { isOn: () => isOn };
