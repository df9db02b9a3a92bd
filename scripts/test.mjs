import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { binary, buildToTry, installChromium, installPackages, installWebkit, npx } from './install.mjs';

const REPORT = join(tmpdir(), `tests-${process.pid}.json`);

/**
 * Runs tests, and gives the files in which some have failed, with their names.
 * @param {string[]} args for Vitest
 */
function failedTests(args) {
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${REPORT}`];
  const { status } = spawnSync(process.execPath, [binary('vitest'), 'run', ...args, ...reporters], {
    stdio: 'inherit',
  });
  if (status === 0) return [];
  const failed = JSON.parse(readFileSync(REPORT, 'utf8')).testResults.filter((file) => file.status === 'failed');
  // What breaks outside of all tests can't be tried again by itself.
  if (failed.length === 0) process.exit(status ?? 1);
  return failed.map(({ name, assertionResults }) => ({
    name,
    tests: assertionResults.filter((test) => test.status === 'failed').map((test) => test.fullName),
  }));
}

/**
 * Runs tests, and files with failures once more: from a new start, since a page or a back end remembers the first try.
 * Tests that are green only then are named, so that somebody looks for the cause.
 * @param {string[]} args for Vitest
 */
function runTests(...args) {
  const failed = failedTests(args);
  if (failed.length === 0) return;
  const files = failed.map(({ name }) => name);
  process.stdout.write(`Trying again: ${files.join(' ')}\n`);
  if (failedTests([...args, ...files]).length > 0) process.exit(1);
  for (const { name, tests } of failed) {
    process.stdout.write(`Green only when tried again: ${tests.join('; ') || name}\n`);
  }
}

// Everything that has to hold before a change lands, the quick checks first.
installPackages();
installChromium();
installWebkit();
npx('biome', 'check');
npx('tsc', '--noEmit');
runTests('--project', 'node', '--project', 'browser');
buildToTry();
runTests('--project', 'e2e');
rmSync(REPORT, { force: true });
