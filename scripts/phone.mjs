import { existsSync } from 'node:fs';
import { installPackages, npx, run } from './install.mjs';

// Makes the native project from the packages. They aren't among the app's own, since only this needs them;
// the command-line tool wants a newer Node.js than the app, which a package provides.
const platform = process.argv[2];
if (platform !== 'android' && platform !== 'ios') {
  process.stderr.write('Name the phone: npm run phone android, or npm run phone ios\n');
  process.exit(1);
}
installPackages();
const packages = ['cli', platform].map((name) => `@capacitor/${name}@8`);
run('npm', ['install', '--no-save', '--no-audit', '--no-fund', 'node@24', ...packages], {
  shell: process.platform === 'win32',
});
npx('vite', 'build', '--logLevel', 'warn');
const capacitor = (...args) =>
  run('node_modules/node/bin/node', ['node_modules/@capacitor/cli/bin/capacitor', ...args]);
if (!existsSync(platform)) capacitor('add', platform);
capacitor('sync', platform);
