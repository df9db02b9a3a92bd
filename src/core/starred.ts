/** The name of a field without the star of those that have to be filled in, which some labels bring along. */
export const plain = (name: string): string => name.replaceAll('*', '').trim();

/** The star never stands alone on a line. */
export const starred = (name: string): string => `${plain(name)}\u00a0*`;
