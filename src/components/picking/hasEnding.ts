/** Browsers let the member choose "all files" in their picker, so what comes out of it is looked at again. */
export function hasEnding({ name }: File, endings: readonly string[]): boolean {
  return endings.some((ending) => name.toLowerCase().endsWith(ending));
}
