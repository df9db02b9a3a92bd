/** Whether a file has one of these endings. Browsers let members choose "all files", so this is checked again. */
export function hasEnding({ name }: File, endings: readonly string[]): boolean {
  return endings.some((ending) => name.toLowerCase().endsWith(ending));
}
