import { buildToTry, installChromium, installPackages, npx } from './install.mjs';

// Everything that has to hold before a change lands, the quick checks first.
installPackages();
installChromium();
npx('biome', 'check');
npx('tsc', '--noEmit');
npx('vitest', 'run', '--project', 'node', '--project', 'browser');
buildToTry();
npx('vitest', 'run', '--project', 'e2e');
