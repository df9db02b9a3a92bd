import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';

const copy = mkdtempSync(join(tmpdir(), 'guide-'));
afterAll(() => rmSync(copy, { recursive: true }));

/** Adds lines to the end of a file's record. They may be there already, if somebody is trying the example. */
const withMore = (file: string, lines: string) =>
  file.includes(lines) ? file : file.replace(/^}/m, () => `${lines}}`);

test('the feature that the guide shows from end to end fits the app', { timeout: 60_000 }, () => {
  for (const part of ['src', 'backend', 'tsconfig.json']) {
    cpSync(part, join(copy, part), { recursive: true, filter: (path) => !path.includes('.test.') });
  }
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');

  const guide = readFileSync('docs/EXAMPLE.md', 'utf8');
  const names = [...guide.matchAll(/\*\*`(.+?\.tsx?)`\*\*/g)].map(([, name]) => join(copy, name!));
  const codes = [...guide.matchAll(/```tsx?\n(.*?)```/gs)].map(([, code]) => code!);
  expect(codes).toHaveLength(names.length);
  for (const [index, name] of names.entries()) {
    const code = codes[index]!;
    mkdirSync(dirname(name), { recursive: true });
    writeFileSync(name, code.startsWith(' ') ? withMore(readFileSync(name, 'utf8'), code) : code);
  }

  const { stdout } = spawnSync(process.execPath, [resolve('node_modules/typescript/bin/tsc')], {
    cwd: copy,
    encoding: 'utf8',
  });
  expect(stdout).toBe('');
});
