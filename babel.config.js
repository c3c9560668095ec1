// Reanimated's native-only data has no use in a browser; leaving it out makes the web build smaller.
module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  const expo = ['babel-preset-expo', web ? { worklets: false, reanimated: false } : {}];
  const worklets = () => ({
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  });
  return { presets: web ? [worklets, expo] : [expo] }; // the last preset runs first
};
