/** Long lists are drawn and skipped so many rows at a time: what a browser can skip costs it work for each frame. */
export function inGroups<T>(rows: readonly T[], size = 20, firstSize = size): T[][] {
  const rest = rows.slice(firstSize);
  const groups = Array.from({ length: Math.ceil(rest.length / size) }, (_, index) =>
    rest.slice(index * size, (index + 1) * size),
  );
  return rows.length ? [rows.slice(0, firstSize), ...groups] : [];
}
