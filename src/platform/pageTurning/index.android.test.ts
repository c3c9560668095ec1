/*
 * Checks that attaching and detaching read nothing from the pager, by means of a proxy that throws
 * on every property read.
 */
import type { ScrollView } from 'react-native';

import { pageTurning } from '.';

test("the system's own pager is left alone", () => {
  const untouchable = new Proxy({} as ScrollView, {
    get: () => {
      throw new Error('touched');
    },
  });
  const hand = { grab: () => 0, letGo: () => undefined, aim: () => 0 };
  expect(() => pageTurning.attach(untouchable, 'x', hand)()).not.toThrow();
});
