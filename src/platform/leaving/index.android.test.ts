/*
 * Hands app states to the listener that `onLeave` registers, and checks that only the background
 * counts and that stopping removes the subscription.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { leaving } from '.';

test('the app may be gone as soon as it is in the background', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener');
  // `onLeave` calls `remove` on what it gets back, so the mock has to supply one.
  listen.mockReturnValue({ remove });
  const leave = jest.fn();
  const stop = leaving.onLeave(leave);
  const change = listen.mock.calls[0]?.[1] as (state: AppStateStatus) => void;
  (['inactive', 'background', 'active'] as const).forEach((state) => change(state));
  expect(leave).toHaveBeenCalledTimes(1);
  stop();
  expect(remove).toHaveBeenCalled();
});
