import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Corrections of plugins that lack something or fail on a phone. Each file of `phone/plugins` corrects one plugin, by
 * replacing texts in its code for `android` and for `ios`: `{ [file]: [[before, after], …] }`.
 */
const mends = await Promise.all(readdirSync('phone/plugins').map((file) => import(`../phone/plugins/${file}`)));

/**
 * Corrects the plugins of a platform; a second time changes nothing. Throws if a new version lacks the text to replace.
 */
export function mendPlugins(platform) {
  for (const [file, texts] of mends.flatMap((mend) => Object.entries(mend[platform] ?? {}))) {
    const before = readFileSync(file, 'utf8');
    const after = texts.reduce((code, [from, to]) => {
      if (code.includes(to)) return code;
      if (!code.includes(from)) throw new Error(`${file} no longer has what is mended there:\n${from}`);
      return code.replace(from, () => to);
    }, before);
    if (after !== before) writeFileSync(file, after);
  }
}

/** The corrected texts that each file has to contain, by its path. */
export const mended = Object.fromEntries(
  mends.flatMap(({ android = {}, ios = {} }) =>
    Object.entries({ ...android, ...ios }).map(([file, texts]) => [file, texts.map(([, after]) => after)]),
  ),
);
