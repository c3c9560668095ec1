import type { ScrollView } from 'react-native';

import { pageTurning } from '.';

test("the system's own pager is left alone", () => {
  const untouchable = new Proxy({} as ScrollView, {
    get: () => {
      throw new Error('touched');
    },
  });
  expect(() => pageTurning.attach(untouchable, 'x')()).not.toThrow();
});
