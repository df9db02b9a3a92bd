/*
 * Holds the names in AssetPath against the files under public/, in both directions, and checks how
 * the flavour's getters behave before and after their folder is set. The tests share globals, so
 * the folder is reset after each of them.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import { AssetPath } from './AssetPath';
import { globals } from './globals';

afterEach(() => {
  globals.assetpath_image = '';
});

test('every name leads to a picture, and every shared picture has a name', () => {
  // Must come before Object.values, which runs every getter: each throws while the folder isn't
  // set.
  globals.assetpath_image = 'assets/pexon/image/';
  const paths = Object.values(AssetPath).filter((path) => path !== AssetPath.common_icon_path);
  expect(paths.filter((path) => !existsSync(`public/${path}`))).toEqual([]);

  // readdirSync gives bare file names, so the folder is put before them to compare them with the
  // paths.
  const shared = readdirSync(`public/${AssetPath.common_icon_path}`).map((file) => AssetPath.common_icon_path + file);
  expect(shared.filter((file) => !paths.includes(file))).toEqual([]);
});

test("the flavour's pictures follow its folder, and have no address before it is set", () => {
  expect(() => AssetPath.app_logo).toThrow(/app_logo/);
  globals.assetpath_image = 'assets/other/';
  expect(AssetPath.kaka_image).toBe('assets/other/splash_image.svg');
});

test("the home screen's icons exist", () => {
  const { icons } = JSON.parse(readFileSync('public/manifest.webmanifest', 'utf8')) as { icons: { src: string }[] };
  expect(icons.filter(({ src }) => !existsSync(`public/${src}`))).toEqual([]);
  // An empty list would pass the check above without testing anything.
  expect(icons).not.toHaveLength(0);
});
