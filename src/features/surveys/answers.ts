/** Joins several chosen options to one answer text. */
export const answerOf = (chosen: readonly string[]): string => chosen.join(',');

/**
 * Returns the options that an answer text holds, in the order in which they were chosen. Options are matched whole, as
 * they may hold commas themselves: "Yes, often" is not "Yes".
 */
export function chosenIn(answer: string, options: readonly string[]): string[] {
  const longestFirst = options.filter(Boolean).toSorted((a, b) => b.length - a.length);
  return wholeReading(answer, longestFirst) ?? knownOf(answer, longestFirst);
}

/** Reads an answer as a list of these options and nothing else, each taken once. Null if that isn't possible. */
function wholeReading(answer: string, options: readonly string[]): string[] | null {
  if (answer === '') return [];
  for (const option of options) {
    if (answer === option) return [option];
    if (!answer.startsWith(`${option},`)) continue;
    const rest = wholeReading(
      answer.slice(option.length + 1),
      options.filter((other) => other !== option),
    );
    if (rest && rest.length > 0) return [option, ...rest];
  }
  return null;
}

/** Returns the options that the question still has, for an answer that also holds others. */
function knownOf(answer: string, options: readonly string[]): string[] {
  let parts = `,${answer},`;
  const places = new Map<string, number>();
  for (const option of options) {
    const place = parts.indexOf(`,${option},`);
    if (place < 0) continue;
    places.set(option, place);
    // Blanks the option that was found: a shorter one may only be a piece of it.
    parts = parts.replace(`,${option},`, () => `,${' '.repeat(option.length)},`);
  }
  return [...places.keys()].toSorted((a, b) => places.get(a)! - places.get(b)!);
}
