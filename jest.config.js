/**
 * Splits the tests into three projects by folder and file ending: the app, its Android services,
 * and everything that runs in plain Node.
 */
const common = { modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/build'] };
const reactNative = {
  ...common,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['./jest.setup.js'],
};

// The `app` pattern leaves out files ending in `.android.test`, so those run only under the
// Android preset. The `server` project maps `@/` to `src` itself.
module.exports = {
  projects: [
    {
      ...reactNative,
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/!(*.android).test.{ts,tsx}'],
    },
    {
      // The real device services, which `jest-expo` alone would not find.
      ...reactNative,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.android.test.{ts,tsx}'],
    },
    {
      ...common,
      displayName: 'server',
      testEnvironment: 'node',
      transformIgnorePatterns: ['/node_modules/(?!@bjorn3/)'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      testMatch: ['<rootDir>/(native|server|scripts)/**/*.test.ts'],
    },
  ],
};
