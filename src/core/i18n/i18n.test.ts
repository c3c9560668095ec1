import type { i18n as I18n } from './i18n';

import en from '@/locales/en.json';

const { auth, common } = en;
/**
 * English with one changed text, one that holds the support placeholder and one that is missing.
 */
const polish = {
  ...en,
  auth: { ...auth, contactSupport: 'Napisz: {{supportEmail}}' },
  common: { ...common, save: 'Zapisz', cancel: undefined as unknown as string },
};
const loadPolish = jest.fn(() => Promise.resolve({ default: polish }));

/**
 * These three outlive a start and are reset before each test.
 */
let installedAt: number;
let deviceLanguage: string;
let stored: Map<string, string>;

/** A new process on the same device. */
async function start(): Promise<typeof I18n> {
  // Drops the loaded modules, so the next require builds new state. The mocks must be registered
  // before that require, as doMock is not hoisted.
  jest.resetModules();
  // All but the loaders is real. Languages without a loader here, such as 'de' and 'fr', can still
  // be chosen.
  jest.doMock('./catalogues', () => ({
    ...jest.requireActual<object>('./catalogues'),
    catalogueLoaders: { pl: loadPolish, lv: () => Promise.reject(new Error('offline')) },
  }));
  jest.doMock('@/platform/deviceFacts', () => ({
    deviceFacts: {
      runtimeVersion: '1.4.0',
      // Read at the time of the call, so a test can change the install time between two starts.
      firstInstallTime: () => Promise.resolve(installedAt),
      locales: () => [{ languageCode: deviceLanguage }],
    },
  }));
  jest.doMock('@/platform/deviceStore', () => ({
    deviceStore: {
      getItem: (key: string) => Promise.resolve(stored.get(key) ?? null),
      setItem: (key: string, value: string) => Promise.resolve(void stored.set(key, value)),
    },
  }));
  const { i18n } = jest.requireActual<{ i18n: typeof I18n }>('./i18n');
  await i18n.start();
  return i18n;
}

beforeEach(() => {
  installedAt = 1000;
  deviceLanguage = 'de';
  stored = new Map();
  // Forgets the calls but keeps the implementation, so loads are counted per test.
  loadPolish.mockClear();
});

test('a language chosen during the first run lasts; a re-install starts in the device language', async () => {
  const first = await start();
  expect(first.language).toBe('de');
  await first.changeLanguage('fr');

  expect((await start()).language).toBe('fr');
  // A second restart shows that the first one did not drop the choice.
  expect((await start()).language).toBe('fr');

  installedAt = 2000; // the stored language comes back from a backup
  expect((await start()).language).toBe('de');
});

test('a store that cannot be read gives English for this run and keeps the choice', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await (await start()).changeLanguage('fr');
  // Throws inside getItem, before there is a promise to reject.
  const get = jest.spyOn(stored, 'get').mockImplementation(() => {
    throw new Error('locked');
  });
  expect((await start()).language).toBe('en');
  get.mockRestore();
  // The map still holds 'fr', so the failed read has overwritten nothing.
  expect((await start()).language).toBe('fr');
});

test('a catalogue loads when its language is chosen; what it lacks shows in English', async () => {
  const i18n = await start();
  expect(loadPolish).not.toHaveBeenCalled();
  const changes = jest.fn();
  i18n.subscribe(changes);

  await i18n.changeLanguage('pl');
  expect(changes).toHaveBeenCalledTimes(1);
  expect(i18n.t('common.save')).toBe('Zapisz');
  expect(i18n.t('common.cancel')).toBe('Cancel');
  // The pattern accepts whatever address the settings hold, but not an unfilled placeholder.
  expect(i18n.t('auth.contactSupport')).toMatch(/^Napisz: \S+@\S+$/);

  await i18n.changeLanguage('en');
  // Asks for Polish while English is current, from the catalogue loaded before.
  expect(i18n.t('common.save', { lng: 'pl' })).toBe('Zapisz');
  await i18n.changeLanguage('pl');
  expect(loadPolish).toHaveBeenCalledTimes(1);
});

test('a catalogue that cannot be loaded leaves the language as it was', async () => {
  const i18n = await start();
  await expect(i18n.changeLanguage('lv')).rejects.toThrow('offline');
  expect(i18n.language).toBe('de');
  // A new start shows that the failed choice was not stored either.
  expect((await start()).language).toBe('de');
});

test('of two choices made at once the later one wins', async () => {
  const i18n = await start();
  // Polish has a catalogue to wait for and French has none here, so the earlier choice could
  // finish last and must not win.
  await Promise.all([i18n.changeLanguage('pl'), i18n.changeLanguage('fr')]);
  expect(i18n.language).toBe('fr');
  expect((await start()).language).toBe('fr');
});
