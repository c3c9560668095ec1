/*
 * Checks which forms may be sent and what an update then holds, both starting from one sample
 * form.
 */
import { isProfileValid, profileUpdate } from './checkProfile';

const form = { nickname: 'Kit', handle: 'kit9', pictureId: 'm1' };

test.each([
  [form, true],
  [{ ...form, nickname: '  ' }, false],
  [{ ...form, handle: '' }, false],
  [{ ...form, handle: 'kit_9' }, false],
  [{ ...form, handle: 'Kit9' }, false],
  [{ ...form, handle: 'kit9 ' }, false],
  [{ ...form, handle: 'kité' }, false],
])('%j may be sent: %s', (profile, isValid) => {
  expect(isProfileValid(profile)).toBe(isValid);
});

test('only what changed is sent, with the picture if there is one', () => {
  const media = { profile_id: 'm1' };
  expect(profileUpdate(form, form)).toEqual({ media });
  expect(profileUpdate({ ...form, pictureId: '' }, form)).toEqual({});
  // The stored nickname Kitty differs from the form's Kit, so the new one is sent; the handle is
  // equal on both sides and stays out.
  expect(profileUpdate(form, { nickname: 'Kitty', handle: 'kit9' })).toEqual({
    nickname: 'Kit',
    media,
  });
});
