import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** All style sheets but the theme, which defines the steps, and the gallery, which isn't part of the app. */
const sheets = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
  (path) => path.endsWith('.css') && !/^(app.theme\.css|gallery)/.test(path),
);
const SIZES = /(?:font(?:-size)?|border(?:-[a-z]+)*-radius):\s*([^;]+);/g;

test('text sizes and round corners are steps of the theme', () => {
  expect(sheets).not.toEqual([]);
  const own = sheets.flatMap((path) =>
    [...readFileSync(`src/${path}`, 'utf8').matchAll(SIZES)]
      .filter(([, value]) => /\d(px|rem|pt)/.test(value!) && !value!.startsWith('clamp('))
      .map(([declaration]) => `${path}: ${declaration}`),
  );
  expect(own, 'take --size-… or --radius-… of src/app/theme.css; em, % and clamp() are fine, too').toEqual([]);
});
