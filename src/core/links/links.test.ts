/*
 * Follows links from their arrival to the screen they open, through the real parser and storage,
 * with only the router and the settings replaced. Links reach the code by two ways, from the
 * system and from the attribution service, and the tests check that both together open a target
 * once.
 */
import { router } from 'expo-router';

import { deviceStore } from '@/platform/deviceStore';

import { doInitialDeeplink, parseDeeplink } from './incomingLinks';
import { SingularLinkParser } from './SingularLinkParser';
import { doReferrerDeepLink, doWorldDetailDeepLink } from './storedTargets';

jest.mock('expo-router', () => ({ router: { navigate: jest.fn() } }));
// readLink takes the host out of the settings while it loads, so the mock has to be in place
// before that import; Jest hoists it there.
jest.mock('@/settings', () => ({ settings: { singular: { linkHost: 'go.example.com' } } }));

const stored = (key: string) => deviceStore.getItem(key);
const signIn = () => deviceStore.setItem('accessToken', 'token');
const short = (target: string, passthrough: string) =>
  `https://go.example.com/A/b?_dl=${encodeURIComponent(target)}&_p=${encodeURIComponent(passthrough)}`;

// Clears the device but not the module's memory of the last opened target, which passes from one
// test to the next.
beforeEach(async () => {
  jest.mocked(router.navigate).mockClear();
  await deviceStore.removeItems([
    'accessToken',
    'singularDDL',
    'singularChatId',
    'singularCreatorHandle',
    'singularStoryId',
  ]);
});

// "%25" is read from the query as "%", which cannot be decoded a second time, so that link is
// dropped without an error. A passthrough of "," holds no id and stores nothing either.
test.each([
  ['vantrelapp://world-detail?chatId=42', 'singularChatId', '42'],
  ['vantrelapp://creator?handle=a%26b', 'singularCreatorHandle', 'a&b'],
  ['vantrelapp://shop?tab=1', 'singularChatId', null],
  [short('vantrelapp://story', ' 7 , code'), 'singularStoryId', '7'],
  [short('vantrelapp://story', ','), 'singularStoryId', null],
  ['https://elsewhere.example/?_dl=vantrelapp://story&_p=7', 'singularStoryId', null],
  ['https://go.example.com/A/b?_dl=%25&_p=7', 'singularStoryId', null],
])('the start link %s leaves %s = %s', async (link, key, value) => {
  await doInitialDeeplink(link);
  expect(await stored(key)).toBe(value);
});

test('a stored target opens once, however many screens look for it, and only with a user', async () => {
  await doInitialDeeplink('vantrelapp://world-detail?chatId=42');
  const open = jest.fn();
  // Without a token the value is left in storage, which is why the same target can still open
  // after signing in.
  await doWorldDetailDeepLink(open);
  expect(open).not.toHaveBeenCalled();
  await signIn();
  // Both calls start before either has removed the value; the second waits for its turn and finds
  // nothing.
  await Promise.all([doWorldDetailDeepLink(open), doWorldDetailDeepLink(open)]);
  expect(open.mock.calls).toEqual([['42']]);
});

test('a link that arrives while running opens its own target once and leaves none behind', async () => {
  await parseDeeplink('vantrelapp://story?storyId=7');
  expect(router.navigate).not.toHaveBeenCalled();
  await signIn();
  await SingularLinkParser.execute({ deeplink: 'vantrelapp://creator', passthrough: 'old' });
  await SingularLinkParser.execute({ deeplink: 'vantrelapp://story', passthrough: '7&x=1' });
  // Opens the story and removes the copy stored just above, as kind and value agree. The report
  // that follows falls within 30 seconds and is not stored again.
  await parseDeeplink(short('vantrelapp://story', '7&x=1'));
  // The attribution service reports it again.
  await SingularLinkParser.execute({ deeplink: 'vantrelapp://story', passthrough: '7&x=1' });
  // "%20" decodes to a blank, which counts as no id, so nothing opens.
  await parseDeeplink('vantrelapp://story?storyId=%20');
  expect(jest.mocked(router.navigate).mock.calls).toEqual([
    [{ pathname: 'story-view', params: { storyId: '7&x=1' } }],
  ]);
  expect(await stored('singularStoryId')).toBeNull();
  expect(await stored('singularCreatorHandle')).toBe('old');
});

test('a referral code counts only for someone new', async () => {
  const invite = { deeplink: 'vantrelapp://story', passthrough: ' 7 , abc ' };
  await SingularLinkParser.execute(invite);
  expect([await stored('singularStoryId'), await stored('singularDDL')]).toEqual(['7', 'abc']);
  await SingularLinkParser.execute({ deeplink: 'CODE1234', isDeferred: true });
  await signIn();
  // With a user signed in, "abc" is dropped from the invite and the stored CODE1234 stays as it
  // was.
  await SingularLinkParser.execute(invite);
  const open = jest.fn();
  await doReferrerDeepLink(open);
  expect(open.mock.calls).toEqual([['CODE1234']]);
});
