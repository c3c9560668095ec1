/** `npm run bench`: measure before and after a change that claims speed. */
import { buildWeb, firstScriptsInKilobytes } from './bench/webBuild';

function main() {
  console.info('Building the app and an empty one ...');
  buildWeb('build/bench');
  buildWeb('build/bench-empty', 'scripts/bench/emptyApp');

  const app = firstScriptsInKilobytes('build/bench');
  const empty = firstScriptsInKilobytes('build/bench-empty');
  console.info(
    `JavaScript before the first screen: ${app} KB compressed (an empty app: ${empty} KB)`,
  );
}

main();
