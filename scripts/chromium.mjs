import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * Returns the path of the first of these programs that is installed.
 * @param {string[]} names
 */
function onPath(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** Whether tests can drive WebKit, the engine of every iPhone, without a window on the screen. */
export const hasWebkit = () => Boolean(onPath(['WebKitWebDriver']) && onPath(['xvfb-run']));

/** @returns {string | undefined} the browser for tests: the one in CHROMIUM_PATH, one on PATH, or Playwright's own */
export function chromiumPath() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const installed = onPath(NAMES);
  if (installed) return installed;
  try {
    const { chromium } = createRequire(import.meta.url)('playwright-core');
    return existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined;
  } catch {
    return undefined;
  }
}
