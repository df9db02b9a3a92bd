/** Returns the name of a field without the star of a required one, which some labels have. */
export const plain = (name: string): string => name.replaceAll('*', '').trim();

/** Adds the star of a required field to its name. The star never stands alone on a line. */
export const starred = (name: string): string => `${plain(name)}\u00a0*`;
