// Reanimated's native-only data has no use in a browser; leaving it out makes the web build smaller.
module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  const jest = api.env('test');
  const expo = ['babel-preset-expo', web ? { worklets: false, reanimated: false } : {}];
  const worklets = () => ({
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  });
  return {
    presets: web ? [worklets, expo] : [expo], // the last preset runs first
    plugins: jest ? [importAsRequire] : [],
  };
};

/** Jest runs CommonJS, where `import()` does not work. */
function importAsRequire({ template }) {
  const load = template.expression(`
    Promise.resolve().then(() => {
      const loaded = require(SOURCE);
      return loaded.__esModule ? loaded : { default: loaded };
    })
  `);
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) {
          path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
        }
      },
    },
  };
}
