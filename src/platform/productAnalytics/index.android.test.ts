/*
 * Checks when the phone's analytics hand out a client, and that the client passes its calls on to
 * Mixpanel, which is mocked. The test changes the token in the shared `settings` between its two
 * calls.
 */
import { Mixpanel } from 'mixpanel-react-native';

import { productAnalytics } from '.';

const settings = { mixpanelToken: '' };
jest.mock('@/settings', () => ({
  // A getter, because `jest.mock` is hoisted above the constant: the object is looked up only when
  // asked for.
  get settings() {
    return settings;
  },
}));
jest.mock('mixpanel-react-native', () => ({ Mixpanel: jest.fn() }));

test('there is a client once it has started, and none without a token', async () => {
  await expect(productAnalytics.createClient()).resolves.toBeUndefined();

  settings.mixpanelToken = 'a-token';
  const increment = jest.fn();
  const service = { init: jest.fn(async () => undefined), getPeople: () => ({ increment }) };
  jest.mocked(Mixpanel).mockReturnValue(service as never);
  const client = await productAnalytics.createClient();
  expect(Mixpanel).toHaveBeenCalledWith('a-token', false); // no events of its own making
  expect(service.init).toHaveBeenCalledTimes(1);
  client?.increment('chats', 2);
  expect(increment).toHaveBeenCalledWith('chats', 2);
});
