/*
 * Drives the push handlers through events of the local platform and watches what comes out:
 * banners, opened links, log entries and offers to the support chat. The handlers are registered
 * once for all tests, so each test only emits an event and reads the spies. Timers are faked
 * because a link from the message that started the app waits before it opens.
 */
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { hideToast, showToast } from '@/design/toasts/toast';
import { customerChat } from '@/platform/customerChat';
import { links } from '@/platform/links';
import { localPlatform } from '@/platform/localPlatform';
import { messaging } from '@/platform/messaging';
import { REFERRER_EVENT, ReferrerEventEmitter } from '@/wallet/referral/ReferrerEventEmitter';

import { hearPushMessages } from './pushMessages';

jest.mock('@/design/toasts/toast');

/**
 * A spy calls the real method until it is given an implementation. Links, logging and the initial
 * message get one below; receivePush is only watched.
 */
const open = jest.spyOn(links, 'open');
const logEvent = jest.spyOn(StatisticsFactory.getInstance(), 'logEvent');
const initial = jest.spyOn(messaging, 'initial');
const offerToSupport = jest.spyOn(customerChat, 'receivePush');
const banner = jest.mocked(showToast);

/**
 * Advancing by nothing leaves the time as it is but lets pending promises run on.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const arrive = (data?: object) => localPlatform.emit('push', 'message', data);

// The null stands for a start without a message, so registering here opens and logs nothing.
beforeAll(() => {
  initial.mockResolvedValue(null);
  hearPushMessages();
});
beforeEach(() => {
  jest.useFakeTimers();
  // This forgets the recorded calls but keeps the implementations, so initial still resolves to
  // null in each test.
  jest.clearAllMocks();
  open.mockResolvedValue();
  logEvent.mockImplementation();
});
afterEach(() => jest.useRealTimers());

// The 7 is no string, so the short key t steps in. The empty title is a string and therefore
// blocks t, which leaves no banner. A title without a body shows none either.
test.each([
  [{ title: 'Moss', body: 'Hello' }, ['Moss', 'Hello']],
  [{ title: 7, t: 'Moss', a: 'Hello' }, ['Moss', 'Hello']],
  [{ title: '', t: 'Moss', body: 'Hello' }, undefined],
  [{ title: 'Moss' }, undefined],
  [undefined, undefined],
])('in front, %j shows %j', (data, texts) => {
  // The banner, the log entry and the offer to support all happen before emit returns, so nothing
  // has to be awaited. The log entry is expected even where no banner appears.
  arrive(data);
  const shown = banner.mock.calls.map(([{ text1, text2 }]) => [text1, text2]);
  expect(shown).toEqual(texts ? [texts] : []);
  expect(logEvent.mock.calls).toEqual([[{ event: 'push_received' }]]);
  expect(offerToSupport.mock.calls).toEqual(data ? [[data]] : []);
});

test('a tap on the banner opens its link and hides it, also when the link cannot be opened', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  open.mockRejectedValue(new Error('nobody opens it'));
  arrive({ title: 'Moss', body: 'Hello', uri: 'https://vantrel.example/a' });
  // The handler returns nothing to await, so the test lets the promises settle before it looks.
  banner.mock.calls[0]?.[0].props?.onPress?.();
  await settle();
  expect(open).toHaveBeenCalledWith('https://vantrel.example/a');
  expect(log).toHaveBeenCalledWith('Failed to open URL:', expect.any(Error));
  expect(hideToast).toHaveBeenCalledTimes(1);
});

test('the reward for a friend is told by its own notice, not by a banner', () => {
  const heard = jest.fn();
  const stop = ReferrerEventEmitter.on(REFERRER_EVENT.REFERRER_SIGNUP, heard);
  arrive({ content_kind: 'referral_reward', title: 'A friend', body: 'has come' });
  stop();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(banner).not.toHaveBeenCalled();
});

// The first three events open nothing: one has no data, one has only a uri, which is not read
// here, and one has a link that is refused. All four are logged, which gives four log calls for
// one opened link.
test('a tap on a message follows its link, after a moment when it started the app', async () => {
  localPlatform.emit('push', 'opened', undefined);
  localPlatform.emit('push', 'opened', { uri: 'https://vantrel.example/not-this' });
  localPlatform.emit('push', 'opened', { link: 'javascript:alert(1)' });
  expect(open).not.toHaveBeenCalled();
  localPlatform.emit('push', 'opened', { link: 'vantrelapp://creator?handle=moss' });
  expect(open).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledTimes(4);
  expect(logEvent).toHaveBeenCalledWith({ event: 'push_opened', properties: { initial: false } });

  logEvent.mockClear();
  // A starting message without data counts as no opened push, so nothing is logged.
  initial.mockResolvedValueOnce({ data: undefined });
  hearPushMessages();
  await settle();
  expect(logEvent).not.toHaveBeenCalled();
  initial.mockResolvedValueOnce({ data: { link: 'vantrelapp://story?storyId=1' } });
  hearPushMessages();
  // Logging does not wait, but the link does: after 999 ms the count of opened links is still the
  // one from before, and one more millisecond opens it.
  await jest.advanceTimersByTimeAsync(999);
  expect(logEvent).toHaveBeenCalledWith({ event: 'push_opened', properties: { initial: true } });
  expect(open).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(open).toHaveBeenLastCalledWith('vantrelapp://story?storyId=1');
});
