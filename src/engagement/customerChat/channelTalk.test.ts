/*
 * Tests signing in to the customer chat against the local platform, which records the calls made
 * to it. The user, balance, referral and operator lists are mocked, while the session is real,
 * since the second test depends on its change. Each test starts with a stored token and a chat
 * that is shut down.
 */
import { getUser } from '@/core/auth/authQueries';
import { endSession, storeTokens } from '@/core/auth/session';
import { showToast } from '@/design/toasts/toast';
import { customerChat } from '@/platform/customerChat';
import { localPlatform } from '@/platform/localPlatform';

import { bootChannelIO, openChannelTalk, shutdownChannelIO } from './channelTalk';

jest.mock('@/core/auth/authQueries', () => ({ getUser: jest.fn() }));
jest.mock('@/wallet/pointQueries', () => ({
  getKeps: async () => ({ item: { current_amount: 7 } }),
}));
// The failed request must not stop the sign-in: the profile just gets an empty referral code.
jest.mock('@/wallet/referral/referralQueries', () => ({
  getReferralStatus: () => Promise.reject(new Error('busy')),
}));
jest.mock('@/settings', () => ({
  settings: {
    mediaUrl: 'https://media.example',
    operatorLists: {
      whaleUserIdList: ['robin'],
      referralCodeBlockedUsers: [],
      refundAbuseUsers: [],
      commentBlockedUsers: ['robin'],
    },
  },
}));
jest.mock('@/design/toasts/toast', () => ({ showToast: jest.fn() }));

const asUser = (id: string) =>
  jest.mocked(getUser).mockResolvedValue({ id, nickname: id.toUpperCase() } as never);

const calls = (name: string) =>
  localPlatform.calls
    .filter(({ service, call }) => service === 'customerChat' && call === name)
    .map(({ args }) => args[0]);

beforeEach(async () => {
  await storeTokens({ access_token: 'token' });
  asUser('robin');
});
afterEach(async () => {
  customerChat.shutdown();
  localPlatform.calls.length = 0;
});

test('a user is signed in once, with what is known, and with exactly the tags of the lists', async () => {
  // Two calls at once share one promise, and the third finds the chat booted, so a single boot is
  // recorded. robin is on two of the four lists, which gives two tags added and two removed.
  await Promise.all([bootChannelIO(), bootChannelIO()]);
  await bootChannelIO();
  expect(calls('boot')).toEqual([
    {
      memberId: 'robin',
      profile: expect.objectContaining({ name: 'ROBIN', kepBalance: 7, referralCode: '' }),
    },
  ]);
  expect(calls('removeTags')).toEqual([['어뷰징-레퍼럴', '어뷰징-환불']]);
  expect(calls('addTags')).toEqual([['고래', '어뷰징-코멘트']]);
});

test('who signs out while the service lets them in leaves the place to the next user', async () => {
  let letIn: (isIn: boolean) => void = () => undefined;
  // Replaces one boot only. It bypasses the local platform, so the attempt for robin is not among
  // the recorded calls.
  jest.spyOn(customerChat, 'boot').mockReturnValueOnce(
    new Promise((resolve) => {
      letIn = resolve;
    }),
  );
  const first = bootChannelIO();
  // Gives the first sign-in time to read the member and get as far as the boot that hangs.
  await new Promise((resolve) => setTimeout(resolve, 10));
  await endSession();
  await shutdownChannelIO();
  await storeTokens({ access_token: 'another' });
  asUser('sasha');
  // Gets the promise of the first call, which is still pending. Once let in, that one sees another
  // session, shuts the chat down and signs in again, now as sasha.
  const second = bootChannelIO();
  letIn(true);
  await Promise.all([first, second]);
  expect(calls('boot')).toEqual([expect.objectContaining({ memberId: 'sasha' })]);
});

test('a service that cannot be reached is told of when support was asked for', async () => {
  localPlatform.emit('customerChat', 'reachable', false);
  await bootChannelIO();
  expect(showToast).not.toHaveBeenCalled();
  await openChannelTalk();
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'customErrorToast' }));
  localPlatform.emit('customerChat', 'reachable', true);
});
