import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { chromiumPath, hasWebkit } from './chromium.mjs';

/** Runs a program in this terminal. If it fails, so does this one. */
export function run(program, args, options = {}) {
  const { status, error } = spawnSync(program, args, { stdio: 'inherit', ...options });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

export const npx = (name, ...args) => run(process.execPath, [binary(name), ...args]);

/** Builds the app for trying and testing it, with the local back end's pages that play a phone's services. */
export function buildToTry() {
  process.env.DEVELOPER_PAGES = 'on';
  npx('vite', 'build', '--logLevel', 'warn');
}

/** Returns the file behind a package's command, which can be started without a shell. */
export function binary(name) {
  const commands = { vite: 'vite/bin/vite.js', vitest: 'vitest/vitest.mjs', tsc: 'typescript/bin/tsc' };
  return `node_modules/${commands[name] ?? '@biomejs/biome/bin/biome'}`;
}

/** Installs the packages if they are missing or older than `package-lock.json`. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs - 1000) return;
  if (existsSync(installed) && sameVersions(installed)) return;
  process.stdout.write('Installing packages …\n');
  run(process.platform === 'win32' ? 'npm.cmd' : 'npm', ['ci', '--no-audit', '--no-fund'], {
    shell: process.platform === 'win32',
  });
  const phones = ['android', 'ios'].filter(existsSync);
  if (phones.length > 0) {
    const commands = phones.map((phone) => `npm run phone ${phone}`).join(' and ');
    process.stdout.write(`The plugins of your phone projects are new, and have to be mended again: ${commands}\n`);
  }
}

/**
 * Whether the installed packages have the wanted versions. After a fresh checkout, `package-lock.json` only looks
 * newer.
 */
function sameVersions(installed) {
  const versions = (file) =>
    Object.fromEntries(
      Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages)
        .filter(([path, { optional }]) => path !== '' && !optional)
        .map(([path, { version }]) => [path, version]),
    );
  return JSON.stringify(versions(installed)) === JSON.stringify(versions('package-lock.json'));
}

const quiet = { stdio: 'ignore' };

/** Installs packages of Debian. False if that isn't possible here. */
export function installDebian(...packages) {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version'], quiet).status !== 0) return false;
  spawnSync('apt-get', ['update', '-qq'], quiet);
  spawnSync('apt-get', ['install', '-y', '-qq', ...packages], {
    ...quiet,
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  return true;
}

/** Installs a Chromium for the tests if there is none: Debian's if possible, otherwise Playwright's own. */
export function installChromium() {
  if (chromiumPath()) return;
  process.stdout.write('Installing Chromium for the tests …\n');
  if (!installDebian('chromium')) {
    spawnSync(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium'], { stdio: 'inherit' });
  }
  if (chromiumPath()) return;
  process.stderr.write('No Chromium could be installed. Name one in the setting CHROMIUM_PATH and try again.\n');
  process.exit(1);
}

/** Installs WebKit for the tests that need it. Without Debian's packages, these are left out. */
export function installWebkit() {
  if (hasWebkit()) return;
  process.stdout.write('Installing WebKit for the tests …\n');
  installDebian('webkit2gtk-driver', 'xvfb', 'xauth');
  if (!hasWebkit()) process.stdout.write('There is no WebKit to be had here: its tests are left out.\n');
}
