import { buildToTry, installPackages, npx } from './install.mjs';

// `npm start` serves the built app with the local back end, `npm run dev` the sources with live reload.
installPackages();
if (process.argv.includes('--dev')) {
  npx('vite');
} else {
  buildToTry();
  npx('vite', 'preview');
}
