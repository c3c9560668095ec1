require('react-native-gesture-handler/jestSetup');

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// An answer that a test never gives would hold the whole run until its time is up.
const LONGER_THAN_A_TEST = 30_000;
const { setTimeout } = globalThis;
globalThis.setTimeout = (action, ms, ...rest) => {
  const timer = setTimeout(action, ms, ...rest);
  if (ms >= LONGER_THAN_A_TEST) timer.unref();
  return timer;
};
