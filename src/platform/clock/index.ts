import { onLocalEvent } from '@/platform/localPlatform';
import { settings } from '@/settings';

import type { Clock } from './types';

const SHIFT = 'clockShift';
const { location, localStorage } = globalThis as { location?: Location; localStorage?: Storage };

let shift = Number(localStorage?.getItem(SHIFT) ?? 0);

/** "23:30" is that time today, "2026-12-24T23:30" another day's; anything else is the real time. */
function shiftTo(time: string): number {
  const [, hour, minute] = /^(\d\d?):(\d\d)$/.exec(time) ?? [];
  const wanted = hour ? new Date().setHours(Number(hour), Number(minute), 0) : Date.parse(time);
  return Number.isNaN(wanted) ? 0 : wanted - Date.now();
}

/** Sets the app's clock, which goes on from there, and that of the local server. */
function setClock(time: string): void {
  shift = shiftTo(time);
  localStorage?.setItem(SHIFT, String(shift));
  const body = JSON.stringify({ clock: { shift_ms: shift } });
  void fetch(`${settings.apiUrl}/__local/state`, { method: 'PATCH', body }).catch(() => undefined);
}

/** The browser's address may set the time, as /?clock=23:30 does; it holds until /?clock=now. */
const asked = new URLSearchParams(location?.search).get('clock');
if (asked !== null) setClock(asked);
onLocalEvent('clock', 'set', setClock);

export const clock: Clock = { now: () => Date.now() + shift };
