/**
 * Splits the rows of a long list into groups. Browsers skip groups out of view, and each group costs them work for
 * every frame, so there should be few.
 */
export function inGroups<T>(rows: readonly T[], size = 20, firstSize = size): T[][] {
  const rest = rows.slice(firstSize);
  const groups = Array.from({ length: Math.ceil(rest.length / size) }, (_, index) =>
    rest.slice(index * size, (index + 1) * size),
  );
  return rows.length ? [rows.slice(0, firstSize), ...groups] : [];
}
