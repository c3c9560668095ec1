/*
 * Sets the clock by local events, under fake timers and with `fetch` stubbed, and checks the app's
 * time and what the server is sent.
 */
import { localPlatform } from '@/platform/localPlatform';

import { clock } from '.';

const MINUTE = 60_000;

test('goes on from the time that it is set to, together with the local server', () => {
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  jest.useFakeTimers({ now: new Date('2026-12-24T10:00') });
  const shown = () => new Date(clock.now()).toString();
  const at = (time: string) => new Date(time).toString();

  localPlatform.emit('clock', 'set', '23:30');
  // 23:30 and 40 minutes more is 00:10 the next day. The shift stays what it was when set: from
  // 10:00 to 23:30, 13.5 hours.
  jest.setSystemTime(Date.now() + 40 * MINUTE);
  expect(shown()).toBe(at('2026-12-25T00:10'));
  expect(send.mock.lastCall?.[1]?.body).toBe(
    JSON.stringify({ clock: { shift_ms: 13.5 * 60 * MINUTE } }),
  );

  localPlatform.emit('clock', 'set', '2027-01-02T08:00');
  expect(shown()).toBe(at('2027-01-02T08:00'));
  localPlatform.emit('clock', 'set', 'now');
  expect(clock.now()).toBe(Date.now());
});
