const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // the browser's animation player

// Build settings are written into the scripts, so scripts kept from a build with others are stale.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(buildSettings.sort()))
  .digest('hex');

module.exports = config;
