/**
 * Puts together the lint rules: shared presets, strict type-aware rules, and the app's own
 * borders. Those borders are the order of the layers, the SDKs that only the platform folder may
 * import, and the clock that has to be asked for the time. Entries apply from top to bottom, and
 * for one rule the last matching entry decides, so the exceptions for tests have to follow the
 * strict block.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const tseslint = require('typescript-eslint');

/**
 * A rule of this project, offered below through an inline plugin as `app/compiled` and applied to
 * sources in `src` that are not tests.
 */
const compiled = require('./scripts/lint/compiled');

/** The layers, lowest first. A file may import from its own layer and from those below it. */
const LAYERS = [
  ['settings', 'emitter'],
  ['platform'],
  ['core'],
  ['design'],
  [
    'chat',
    'wallet',
    'characters',
    'discovery',
    'worlds',
    'comments',
    'profiles',
    'stories',
    'call',
    'engagement',
  ],
  ['shell'],
  ['routes'],
];

/**
 * Makes one entry per layer that forbids imports from the layers above it. For `design`, at index
 * 3, these are the features from `chat` to `engagement`, then `shell` and `routes`; folders of the
 * same layer may import each other. The last entry is cut off because nothing lies above `routes`,
 * so it would have no patterns.
 */
const layerRules = LAYERS.map((folders, index) => {
  // Both alias and relative imports are matched per folder, so a new folder must be added to
  // `LAYERS` to be guarded.
  const above = LAYERS.slice(index + 1).flat();
  return {
    files: folders.map((folder) =>
      ['settings', 'emitter'].includes(folder) ? `src/${folder}.ts` : `src/${folder}/**`,
    ),
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: above.map((folder) => ({
            group: [`@/${folder}`, `@/${folder}/**`, `**/../${folder}/**`],
            message: `Imports go down the layers only (see ARCHITECTURE.md): "${folder}" lies above.`,
          })),
        },
      ],
    },
  };
}).slice(0, -1);

/** Libraries that draw or calculate; the rest reaches a device or an outside service. */
const LIBRARIES_FOR_ALL = [
  'expo-(crypto|image|linear-gradient|router|status-bar)',
  'react-native-(gesture-handler|reanimated|safe-area-context|svg|toast-message|worklets)',
  '@react-native-async-storage/async-storage',
].join('|');
/**
 * Beginnings of package names, joined below with the list above as its exceptions. An exception
 * must be followed by a slash or the end: `expo-image` passes, but `expo-image-picker` does not
 * count as it and is refused for starting with `expo-`. Plain `react-native` passes because the
 * pattern asks for a hyphen after it.
 */
const SDKS = 'expo-|react-native-|@expo/|@react-native|@braze|@sentry|singular|mixpanel';

// The import rule for SDKs and the one for layers have different names, so that neither setting
// replaces the other. The time rule catches only calls without a given moment: `new Date()` is
// refused, `new Date(ms)` is not.
module.exports = defineConfig([
  {
    ignores: ['dist/**', 'build/**', '.expo/**', 'node_modules/**', '.local/**', 'test-results/**'],
  },
  expo,
  { settings: { 'import/ignore': ['/node_modules/'] } }, // the type check knows what they export
  { files: ['*.js'], languageOptions: { globals: { __dirname: 'readonly', jest: 'readonly' } } },
  {
    // Wire strings are a constant map and its type under one name.
    files: ['**/*.{ts,tsx}'],
    rules: { '@typescript-eslint/no-redeclare': 'off' },
  },
  {
    files: ['**/*.{ts,tsx}'],
    extends: [tseslint.configs.recommendedTypeChecked],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': [
        'error',
        { checksVoidReturn: { attributes: false } },
      ],
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/require-await': 'off',
      '@typescript-eslint/switch-exhaustiveness-check': 'error',
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-duplicates': ['error', { 'prefer-inline': true }],
      'no-console': ['error', { allow: ['warn', 'error', 'info'] }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'react-hooks/exhaustive-deps': 'error',
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: {
      // The other rule of this name keeps the layers, and one rule has one setting.
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: `^(?!(${LIBRARIES_FOR_ALL})(/|$))(${SDKS})`,
              message: 'The app imports "@/platform/<service>" and never an SDK.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**', 'server/**'],
    ignores: ['src/platform/**', 'server/clock.ts', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...[
          "CallExpression[callee.object.name='Date'][callee.property.name='now']",
          "NewExpression[callee.name='Date'][arguments.length=0]",
          "CallExpression[callee.name='dayjs'][arguments.length=0]",
        ].map((selector) => ({
          selector,
          message:
            'The time can be set: ask "@/platform/clock" for it, or server/clock.ts in the server.',
        })),
      ],
    },
  },
  {
    files: ['**/*.test.{ts,tsx}', 'server/testClient.ts', 'e2e/**'],
    rules: {
      '@typescript-eslint/no-unsafe-assignment': 'off',
      '@typescript-eslint/no-unsafe-member-access': 'off',
      '@typescript-eslint/no-unsafe-argument': 'off',
      '@typescript-eslint/no-unsafe-return': 'off',
      '@typescript-eslint/no-unsafe-call': 'off',
      '@typescript-eslint/unbound-method': 'off',
      'react-hooks/rules-of-hooks': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    plugins: { app: { rules: { compiled } } },
    rules: { 'app/compiled': 'error' },
  },
  ...layerRules,
]);
