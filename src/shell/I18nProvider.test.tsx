/*
 * Tests when `I18nProvider` replaces the app with a restart notice, and in which language.
 * `startIn` sets the layout direction and language and renders; the tests then switch languages
 * through the real `i18n`, with the catalogues and the direction request mocked.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { i18n } from '@/core/i18n/i18n';
import { direction } from '@/platform/direction';

import { I18nProvider } from './I18nProvider';

// Jest lifts this call above the imports, so the factory fetches what it needs by itself.
jest.mock('@/core/i18n/catalogues', () => {
  const actual =
    jest.requireActual<typeof import('@/core/i18n/catalogues')>('@/core/i18n/catalogues');
  const { translationEn: en } = actual;
  // The English catalogue with one text swapped, so that the expected words stand in this file.
  const load = (restartRequired: string) => () =>
    Promise.resolve({ default: { ...en, common: { ...en.common, restartRequired } } });
  return { ...actual, catalogueLoaders: { ar: load('أعد التشغيل'), ja: load('再起動') } };
});

const request = jest.spyOn(direction, 'request').mockImplementation();

async function startIn(language: string, isRtl: boolean) {
  // Must be set before the render, because the provider compares direction and language in its
  // first effect.
  direction.isRtl = isRtl;
  await i18n.changeLanguage(language);
  render(
    <I18nProvider>
      <Text>app</Text>
    </I18nProvider>,
  );
}

beforeEach(() => request.mockClear());

test.each([
  ['en', 'ar', 'Please close and reopen the app'],
  ['ja', 'ar', '再起動'],
  ['ar', 'ja', 'أعد التشغيل'],
])('from %s to %s the app gives way to a notice in the language before', async (from, to, text) => {
  await startIn(from, from === 'ar');
  expect(screen.getByText('app')).toBeTruthy();

  await act(() => i18n.changeLanguage(to));
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('app')).toBeNull();
  // Exactly one request, `true` towards Arabic and `false` away from it; the start itself must add
  // none.
  expect(request.mock.calls).toEqual([[to === 'ar']]);
});

test('a language of the same direction asks for nothing', async () => {
  await startIn('en', false);
  await act(() => i18n.changeLanguage('fr'));
  expect(screen.getByText('app')).toBeTruthy();
  expect(request).not.toHaveBeenCalled();
});

// There is no language before this one, so the notice falls back to the current language.
test('a start against the language asks for a restart in that language', async () => {
  await startIn('ar', false);
  expect(screen.getByText('أعد التشغيل')).toBeTruthy();
});
