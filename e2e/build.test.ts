import { readdirSync, readFileSync } from 'node:fs';
import { resolveConfig } from 'vite';
import { expect, test } from 'vitest';

test('the built files hold the settings that they use only, and the credential of their own flavour', async () => {
  const { build, env } = await resolveConfig({}, 'serve');
  const code = readdirSync(`${build.outDir}/assets`)
    .filter((name) => name.endsWith('.js'))
    .map((name) => readFileSync(`${build.outDir}/assets/${name}`, 'utf8'))
    .join('\n');
  expect(env.VITE_API_SECURITY_KEY_1).toBeTruthy();
  expect(code.includes(env.VITE_API_SECURITY_KEY_2)).toBe(true);
  expect(code.includes(env.VITE_API_SECURITY_KEY_1)).toBe(false);
  // If the app looked up a setting by a computed name, the build would contain all settings, with their names.
  expect(code.match(/VITE_\w+/g)).toBeNull();
});
