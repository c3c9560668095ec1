const { createHash } = require('node:crypto');

// With the token, a build carries the ids by which its source maps are found.
const getConfig = process.env.SENTRY_AUTH_TOKEN
  ? require('@sentry/react-native/metro').getSentryExpoConfig
  : require('expo/metro-config').getDefaultConfig;

const config = getConfig(__dirname);
config.resolver.assetExts.push('wasm'); // the browser's animation player

// A file runs when something in it is first used, so a screen costs nothing before it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Build settings are written into the scripts, so scripts kept from a build with others are stale.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(buildSettings.sort()))
  .digest('hex');

module.exports = config;
