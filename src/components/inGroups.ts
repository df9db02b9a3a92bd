/** Long lists are drawn and skipped so many rows at a time: what a browser can skip costs it work for each frame. */
export const inGroups = <T>(rows: readonly T[], size = 20): T[][] =>
  Array.from({ length: Math.ceil(rows.length / size) }, (_, index) => rows.slice(index * size, (index + 1) * size));
