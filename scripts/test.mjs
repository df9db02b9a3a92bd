import { buildToTry, installChromium, installPackages, installWebkit, npx } from './install.mjs';

// Everything that has to hold before a change lands, the quick checks first.
installPackages();
installChromium();
installWebkit();
npx('biome', 'check');
npx('tsc', '--noEmit');
npx('vitest', 'run', '--project', 'node', '--project', 'browser');
buildToTry();
npx('vitest', 'run', '--project', 'e2e');
