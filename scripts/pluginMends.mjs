import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * What the plugins lack or do wrong on a phone. Each file of `phone/plugins` mends one of them, by texts that take the
 * place of others, for `android` and for `ios`: `{ [file]: [[before, after], …] }`.
 */
const mends = await Promise.all(readdirSync('phone/plugins').map((file) => import(`../phone/plugins/${file}`)));

/** Mends a platform's plugins; a second time changes nothing. Fails where a new version reads otherwise. */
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

/** The texts that have to stand in each mended file. */
export const mended = Object.fromEntries(
  mends.flatMap(({ android = {}, ios = {} }) =>
    Object.entries({ ...android, ...ios }).map(([file, texts]) => [file, texts.map(([, after]) => after)]),
  ),
);
