import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { binary, buildToTry, installChromium, installPackages, installWebkit, npx } from './install.mjs';

const REPORT = join(tmpdir(), `tests-${process.pid}.json`);

/**
 * Runs tests. Returns the files in which some have failed, and the names of those tests.
 * @param {string[]} args for Vitest
 */
function failedTests(args) {
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${REPORT}`];
  const { status } = spawnSync(process.execPath, [binary('vitest'), 'run', ...args, ...reporters], {
    stdio: 'inherit',
  });
  if (status === 0) return [];
  const failed = JSON.parse(readFileSync(REPORT, 'utf8')).testResults.filter((file) => file.status === 'failed');
  // Something failed outside of all tests, so there is nothing to run again.
  if (failed.length === 0) process.exit(status ?? 1);
  return failed.map(({ name, assertionResults }) => ({
    name,
    tests: assertionResults.filter((test) => test.status === 'failed').map((test) => test.fullName),
  }));
}

/**
 * Runs tests, and files with failures once more: with a new start, since a page or a back end remembers the first try.
 * Names the tests that only pass then, so that somebody looks for the cause.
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

// Checks everything that has to hold before a change is committed, beginning with what is quick.
installPackages();
installChromium();
installWebkit();
npx('biome', 'check');
npx('tsc', '--noEmit');
runTests('--project', 'node', '--project', 'browser');
buildToTry();
runTests('--project', 'e2e');
rmSync(REPORT, { force: true });
