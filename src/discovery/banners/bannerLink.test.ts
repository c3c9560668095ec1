/*
 * Checks what a banner's link contains once its places are filled, above all that the token goes
 * only to https links on a listed host. Session and device id are mocked to give fixed values.
 */
import { getAccessToken } from '@/core/auth/session';
import { getDeviceId } from '@/core/device/deviceId';

import { resolveActionValue } from './bannerLink';

// Replaces only ownHosts, so the cases don't depend on the configured list.
jest.mock('@/settings', () => {
  const { settings } = jest.requireActual('@/settings');
  return { settings: { ...settings, ownHosts: ['shop.vantrel.example'] } };
});
jest.mock('@/core/auth/session');
jest.mock('@/core/device/deviceId');

beforeEach(() => {
  jest.mocked(getAccessToken).mockResolvedValue('secret');
  jest.mocked(getDeviceId).mockResolvedValue('device');
});

// The first case also shows that a repeated place is filled just once.
test.each([
  ['https://shop.vantrel.example/?t={token}&again={token}', '?t=secret&again={token}'],
  ['https://SHOP.vantrel.example/{currentLanguage}?u={user_id}&t={token}', 'en?u=kit&t=secret'],
  ['http://shop.vantrel.example/?t={token}', '?t='],
  ['https://evil.example/?t={token}&d={source_device_id}', '?t=&d=device'],
  ['https://shop.vantrel.example@evil.example/?t={token}', '?t='],
  ['https://evil.example\\@shop.vantrel.example/?t={token}', '?t='],
  ['https://shop.vantrel.example.evil.example/?t={token}', '?t='],
  ['https://{user_id}.example/?t={token}', '?t='],
])('%s learns no more than it may', async (template, end) => {
  expect((await resolveActionValue(template, 'kit')).endsWith(`/${end}`)).toBe(true);
});
