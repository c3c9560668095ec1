import { firstScriptsInKilobytes } from './bench/firstScripts';
import { buildWeb } from './webBuild';

/** `npm run bench`: measure before and after a change that claims speed. */
function main() {
  const app = buildWeb('build/bench', { EXPO_PUBLIC_SPLASH: 'off' });
  const emptyApp = buildWeb('build/bench-empty', { ROUTES_ROOT: 'scripts/bench/emptyApp' });

  console.info(
    `JavaScript before the first screen: ${firstScriptsInKilobytes(app)} KB compressed ` +
      `(an empty app: ${firstScriptsInKilobytes(emptyApp)} KB)`,
  );
}

main();
